import type { ReactNode } from "react";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props<Data> {
  componentId: string;
  searchBar?: ReactNode;
  request: {
    data?: Data;
    previousData?: Data;
    loading: boolean;
    error?: Error;
    refetch: () => Promise<unknown>;
  };
  alwaysRefetchOnAppear?: boolean;
  /** Yields nothing where the answer lacks the list. */
  children: (data: Data) => ReactNode;
}

/** A list that the service searches. The former rows stay while a search is under way, but not after it has failed. */
export function SearchableList<Data>({
  componentId,
  searchBar,
  request,
  alwaysRefetchOnAppear,
  children,
}: Props<Data>) {
  const { data, previousData, loading, error, refetch } = request;
  const shown = data ?? (loading ? previousData : undefined);
  return (
    <>
      {searchBar}
      <StandardQueryHandlerContainer
        componentId={componentId}
        loading={loading}
        error={error}
        refetch={refetch}
        alwaysRefetchOnAppear={alwaysRefetchOnAppear}
      >
        {() => shown && children(shown)}
      </StandardQueryHandlerContainer>
    </>
  );
}
