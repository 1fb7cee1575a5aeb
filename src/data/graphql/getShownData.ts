interface Request<Data> {
  data?: Data;
  previousData?: Data;
  loading: boolean;
}

/** The former rows stay while a search is under way, but not after it has failed. */
export const getShownData = <Data>({ data, previousData, loading }: Request<Data>): Data | undefined =>
  data ?? (loading ? previousData : undefined);
