import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { PartPickerQueryDocument } from "#/workorders/shared/details/PartPickerQuery.generated";
import { IPartSortableColumn, ISortDirection } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { PickedPart } from "#/layouts/props/entities";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { PartPlaceholder } from "#/ui/illustrations/PartPlaceholder";
import { EntityPicker } from "#/ui/pickers/EntityPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.part.picker"] & ComponentProps;

const useMoreParts = makeMoreFactory(PartPickerQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "parts",
);

const makePart = (id: number, name: string): PickedPart => ({ __typename: "Part", id, name });

export function PartPickerScreen({ componentId, onPick, ...picks }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const searchQuery = debouncedQuery.trim();
  const { data, previousData, ...request } = useMoreParts(
    useZLQuery(PartPickerQueryDocument, {
      variables: {
        filters: { searchQuery },
        sortBy: { sorters: [{ column: IPartSortableColumn.Name, direction: ISortDirection.Asc }] },
        pagination: { limit: ZL_PAGINATION_LIMIT.BIG },
      },
    }),
  );

  return (
    <EntityPicker<PickedPart>
      {...picks}
      componentId={componentId}
      kind="part"
      title={t("parts::allParts", labels)}
      searchBar={renderSearchBar()}
      searchQuery={searchQuery}
      // While a search is under way, the former result stays.
      entities={(data ?? previousData)?.me?.organization?.parts?.data}
      request={request}
      makeEntity={makePart}
      getSubText={({ location }) => location?.name}
      placeholder={PartPlaceholder}
      submitButtonId="PartPickSubmit"
      onSubmit={(picked) => onPick(picked, navigation.pop(componentId))}
    />
  );
}
