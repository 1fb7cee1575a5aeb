import { type DependencyList, type EffectCallback, useEffect } from "react";

/** Runs the effect after the first render, and again whenever a dependency has changed. */
export const useDidUpdate = (effect: EffectCallback, dependencies: DependencyList): void =>
  // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names what the effect depends on
  useEffect(effect, dependencies);
