/*
 * Gathers small icon components that differ only in their shapes and default colour, and leave
 * size, stroke and colour to the shared Icon frame. Those without a `naturalFill` are transparent
 * until the caller passes `fill`. Several are also exported under the same name from files of
 * their own with the same shapes, so a change to a shape has to be made in both places to keep
 * them alike.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/**
 * White by default, for use where no `fill` is passed; otherwise the same drawing as CalendarIcon.
 */
export const AndroidCalendarIcon = (props: IconProps) => (
  <Icon naturalFill={Colors.white} {...props}>
    <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10.5h16M8.5 3.5v4M15.5 3.5v4" />
  </Icon>
);

/**
 * Two paths, because only the body below y 11 is painted; the header stays a line drawing.
 */
export const AndroidCalendarIconActive = (props: IconProps) => (
  <Icon naturalFill={Colors.white} {...props}>
    <Path fill="currentColor" d="M4 11h16v7.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z" />
    <Path d="M4 11V7a1.5 1.5 0 0 1 1.5-1.5h13A1.5 1.5 0 0 1 20 7v4M8.5 3.5v4M15.5 3.5v4" />
  </Icon>
);

/**
 * The stem starts at y 8, the lower edge of the circle (5.5 + 2.5). The branches end at x 5, 12
 * and 19, the middles of the three boxes, so moving a box means moving its branch.
 */
export const AssetsTabIconV2 = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={5.5} r={2.5} />
    <Path d="M12 8v8M5 16v-2.5A1.5 1.5 0 0 1 6.5 12h11a1.5 1.5 0 0 1 1.5 1.5V16M3 16h4v4H3zM10 16h4v4h-4zM17 16h4v4h-4z" />
  </Icon>
);

export const CalendarIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10.5h16M8.5 3.5v4M15.5 3.5v4" />
  </Icon>
);

/**
 * The bars at x 8, 12 and 16 keep clear of the brackets, which lie on the edges at 3.5 and 20.5.
 */
export const CodeScanIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3.5 8V5A1.5 1.5 0 0 1 5 3.5h3M16 3.5h3A1.5 1.5 0 0 1 20.5 5v3M20.5 16v3a1.5 1.5 0 0 1-1.5 1.5h-3M8 20.5H5A1.5 1.5 0 0 1 3.5 19v-3M8 8v8M12 8v8M16 8v8" />
  </Icon>
);

/**
 * The stroke of 4 on the path overrides the 2 it would inherit from Icon and sets the size of the
 * dots.
 */
export const Dots = (props: IconProps) => (
  <Icon {...props}>
    <Path strokeWidth={4} d="M12 5v.01M12 12v.01M12 19v.01" />
  </Icon>
);

export const FilterIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 5h16l-6 7.5V18l-4 2v-7.5z" />
  </Icon>
);

/**
 * Same path as FilterIcon; `currentColor` resolves to the colour Icon sets, so inside and edge
 * match.
 */
export const FilterIconActive = (props: IconProps) => (
  <Icon {...props}>
    <Path fill="currentColor" d="M4 5h16l-6 7.5V18l-4 2v-7.5z" />
  </Icon>
);

/**
 * Both strokes run from 4.5 to 19.5, which centres the plus in the grid of 24.
 */
export const IOSNewIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 4.5v15M4.5 12h15" />
  </Icon>
);

/**
 * Shares its bubble outline with NewConversationIconV2, with two lines of text in place of the
 * plus.
 */
export const MessagesTabIconV2 = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4.5 3.5V17h-1A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5zM8.5 9h7M8.5 12.5h4" />
  </Icon>
);

export const NewConversationIconV2 = (props: IconProps) => (
  <Icon naturalFill={Colors.accent} {...props}>
    <Path d="M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4.5 3.5V17h-1A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5zM12 7.7v6M9 10.7h6" />
  </Icon>
);

/**
 * Same shapes as NewConversationIconV2; only the default colour differs, white instead of accent.
 */
export const NewConversationIconV2Inverted = (props: IconProps) => (
  <Icon naturalFill={Colors.white} {...props}>
    <Path d="M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4.5 3.5V17h-1A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5zM12 7.7v6M9 10.7h6" />
  </Icon>
);

export const OfflineSyncingIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.3 10a8 8 0 0 1 14.4-2.4M19.5 3.5V8H15M19.7 14a8 8 0 0 1-14.4 2.4M4.5 20.5V16H9" />
  </Icon>
);

/**
 * The door must stay a notch in this path: a separate door in the same colour would vanish against
 * the filled house.
 */
export const OverviewTabActiveIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path
      fill="currentColor"
      d="M4 10.5 12 4l8 6.5v8a1.5 1.5 0 0 1-1.5 1.5H15v-5.5H9V20H5.5A1.5 1.5 0 0 1 4 18.5z"
    />
  </Icon>
);

/**
 * Here the door can be a path of its own, since nothing is filled.
 */
export const OverviewTabIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 10.5 12 4l8 6.5V18.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z" />
    <Path d="M9.5 20v-5.5h5V20" />
  </Icon>
);

export const SettingsTabIconV2 = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 6.5h16M4 12h16M4 17.5h16" />
  </Icon>
);

/**
 * The first path is the tray with its slanted sides. The second starts at 3.5, 13.5, where the
 * side bends, and dips to y 16 for the lip, so both paths must move together.
 */
export const WorkOrdersTabIconV2 = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3.5 13.5 6.3 5.4a1.5 1.5 0 0 1 1.4-1h8.6a1.5 1.5 0 0 1 1.4 1l2.8 8.1v4.5a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18z" />
    <Path d="M3.5 13.5h4.7l1.5 2.5h4.6l1.5-2.5h4.7M9.5 8.9h5" />
  </Icon>
);
