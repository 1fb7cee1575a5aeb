import type { ReactNode } from "react";
import { View } from "react-native";
import { Section } from "#/ui/rows/Section";

interface Props {
  title: string;
  titleAction?: ReactNode;
  children: ReactNode;
}

/** A title on the page's own ground. The content reaches to the window's edges, where rows of cards scroll out of sight. */
export const OverviewSection = ({ children, ...title }: Props) => (
  <View>
    <Section {...title} showTitleV2 transparentBackground showBottomSpacer={false} />
    {children}
  </View>
);
