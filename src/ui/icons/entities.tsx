/*
 * Groups the glyphs for the things users work with, such as assets, files, places, meters, parts,
 * requests and teams. Each component is a stateless wrapper that passes fixed shapes to Icon, with
 * the caller's props applied after its defaults. Solid parts use currentColor and the remaining
 * shapes are left as outlines. Some of the same names are exported from single-icon modules too,
 * so imports decide which copy a screen renders.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/**
 * A small hierarchy: one circle on top, a trunk at x=12, and a crossbar leading down to three
 * boxes.
 */
export const AssetIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Circle cx={12} cy={5.5} r={2.5} />
    <Path d="M12 8v8M5 16v-2.5A1.5 1.5 0 0 1 6.5 12h11a1.5 1.5 0 0 1 1.5 1.5V16M3 16h4v4H3zM10 16h4v4h-4zM17 16h4v4h-4z" />
  </Icon>
);

/**
 * A tag turned on its corner, with a tiny circle as the hole for its string.
 */
export const CategoryIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 4h6a1.5 1.5 0 0 1 1.1.4l7.5 7.5a1.5 1.5 0 0 1 0 2.2l-6 6a1.5 1.5 0 0 1-2.2 0l-7.5-7.5A1.5 1.5 0 0 1 4 11.5v-6A1.5 1.5 0 0 1 5.5 4z" />
    <Circle cx={8.5} cy={8.5} r={0.5} />
  </Icon>
);

/**
 * The round bubble and its tail at 4,20 are one closed path, so no line separates them.
 */
export const CommentIcon = (props: IconProps) => (
  <Icon naturalFill={Colors.accent} {...props}>
    <Path d="M12 4a8 8 0 1 1-3.6 15.1L4 20l.9-4.4A8 8 0 0 1 12 4z" />
  </Icon>
);

/** For people without a picture. It fills a round frame to the edge. */
export const DefaultUser = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={9.5} r={4} fill="currentColor" stroke="none" />
    <Path d="M4.3 21.2a8 7 0 0 1 15.4 0A12 12 0 0 1 4.3 21.2z" fill="currentColor" stroke="none" />
  </Icon>
);

/** A sheet with a folded corner. */
export const FileIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M13.5 3.5H7A1.5 1.5 0 0 0 5.5 5v14A1.5 1.5 0 0 0 7 20.5h10a1.5 1.5 0 0 0 1.5-1.5V8.5zM13.5 3.5v5h5M9 13h6M9 16.5h6" />
  </Icon>
);

/**
 * The pin's point is at 12,21, not at the centre of the grid, which matters when the icon has to
 * mark an exact spot.
 */
export const LocationIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M12 21s7-6.2 7-11.5a7 7 0 0 0-14 0C5 14.8 12 21 12 21z" />
    <Circle cx={12} cy={9.5} r={1.5} fill="currentColor" />
  </Icon>
);

/**
 * A gauge open at the bottom, with its needle starting at the hub. The grid is 25 wide and starts
 * at -0.5, which keeps x=12 in the middle: -0.5 + 12.5 = 12.
 */
export const MetersIcon = (props: IconProps) => (
  <Icon natural={[25, 24]} grid="-.5 0 25 24" {...props}>
    <Path d="M5.8 18.7a9 9 0 1 1 12.4 0M12 12.5 15.8 8" />
    <Circle cx={12} cy={12.5} r={1.2} fill="currentColor" />
  </Icon>
);

export const PartsInventoryIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M10.3 5.3L10.5 2.8L13.5 2.8L13.7 5.3L15.6 6.1L17.4 4.4L19.6 6.6L17.9 8.4L18.7 10.3L21.2 10.5L21.2 13.5L18.7 13.7L17.9 15.6L19.6 17.4L17.4 19.6L15.6 17.9L13.7 18.7L13.5 21.2L10.5 21.2L10.3 18.7L8.4 17.9L6.6 19.6L4.4 17.4L6.1 15.6L5.3 13.7L2.8 13.5L2.8 10.5L5.3 10.3L6.1 8.4L4.4 6.6L6.6 4.4L8.4 6.1z" />
    <Circle cx={12} cy={12} r={2.8} />
  </Icon>
);

export const PriceIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M12 3v18M16.8 8c-.5-1.6-2.2-2.5-4.6-2.5-2.8 0-4.7 1.2-4.7 3.2 0 4.6 9.5 2.2 9.5 6.7 0 2-2 3.2-4.9 3.2-2.6 0-4.4-.9-5-2.6" />
  </Icon>
);

/**
 * The bullets are strokes only 0.01 long, so strokeWidth 3 sets their visible size. Without it
 * they would be no thicker than the text lines.
 */
export const ProcedureLibraryIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9.5 6.5h10.5M9.5 12h10.5M9.5 17.5h10.5" />
    <Path d="M4.8 6.5v.01M4.8 12v.01M4.8 17.5v.01" strokeWidth={3} />
  </Icon>
);

export const RequestIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.8 8 3.5 13.5M18.2 8l2.3 5.5" />
    <Path
      d="M3.5 13.5h4.7l1.5 2.5h4.6l1.5-2.5h4.7V18a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18z"
      fill="currentColor"
    />
    <Path d="M12 3v7.5M9 8l3 3 3-3" />
  </Icon>
);

/**
 * Wraps the RequestIcon declared above; size comes before the spread, so 16 is only a default.
 */
export const RequestIconV2 = (props: IconProps) => <RequestIcon size={16} {...props} />;

export const TeamsIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={9} cy={8.5} r={3.5} />
    <Path d="M2.5 19.5c0-3.5 2.8-5.5 6.5-5.5s6.5 2 6.5 5.5M15.5 5.2a3.5 3.5 0 0 1 0 6.6M18.3 14.5c2 .8 3.2 2.5 3.2 5" />
  </Icon>
);

export const VendorsIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7.5 9H5a1.5 1.5 0 0 0-1.5 1.5V17.5a2 2 0 0 0 4 0V6A1.5 1.5 0 0 1 9 4.5h10A1.5 1.5 0 0 1 20.5 6v12a1.5 1.5 0 0 1-1.5 1.5H5.5M11 8h6v3.5h-6zM11 15.5h6" />
  </Icon>
);

export const WorkOrderInboxIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M3.5 13.5 6.3 5.4a1.5 1.5 0 0 1 1.4-1h8.6a1.5 1.5 0 0 1 1.4 1l2.8 8.1" />
    <Path
      d="M3.5 13.5h4.7l1.5 2.5h4.6l1.5-2.5h4.7V18a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18z"
      fill="currentColor"
    />
    <Path d="M9.5 9h5" />
  </Icon>
);
