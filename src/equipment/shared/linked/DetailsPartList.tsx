import { getPlaceName } from "#/data/pickedEntities";
import type { IDetailsPartsPartFragment } from "#/equipment/shared/data/DetailsPartsPart.generated";
import { LinkedList, type LinkedListProps } from "#/equipment/shared/linked/LinkedList";
import { getPartDetails } from "#/layouts/parts";
import { PartPlaceholder } from "#/ui/illustrations/placeholders";

export const DetailsPartList = (props: LinkedListProps<IDetailsPartsPartFragment>) => (
  <LinkedList
    {...props}
    kind="part"
    toItem={({ id, name, location, thumbnail }) => ({
      id,
      text: name,
      subText: getPlaceName(location),
      thumbnail,
    })}
    placeholder={PartPlaceholder}
    getDetails={getPartDetails}
  />
);
