import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { useWorkRequestDetailsQuery } from "#/requests/details/useWorkRequestDetailsQuery";
import { WorkRequestDetailsContainer } from "#/requests/details/WorkRequestDetailsContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.workrequest.details"] & ComponentProps;

export function WorkRequestDetailsScreen({ componentId, workRequestId }: Props) {
  const { data, ...query } = useWorkRequestDetailsQuery({ id: workRequestId });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.workRequest && (
          <WorkRequestDetailsContainer
            componentId={componentId}
            workRequest={data.workRequest}
            onRefetch={query.refetch}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
