import { useTranslation } from "#/i18n/i18n";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

export const FillRowLabel = ({ formItem, commitState, labelStyle, onFocus }: KindRowProps) => (
  // Only marks the field as the current one. Screen readers pass over it: any other action in the field does the same.
  <Touchable role="none" tabIndex={-1} activeOpacity={1} onPress={onFocus}>
    <ThemedText color="textDefault" size="Normal" weight="Medium" style={labelStyle}>
      {formItem.label} <CommitStateText commitState={commitState} />
    </ThemedText>
  </Touchable>
);

function CommitStateText({ commitState }: Pick<KindRowProps, "commitState">) {
  const { t } = useTranslation();
  if (commitState !== "SAVING" && commitState !== "SAVED") return null;
  const isSaved = commitState === "SAVED";
  return (
    <ThemedText color={isSaved ? "success" : "textSupporting"} size="VerySmall" weight="SemiBold">
      ({isSaved ? `${t("saved")}!` : t("saving")})
    </ThemedText>
  );
}
