import { IFormRowType } from "#/data/schema.generated";
import { getFullName } from "#/i18n/names";
import { LocalizedDateDetails } from "#/i18n/shownDates/localizedDates";
import { Trans } from "#/i18n/Trans";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { getKind } from "#/procedures/shared/kinds";
import { ThemedText } from "#/ui/text/ThemedText";

export function FillRowCompletionInfo({
  formItem: { type, filler, filledAt },
  value,
  valueAttachments,
}: KindRowProps) {
  if (!filler || !filledAt || !getKind(type).isAnswered({ value, valueAttachments })) return null;
  return (
    <ThemedText color="textSupporting" size="VerySmall">
      <Trans
        i18nKey={`procedures-details::formCompletionInfo.${type === IFormRowType.FileSignature ? "signedByUserOn" : "filledByUserOn"}`}
        components={{ userName: <ThemedText weight="SemiBold">{getFullName(filler)}</ThemedText> }}
      />{" "}
      <ThemedText weight="SemiBold">
        <LocalizedDateDetails date={filledAt} />
      </ThemedText>
      .
    </ThemedText>
  );
}
