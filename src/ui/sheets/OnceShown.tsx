import { type ReactNode, useState } from "react";

interface Props {
  show: boolean;
  /** Call `onLeft` if the next opening is to be another form, with a draft of its own. */
  children: (onLeft: () => void) => ReactNode;
}

/** Holds a sheet with a form from its first opening on: sooner, it would ask about an unfinished draft. */
export function OnceShown({ show, children }: Props) {
  const [wasShown, setWasShown] = useState(show);
  if (show && !wasShown) setWasShown(true);
  return wasShown && children(() => setWasShown(false));
}
