import { useState } from "react";
import { StyleSheet } from "react-native";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkOrderFiltersScope } from "#/data/schema.generated";
import type { SavedFilter } from "#/data/store/workOrderList";
import { archiveSuccess2, archiveVerb2 } from "#/i18n/archiving";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ThemedText } from "#/ui/text/ThemedText";
import { ArchiveSavedWorkOrderFiltersDocument } from "#/workorders/shared/filters/saved/ArchiveSavedWorkOrderFilters.generated";
import { SavedWorkOrderFiltersQueryDocument } from "#/workorders/shared/filters/saved/SavedWorkOrderFiltersQuery.generated";

type Props = PropsOf<"screens.workOrder.savedFilters.picker">;

const strikeThrough = (text: string) => (
  <ThemedText color="textSupporting" size="Normal" style={styles.deleted}>
    {text}
  </ThemedText>
);

/** The filters that were saved, to be applied, deleted or restored. */
export function WorkOrderListSaveFilters({ componentId, activeSavedFilters, ...props }: Props) {
  const { t, i18n } = useTranslation();
  const { isAdmin } = useAuthUserRole();
  const { data, ...query } = useZLQuery(SavedWorkOrderFiltersQueryDocument);
  const [archive] = useZLMutation(ArchiveSavedWorkOrderFiltersDocument);
  const [picked, setPicked] = useState(activeSavedFilters);
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const tellFailure = useTellFailure(setBanner);

  const own = data?.me?.savedWorkOrderFilters.data ?? [];
  const shared = data?.me?.organization?.savedWorkOrderFilters.data ?? [];
  // The list's version tells whether the filter has been deleted meanwhile.
  const chosen = picked && ([...own, ...shared].find(({ id }) => id === picked.id) ?? picked);

  function unpick(tellList: () => void) {
    setPicked(undefined);
    tellList();
  }

  // Another one may be picked before the answer comes.
  const isPicked = useMemoizedCallback((id: number) => picked?.id === id);

  async function archiveOrRestore({ id, label, archivedAt }: SavedFilter) {
    const { User, Organization } = IWorkOrderFiltersScope;
    const variables = {
      filtersId: id,
      archive: !archivedAt,
      scope: own.some((filter) => filter.id === id) ? User : Organization,
    };
    const run = await runSingleMutation(archive({ variables }), {
      requires: "filters",
      onError: tellFailure,
    });
    if (!run.success) return;
    Analytics.trackMutation("WorkOrderListSaveFilters.archive", variables);
    const name = t("work-orders-list-filters::savedFiltersLabel", { label });
    setBanner(BannerContainer.makeSuccess(archiveSuccess2(i18n, name, variables.archive)));
    if (isPicked(id)) unpick(props.onForget);
  }

  function getOptions(filter: SavedFilter) {
    const mayArchive = isAdmin || !shared.some(({ id }) => id === filter.id);
    return [
      mayArchive && {
        text: `${archiveVerb2(i18n, !!filter.archivedAt)} ${filter.label}`,
        isDestructive: true,
        onPress: () => void archiveOrRestore(filter),
      },
      {
        text: t("actions.clearFilters"),
        isDestructive: !mayArchive,
        onPress: () => unpick(props.onClearFilters),
      },
    ];
  }

  const sections = [
    { title: t("work-orders-list-filters::myFilters"), data: own },
    { title: t("work-orders-list-filters::organizationFilters"), data: shared },
  ].filter((section) => section.data.length > 0);

  return (
    <>
      <DetailsOptions componentId={componentId} options={chosen ? getOptions(chosen) : []} />
      <BannerContainer banner={banner}>
        <StandardQueryHandlerContainer componentId={componentId} {...query}>
          {() =>
            data && (
              <MultiListPicker
                sections={sections.map((section) => ({
                  ...section,
                  decorateFilter: ({ archivedAt }: SavedFilter) => !!archivedAt,
                  decorateItemText: strikeThrough,
                }))}
                getRowInfo={({ label }) => ({ text: label })}
                pickedValues={chosen ? [chosen] : []}
                singleOnly
                selectStyle="radio"
                showSelectionList={false}
                emptyState={
                  <EmptySearch
                    title={t("work-orders-list-filters::emptyFilterList")}
                    emptyText={t("work-orders-list-filters::emptyFilterText")}
                  />
                }
                onPick={([filter]) => setPicked(filter)}
              />
            )
          }
        </StandardQueryHandlerContainer>
        <BottomButtonBar
          rightButton={
            <Button
              text={t("actions.apply")}
              disabled={!chosen}
              onPress={() => {
                if (!chosen) return;
                void navigation.pop(componentId);
                props.onPick([chosen]);
              }}
            />
          }
        />
      </BannerContainer>
    </>
  );
}

const styles = StyleSheet.create({
  deleted: { textDecorationLine: "line-through", textDecorationStyle: "solid" },
});
