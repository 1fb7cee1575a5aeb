/*
 * Groups one pictogram per line of business, from shops and schools to hospitals and restaurants.
 * The components hold no state and set no size, grid or colour defaults, so everything except the
 * shapes comes from Icon and the caller's props. No shape sets a fill or stroke of its own either,
 * which keeps the set uniform; a fixed colour on one would make it stand out.
 */
import { Circle, G, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/**
 * A shop front. The awning's lower edge is three scallops, each six units wide, running from x=3
 * to x=21.
 */
export const CommercialServicesIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3 9a3 3 0 0 0 6 0 3 3 0 0 0 6 0 3 3 0 0 0 6 0l-2-5H5zM4.5 12.5V20h15v-7.5M10 20v-4.5h4V20" />
  </Icon>
);

export const EducationIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 5 2.5 9.5 12 14l9.5-4.5zM6.5 11.5V16.3c1.5 1.4 3.3 2.1 5.5 2.1s4-.7 5.5-2.1V11.5M21.5 9.5v5.5" />
  </Icon>
);

/**
 * A box seen from the front, with a notched ribbon hanging from its lid line.
 */
export const FacilityManagementIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 8.5 6.5 4.5h11L20 8.5V18.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5zM4 8.5h16M9.5 8.5v5L12 12l2.5 1.5v-5" />
  </Icon>
);

/**
 * A bus seen head-on: windscreen line, headlight dots, wheels below and a mirror on each side.
 */
export const FleetTransportationIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7 3.5h10A1.5 1.5 0 0 1 18.5 5v11.5A1.5 1.5 0 0 1 17 18H7a1.5 1.5 0 0 1-1.5-1.5V5A1.5 1.5 0 0 1 7 3.5zM5.5 12.5h13M10 6.5h4M8.7 15.3v.01M15.3 15.3v.01M7.5 18v2.5M16.5 18v2.5M2.5 8v3M21.5 8v3" />
  </Icon>
);

/**
 * A fork and a knife, each drawn upright and then turned 40 degrees in opposite directions about
 * 12,12, so they cross there. Keep the two angles opposite or the pair loses its symmetry.
 */
export const FoodBeverageIcon = (props: IconProps) => (
  <Icon {...props}>
    <G transform="rotate(-40 12 12)">
      <Path d="M12 21.5V11M9 2.5v4.5a3 3 0 0 0 6 0V2.5M12 2.5v8" />
    </G>
    <G transform="rotate(40 12 12)">
      <Path d="M12 21.5v-19c2.3 1.5 3.3 4.2 3.3 7.5 0 1.2-.2 2.3-.6 3.5H12" />
    </G>
  </Icon>
);

export const HealthcareIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5 7.5h14A1.5 1.5 0 0 1 20.5 9v9.5A1.5 1.5 0 0 1 19 20H5a1.5 1.5 0 0 1-1.5-1.5V9A1.5 1.5 0 0 1 5 7.5zM8.5 7.5v-2A1.5 1.5 0 0 1 10 4h4a1.5 1.5 0 0 1 1.5 1.5v2M12 11v5.5M9.2 13.7h5.6" />
  </Icon>
);

export const HospitalityIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3.5 19.5v-6A1.5 1.5 0 0 1 5 12h14a1.5 1.5 0 0 1 1.5 1.5v6M3.5 17h17M5.5 12V6.5A1.5 1.5 0 0 1 7 5h10a1.5 1.5 0 0 1 1.5 1.5V12M9 9h1.5M13.5 9H15" />
  </Icon>
);

/**
 * A hard hat: two side arcs, a raised centre ridge and a rounded brim.
 */
export const ManufacturingIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 15.5v-1a7.5 7.5 0 0 1 5.5-7.2M14 7.3a7.5 7.5 0 0 1 5.5 7.2v1M10 12V6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v6M3.5 15.5h17a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-17a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1z" />
  </Icon>
);

export const PersonalUseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 3.5h13a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2zM7 20c0-3 2-4.8 5-4.8s5 1.8 5 4.8" />
    <Circle cx={12} cy={10} r={2.7} />
  </Icon>
);

export const PropertyManagementIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 20.5V5A1.5 1.5 0 0 1 7 3.5h10A1.5 1.5 0 0 1 18.5 5v15.5M3 20.5h18M10 20.5V16.5h4v4M9.5 8v.01M14.5 8v.01M9.5 12v.01M14.5 12v.01" />
  </Icon>
);

export const RestaurantIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7 20v-6a4.3 4.3 0 0 1 .7-8.4 5 5 0 0 1 8.6 0A4.3 4.3 0 0 1 17 14v6zM7 16.5h10" />
  </Icon>
);

export const OtherUseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9 5H6.5A1.5 1.5 0 0 0 5 6.5V19a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19V6.5A1.5 1.5 0 0 0 17.5 5H15M10 3.5h4a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1zM8.5 11.5h7M8.5 15.5h4.5" />
  </Icon>
);
