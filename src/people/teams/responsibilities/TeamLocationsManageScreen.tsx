import { getPickerVariables } from "#/equipment/shared/pickers/getPickerVariables";
import { LocationPickerList, type LocationPickerRow } from "#/equipment/shared/pickers/LocationPickerList";
import { useLocationListQuery } from "#/equipment/shared/useLocationListQuery";
import { getLocationListPicker } from "#/layouts/locations";
import type { ScreenProps } from "#/layouts/screens";
import { TeamManageResponsibilitiesContainer } from "#/people/teams/responsibilities/TeamManageResponsibilitiesContainer";
import { useResponsibilityPicks } from "#/people/teams/responsibilities/useResponsibilityPicks";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.team.locations.manage"] & ComponentProps;

export const TeamLocationsManageScreen = (props: Props) => (
  <TeamManageResponsibilitiesContainer {...props} kind="locations">
    {({ locations }) => <LocationPicks {...props} assigned={locations ?? []} />}
  </TeamManageResponsibilitiesContainer>
);

function LocationPicks({ assigned, ...props }: Props & { assigned: LocationPickerRow[] }) {
  const { componentId } = props;
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const { banner, childrenPicker, ...picks } = useResponsibilityPicks(props, "locations", assigned);
  const { locations, onFetchMore, ...request } = useLocationListQuery(
    getPickerVariables({ query: debouncedQuery.trim(), pickedValues: assigned }),
  );
  const openChildren = ({ id, name }: LocationPickerRow) =>
    void navigation.push(
      componentId,
      getLocationListPicker({ ...childrenPicker, parentLocationId: id, title: name }),
    );

  return (
    <BannerContainer banner={banner}>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          locations && (
            <LocationPickerList
              {...picks}
              locations={locations}
              query={query}
              onNavigateToChildrenList={openChildren}
              onFetchMore={onFetchMore}
              onRefetch={request.refetch}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </BannerContainer>
  );
}
