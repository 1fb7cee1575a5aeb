import { IWorkRequestContactType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { tryToPrettyPhoneNumber } from "#/i18n/phoneNumbers";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { Spacer } from "#/ui/containers/Spacer";
import { useEmailActions, usePhoneActions } from "#/ui/links/contactActions";
import { SectionTitle } from "#/ui/rows/Section";
import { SectionRow, type SectionRowProps } from "#/ui/rows/SectionRow";

export function ContactRows({ contactInfo }: Pick<IWorkRequestDetailsWorkRequestFragment, "contactInfo">) {
  const { t } = useTranslation();
  const { onShowEmailOptions, onOpenEmailApp } = useEmailActions();
  const { onShowPhoneOptions, onCallPhone } = usePhoneActions();
  if (!contactInfo?.length) return null;

  function getRow(type: IWorkRequestContactType | null | undefined, value: string): SectionRowProps {
    if (type === IWorkRequestContactType.Email)
      return {
        label: t("componentLabels.email"),
        onPress: () => onShowEmailOptions(value),
        onLongPress: () => onOpenEmailApp(value),
      };
    if (type === IWorkRequestContactType.Phone)
      return {
        label: t("componentLabels.phoneNumber"),
        content: tryToPrettyPhoneNumber(value),
        onPress: () => onShowPhoneOptions(value),
        onLongPress: () => onCallPhone(value),
      };
    return { label: t("componentLabels.other") };
  }

  return (
    <>
      <Spacer.BackgroundShade />
      <SectionTitle>Contact Information</SectionTitle>
      {contactInfo.map(({ type, value }, index) => (
        <SectionRow
          key={`${type}:${value}`}
          content={value}
          showBottomBorder={index < contactInfo.length - 1}
          {...getRow(type, value ?? "")}
        />
      ))}
    </>
  );
}
