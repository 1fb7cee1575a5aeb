import { useEffect, useState } from "react";
import { getShownData } from "#/data/graphql/late/getShownData";

/** In milliseconds. */
const LONGEST_STAY = 500;

/**
 * What to show of a search that the service does. The rows of the last search stay for a moment, so that the list doesn't
 * flicker while somebody types. Where the answer takes longer they go: they would pass for what was found.
 */
export function useShownData<Data>(request: Parameters<typeof getShownData<Data>>[0]): Data | undefined {
  const shown = getShownData(request);
  const isOld = shown !== request.data;
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isOld) return undefined;
    const timer = setTimeout(() => setLate(true), LONGEST_STAY);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isOld]);
  return isLate ? request.data : shown;
}
