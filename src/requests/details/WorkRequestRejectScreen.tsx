import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { Overtaken } from "#/data/errors/errorKinds";
import { createOnce } from "#/data/graphql/late/createOnce";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import { i18n } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { RejectWorkRequestDocument } from "#/requests/details/RejectWorkRequest.generated";
import { WorkRequestDetailsQueryDocument } from "#/requests/details/WorkRequestDetailsQuery.generated";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { WorkRequestRejectView } from "#/requests/details/WorkRequestRejectView";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Props = PropsOf<"screens.workrequest.reject">;

const getText = (request?: IWorkRequestDetailsWorkRequestFragment | null) =>
  [request?.title, request?.description?.text].join("\n\n");

/** A reviewer declines here, and the one who asked cancels. */
export function WorkRequestRejectScreen({ componentId, workRequestId }: Props) {
  const { user, organization } = useAuthUserRole();
  const client = useApolloClient();
  /** What the person decides on. Whoever asked may correct it meanwhile. */
  const [seen, setSeen] = useState(() => {
    const request = { query: WorkRequestDetailsQueryDocument, variables: { id: workRequestId } };
    return client.readQuery(request)?.workRequest;
  });
  const { form, onChangeForm, saveDraft } = useDraft(
    getOtherForms<{ note: string }>(),
    `decline-${workRequestId}`,
  );
  const { note = "" } = form;
  const { submit } = useSubmission({ locksScreen: true });
  const [rejectWorkRequest] = useZLMutation(RejectWorkRequestDocument, {
    update: (cache, { data }) =>
      updateRequestLists(cache, organization?.id, data?.rejectWorkRequest?.workRequest),
  });

  async function reject() {
    const input = { note, workRequestId };
    let latest = seen;
    // The service refuses a second decision: after a lost answer, the person's own would pass for somebody else's.
    const pending = createOnce({ form, onChangeForm }, input, {
      async findAlike(_, errand) {
        const { workRequest } = await errand.query(WorkRequestDetailsQueryDocument, { id: workRequestId });
        latest = workRequest;
        const isMine = workRequest?.reviewer?.id === user?.id;
        return isMine && workRequest?.requestStatus === IWorkRequestStatus.Rejected ? [workRequest] : [];
      },
      async send() {
        if (!latest || getText(latest) === getText(seen)) return rejectWorkRequest({ variables: { input } });
        setSeen(latest);
        // The request isn't on this screen: without its title, its text would pass for another reason.
        return {
          error: new Overtaken(i18n.t("notSavedYet"), `${i18n.t("changedMeanwhile")}\n\n${getText(latest)}`),
        };
      },
      toAnswer: (outcome, workRequest) => ({ data: { rejectWorkRequest: { ...outcome, workRequest } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }
  useNavigationButtonPress(() => void submit(reject), componentId, "RejectWorkRequest");

  return <WorkRequestRejectView note={note} onChangeNote={(text) => onChangeForm(() => ({ note: text }))} />;
}
