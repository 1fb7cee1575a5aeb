import type { ComponentProps } from "react";
import { type StyleProp, unstable_createElement, type ViewStyle } from "react-native";
import type { ImageProps } from "react-native-svg";

declare module "react-native" {
  /** Of React Native for Web: an element of the page whose style is React Native's. */
  export function unstable_createElement(type: string, props: object): React.ReactElement;
}

/**
 * Takes the place of `react-native-svg` in the browser, which draws SVG by itself. The package wraps each shape in
 * several components, and lists have thousands of shapes.
 */
export default function Svg({
  style,
  ...props
}: Omit<ComponentProps<"svg">, "style"> & { style?: StyleProp<ViewStyle> }) {
  return style ? unstable_createElement("svg", { ...props, style }) : <svg {...props} />;
}

export const Circle = "circle";
export const G = "g";
export const Path = "path";
export const Rect = "rect";

export function Image({ href, ...props }: Omit<ComponentProps<"image">, "href"> & Pick<ImageProps, "href">) {
  const address = typeof href === "object" && "uri" in href ? href.uri : undefined;
  return <image {...props} href={address} />;
}
