/*
 * Lets several types be picked from a searchable list and keeps the choice to itself until the
 * navigation button for submitting is pressed. The query from the search bar filters the types,
 * goes into the section's title and is proposed as the name of a new type. A successful creation
 * adds the new type to the same picked state that taps in the list change. The query container
 * gets renderTypes as its child and so controls when the content is drawn.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { MutationRun } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { onMessageAdmin } from "#/layouts/onMessageAdmin";
import type { PickerProps } from "#/layouts/props/entities";
import { navigation } from "#/platform/navigation/navigation";
import type { IconComponent } from "#/theme/icons/Icon";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { filterEntityTypes } from "#/ui/lists/searchFilters";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { QuickCreateSheet } from "#/ui/sheets/QuickCreateSheet";

interface Texts {
  noTypesYet: string;
  startAdding: string;
  /** For people who aren't allowed to create a type. */
  askAdministrator: string;
  create: string;
  sheetTitle: string;
  placeholder: string;
  getSearchTitle: (quotedQuery: string) => string;
}

interface Props<Type> extends Pick<PickerProps<Type>, "pickedValues" | "onPick"> {
  componentId: string;
  submitButtonId: string;
  /** Absent while they are loading. */
  types?: readonly Type[] | null;
  request: Pick<ComponentProps<typeof StandardQueryHandlerContainer>, "loading" | "error" | "refetch">;
  texts: Texts;
  emptyIcon: IconComponent;
  /**
   * False leaves the intro without an action, takes away the list's create row, and makes the
   * empty search offer a message to the administrator instead.
   */
  canCreate: boolean;
  decorateItemText?: (label: string) => ReactNode;
  decoratePickedValueStyle?: (label: string) => StyleProp<ViewStyle>;
  /**
   * A run can succeed without a type; the sheet is then told of success, but nothing gets picked.
   */
  onCreate: (label: string) => Promise<MutationRun<{ type?: Type | null }>>;
}

/** Picks from the organization's types of an entity. A missing one can be created here. */
export function TypePicker<Type extends { id: number; label: string }>({
  componentId,
  submitButtonId,
  types,
  request,
  texts,
  emptyIcon,
  canCreate,
  decorateItemText,
  decoratePickedValueStyle,
  pickedValues = [],
  onPick,
  onCreate,
}: Props<Type>) {
  const { t, i18n } = useTranslation();
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  // pickedValues is only the starting choice: later changes of the prop don't reach this state.
  const [picked, setPicked] = useState(pickedValues);
  const [showCreate, setShowCreate] = useState(false);
  // Arguments are evaluated first, so the pop has begun when onPick is called, and onPick receives
  // what pop returned.
  useNavigationButtonPress(() => onPick(picked, navigation.pop(componentId)), componentId, submitButtonId);

  // The updater form keeps picks made while the request was running. The returned flag tells the
  // sheet whether the creation worked.
  async function create(label: string) {
    const run = await onCreate(label);
    const type = run.success && run.data.type;
    if (type) setPicked((others) => [...others, type]);
    return run.success;
  }
  const openSheet = () => setShowCreate(true);
  // This runs on every render, also while types is still absent, hence the empty array.
  const data = filterEntityTypes(types ?? [], query);
  const title = query && texts.getSearchTitle(quoteQueryString2(i18n, query));

  // An empty array counts as loaded and brings the intro, without a search bar; a search without a
  // match passes no section. The sheet stands outside both branches, so it stays mounted when the
  // first type arrives and the intro gives way to the list.
  const renderTypes = () =>
    types && (
      <>
        {types.length === 0 ? (
          <EmptyListIntro
            icon={emptyIcon}
            title={texts.noTypesYet}
            {...(canCreate && {
              subtext: texts.startAdding,
              callToAction: texts.create,
              onAction: openSheet,
            })}
          />
        ) : (
          <>
            {renderSearchBar()}
            <MultiListPicker
              sections={data.length > 0 ? [{ title, data, decorateItemText }] : []}
              getRowInfo={({ label }) => ({ text: label })}
              pickedValues={picked}
              decoratePickedValueStyle={decoratePickedValueStyle}
              onPick={(values) => setPicked(values)}
              footer={canCreate && <MultiListPicker.CreateRow icon text={texts.create} onPress={openSheet} />}
              emptyState={
                <EmptySearch
                  query={query}
                  emptyText={canCreate ? texts.startAdding : texts.askAdministrator}
                  createText={canCreate ? texts.create : t("actions.messageAdministrator")}
                  onCreate={canCreate ? openSheet : onMessageAdmin}
                />
              }
            />
          </>
        )}
        <QuickCreateSheet
          show={showCreate}
          defaultValue={query}
          title={texts.sheetTitle}
          placeholder={texts.placeholder}
          onSubmit={create}
          onClose={() => setShowCreate(false)}
        />
      </>
    );

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {renderTypes}
    </StandardQueryHandlerContainer>
  );
}
