import { type ReactNode, useState } from "react";
import { ScrollView, View } from "react-native";
import { useLayout } from "#/ui/hooks/useLayout";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { DRAG_ICON_HEIGHT, MAX_SHEET_HEIGHT } from "#/ui/sheets/sheetMeasures";
import { Spacer } from "#/ui/Spacer";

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
  onClose: () => void;
}

/** As high as its options; more than fit scroll below the header. */
export function OptionsSheet<Option>({
  options,
  components: { Header, Row },
  getId,
  show,
  onClose,
}: Props<Option>) {
  const header = useLayout();
  const [listHeight, setListHeight] = useState(0);
  const availableHeight = Math.round(MAX_SHEET_HEIGHT - DRAG_ICON_HEIGHT - header.height);
  const mustScroll = listHeight + DRAG_ICON_HEIGHT > availableHeight;
  return (
    <BottomSheet
      show={show}
      onClose={onClose}
      enableDynamicHeight
      enableContentPadding={false}
      closeOnDragDown={!mustScroll}
    >
      {({ onCloseSheet }) => (
        <>
          <View onLayout={header.onLayout}>
            {mustScroll && <Spacer.Small />}
            {Header}
          </View>
          <ScrollView
            nestedScrollEnabled
            scrollEnabled={mustScroll}
            style={mustScroll && { height: availableHeight }}
            onContentSizeChange={(_width, height) => setListHeight(Math.round(height))}
          >
            {options.map((option, index) => (
              <View key={getId(option)}>{Row(option, index, onCloseSheet, options)}</View>
            ))}
            <Spacer.Smaller />
          </ScrollView>
        </>
      )}
    </BottomSheet>
  );
}
