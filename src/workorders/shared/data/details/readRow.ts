import type { ApolloCache, ApolloClient } from "@apollo/client";
import { WorkOrderFormRowFragmentDoc } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** Where the client's cache holds a row. */
export const getRowFragment = (cache: ApolloCache, id: number) => ({
  id: cache.identify({ __typename: "WorkOrderFormRow", id }),
  fragment: WorkOrderFormRowFragmentDoc,
  fragmentName: "WorkOrderFormRowFragment",
});

/** A row as it was last heard of, also after somebody has removed it. */
export const readRow = ({ cache }: ApolloClient, id: number) => cache.readFragment(getRowFragment(cache, id));
