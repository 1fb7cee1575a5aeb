import { useTranslation } from "#/i18n/i18n";
import type { IConversationUserFragment } from "#/messaging/conversations/members/ConversationUserFragment.generated";
import { useEmailActions, usePhoneActions } from "#/ui/links/contactActions";
import { SectionRow } from "#/ui/rows/SectionRow";

export function ContactRows({ person: { email, phoneNumber } }: { person: IConversationUserFragment }) {
  const { t } = useTranslation();
  const { onShowEmailOptions, onOpenEmailApp } = useEmailActions();
  const { onShowPhoneOptions, onCallPhone } = usePhoneActions();

  return (
    <>
      {!!email && (
        <SectionRow
          showTopBorder
          label={t("conversations::email")}
          content={email}
          contentIsText
          onPress={() => onShowEmailOptions(email)}
          onLongPress={() => onOpenEmailApp(email)}
        />
      )}
      {!!phoneNumber && (
        <SectionRow
          showTopBorder
          label={t("conversations::mobile")}
          content={phoneNumber}
          contentIsText
          onPress={() => onShowPhoneOptions(phoneNumber)}
          onLongPress={() => onCallPhone(phoneNumber)}
        />
      )}
    </>
  );
}
