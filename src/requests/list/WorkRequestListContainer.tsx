import { useEffect, useEffectEvent } from "react";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { getCreateWorkRequest, getWorkRequestDetails } from "#/layouts/workRequests";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useMarkRequestRead } from "#/requests/details/useMarkRequestRead";
import { useRequestIntroduction } from "#/requests/list/useRequestIntroduction";
import { useRequestLists } from "#/requests/list/useRequestLists";
import { WorkRequestListView } from "#/requests/list/WorkRequestListView";
import {
  formatWorkRequests,
  formatWorkRequestsWithQuery,
  hasRequests,
} from "#/requests/list/workRequestSections";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { useShouldShowField } from "#/requests/shared/useShouldShowField";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideCreateButton } from "#/ui/navigation/ProvideCreateButton";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

export function WorkRequestListContainer({ componentId }: ComponentProps) {
  const { t, i18n, labels } = useTexts();
  const { user, organization } = useAuthUserRole();
  const { workRequests: rights } = useOrganizationPermissions();
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const { lists, ...request } = useRequestLists(componentId);
  const canCreate = isPermissionAllowed(rights?.create);
  const canApprove = isPermissionAllowed(rights?.approve);

  const searched = lists ? debouncedQuery : "";
  const loadClosed = useEffectEvent(() => {
    for (const list of [lists?.completed, lists?.declined])
      if (list && list.rows.length < ZL_PAGINATION_LIMIT.NORMAL) list.onLoadMore?.().catch(() => {});
  });
  // Only the newest of them are there, and people look for what they sent last month. After a failure, the next letter
  // tries again.
  useEffect(() => {
    if (searched) loadClosed();
  }, [searched]);

  // The form needs the answer when it opens: later, its fields would move under the finger.
  useShouldShowField();
  const markRead = useMarkRequestRead();
  const openForm = canCreate ? () => void navigation.push(componentId, getCreateWorkRequest()) : undefined;
  const { showTutorial, learnMore } = useRequestIntroduction(componentId, openForm);
  // If one of the lists has failed, there may be requests all the same.
  const isPristine = !!lists && !request.error && !Object.values(lists).some(hasRequests);

  function openRequest(workRequest: IRequesterWorkRequestListWorkRequestFragment) {
    const { id, workOrder, unreadForMe } = workRequest;
    if (!workOrder) return void navigation.push(componentId, getWorkRequestDetails(id));
    // The request's own details, which mark it as read, aren't opened.
    if (unreadForMe) markRead(workRequest);
    void navigation.push(componentId, getWorkOrderDetails(workOrder.id));
  }

  function renderContent(onCreate?: () => void) {
    if (!lists) return <CenteredLoader />;
    if (isPristine && canApprove)
      return (
        <EmptyListIntro
          icon={WorkOrderInboxImage}
          title={t("work-requests-list::title.empty")}
          subtext={t("work-requests-list::title.emptySubText", {
            ...labels,
            organizationName: organization?.name ?? "",
          })}
          callToAction={onCreate && t("work-requests-list::actions.new", labels)}
          onAction={onCreate}
          onLearnMore={learnMore}
        />
      );
    return (
      <WorkRequestListView
        sections={
          query
            ? formatWorkRequestsWithQuery(i18n, labels, lists, query)
            : formatWorkRequests(i18n, labels, lists, { userId: user?.id, canApprove, canCreate })
        }
        onOpen={openRequest}
        onCreate={openForm}
      />
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} alwaysRefetchOnAppear={false} {...request}>
      {() =>
        (lists || request.loading) && (
          <ProvideCreateButton
            componentId={componentId}
            createButtonId="GoToWorkRequestCreate"
            canCreate={canCreate}
            onPress={isPristine ? showTutorial : openForm}
          >
            {(onCreate) => (
              <>
                <DynamicNavigationButtons componentId={componentId} />
                {renderSearchBar()}
                <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
                {renderContent(onCreate)}
              </>
            )}
          </ProvideCreateButton>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
