import { Switch as PlatformSwitch, type SwitchProps } from "react-native";
import { Colors } from "#/theme/Colors";

/** The platform's switch in the colours of the theme. */
export const Switch = (props: SwitchProps) => (
  <PlatformSwitch
    trackColor={{ true: Colors.lightBlue, false: Colors.lightGray }}
    thumbColor={props.value ? Colors.accent : Colors.white}
    {...props}
  />
);
