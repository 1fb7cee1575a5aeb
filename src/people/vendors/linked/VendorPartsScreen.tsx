import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { ScreenProps } from "#/layouts/screens";
import { VendorDetailsPartsQueryDocument } from "#/people/vendors/linked/VendorDetailsPartsQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.vendor.details.parts"] & ComponentProps;

const useParts = makeLinkedQuery(
  VendorDetailsPartsQueryDocument,
  ["vendor", "parts"],
  ({ vendor }) => vendor?.parts?.data,
);

export function VendorPartsScreen({ componentId, vendorId }: Props) {
  return <DetailsPartList {...useParts(componentId, vendorId)} />;
}
