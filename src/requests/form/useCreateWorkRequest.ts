import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { Errand } from "#/data/graphql/Errand";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { type ICreateWorkRequestInput, IWorkRequestStatus } from "#/data/schema.generated";
import {
  CreateWorkRequestDocument,
  type ICreateWorkRequestMutation,
} from "#/requests/form/CreateWorkRequest.generated";
import { EditWorkRequestDocument } from "#/requests/form/EditWorkRequest.generated";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { WorkRequestListQueryDocument } from "#/requests/list/WorkRequestListQuery.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Gives the function that creates a draft's request, once, and puts it on top of its list. */
export function useCreateWorkRequest(draft: SendableDraft<ICreateWorkRequestInput>) {
  const organizationId = useAuthUserRole().organization?.id;
  const [editWorkRequest] = useZLMutation(EditWorkRequestDocument);
  const [createWorkRequest] = useZLMutation(CreateWorkRequestDocument, {
    update: (cache, { data }) =>
      updateRequestLists(cache, organizationId, data?.createWorkRequest?.workRequest),
  });

  async function findAlike({ workRequest }: ICreateWorkRequestInput) {
    const { me } = await new Errand(organizationId ?? 0).query(WorkRequestListQueryDocument, {
      statuses: [IWorkRequestStatus.Pending],
      pagination: { limit: ZL_PAGINATION_LIMIT.SMALL },
    });
    return (me?.organization?.workRequests?.data ?? []).filter(({ title }) => title === workRequest?.title);
  }

  return (input: ICreateWorkRequestInput): Promise<{ data?: ICreateWorkRequestMutation }> =>
    createOnce(draft, input, {
      findAlike,
      send: () => createWorkRequest({ variables: { input } }),
      async onArrived(workRequest, sent) {
        if (!sent) return { data: { createWorkRequest: { success: true, workRequest } } };
        const { data } = await editWorkRequest({
          variables: { input: { workRequestId: workRequest.id, workRequest: input.workRequest } },
        });
        const { success = false, errors } = data?.editWorkRequest ?? {};
        return { data: { createWorkRequest: { success, errors, workRequest } } };
      },
    });
}
