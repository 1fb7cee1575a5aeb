/*
 * Groups the glyphs for settings and account pages: preferences, notifications, language, sign-in
 * and reporting. Each component passes fixed shapes to Icon and spreads the caller's props after
 * its own defaults. Those that supply a grid do so to crop or recentre the drawing, with width and
 * height in about the same ratio as the natural pair. Colours set directly on a shape cannot be
 * changed through Icon's props.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/**
 * Uses the same sparkle path as StarIcon, but without a fill or a default colour, so the three
 * shapes remain outlines.
 */
export const AdvancedFeaturesIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9.5 7c0.91 4.03 2.47 5.59 6.5 6.5c-4.03 0.91 -5.59 2.47 -6.5 6.5c-0.91 -4.03 -2.47 -5.59 -6.5 -6.5c4.03 -0.91 5.59 -2.47 6.5 -6.5zM18 3c0.42 1.86 1.14 2.58 3 3c-1.86 0.42 -2.58 1.14 -3 3c-0.42 -1.86 -1.14 -2.58 -3 -3c1.86 -0.42 2.58 -1.14 3 -3zM18.5 16c0.35 1.55 0.95 2.15 2.5 2.5c-1.55 0.35 -2.15 0.95 -2.5 2.5c-0.35 -1.55 -0.95 -2.15 -2.5 -2.5c1.55 -0.35 2.15 -0.95 2.5 -2.5z" />
  </Icon>
);

export const EmailIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M5 5.5h14A1.5 1.5 0 0 1 20.5 7v10a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 17V7A1.5 1.5 0 0 1 5 5.5zM4 6.5l8 6.5 8-6.5" />
  </Icon>
);

export const ExportIcon = (props: IconProps) => (
  <Icon natural={[22, 22]} {...props}>
    <Path d="M4 14v4.5A1.5 1.5 0 0 0 5.5 20h13a1.5 1.5 0 0 0 1.5-1.5V14M12 15.5V4M7.8 8.2 12 4l4.2 4.2" />
  </Icon>
);

/**
 * The calendar frame matches CalendarIcon in the actions module, with a plus in place of the day
 * dots.
 */
export const FirstDayOfWeekIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
    <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10h16M8.5 3.5v4M15.5 3.5v4M12 12.5v5M9.5 15h5" />
  </Icon>
);

export const GeneralSettingsIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} {...props}>
    <Path d="M17.7 3.8 14.2 7.2l2.6 2.6 3.4-3.5a5.2 5.2 0 0 1-6.8 7L6.2 20.4a1.9 1.9 0 0 1-2.6-2.6l7.1-7.2a5.2 5.2 0 0 1 7-6.8z" />
  </Icon>
);

/**
 * A clock face whose ring runs counterclockwise and ends in an arrowhead at the upper left. The
 * grid, 21 by 20 from 1.5,2, is centred on 12,12, the same point as the ring.
 */
export const HistoryIcon = (props: IconProps) => (
  <Icon natural={[21, 20]} grid="1.5 2 21 20" {...props}>
    <Path d="M3.5 12a8.5 8.5 0 1 0 2.6-6.1L3.5 8.5M3.5 3.8v4.7h4.7M12 7.5V12l3 2" />
  </Icon>
);

export const LanguageIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M3.5 12h17M12 3.5c2.4 2.3 3.6 5.1 3.6 8.5s-1.2 6.2-3.6 8.5c-2.4-2.3-3.6-5.1-3.6-8.5S9.6 5.8 12 3.5z" />
  </Icon>
);

/**
 * The arrow leaves through the open right side of the frame, the reverse of SSOIcon, where it
 * points inwards.
 */
export const LogoutIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M13 4H6a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 6 20h7M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5" />
  </Icon>
);

export const OrganizationIcon = (props: IconProps) => (
  <Icon natural={[20, 16]} grid="2 4.2 20 16" {...props}>
    <Path d="M8 19V5.5h8V19M8 10.5H3.5V19h17v-8.5H16M12 9v.01M12 12.5v.01M12 16v3" />
  </Icon>
);

/**
 * The slash runs from 4,4 to 20,20, and the bell is drawn in pieces to leave gaps around it.
 * Moving the slash means moving those gaps as well.
 */
export const PauseNotificationsIcon = (props: IconProps) => (
  <Icon natural={[15, 14]} grid="0 .8 24 22.4" {...props}>
    <Path d="M6.5 10.5V16L5 18h11M8 7a5.5 5.5 0 0 1 9.5 3.5V14M10.3 21h3.4M4 4l16 16" />
  </Icon>
);

export const PhoneIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Path d="M8.5 3h7A1.5 1.5 0 0 1 17 4.5v15a1.5 1.5 0 0 1-1.5 1.5h-7A1.5 1.5 0 0 1 7 19.5v-15A1.5 1.5 0 0 1 8.5 3zM12 17.7v.01" />
  </Icon>
);

export const ReportingIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 13h4v7H4zM10 4h4v16h-4zM16 9h4v11h-4z" />
  </Icon>
);

/**
 * The dot sets stroke to none, so its visible radius stays exactly 2.5.
 */
export const ResumeNotificationsIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M17.5 12v4l1.5 2H5l1.5-2v-5.5a5.5 5.5 0 0 1 7-5.3M10.3 21h3.4" />
    <Circle cx={18} cy={6} r={2.5} fill="currentColor" stroke="none" />
  </Icon>
);

export const SSOIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} {...props}>
    <Path d="M8.5 4.5a8.5 8.5 0 1 1 0 15M3 12h11M10.5 8.5 14 12l-3.5 3.5" />
  </Icon>
);

/**
 * The chevrons share x=12 and mirror each other about y=12, the centre of the cropped grid.
 */
export const UnionIcon = (props: IconProps) => (
  <Icon natural={[7, 10]} grid="8.5 7 7 10" {...props}>
    <Path d="M9.5 10.5 12 8l2.5 2.5M9.5 13.5 12 16l2.5-2.5" />
  </Icon>
);

export const WorkstationIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} {...props}>
    <Path d="M3.8 10A8.5 8.5 0 0 1 19.5 8M20 3.8V8.2h-4.4M20.2 14A8.5 8.5 0 0 1 4.5 16M4 20.2v-4.4h4.4M9.5 9.5h5v5h-5z" />
  </Icon>
);

/**
 * The outline sets its own stroke, so changing naturalFill does not recolour it.
 */
export const ZelmorantIcon = (props: IconProps) => (
  <Icon naturalFill={Colors.accent} {...props}>
    <Path
      d="M8 4h8a1.5 1.5 0 0 1 1.3.7l3.9 6.5a1.5 1.5 0 0 1 0 1.6l-3.9 6.5A1.5 1.5 0 0 1 16 20H8a1.5 1.5 0 0 1-1.3-.7l-3.9-6.5a1.5 1.5 0 0 1 0-1.6l3.9-6.5A1.5 1.5 0 0 1 8 4z"
      stroke={Colors.textEmphasis2}
    />
    <Path d="m8.5 12.2 2.7 2.7 4.6-5" strokeWidth={2.5} />
  </Icon>
);
