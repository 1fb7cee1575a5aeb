import { useEffect, useState } from "react";
import { useTranslation } from "#/i18n/i18n";
import { makeSearch } from "#/i18n/strings";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.workorders.filterpicker">;

/** Lets the person pick several of the given values. */
export function WorkOrderFilterPickScreen({ componentId, values, pickedIds = [], onPick }: Props) {
  const { t } = useTranslation();
  const [ids, setIds] = useState(pickedIds);
  const { debouncedQuery, renderSearchBar } = useSearchBarProvider({
    componentId,
    autoFocus: values.length > 0 && pickedIds.length === 0,
  });
  const title = t("workOrders::countSelected", { count: ids.length });

  useEffect(() => {
    navigation.mergeOptions(componentId, { topBar: { title: { text: title } } });
  }, [componentId, title]);

  useNavigationButtonPress(
    () => onPick(ids.length > 0 ? ids : null, navigation.pop(componentId)),
    componentId,
    "SubmitWorkOrderFilterPick",
  );

  return (
    <>
      {renderSearchBar()}
      <MultiListPicker
        sections={[
          {
            data: values.filter(({ text, subText }) => [text, subText].some(makeSearch(debouncedQuery))),
          },
        ]}
        getRowInfo={({ text, subText }) => ({ text, subText })}
        pickedValues={ids.flatMap((id) => values.find((value) => value.id === id) ?? [])}
        canClearSelection
        onPick={(picked) => setIds(picked.map(({ id }) => id))}
      />
    </>
  );
}
