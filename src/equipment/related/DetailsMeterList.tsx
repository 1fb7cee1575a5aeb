import { LinkedList, type LinkedListProps } from "#/equipment/shared/details/LinkedList";
import { getMeterDetails } from "#/layouts/meters";
import type { IMeterSummaryFragment } from "#/meters/shared/MeterSummaryFragment.generated";

export function DetailsMeterList<Data>(props: LinkedListProps<Data, IMeterSummaryFragment>) {
  return (
    <LinkedList
      {...props}
      kind="meter"
      toItem={({ id, name, unit }) => ({ id, text: name, subText: unit })}
      getDetails={getMeterDetails}
    />
  );
}
