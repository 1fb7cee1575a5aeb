import { useTexts } from "#/i18n/entityLabels";
import type { EmptyRequestRow, WorkRequestListSection } from "#/requests/list/workRequestSections";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { WorkRequestListItem } from "#/requests/shared/WorkRequestListItem";
import { Touchable } from "#/ui/controls/Touchable";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionList } from "#/ui/lists/SectionList";
import { useSteadyList } from "#/ui/lists/useSteadyList";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";
import { EmptyListRow } from "#/workorders/shared/rows/EmptyListRow";

interface Props {
  sections: WorkRequestListSection[];
  onOpen: (workRequest: IRequesterWorkRequestListWorkRequestFragment) => void;
  onCreate?: () => void;
}

export function WorkRequestListView({ sections, onOpen, onCreate }: Props) {
  const { value, listProps } = useSteadyList(sections);
  return (
    <SectionList
      sections={value}
      keyExtractor={({ id }: WorkRequestListSection["data"][number]) => String(id)}
      renderItem={({ item }) =>
        item.id === "empty" ? (
          <NothingOpen emptyType={item.emptyType} onCreate={onCreate} />
        ) : (
          <WorkRequestListItem workRequest={item} onNavigate={() => onOpen(item)} />
        )
      }
      renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
      renderSectionFooter={({ section: { onLoadMore, onLoadMoreText } }) =>
        onLoadMore ? <LoadMoreFooter hasMore text={onLoadMoreText} onFetchMore={onLoadMore} /> : null
      }
      ListFooterComponent={FloatingCreateButton.BottomSpacer}
      refreshControl={<AsyncRefreshControl />}
      {...listProps}
    />
  );
}

function NothingOpen({ emptyType, onCreate }: Pick<EmptyRequestRow, "emptyType"> & Pick<Props, "onCreate">) {
  const { t, labels } = useTexts();
  const words = {
    request: labels.request.toLowerCase(),
    requests: labels.requests.toLowerCase(),
  };
  if (emptyType === "OPEN_ADMIN")
    return (
      <EmptyListRow icon={WorkOrderInboxImage} text={t("work-requests-list::emptyAdminRequest", words)} />
    );
  return (
    <EmptyListRow icon={WorkOrderInboxImage} text={t("work-requests-list::emptyOpenRequest", words)}>
      {onCreate && (
        <Touchable hitSlop={12} onPress={onCreate}>
          <ThemedText color="textEmphasis" size="Small" textAlign="center">
            {t("work-requests-list::emptyOpenRequestAction", words)}
          </ThemedText>
        </Touchable>
      )}
    </EmptyListRow>
  );
}
