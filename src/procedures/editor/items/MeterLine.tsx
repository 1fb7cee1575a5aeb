import { useTexts } from "#/i18n/entityLabels";
import { getMeterPlace } from "#/meters/shared/getMeterPlace";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { DropDownButton } from "#/procedures/editor/items/DropDownButton";
import { AsideText } from "#/procedures/fields/AsideText";
import { ThemedText } from "#/ui/text/ThemedText";

export function MeterLine({ item: { meter }, item, isFocused, insideTemplate, actions }: ItemProps) {
  const { t, labels } = useTexts();
  const place = meter && getMeterPlace(meter);
  if (!isFocused && !meter && insideTemplate)
    return <AsideText>{t("procedures-form::thisMeterWillBeSelected", labels)}</AsideText>;
  return (
    <>
      {meter && !isFocused ? (
        <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
          {meter.name}
        </ThemedText>
      ) : (
        <DropDownButton
          text={meter?.name ?? t("meters::selectMeter", labels)}
          onPress={() => actions.pickMeter(item)}
        />
      )}
      {!!place && (
        <ThemedText color="textSupporting" size="Smaller">
          {place}
        </ThemedText>
      )}
    </>
  );
}
