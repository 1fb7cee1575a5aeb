import { useTreePicks } from "#/equipment/shared/pickers/useTreePicks";
import { useCanCreate } from "#/equipment/shared/equipmentKinds";
import { getPickerVariables } from "#/equipment/shared/pickers/getPickerVariables";
import { LocationPickerList, type LocationPickerRow } from "#/equipment/shared/pickers/LocationPickerList";
import { useLocationListQuery } from "#/equipment/shared/lists/useLocationListQuery";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getCreateLocation, getLocationListPicker } from "#/layouts/locations";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export function LocationPickerScreen({ componentId, ...props }: PropsOf<"screens.location.picker">) {
  const { parentLocationId, omitCurrentLocationId } = props;
  const { t, i18n } = useTranslation();
  const canCreate = useCanCreate("location");
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId, autoFocus: true });
  const { locations, onFetchMore, ...request } = useLocationListQuery(
    getPickerVariables({ ...props, query: debouncedQuery, parentId: parentLocationId }),
  );
  const { pickOne, ...picks } = useTreePicks<LocationPickerRow>(
    { ...props, componentId },
    {
      loaded: locations,
      submitButtonId: "SubmitLocationPick",
      makeRow: (id, name) => ({ __typename: "Location", id, name }),
      names: {
        all: t("filters.all"),
        none: t("none", { context: getGenderContextForEntityLabel(i18n, "location") }),
      },
    },
  );

  const create = () =>
    void navigation.push(componentId, getCreateLocation({ defaultName: query, onDone: pickOne }));
  const openChildren = ({ id, name }: LocationPickerRow) =>
    void navigation.push(
      componentId,
      getLocationListPicker({
        ...props,
        parentLocationId: id,
        title: name,
        backButton: " ",
        pickedValues: picks.pickedValues,
        onUpdateParentState: picks.onPick,
      }),
    );
  const listed = locations?.filter(({ id }) => id !== omitCurrentLocationId);

  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          listed && (
            <LocationPickerList
              {...picks}
              locations={listed}
              query={query}
              singleOnly={props.singleOnly}
              isChildrenOnlyList={!!parentLocationId}
              onNavigateToChildrenList={openChildren}
              onCreate={canCreate && !props.hideCreateButton && !parentLocationId ? create : undefined}
              onFetchMore={onFetchMore}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
