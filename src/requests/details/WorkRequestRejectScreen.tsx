import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { createOnce } from "#/data/graphql/late/createOnce";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { RejectWorkRequestDocument } from "#/requests/details/RejectWorkRequest.generated";
import { WorkRequestDetailsQueryDocument } from "#/requests/details/WorkRequestDetailsQuery.generated";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { WorkRequestRejectView } from "#/requests/details/WorkRequestRejectView";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { useDraft } from "#/ui/entities/useDraft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Props = PropsOf<"screens.workrequest.reject">;

const getTexts = (request?: IWorkRequestDetailsWorkRequestFragment | null) => ({
  title: request?.title ?? "",
  description: request?.description?.text ?? "",
});

/** Declining does away with both: whatever others have written there meanwhile counts. */
const NO_TEXTS = { title: undefined, description: undefined };

/** A reviewer declines here, and the one who asked cancels. */
export function WorkRequestRejectScreen({ componentId, workRequestId }: Props) {
  const { user, organization } = useAuthUserRole();
  const client = useApolloClient();
  /** What the person decides on. Whoever asked may correct it meanwhile. */
  const [seen, setSeen] = useState(() => {
    const request = { query: WorkRequestDetailsQueryDocument, variables: { id: workRequestId } };
    return getTexts(client.readQuery(request)?.workRequest);
  });
  const { formKey, form, onChangeForm, saveDraft } = useDraft(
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
        latest = getTexts(workRequest);
        const isMine = workRequest?.reviewer?.id === user?.id;
        return isMine && workRequest?.requestStatus === IWorkRequestStatus.Rejected ? [workRequest] : [];
      },
      async send() {
        const overtaken = findOvertaken(formKey, seen, [NO_TEXTS], latest);
        if (!overtaken) return rejectWorkRequest({ variables: { input } });
        setSeen(latest);
        return { error: overtaken.error };
      },
      toAnswer: (outcome, workRequest) => ({ data: { rejectWorkRequest: { ...outcome, workRequest } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }
  useNavigationButtonPress(() => void submit(reject), componentId, "RejectWorkRequest");

  return <WorkRequestRejectView note={note} onChangeNote={(text) => onChangeForm(() => ({ note: text }))} />;
}
