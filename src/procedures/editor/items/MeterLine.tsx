import { useTexts } from "#/i18n/entityLabels";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { DropDownButton } from "#/procedures/editor/items/DropDownButton";
import { AsideText } from "#/procedures/fields/AsideText";
import { ThemedText } from "#/ui/text/ThemedText";

export function MeterLine({ item, isFocused, insideTemplate, actions }: ItemProps) {
  const { t, labels } = useTexts();
  if (!isFocused && item.meter)
    return (
      <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
        {item.meter.name}
      </ThemedText>
    );
  if (!isFocused && insideTemplate)
    return <AsideText>{t("procedures-form::thisMeterWillBeSelected", labels)}</AsideText>;
  return (
    <DropDownButton
      text={item.meter?.name ?? t("meters::selectMeter", labels)}
      onPress={() => actions.pickMeter(item)}
    />
  );
}
