import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getOtherForms } from "#/data/store/otherForm";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { RejectWorkRequestDocument } from "#/requests/details/RejectWorkRequest.generated";
import { WorkRequestRejectView } from "#/requests/details/WorkRequestRejectView";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

type Props = PropsOf<"screens.workrequest.reject">;

/** A reviewer declines here, and the one who asked cancels. */
export function WorkRequestRejectScreen({ componentId, workRequestId }: Props) {
  const { organization } = useAuthUserRole();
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
    const pending = rejectWorkRequest({ variables: { input: { note, workRequestId } } });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }
  useNavigationButtonPress(() => void submit(reject), componentId, "RejectWorkRequest");

  return <WorkRequestRejectView note={note} onChangeNote={(text) => onChangeForm(() => ({ note: text }))} />;
}
