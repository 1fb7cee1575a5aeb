import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { PropsOf } from "#/layouts/screens";
import { MeterUnitList } from "#/meters/form/MeterUnitList";
import { MeterUnitsQueryDocument } from "#/meters/form/MeterUnitsQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.meter.unitSelect">;

/** Has no view for a failure: without the catalogue any unit can be typed. */
export function MeterUnitSelectScreen({ componentId, selectedUnit, onChange }: Props) {
  const { query, renderSearchBar } = useSearchBarProvider({ componentId, autoFocus: true });
  const { data, loading } = useZLQuery(MeterUnitsQueryDocument);
  const catalogue = data?.me?.organization?.meterUnits;

  function select(unit: string) {
    onChange(unit);
    void navigation.pop(componentId);
  }

  return (
    <>
      {renderSearchBar()}
      {loading ? (
        <CenteredLoader />
      ) : (
        <MeterUnitList
          buckets={catalogue?.buckets ?? []}
          allowOtherUnits={catalogue?.allowOtherUnits ?? true}
          selectedUnit={selectedUnit}
          search={query}
          onSelect={select}
        />
      )}
    </>
  );
}
