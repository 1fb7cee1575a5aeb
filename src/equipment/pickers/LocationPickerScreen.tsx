import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { LocationListQueryDocument } from "#/equipment/shared/LocationListQuery.generated";
import { useLocationListQuery } from "#/equipment/shared/useLocationListQuery";
import { getPickerVariables } from "#/equipment/pickers/getPickerVariables";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { PickedLocation } from "#/layouts/props/entities";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { LocationPlaceholder } from "#/ui/illustrations/LocationPlaceholder";
import { EntityPicker } from "#/ui/pickers/EntityPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.location.picker"] & ComponentProps;

const useMoreLocations = makeMoreFactory(LocationListQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "locations",
);

const makeLocation = (id: number, name: string): PickedLocation => ({ __typename: "Location", id, name });

/** The top-level locations; a search finds those below them too. */
export function LocationPickerScreen({ componentId, backToComponentId, onPick, ...picks }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const searchQuery = debouncedQuery.trim();
  const { data, previousData, ...request } = useMoreLocations(
    useLocationListQuery(getPickerVariables(searchQuery, picks)),
  );

  return (
    <EntityPicker<PickedLocation & { address?: string | null }>
      {...picks}
      componentId={componentId}
      kind="location"
      title={t("locations-list::allLocations", labels)}
      searchBar={renderSearchBar()}
      searchQuery={searchQuery}
      // While a search is under way, the former result stays.
      entities={(data ?? previousData)?.me?.organization?.locations?.data}
      request={request}
      makeEntity={makeLocation}
      getSubText={({ address }) => address}
      placeholder={LocationPlaceholder}
      submitButtonId="SubmitLocationPick"
      onSubmit={(picked) => onPick(picked, navigation.popTo(backToComponentId))}
    />
  );
}
