import { Colors } from "#/theme/Colors";

export const DropShadow = {
  shadowColor: Colors.black,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.25,
} as const;
