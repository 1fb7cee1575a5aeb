/*
 * Lets people pick the locations of a team. Search, picks and saving belong to the shared
 * container, which passes them in through `renderChoices`; what is added here is the query for the
 * locations and the way into a location's children. That child picker gets the same picks, so both
 * levels edit one selection.
 */
import { LocationPickerList, type LocationPickerRow } from "#/equipment/shared/pickers/LocationPickerList";
import { useLocationListQuery } from "#/equipment/shared/lists/useLocationListQuery";
import { getLocationListPicker } from "#/layouts/locations";
import type { PropsOf } from "#/layouts/screens";
import {
  type ChoicesProps,
  TeamManageResponsibilitiesContainer,
} from "#/people/teams/responsibilities/TeamManageResponsibilitiesContainer";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export const TeamLocationsManageScreen = (props: PropsOf<"screens.team.locations.manage">) => (
  <TeamManageResponsibilitiesContainer
    {...props}
    kind="locations"
    renderChoices={(choices) => <LocationChoices {...choices} />}
  />
);

/**
 * What is left in `list`, such as the picks and the typed search, goes to the picker list
 * unchanged.
 */
function LocationChoices({ componentId, variables, childrenPicker, ...list }: ChoicesProps) {
  const { locations, onFetchMore, ...request } = useLocationListQuery(variables);
  const openChildren = ({ id, name }: LocationPickerRow) =>
    void navigation.push(
      componentId,
      getLocationListPicker({ ...childrenPicker, parentLocationId: id, title: name }),
    );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        locations && (
          <LocationPickerList
            {...list}
            locations={locations}
            onNavigateToChildrenList={openChildren}
            onFetchMore={onFetchMore}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
