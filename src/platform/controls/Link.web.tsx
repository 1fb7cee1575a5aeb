import { useId } from "react";
import { countsAsPress } from "#/platform/controls/countsAsPress";
import { safeAddress } from "#/platform/links/safeAddress";
import { wasJustOpened } from "#/platform/links/wasJustOpened";
import type { LinkProps } from "./Link.tsx";

/** A real link: the keyboard reaches it, and the browser shows where it leads. */
export function Link({ address, children }: LinkProps) {
  const control = useId();
  return (
    <a
      href={safeAddress(address) ?? undefined}
      target="_blank"
      rel="noopener noreferrer"
      style={{ color: "inherit", textDecoration: "underline" }}
      onClick={(event) => {
        event.stopPropagation();
        if (!countsAsPress(event, control) || wasJustOpened(address)) event.preventDefault();
      }}
    >
      {children}
    </a>
  );
}
