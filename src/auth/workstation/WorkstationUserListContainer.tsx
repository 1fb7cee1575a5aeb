import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type WorkstationUserPage, workstationUsersRequest } from "#/auth/workstation/workstationRequests";
import { WorkstationUserList } from "#/auth/workstation/WorkstationUserList";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { isHTTPError } from "#/data/rest/HTTPError";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { useTranslation } from "#/i18n/i18n";
import { getWorkstationLoginScreen } from "#/layouts/workstation";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { LogoLoadingView } from "#/ui/feedback/LogoLoadingView";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** With `hasMore`, the button for the next page is there to try again if the first page fails. */
const noUsers: WorkstationUserPage = { data: [], cursor: "", hasMore: true, orgName: "", orgImg: null };

export function WorkstationUserListContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const [page, setPage] = useState(noUsers);
  const [initialLoading, setInitialLoading] = useState(true);
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState("");
  const lastLoad = useRef(0);

  /** Loads the next page or, for an empty cursor, starts over. The list stays on screen until the answer is there. */
  async function load(cursor: string, { isAskedFor = true } = {}): Promise<void> {
    const thisLoad = ++lastLoad.current;
    /** The list has been refreshed since this request began. */
    const isOvertaken = () => thisLoad !== lastLoad.current;
    setLoading(true);
    try {
      const answer = await workstationUsersRequest(cursor);
      if (isOvertaken()) return;
      setFailure("");
      if (answer) {
        const isNew = cursor === "" || answer.cursor === cursor;
        setPage((held) => ({ ...answer, data: isNew ? answer.data : [...held.data, ...answer.data] }));
      }
    } catch (error) {
      if (isOvertaken()) return;
      if (!isHTTPError(error, 403)) {
        const text = logErrorAndGetMessage(error, "screens.workstationmode.userlist");
        setFailure(text);
        // An empty list says it itself. After a time-out this would be a second alert.
        if (isAskedFor && page.data.length > 0) showErrorAlert(text);
      }
    }
    setInitialLoading(false);
    setLoading(false);
  }

  useDidMount(() => void load(""));
  // The device may have shown this list since yesterday: somebody new would be missing, or be taken to have no PIN yet.
  const renew = useEffectEvent(() => void load("", { isAskedFor: false }));
  useEffect(() => onMissedChanges(() => renew()), []);
  // Also when the device has just woken: its connection takes longer.
  useRetryOnReconnect(!!failure, () => void load("", { isAskedFor: false }));

  if (initialLoading) return <LogoLoadingView text={t("workstationMode::workstationMode")} />;
  return (
    <WorkstationUserList
      componentId={componentId}
      organizationName={page.orgName}
      organizationLogo={page.orgImg}
      data={page.data}
      hasMore={page.hasMore}
      isLoading={isLoading}
      failure={failure}
      onFetchMore={() => load(page.cursor)}
      onRefetch={() => load("")}
      onUserPress={(user) => void navigation.push(componentId, getWorkstationLoginScreen(user))}
    />
  );
}
