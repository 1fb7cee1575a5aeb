import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { workRequestForm } from "#/data/store/workRequestForm";
import { i18n } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useWorkRequestDetailsQuery } from "#/requests/details/useWorkRequestDetailsQuery";
import { EditWorkRequestDocument } from "#/requests/form/EditWorkRequest.generated";
import { getDefaultValues } from "#/requests/form/getDefaultValues";
import { WorkRequestFormContainer } from "#/requests/form/WorkRequestFormContainer";
import { getTranslatedWorkRequestStatus } from "#/requests/details/requestStatuses";
import { refuseDeleted } from "#/ui/entities/refuseDeleted";
import { refuseInStatus } from "#/ui/entities/refuseInStatus";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { getCommonChanges } from "#/workorders/shared/form/getCommonChanges";

export function WorkRequestEditScreen({ componentId, workRequestId }: PropsOf<"screens.workrequest.edit">) {
  const { saveDraft, ...draft } = useDraft(workRequestForm, workRequestId);
  const { data, ...query } = useWorkRequestDetailsQuery({ id: workRequestId });
  const [editWorkRequest] = useZLMutation(EditWorkRequestDocument);
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data, ...query },
    ({ workRequest }) => workRequest && getDefaultValues(workRequest),
  );

  async function save() {
    const pending = sendMerged(async (draft, fresh) => {
      const latest = fresh?.workRequest;
      if (latest?.deletedAt) return refuseDeleted(latest.title);
      if (latest && latest.requestStatus !== IWorkRequestStatus.Pending && !latest.canEdit)
        return refuseInStatus(latest.title, getTranslatedWorkRequestStatus(latest.requestStatus, i18n) ?? "");
      return editWorkRequest({
        variables: { input: { workRequestId, workRequest: getCommonChanges(draft) } },
      });
    });
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.workRequest?.id === workRequestId && (
          <WorkRequestFormContainer
            componentId={componentId}
            form={form}
            defaultForm={getDefaultValues(data.workRequest)}
            isDisabled={!hasChanges(getCommonChanges(form))}
            onChange={onChangeForm}
            onSubmit={save}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
