import { useTranslation } from "#/i18n/i18n";
import { useEmailActions, usePhoneActions } from "#/ui/links/contactActions";
import { SectionRow, type SectionRowProps } from "#/ui/rows/SectionRow";

/* A tap offers what can be done with the contact; a long press writes or calls at once. Without a contact, no row. */

export function EmailRow({ email, ...row }: SectionRowProps & { email?: string | null }) {
  const { t } = useTranslation();
  const { onShowEmailOptions, onOpenEmailApp } = useEmailActions();
  if (!email) return null;
  return (
    <SectionRow
      label={t("componentLabels.email")}
      content={email}
      textContentMaxLines={2}
      onPress={() => onShowEmailOptions(email)}
      onLongPress={() => onOpenEmailApp(email)}
      {...row}
    />
  );
}

export function PhoneRow({ phoneNumber, ...row }: SectionRowProps & { phoneNumber?: string | null }) {
  const { t } = useTranslation();
  const { onShowPhoneOptions, onCallPhone } = usePhoneActions();
  if (!phoneNumber) return null;
  return (
    <SectionRow
      label={t("componentLabels.phoneNumber")}
      content={phoneNumber}
      textContentMaxLines={2}
      onPress={() => onShowPhoneOptions(phoneNumber)}
      onLongPress={() => onCallPhone(phoneNumber)}
      {...row}
    />
  );
}
