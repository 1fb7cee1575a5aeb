import type { ReactNode } from "react";
import { useShownData } from "#/data/graphql/late/useShownData";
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
  /** Returns nothing if the answer lacks the list. */
  children: (data: Data) => ReactNode;
}

/** A list with a search that the service does. */
export function SearchableList<Data>({ componentId, searchBar, request, children }: Props<Data>) {
  const { loading, error, refetch } = request;
  const shown = useShownData(request);
  return (
    <>
      {searchBar}
      <StandardQueryHandlerContainer
        componentId={componentId}
        loading={loading}
        error={error}
        refetch={refetch}
      >
        {() => shown && children(shown)}
      </StandardQueryHandlerContainer>
    </>
  );
}
