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
 * The former rows stay while a search is under way, but not after it has failed. Had the former search found nothing,
 * that would be told of the new one too.
 */
export const getShownData = <Data>({ data, previousData, loading }: Request<Data>): Data | undefined =>
  data ?? (loading && holdsRows(previousData) ? previousData : undefined);
