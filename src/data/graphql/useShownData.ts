import { useEffect, useState } from "react";
import { getShownData } from "#/data/graphql/getShownData";

/** In milliseconds. */
const LONGEST_STAY = 300;

/**
 * What to show of a search that the service does. The rows of the last search stay for a moment, so that the list doesn't
 * flicker while somebody types. Where the answer takes longer they go: they would pass for what was found.
 */
export function useShownData<Data>(request: Parameters<typeof getShownData<Data>>[0]): Data | undefined {
  const isWaiting = request.loading && !request.data;
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setLate(true), LONGEST_STAY);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting]);
  return isLate ? request.data : getShownData(request);
}
