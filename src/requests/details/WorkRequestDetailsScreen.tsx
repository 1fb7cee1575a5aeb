import type { PropsOf } from "#/layouts/screens";
import { usePassOnPress } from "#/platform/navigation/usePassOnPress";
import { useWorkRequestDetailsQuery } from "#/requests/details/useWorkRequestDetailsQuery";
import { WorkRequestDetailsContainer } from "#/requests/details/WorkRequestDetailsContainer";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.workrequest.details">;

export function WorkRequestDetailsScreen({ componentId, workRequestId }: Props) {
  const { data, ...query } = useWorkRequestDetailsQuery({ id: workRequestId });
  usePassOnPress(componentId, !data?.workRequest);
  return (
    <StandardQueryHandlerContainer componentId={componentId} alwaysRefetchOnAppear={false} {...query}>
      {() =>
        data?.workRequest && (
          <WorkRequestDetailsContainer componentId={componentId} workRequest={data.workRequest} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
