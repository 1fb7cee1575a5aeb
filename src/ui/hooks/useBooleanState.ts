import { useState } from "react";

type BooleanState = [value: boolean, setTrue: () => void, setFalse: () => void, toggle: () => void];

/** `setTrue` and `setFalse` never change. */
export function useBooleanState(initialValue = false): BooleanState {
  const [value, setValue] = useState(initialValue);
  const [setters] = useState(() => ({ setTrue: () => setValue(true), setFalse: () => setValue(false) }));
  const { setTrue, setFalse } = setters;
  return [value, setTrue, setFalse, value ? setFalse : setTrue];
}
