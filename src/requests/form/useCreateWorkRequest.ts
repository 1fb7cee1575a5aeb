import { createOnce, isNamed, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import {
  type ICreateWorkRequestInput,
  type IWorkRequestInput,
  IWorkRequestStatus,
} from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { getTranslatedWorkRequestStatus } from "#/requests/details/requestStatuses";
import {
  CreateWorkRequestDocument,
  type ICreateWorkRequestMutation,
} from "#/requests/form/CreateWorkRequest.generated";
import { EditWorkRequestDocument } from "#/requests/form/EditWorkRequest.generated";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { WorkRequestListQueryDocument } from "#/requests/list/WorkRequestListQuery.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { refuseInStatus } from "#/ui/entities/refuseInStatus";

async function findNewest(_: IWorkRequestInput, errand: Errand, limit: number) {
  const { me } = await errand.query(WorkRequestListQueryDocument, {
    // The office may have decided before the next try.
    statuses: Object.values(IWorkRequestStatus),
    pagination: { limit },
  });
  return me?.organization?.workRequests?.data ?? [];
}

/** Gives the function that creates a draft's request, once, and puts it on top of its list. */
export function useCreateWorkRequest(draft: SendableDraft) {
  const organizationId = useAuthUserRole().organization?.id;
  const [editWorkRequest] = useZLMutation(EditWorkRequestDocument);
  const [createWorkRequest] = useZLMutation(CreateWorkRequestDocument, {
    update: (cache, { data }) =>
      updateRequestLists(cache, organizationId, data?.createWorkRequest?.workRequest),
  });

  return (input: ICreateWorkRequestInput): Promise<{ data?: ICreateWorkRequestMutation }> =>
    createOnce(draft, input.workRequest ?? {}, {
      findAlike: findNewest,
      isAlike: (made, { title, locationId }) =>
        isNamed(title)(made) && (!locationId || made.location?.id === locationId),
      getCreator: async ({ creator }) => creator,
      send: () => createWorkRequest({ variables: { input } }),
      async edit({ id: workRequestId, title, requestStatus }, workRequest) {
        if (requestStatus !== IWorkRequestStatus.Pending)
          throw refuseInStatus(title, getTranslatedWorkRequestStatus(requestStatus, i18n) ?? "").error;
        const { data } = await editWorkRequest({ variables: { input: { workRequestId, workRequest } } });
        return data?.editWorkRequest;
      },
      toAnswer: (outcome, workRequest) => ({ data: { createWorkRequest: { ...outcome, workRequest } } }),
    });
}
