import { type ReactNode, useEffect, useState } from "react";

/** What promises have resolved to: a screen that opens later then needs no empty first frame. */
const results = new WeakMap<object, unknown>();

/** Lets the value be there at once for whoever waits for the promise later. */
export async function keepResult<Value extends object>(promise: Promise<Value>): Promise<Value> {
  const value = await promise;
  results.set(promise, value);
  return value;
}

interface Props<Value extends object> {
  promise: Promise<Value>;
  children: (value: Value) => ReactNode;
}

/** Shows nothing until the promise has a value; a rejected one leaves it empty. */
export function AwaitComponent<Value extends object>({ promise, children }: Props<Value>) {
  const [result, setResult] = useState(() => ({ promise, value: read(promise) }));

  useEffect(() => {
    let isCurrent = true;
    keepResult(promise).then(
      (value) => {
        if (isCurrent) setResult((last) => (last.value === value ? last : { promise, value }));
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [promise]);

  return result.promise === promise && result.value ? children(result.value) : null;
}

/** The map holds under each promise what that promise resolved to. */
const read = <Value,>(promise: Promise<Value>) => results.get(promise) as Value | undefined;
