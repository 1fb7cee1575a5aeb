import type { OnError } from "#/data/graphql/runSingleMutation";
import type { IMutationError } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";

export type OnPhoneError = OnError<{ errors?: IMutationError[] | null }>;

/** The numbers that the service accepts only if the person confirms them. */
export const getRejectedPhones = (errors: readonly IMutationError[] | null | undefined): string[] =>
  (errors ?? []).flatMap(({ fieldPath, fieldValue }) =>
    fieldPath === "contact.phoneNumber" ? (fieldValue ?? "") : [],
  );

export const confirmRejectedPhones = ({ t }: I18n, question: string, onContinue: () => void): void =>
  showAlert(t("titles.confirm"), question, [
    { text: t("actions.cancel"), style: "cancel" },
    { text: t("actions.continue"), onPress: onContinue },
  ]);
