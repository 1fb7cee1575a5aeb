import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useEntityLabels } from "#/i18n/entityLabels";
import type { PropsOf } from "#/layouts/screens";
import { getEditVendor } from "#/layouts/vendors";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { addToVendorList } from "#/people/vendors/data/addToVendorList";
import { ArchiveVendorDocument } from "#/people/vendors/details/ArchiveVendor.generated";
import { type DetailedVendor, useVendorDetailsQuery } from "#/people/vendors/details/useVendorDetailsQuery";
import { VendorDetailsView } from "#/people/vendors/details/VendorDetailsView";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout, ComponentProps } from "#/platform/navigation/types";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { DetailsWithTabs } from "#/ui/entities/DetailsWithTabs";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useNewWorkOrderAction } from "#/ui/entities/useNewWorkOrderAction";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrdersOfEntity } from "#/workorders/shared/rows/WorkOrdersOfEntity";

export function VendorDetailsScreen({ componentId, vendorId }: PropsOf<"screens.vendor.details">) {
  const { data, onFetchMore, ...request } = useVendorDetailsQuery(vendorId);
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        data?.vendor && (
          <LoadedVendor componentId={componentId} vendor={data.vendor} onFetchMore={onFetchMore} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}

interface LoadedProps extends ComponentProps {
  vendor: DetailedVendor;
  onFetchMore?: FetchMore;
}

function LoadedVendor({ componentId, vendor, onFetchMore }: LoadedProps) {
  const { id, name, color } = vendor;
  const labels = useEntityLabels();
  const workOrderAction = useNewWorkOrderAction(componentId, () =>
    getCreateWorkOrder({
      defaultData: { vendor: { __typename: "Vendor", id, name, color } },
      onDone: componentId,
    }),
  );
  const [archiveVendor] = useZLMutation(ArchiveVendorDocument, {
    update: (cache, { data }) => addToVendorList(cache, data?.archiveVendor?.vendor),
  });
  const archiveAction = useArchiveAction(vendor, (archive) =>
    runSingleMutation(archiveVendor({ variables: { vendorId: id, archive } })),
  );
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  const history = <WorkOrdersOfEntity componentId={componentId} entity={vendor} onFetchMore={onFetchMore} />;
  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToVendorEdit"
        canEdit={vendor.canEdit}
        getEditLayout={() => getEditVendor(id)}
        options={[workOrderAction, vendor.canArchive && archiveAction]}
      />
      <DetailsWithTabs entity={vendor} otherTabs={[{ title: labels.workOrders, content: history }]}>
        <VendorDetailsView componentId={componentId} vendor={vendor} onOpen={open} />
      </DetailsWithTabs>
    </>
  );
}
