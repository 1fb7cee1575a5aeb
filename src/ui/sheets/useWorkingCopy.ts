import { useState } from "react";

/** What a sheet edits until "Done". It starts from the form's value at each opening. */
export function useWorkingCopy<Value>(show: boolean | string | undefined, value: Value) {
  const [copy, setCopy] = useState(value);
  const [wasShown, setWasShown] = useState(show);
  if (show !== wasShown) {
    setWasShown(show);
    if (show) setCopy(value);
  }
  return [copy, setCopy] as const;
}
