import { Path } from "react-native-svg";
import { Icon, type IconComponent, type IconProps } from "#/theme/icons/Icon";
import { CategoryIcon } from "#/ui/icons/entities";
import { Placeholder } from "#/ui/illustrations/Placeholder";

enum DEFAULT_TAG {
  DAMAGE = "Damage",
  ELECTRICAL = "Electrical",
  INSPECTION = "Inspection",
  MECHANICAL = "Mechanical",
  PREVENTIVE = "Preventive",
  PROJECT = "Project",
  REFRIGERATION = "Refrigeration",
  SAFETY = "Safety",
  STANDARD_OPERATING_PROCEDURE = "Standard Operating Procedure",
}

function draw(path: string): IconComponent {
  const Lines = (props: IconProps) => (
    <Icon {...props}>
      <Path d={path} />
    </Icon>
  );
  return function TagPicture(props) {
    return <Placeholder icon={Lines} {...props} />;
  };
}

const pictures = new Map<string, IconComponent>([
  [DEFAULT_TAG.DAMAGE, draw("M12 4 3 20h18zM12 10v4M12 17v.1")],
  [DEFAULT_TAG.ELECTRICAL, draw("M13 3 5 14h6l-1 7 9-11h-6z")],
  [DEFAULT_TAG.INSPECTION, draw("M4 10.5a6.5 6.5 0 1 0 13 0 6.5 6.5 0 1 0-13 0M15.5 15.5 21 21")],
  [DEFAULT_TAG.MECHANICAL, draw("M12 3l8 4.5v9L12 21l-8-4.5v-9zM9 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0")],
  [DEFAULT_TAG.PREVENTIVE, draw("M20 12a8 8 0 1 1-3-6.2M18 2v4.5h-4.5M12 8v4l2.5 2")],
  [DEFAULT_TAG.PROJECT, draw("M5 21V4h14l-3 4.5 3 4.5H5")],
  [DEFAULT_TAG.REFRIGERATION, draw("M12 3v18M4 7.5l16 9M20 7.5l-16 9M9.5 4 12 6l2.5-2M9.5 20l2.5-2 2.5 2")],
  [DEFAULT_TAG.SAFETY, draw("M12 3l8 3v6c0 4-3 7.5-8 9-5-1.5-8-5-8-9V6zM9 12l2 2 4-4")],
  [DEFAULT_TAG.STANDARD_OPERATING_PROCEDURE, draw("M5 3h14v18H5zM9 8h6M9 12h6M9 16h3")],
]);

const TagPlaceholder = (props: IconProps) => <Placeholder icon={CategoryIcon} {...props} />;

/** The categories that every organization starts with have pictures of their own. */
export const getTagIcon = (label: string): IconComponent => pictures.get(label) ?? TagPlaceholder;
