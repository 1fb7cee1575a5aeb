import { type ReactNode, useState } from "react";
import { useDebouncedValue } from "#/ui/hooks/useDebouncedValue";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { SearchBar } from "#/ui/search/SearchBar";

interface Options {
  /** The screen that holds the search bar. */
  componentId: string;
  autoFocus?: boolean;
  forceGrayBackground?: boolean;
}

interface Search {
  /** Trimmed: phones put a blank after a suggested word, and no search finds "pump ". */
  query: string;
  /** Follows `query` once the person stops typing. For searches that the service does. */
  debouncedQuery: string;
  isFocused: boolean;
  renderSearchBar: (autoFocus?: boolean) => ReactNode;
  clearQuery: () => void;
}

export function useSearchBarProvider({
  componentId,
  autoFocus: autoFocusOption = false,
  forceGrayBackground = false,
}: Options): Search {
  const { nowValue, debouncedValue, setValue } = useDebouncedValue({ initialValue: "", wait: 250 });
  const [isFocused, setFocused] = useState(false);
  return {
    query: nowValue.trim(),
    debouncedQuery: debouncedValue.trim(),
    isFocused,
    renderSearchBar: (autoFocus = autoFocusOption) => (
      <AutoFocusInputProvider componentId={componentId} autoFocus={autoFocus}>
        {(inputRef) => (
          <SearchBar
            query={nowValue}
            inputRef={inputRef}
            isFocused={isFocused}
            forceGrayBackground={forceGrayBackground}
            onChangeText={setValue}
            onChangeFocus={setFocused}
          />
        )}
      </AutoFocusInputProvider>
    ),
    clearQuery: () => setValue(""),
  };
}
