import type { ApolloClient } from "@apollo/client";
import { WorkOrderFormRowFragmentDoc } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** A row as it was last heard of, also after somebody has removed it. */
export const readRow = ({ cache }: ApolloClient, id: number) =>
  cache.readFragment({
    id: cache.identify({ __typename: "WorkOrderFormRow", id }),
    fragment: WorkOrderFormRowFragmentDoc,
    fragmentName: "WorkOrderFormRowFragment",
  });
