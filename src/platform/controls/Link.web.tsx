import { safeAddress } from "#/platform/links/safeAddress";
import type { LinkProps } from "./Link.tsx";

/** A real link: the keyboard reaches it, and the browser shows where it leads. */
export const Link = ({ address, children }: LinkProps) => (
  <a
    href={safeAddress(address) ?? undefined}
    target="_blank"
    rel="noopener noreferrer"
    style={{ color: "inherit", textDecoration: "underline" }}
    onClick={(event) => event.stopPropagation()}
  >
    {children}
  </a>
);
