/*
 * Groups the glyphs for common user actions, such as searching, closing, deleting and media
 * control, as stateless components. Each hands its shapes and defaults to Icon and spreads the
 * caller's props last, so a caller's value replaces a default, and an explicit undefined does too.
 * Shapes that set their own fill or stroke keep it whatever is passed to Icon. Several components,
 * PaperclipIcon among them, are also exported from modules of their own with the same drawing, so
 * an edit here does not reach those.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export const ArrowUpIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M12 19.5v-15M5.5 11 12 4.5l6.5 6.5" />
  </Icon>
);

export const BinIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5" />
  </Icon>
);

/**
 * The 20 by 21 grid starts at 2,1.3 to centre the calendar, which spans 4 to 20 across and 3.5 to
 * 20 down.
 */
export const CalendarIcon = (props: IconProps) => (
  <Icon natural={[20, 21]} grid="2 1.3 20 21" {...props}>
    <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10h16M8.5 3.5v4M15.5 3.5v4M8 13.3v.01M12 13.3v.01M16 13.3v.01M8 16.7v.01M12 16.7v.01M16 16.7v.01" />
  </Icon>
);

/**
 * Same path data as CalendarIcon, but with a 16 by 16 natural size and no grid of its own. Change
 * both paths together to keep the two alike.
 */
export const CalendarIconV2 = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10h16M8.5 3.5v4M15.5 3.5v4M8 13.3v.01M12 13.3v.01M16 13.3v.01M8 16.7v.01M12 16.7v.01M16 16.7v.01" />
  </Icon>
);

/**
 * The lens is two half-circle arcs, 7.6 down and 7.6 back up, because a single SVG arc that ends
 * where it starts draws nothing.
 */
export const CameraIcon = (props: IconProps) => (
  <Icon natural={[24, 20]} grid="0 2 24 20" {...props}>
    <Path d="M4 7h3.2l1.9-2.5h5.8L16.8 7H20a1.5 1.5 0 0 1 1.5 1.5v9.5A1.5 1.5 0 0 1 20 19.5H4A1.5 1.5 0 0 1 2.5 18V8.5A1.5 1.5 0 0 1 4 7zM12 9.2a3.8 3.8 0 1 1 0 7.6a3.8 3.8 0 0 1 0-7.6z" />
  </Icon>
);

/**
 * Points right. The strokes span 9.5 to 14.5 by 7 to 17, so the 7 by 12 grid leaves one unit on
 * every side for the stroke width.
 */
export const ChevronIcon = (props: IconProps) => (
  <Icon natural={[7, 12]} grid="8.5 6 7 12" {...props}>
    <Path d="m9.5 7 5 5-5 5" />
  </Icon>
);

export const ClockIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M12 7v5l3.5 2" />
  </Icon>
);

export const CloseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="m5.5 5.5 13 13M18.5 5.5l-13 13" />
  </Icon>
);

export const EditPencilIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="m4 20 1.2-5L16 4.2a1.7 1.7 0 0 1 2.4 0l1.4 1.4a1.7 1.7 0 0 1 0 2.4L9 18.8zM13.7 6.5l3.8 3.8" />
  </Icon>
);

export const Megaphone = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 9.5H9l8.5-4.5v14L9 14.5H4.5A1.5 1.5 0 0 1 3 13v-2a1.5 1.5 0 0 1 1.5-1.5zM7 14.5l1.200 4.5h2.600l-1.200-4.200M20.5 10v4" />
  </Icon>
);

export const PaperclipIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M17 7v9a5 5 0 0 1-10 0V6.25a3.25 3.25 0 0 1 6.5 0V16a1.5 1.5 0 0 1-3 0V7.5" />
  </Icon>
);

export const PauseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7 6h2.5v12H7zM14.5 6H17v12h-2.5z" fill="currentColor" />
  </Icon>
);

/**
 * The lens is a separate Circle here, unlike CameraIcon, which draws it within the path.
 */
export const PhotoIcon = (props: IconProps) => (
  <Icon natural={[17, 14]} grid="0 2.1 24 19.8" {...props}>
    <Path d="M4 7h3.5L9 4.5h6L16.5 7H20a1.5 1.5 0 0 1 1.5 1.5V18a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 18V8.5A1.5 1.5 0 0 1 4 7zM18.3 10.3v.01" />
    <Circle cx={12} cy={13} r={3.5} />
  </Icon>
);

export const PlayIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M8 5.5v13L19 12z" fill="currentColor" />
  </Icon>
);

export const PlusIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 4.5v15M4.5 12h15" />
  </Icon>
);

/**
 * The brackets and dots are stroked only, while the three squares need a second path because they
 * are filled.
 */
export const QRCodeIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} naturalFill={Colors.accent} {...props}>
    <Path d="M3.5 7.5V5A1.5 1.5 0 0 1 5 3.5h2.5M16.5 3.5H19A1.5 1.5 0 0 1 20.5 5v2.5M20.5 16.5V19a1.5 1.5 0 0 1-1.5 1.5h-2.5M7.5 20.5H5A1.5 1.5 0 0 1 3.5 19v-2.5M13.5 13.5v.01M16.5 16.5v.01M16.5 13.5v.01M13.5 16.5v.01" />
    <Path d="M8 8h2v2H8zM14 8h2v2h-2zM8 14h2v2H8z" fill="currentColor" />
  </Icon>
);

/** A cross on a disc, which stays readable over any picture. */
export const RemoveButtonIcon = (props: IconProps) => (
  <Icon naturalFill={Colors.white} {...props}>
    <Circle cx={12} cy={12} r={11} fill={Colors.black} fillOpacity={0.65} stroke="none" />
    <Path d="m8 8 8 8M16 8l-8 8" />
  </Icon>
);

/**
 * Unlike RemoveButtonIcon, the disc is fully opaque, so nothing behind it shows through.
 */
export const RemoveButtonIconGray = (props: IconProps) => (
  <Icon naturalFill={Colors.darkGray} {...props}>
    <Circle cx={12} cy={12} r={11} fill={Colors.lightGray} stroke="none" />
    <Path d="m8 8 8 8M16 8l-8 8" />
  </Icon>
);

/**
 * The disc takes currentColor, so recolouring the icon changes the disc and leaves the white cross
 * alone.
 */
export const RemoveCircleIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} {...props}>
    <Circle cx={12} cy={12} r={10} fill="currentColor" stroke="none" />
    <Path d="m8.5 8.5 7 7M15.5 8.5l-7 7" stroke={Colors.white} />
  </Icon>
);

export const SearchIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={10.5} cy={10.5} r={6.5} />
    <Path d="m15.5 15.5 5 5" />
  </Icon>
);

export const StopIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M6.5 6.5h11v11h-11z" fill="currentColor" />
  </Icon>
);

export const TimerIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={13.5} r={7.5} />
    <Path d="M12 9.5v4M9.5 2.5h5M17.5 8 19 6.5" />
  </Icon>
);

export const UndoIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M8.5 5 4.5 9l4 4M5 9h9.5a5 5 0 0 1 0 10H9" />
  </Icon>
);

export const UserAddIcon = (props: IconProps) => (
  <Icon natural={[15, 14]} grid="0 .8 24 22.4" {...props}>
    <Circle cx={9} cy={8} r={3.7} />
    <Path d="M2.5 20c0-3.7 2.8-6 6.5-6s6.5 2.3 6.5 6M19 8v6M16 11h6" />
  </Icon>
);
