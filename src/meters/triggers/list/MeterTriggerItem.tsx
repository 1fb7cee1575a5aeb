import { use } from "react";
import { StyleSheet, View } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTexts } from "#/i18n/entityLabels";
import { showNumber } from "#/i18n/numbers";
import { getEditMeterTrigger } from "#/layouts/meters";
import {
  isIncrementalMeterTriggerCondition,
  triggerConditionsLocalizationKeys,
} from "#/meters/triggers/conditions";
import { ArchiveMeterTriggerDocument } from "#/meters/triggers/list/ArchiveMeterTrigger.generated";
import type { IMeterTriggerListMeterTriggerFragment } from "#/meters/triggers/list/MeterTriggerListMeterTrigger.generated";
import { TriggerStateBadge } from "#/meters/triggers/list/TriggerStateBadge";
import { updateCachedTriggers } from "#/meters/triggers/list/updateCachedTriggers";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { BinIcon, EditPencilIcon } from "#/ui/icons/actions";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  meter: { id: number; unit?: string | null };
  meterTrigger: IMeterTriggerListMeterTriggerFragment;
}

export function MeterTriggerItem({ componentId, meter, meterTrigger }: Props) {
  const hasLine = use(RowLineContext);
  const { t, labels } = useTexts();
  const { id: meterTriggerId, condition, amount, nextTriggerValue, state, archivedAt } = meterTrigger;
  const name = meterTrigger.name ?? "";
  const unit = meter.unit ?? "";
  const [archiveMeterTrigger] = useZLMutation(ArchiveMeterTriggerDocument, {
    update: (cache, { data }) => updateCachedTriggers(cache, data?.archiveMeterTrigger?.meterTrigger),
  });
  const rule = t("meters::whenMeterReadingWithTrigger", {
    ...labels,
    condition: condition ? t(triggerConditionsLocalizationKeys[condition]) : "",
    amount: showNumber(amount),
    unit,
  });
  // Many have one name: that of their work orders.
  const archiveAction = useArchiveAction({ name: `${name}: ${rule}`, archivedAt }, (archive) =>
    runSingleMutation(archiveMeterTrigger({ variables: { meterTriggerId, archive } })),
  );
  const edit = () =>
    void navigation.push(componentId, getEditMeterTrigger({ meterId: meter.id, meterTriggerId }));

  return (
    <View style={[styles.item, hasLine && styles.border]}>
      <View style={styles.title}>
        <ThemedText numberOfLines={1} color="textDefault" size="Normal" style={styles.grow}>
          {name}
        </ThemedText>
        {meterTrigger.canEdit && (
          <Touchable aria-label={`${t("actions.edit")} ${name}`} style={styles.button} onPress={edit}>
            <EditPencilIcon size={20} fill={Colors.iconEmphasis} />
          </Touchable>
        )}
        {meterTrigger.canArchive && (
          <Touchable
            aria-label={`${archiveAction.text} ${name}`}
            style={styles.button}
            onPress={archiveAction.onPress}
          >
            <BinIcon size={20} fill={Colors.iconDefault} />
          </Touchable>
        )}
      </View>
      <View style={styles.rule}>
        <ThemedText color="textDefault" size="Small" style={styles.grow}>
          {rule}
        </ThemedText>
        {state && <TriggerStateBadge state={state} />}
      </View>
      {isIncrementalMeterTriggerCondition(condition) && typeof nextTriggerValue === "number" && (
        <ThemedText color="textSupporting" size="Small">
          {t("meters::nextWorkOrder", { ...labels, value: showNumber(nextTriggerValue), unit })}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    paddingHorizontal: 2 * baseUnit,
    paddingBottom: 1.5 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  border: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderSubtle },
  title: { flexDirection: "row", alignItems: "center", minHeight: 44, marginRight: -1.5 * baseUnit },
  rule: { flexDirection: "row", alignItems: "flex-start", gap: baseUnit },
  grow: { flex: 1 },
  button: { padding: 1.5 * baseUnit },
});
