import { View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";

const makeSpacer = (height: number, backgroundColor?: string) =>
  function SpacerOfHeight() {
    return <View style={{ height, backgroundColor }} />;
  };

export const Spacer = Object.assign(makeSpacer(2 * baseUnit), {
  Small: makeSpacer(baseUnit),
  Smaller: makeSpacer(baseUnit / 2),
  BackgroundShade: makeSpacer(2 * baseUnit, Colors.backgroundShade),
  SmallBackgroundShade: makeSpacer(baseUnit, Colors.backgroundShade),
  LegacyGray: makeSpacer(2 * baseUnit, Colors.backgroundShadeLegacy),
  SmallLegacyGray: makeSpacer(baseUnit, Colors.backgroundShadeLegacy),
});
