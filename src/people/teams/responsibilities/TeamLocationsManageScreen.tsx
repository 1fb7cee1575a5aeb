import { LocationPickerList, type LocationPickerRow } from "#/equipment/shared/pickers/LocationPickerList";
import { useLocationListQuery } from "#/equipment/shared/lists/useLocationListQuery";
import { getLocationListPicker } from "#/layouts/locations";
import type { ScreenProps } from "#/layouts/screens";
import {
  type ChoicesProps,
  TeamManageResponsibilitiesContainer,
} from "#/people/teams/responsibilities/TeamManageResponsibilitiesContainer";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.team.locations.manage"] & ComponentProps;

export const TeamLocationsManageScreen = (props: Props) => (
  <TeamManageResponsibilitiesContainer
    {...props}
    kind="locations"
    renderChoices={(choices) => <LocationChoices {...choices} />}
  />
);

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
            onRefetch={request.refetch}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
