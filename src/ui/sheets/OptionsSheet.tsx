import type { ReactNode } from "react";
import { View } from "react-native";
import { Spacer } from "#/ui/containers/Spacer";
import { Rows } from "#/ui/rows/Rows";
import { ScrollingSheet } from "#/ui/sheets/ScrollingSheet";

interface Props<Option> {
  options: readonly Option[];
  components: {
    Header: ReactNode;
    /** The row closes the sheet, as a rule before it acts on the choice. */
    Row: (
      option: Option,
      index: number,
      onCloseSheet: () => Promise<void>,
      options: readonly Option[],
    ) => ReactNode;
  };
  getId: (option: Option) => string | number;
  show: boolean;
  /** How far a long list is scrolled when the sheet opens. */
  startOffset?: number;
  onClose: () => void;
}

export const OptionsSheet = <Option,>({
  options,
  components: { Header, Row },
  getId,
  show,
  startOffset,
  onClose,
}: Props<Option>) => (
  <ScrollingSheet
    show={show}
    startOffset={startOffset}
    onClose={onClose}
    renderHeader={({ mustScroll }) => (
      <>
        {mustScroll && <Spacer.Small />}
        {Header}
      </>
    )}
  >
    {({ onCloseSheet }) => (
      <>
        <Rows>
          {options.map((option, index) => (
            <View key={getId(option)}>{Row(option, index, onCloseSheet, options)}</View>
          ))}
        </Rows>
        <Spacer.Smaller />
      </>
    )}
  </ScrollingSheet>
);
