import type { ReactNode } from "react";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { NothingFoundView } from "#/ui/query/NothingFoundView";

/** Goes around what no button leads requesters to, but a link may. */
export const NotForRequesters = ({ children }: { children: ReactNode }) =>
  useAuthUserRole().isRequester ? <NothingFoundView /> : children;
