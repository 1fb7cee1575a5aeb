import { type EffectCallback, useEffect } from "react";

/** Runs the effect once, after the first render. */
// oxlint-disable-next-line react-hooks/exhaustive-deps -- later effects are not wanted
export const useDidMount = (effect: EffectCallback): void => useEffect(effect, []);
