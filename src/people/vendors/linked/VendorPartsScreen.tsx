import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { PropsOf } from "#/layouts/screens";
import { VendorDetailsPartsQueryDocument } from "#/people/vendors/linked/VendorDetailsPartsQuery.generated";

const useParts = makeLinkedQuery(
  VendorDetailsPartsQueryDocument,
  ["vendor", "parts"],
  ({ vendor }) => vendor?.parts?.data,
);

export function VendorPartsScreen({ componentId, vendorId }: PropsOf<"screens.vendor.details.parts">) {
  return <DetailsPartList {...useParts(componentId, vendorId)} />;
}
