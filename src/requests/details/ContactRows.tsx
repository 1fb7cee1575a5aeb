import { IWorkRequestContactType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { tryToPrettyPhoneNumber } from "#/i18n/phoneNumbers";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { Spacer } from "#/ui/containers/Spacer";
import { Rows } from "#/ui/rows/Rows";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";
import { SectionTitle } from "#/ui/rows/Section";
import { SectionRow } from "#/ui/rows/SectionRow";

export function ContactRows({ contactInfo }: Pick<IWorkRequestDetailsWorkRequestFragment, "contactInfo">) {
  const { t } = useTranslation();
  if (contactInfo.length === 0) return null;

  return (
    <>
      <Spacer.BackgroundShade />
      <SectionTitle>{t("vendors-contacts::contactInformation")}</SectionTitle>
      <Rows>
        {contactInfo.map(({ type, value }) => {
          const key = `${type}:${value}`;
          if (type === IWorkRequestContactType.Email) return <EmailRow key={key} email={value} />;
          if (type === IWorkRequestContactType.Phone)
            return <PhoneRow key={key} phoneNumber={value} content={tryToPrettyPhoneNumber(value ?? "")} />;
          return <SectionRow key={key} label={t("componentLabels.other")} content={value} />;
        })}
      </Rows>
    </>
  );
}
