import { useTranslation } from "#/i18n/i18n";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { SectionList } from "#/ui/lists/SectionList";
import { CreateRow } from "#/ui/pickers/CreateRow";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { PickedChips } from "#/ui/pickers/PickedChips";
import { ListRow } from "#/ui/rows/ListRow";
import { SectionHeader } from "#/ui/rows/SectionHeader";

interface Unit {
  /** As the meter stores it. */
  value: string;
  label: string;
}

interface Props {
  buckets: readonly { label?: string | null; options: readonly Unit[] }[];
  allowOtherUnits: boolean;
  selectedUnit?: string | null;
  search: string;
  onSelect: (unit: string) => void;
}

export function MeterUnitList({ buckets, allowOtherUnits, selectedUnit, search, onSelect }: Props) {
  const { t } = useTranslation();
  // Case counts: mW isn't MW.
  const sections = buckets
    .map(({ label, options }) => ({
      title: label,
      data: options.filter((unit) => unit.label.includes(search)),
    }))
    .filter(({ data }) => data.length > 0);
  const selected = buckets.flatMap(({ options }) => options).findLast(({ value }) => value === selectedUnit);

  return (
    <KeyboardAvoidingWrapper>
      {!!selectedUnit && <PickedChips values={[{ id: 0 }]} getText={() => selected?.label ?? selectedUnit} />}
      {sections.length === 0 && !allowOtherUnits ? (
        <EmptySearch entitiesName={t("meters::measurementUnit")} query={search} />
      ) : (
        <SectionList
          sections={sections}
          keyExtractor={({ label, value }: Unit) => `${label} ${value}`}
          renderItem={({ item }) => (
            <ListRow
              body={<EntityRowTexts text={item.label} />}
              rightIcon={null}
              onPress={() => onSelect(item.value)}
            />
          )}
          renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
          ListFooterComponent={
            search && allowOtherUnits ? (
              <CreateRow
                icon
                text={t("meters::useSearchUnit", { search })}
                onPress={() => onSelect(search)}
              />
            ) : null
          }
        />
      )}
    </KeyboardAvoidingWrapper>
  );
}
