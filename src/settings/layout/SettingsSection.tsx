import type { ReactNode } from "react";
import { Rows } from "#/ui/rows/Rows";
import { Section } from "#/ui/rows/Section";

interface Props {
  title?: string;
  /** The rows bring borders of their own. */
  unboxed?: boolean;
  showActionBlocks?: boolean;
  children: ReactNode;
}

/** Rows in a box with round corners. */
export const SettingsSection = ({ unboxed = false, children, ...props }: Props) => (
  <Section
    showTitleV2
    transparentBackground
    showContentSpacing
    showWrappedRow={!unboxed}
    showTopSpacer={false}
    showBottomSpacer={false}
    {...props}
  >
    {unboxed ? children : <Rows>{children}</Rows>}
  </Section>
);
