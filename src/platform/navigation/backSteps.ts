import { useEffect, useEffectEvent } from "react";

/** Closes one thing and returns true, or returns false to let the next one try. */
type BackStep = () => boolean;

const steps: BackStep[] = [];

/** The step added last is tried first. */
export function addBackStep(step: BackStep): () => void {
  steps.push(step);
  return () => {
    const index = steps.indexOf(step);
    if (index !== -1) steps.splice(index, 1);
  };
}

/** While `active`, going back runs this step instead of leaving the screen. An open sheet closes itself so. */
export function useBackStep(active: boolean, step: BackStep): void {
  const latest = useEffectEvent(step);
  useEffect(() => (active ? addBackStep(() => latest()) : undefined), [active]);
}

export const takeBackStep = (): boolean => steps.toReversed().some((step) => step());
