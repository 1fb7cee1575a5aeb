import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOnboardingWorkOrderQuery,
  OnboardingWorkOrderQueryDocument,
} from "#/onboarding/flow/OnboardingWorkOrderQuery.generated";

export type OnboardingWorkOrder = NonNullable<IOnboardingWorkOrderQuery["workOrder"]>;

/** Waits until the id is known. */
export function useOnboardingWorkOrderQuery({ id }: { id: number | undefined }) {
  const { data, loading, error, refetch } = useZLQuery(OnboardingWorkOrderQueryDocument, {
    variables: { id: id ?? 0 },
    skip: id === undefined,
  });
  return { workOrder: data?.workOrder, isAnswered: !!data && !loading && !error, loading, error, refetch };
}
