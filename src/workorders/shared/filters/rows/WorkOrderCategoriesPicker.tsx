/*
 * Edits two selections of categories in one row: those that work orders must have and those they
 * must not. No mode is stored: a notHavingTags other than ALL puts the row in the "not having"
 * mode, and havingTags isn't shown then. Choosing options changes the side on show, while the
 * control above the list moves the choice to the other side, setting both in one call so that they
 * don't filter together.
 */
import { equal } from "@wry/equality";
import { StyleSheet, View } from "react-native";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { baseUnit } from "#/theme/Dimensions";
import { FilterOptionsPicker } from "#/workorders/shared/filters/rows/FilterOptionsPicker";
import {
  ALL,
  type FilterSelection,
  NONE,
  type Selection,
} from "#/workorders/shared/filters/filterSelections";
import { summarizeOptions } from "#/workorders/shared/filters/summaries";

interface Props {
  havingTags?: Selection;
  notHavingTags?: Selection;
  tags?: readonly { id: number; label: string }[];
  onChange: (changes: Pick<FilterSelection, "tag" | "notTag">) => void;
}

/**
 * Compares by content, so a selection that was built anew but equals ALL still counts as no
 * filter.
 */
const isFiltering = (selection: Selection) => !equal(selection, ALL);

/** Categories that work orders must have, or must not. */
export function WorkOrderCategoriesPicker({ havingTags = ALL, notHavingTags = ALL, tags, onChange }: Props) {
  const { t, i18n, labels } = useTexts();
  const context = getGenderContextForEntityLabel(i18n, "category");
  const isNotHaving = isFiltering(notHavingTags);
  const selection = isNotHaving ? notHavingTags : havingTags;
  // Stays undefined until the tags are there, which the picker takes as not loaded yet.
  const options = tags?.map(({ id, label }) => ({ value: id, label }));
  const any = t("workOrders::filterPickers.any", { context });
  const none = t("workOrders::filterPickers.none", { context });

  // The chosen categories move to the other side. Whoever only looks at that side comes back to no filter.
  const switchMode = () =>
    isNotHaving
      ? onChange({ notTag: ALL, tag: notHavingTags.none ? ALL : notHavingTags })
      : onChange({ tag: ALL, notTag: isFiltering(havingTags) ? havingTags : NONE });

  // Categories 4 and 7 on the "not having" side are summed up first and then wrapped in notValue.
  // NONE there means work orders with at least one category, so it gets a text of its own and no
  // wrapping.
  function summarize(): string {
    const summary = summarizeOptions(selection, {
      options,
      enumerationMax: 2,
      allShortName: any,
      noneShortName: isNotHaving ? t("workOrders::filterPickers.withOneOrMore") : none,
    });
    return isNotHaving && !selection.none
      ? t("workOrders::filterPickers.notValue", { value: summary })
      : summary;
  }

  // ALL isn't offered on the "not having" side, as choosing it would put the row back in the other
  // mode.
  return (
    <FilterOptionsPicker
      name={labels.categories}
      options={options}
      selectedOptions={selection}
      hasAllOption={!isNotHaving}
      hasNoneOption
      isNotDefaultSelection={isFiltering(selection)}
      allShortName={any}
      noneShortName={none}
      allLongName={t("workOrders::filterPickers.anyEntity", {
        context,
        entity: labels.category,
        entities: labels.categories,
      })}
      noneLongName={t("workOrders::filterPickers.noEntityAssigned", {
        context,
        entity: labels.category,
        entities: labels.categories,
      })}
      getShortName={summarize}
      filterHeader={
        <View style={styles.modes}>
          <SegmentedControl
            values={[t("workOrders::filterPickers.having"), t("workOrders::filterPickers.notHaving")]}
            selectedIndex={isNotHaving ? 1 : 0}
            onTabPress={switchMode}
          />
        </View>
      }
      onChange={(changed) => onChange(isNotHaving ? { notTag: changed } : { tag: changed })}
    />
  );
}

const styles = StyleSheet.create({
  modes: { paddingHorizontal: 2 * baseUnit, paddingVertical: baseUnit },
});
