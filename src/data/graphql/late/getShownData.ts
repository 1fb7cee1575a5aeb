interface Request<Data> {
  data?: Data;
  previousData?: Data;
  loading: boolean;
}

/** Whether a list anywhere in the answer has an entry. */
const holdsRows = (answer: unknown): boolean =>
  Array.isArray(answer)
    ? answer.length > 0
    : typeof answer === "object" && answer !== null && Object.values(answer).some(holdsRows);

/**
 * While a new search is under way, the rows of the last one stay; if it fails, they go. Where the last one found
 * nothing, nothing is shown: "nothing found" would pass for the answer to the new one.
 */
export const getShownData = <Data>({ data, previousData, loading }: Request<Data>): Data | undefined =>
  data ?? (loading && holdsRows(previousData) ? previousData : undefined);
