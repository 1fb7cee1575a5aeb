import { type ReactNode, useSyncExternalStore } from "react";

/** What promises have resolved to: a screen that opens later then needs no empty first frame. */
const results = new WeakMap<object, unknown>();

/** Lets the value be there at once for whoever waits for the promise later. */
export async function keepResult(promise: Promise<object>): Promise<void> {
  results.set(promise, await promise);
}

interface Props<Value extends object> {
  promise: Promise<Value>;
  children: (value: Value) => ReactNode;
}

/** Shows nothing until the promise has a value; a rejected one leaves it empty. */
export function AwaitComponent<Value extends object>({ promise, children }: Props<Value>) {
  const subscribe = (onResult: () => void) => {
    keepResult(promise).then(onResult, () => {});
    return () => {};
  };
  // The map holds under each promise what that promise resolved to.
  const read = () => results.get(promise) as Value | undefined;
  const value = useSyncExternalStore(subscribe, read, read);
  return value ? children(value) : null;
}
