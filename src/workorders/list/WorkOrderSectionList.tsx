import { type ReactElement, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { WorkRequestListItem } from "#/requests/shared/WorkRequestListItem";
import { Colors } from "#/theme/Colors";
import { Loader } from "#/ui/feedback/Loader";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { SectionList } from "#/ui/lists/SectionList";
import { useSteadyList } from "#/ui/lists/useSteadyList";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import type { SectionedRow, WorkOrderSection } from "#/workorders/list/workOrderSections";
import { EmptyWorkOrders } from "#/workorders/shared/rows/EmptyWorkOrders";
import { WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  workOrders: readonly WorkOrderSection[];
  /** The first section doesn't know its rows yet. */
  isUserActionResultPending: boolean;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  onNavigateToWorkOrderDetails: (id: number) => void;
  onNavigateToWorkRequestDetails: (id: number) => void;
}

const NO_ROWS: readonly SectionedRow[] = [];
const NONE_COLLAPSED: readonly string[] = [];

/** Sections of work orders and requests, which the person can fold up. */
export function WorkOrderSectionList({
  workOrders,
  isUserActionResultPending,
  header,
  footer,
  onNavigateToWorkOrderDetails,
  onNavigateToWorkRequestDetails,
}: Props) {
  const { value: sections, listProps } = useSteadyList(workOrders);
  const [collapsed, setCollapsed] = useState(NONE_COLLAPSED);
  // Runs when the person switches to the other list: this one then forgets what was folded up.
  useEffect(() => () => setCollapsed(NONE_COLLAPSED), []);
  const toggle = (key: string) =>
    setCollapsed((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));

  return (
    <SectionList
      style={styles.list}
      sections={sections.map((section) => ({
        key: section.key,
        section,
        data: collapsed.includes(section.key) ? NO_ROWS : section.data,
      }))}
      keyExtractor={(row: SectionedRow) => String(row.id)}
      renderSectionHeader={({ section: { section } }) => (
        <Header
          section={section}
          isPending={isUserActionResultPending && (section === sections[0] || section.data.length === 0)}
          isOpen={!collapsed.includes(section.key)}
          onToggle={() => toggle(section.key)}
        />
      )}
      renderItem={({ item }) => {
        if (item.id === "empty") return <EmptyWorkOrders emptyType={item.emptyType} />;
        if ("requestStatus" in item)
          return (
            <WorkRequestListItem
              workRequest={item}
              onNavigate={() => onNavigateToWorkRequestDetails(item.id)}
            />
          );
        return <WorkOrderListRow workOrder={item} onNavigate={() => onNavigateToWorkOrderDetails(item.id)} />;
      }}
      renderSectionFooter={({ section: { section } }) =>
        section.onLoadMore ? (
          <LoadMoreFooter hasMore onFetchMore={section.onLoadMore} text={section.onLoadMoreText} />
        ) : null
      }
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={<AsyncRefreshControl />}
      {...listProps}
    />
  );
}

interface HeaderProps {
  section: WorkOrderSection;
  isPending: boolean;
  isOpen: boolean;
  onToggle: () => void;
}

function Header({ section, isPending, isOpen, onToggle }: HeaderProps) {
  const { title, badge, action, data, onLoadMore } = section;
  if (isPending)
    return (
      <SectionHeader title={title} badge={badge} action={{ type: "RENDER", node: <Loader size="small" /> }} />
    );
  const rowCount = data.filter(({ id }) => id !== "empty").length;
  return (
    <SectionHeader
      title={`${title} (${badge ?? `${rowCount}${onLoadMore ? "+" : ""}`})`}
      action={action}
      collapsibleState={isOpen ? "OPEN" : "CLOSED"}
      onCollapse={onToggle}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Colors.backgroundDefault } });
