import { describeDeletion2 } from "#/i18n/archiving";
import { useTexts } from "#/i18n/entityLabels";
import { showNumber } from "#/i18n/numbers";
import { getMeterDetails } from "#/layouts/meters";
import { getMeterPlace } from "#/meters/shared/getMeterPlace";
import { navigation } from "#/platform/navigation/navigation";
import { AsideText } from "#/procedures/fields/AsideText";
import { isModuleAvailable, useOrganizationFlags } from "#/session/organizationFlags";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { FillRowErrorLine } from "#/procedures/fill/frame/FillRowErrorLine";
import { NumberInput } from "#/procedures/fill/inputs/NumberInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

export function MeterFillRow(row: KindRowProps) {
  const {
    componentId,
    formItem: { meter },
    insideTemplate,
    isReadOnly,
  } = row;
  const { t, i18n, labels } = useTexts();
  const { meterModule } = useOrganizationFlags();
  const { meters } = useOrganizationPermissions();
  const isEditable = !isReadOnly && !!meter;

  if (!isModuleAvailable(meterModule)) {
    return (
      <FieldBox
        row={row}
        head={
          <>
            <ThemedText color="error" size="Normal" weight="Medium">
              {t("procedures-details::featureDisabled", { entity: labels.meter })}
            </ThemedText>
            <FillRowErrorLine {...row} />
          </>
        }
      />
    );
  }
  return (
    <FieldBox row={row} tellsFault={isEditable}>
      <NumberInput
        row={row}
        placeholder={t("placeholders.value")}
        unit={meter?.unit}
        editable={isEditable}
        isShaded={!meter && !insideTemplate}
      />
      {meter ? (
        <Touchable
          hitSlop={6}
          onPress={
            meters?.view ? () => void navigation.push(componentId, getMeterDetails(meter.id)) : undefined
          }
        >
          <ThemedText color="textEmphasis" size="Small" numberOfLines={1}>
            {meter.name}
          </ThemedText>
          {!!getMeterPlace(meter) && (
            <ThemedText color="textSupporting" size="Smaller">
              {getMeterPlace(meter)}
            </ThemedText>
          )}
          {/* In finished work, it would put the reading in doubt. */}
          {!!meter.archivedAt && (isEditable || insideTemplate) && (
            <ThemedText color="error" size="Smaller">
              {describeDeletion2(i18n, "meter", labels.meter)}
            </ThemedText>
          )}
          {meter.lastReading && (
            <ThemedText color="textSupporting" size="Smaller">
              {t("meters::lastReadingValueUnit", {
                ...labels,
                value: showNumber(meter.lastReading.value) || t("unknown"),
                unit: meter.unit ?? "",
              })}
            </ThemedText>
          )}
        </Touchable>
      ) : (
        <AsideText numberOfLines={2}>
          {insideTemplate
            ? t("procedures-form::thisMeterWillBeSelected", labels)
            : t("procedures-details::youNeedToSelectMeter", labels)}
        </AsideText>
      )}
    </FieldBox>
  );
}
