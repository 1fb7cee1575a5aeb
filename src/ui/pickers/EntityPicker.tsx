import { type ReactNode, useState } from "react";
import { getGenderContextForEntityLabel, useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { MultiListPickerStandardOptions, type PickedValue } from "#/ui/pickers/pickedValues";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import type { IconComponent } from "#/theme/icons/Icon";
import { Thumbnail, type ThumbnailProps } from "#/ui/avatars/Thumbnail";

interface Entity extends PickedValue {
  name: string;
  thumbnail?: ThumbnailProps["thumbnail"];
}

interface ListProps<Value extends Entity> {
  componentId: string;
  kind: "asset" | "location" | "part";
  title: string;
  entities: readonly Value[];
  /** What `entities` were searched for. */
  searchQuery: string;
  /** For the entries that are no entity, and for picked entities that aren't loaded. */
  makeEntity: (id: number, name: string) => Value;
  getSubText: (entity: Value) => string | null | undefined;
  placeholder: IconComponent;
  pickedValues?: readonly Value[];
  /** In place of `pickedValues`. */
  pickedIds?: readonly number[];
  hasAllOption?: boolean;
  hasNoneOption?: boolean;
  /** The first pick is submitted at once. */
  singleOnly?: boolean;
  /** The top bar's button that submits the picks. */
  submitButtonId: string;
  onSubmit: (picked: Value[]) => void;
  onFetchMore?: () => Promise<unknown>;
  onRefetch: () => Promise<unknown>;
}

interface Props<Value extends Entity> extends Omit<
  ListProps<Value>,
  "entities" | "onFetchMore" | "onRefetch"
> {
  searchBar: ReactNode;
  /** Absent until they have come. Leave the former ones while a search is under way. */
  entities?: readonly Value[];
  /** What the entities come from. */
  request: {
    loading: boolean;
    error?: Error;
    refetch: () => Promise<unknown>;
    onFetchMore?: () => Promise<unknown>;
  };
}

/** The content of a screen that picks entities of one kind. */
export function EntityPicker<Value extends Entity>({
  searchBar,
  entities,
  request: { onFetchMore, ...query },
  ...list
}: Props<Value>): ReactNode {
  return (
    <>
      {searchBar}
      <StandardQueryHandlerContainer componentId={list.componentId} {...query}>
        {() =>
          entities && (
            <EntityList {...list} entities={entities} onFetchMore={onFetchMore} onRefetch={query.refetch} />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}

function EntityList<Value extends Entity>({
  componentId,
  kind,
  title,
  entities,
  searchQuery,
  makeEntity,
  getSubText,
  placeholder,
  pickedValues,
  pickedIds = [],
  hasAllOption = false,
  hasNoneOption = false,
  singleOnly = false,
  submitButtonId,
  onSubmit,
  onFetchMore,
  onRefetch,
}: ListProps<Value>) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const [changed, setChanged] = useState<readonly Value[]>();

  const { ALL, NONE } = MultiListPickerStandardOptions;
  const context = getGenderContextForEntityLabel(i18n, kind);
  const all = makeEntity(ALL, t("common::filters.all"));
  const none = makeEntity(NONE, t("common::none", { context }));
  const rows = [...(hasAllOption ? [all] : []), ...(hasNoneOption ? [none] : []), ...entities];
  const picked =
    changed ??
    pickedValues ??
    // One that isn't loaded, or no longer exists, stays picked until it is removed.
    pickedIds.map((id) => rows.find((row) => row.id === id) ?? makeEntity(id, `#${id}`));

  useNavigationButtonPress(() => onSubmit([...picked]), componentId, submitButtonId);

  return (
    <MultiListPicker
      sections={[
        {
          title,
          data: rows,
          renderThumbnail: ({ id, thumbnail }: Value, size) =>
            id < 0 ? null : <Thumbnail thumbnail={thumbnail} placeholder={placeholder} size={size} />,
        },
      ]}
      getRowInfo={(entity) => ({ text: entity.name, subText: getSubText(entity) })}
      pickedValues={picked}
      singleOnly={singleOnly}
      onPick={(values) => {
        if (singleOnly && values.length > 0) onSubmit(values);
        else setChanged(values);
      }}
      footer={
        <>
          {searchQuery !== "" && entities.length === 0 && (
            <EmptySearch query={searchQuery} entitiesName={labels.plural[kind]} />
          )}
          <LoadMoreFooter hasMore={onFetchMore !== undefined} onFetchMore={onFetchMore} />
        </>
      }
      onRefetch={onRefetch}
    />
  );
}
