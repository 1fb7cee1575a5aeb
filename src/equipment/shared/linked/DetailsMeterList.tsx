import { LinkedList, type LinkedListProps } from "#/equipment/shared/linked/LinkedList";
import { getMeterDetails } from "#/layouts/meters";
import type { IMeterSummaryFragment } from "#/meters/shared/MeterSummaryFragment.generated";

export const DetailsMeterList = (props: LinkedListProps<IMeterSummaryFragment>) => (
  <LinkedList
    {...props}
    kind="meter"
    toItem={({ id, name, unit }) => ({ id, text: name, subText: unit })}
    getDetails={getMeterDetails}
  />
);
