import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { ScrollView } from "#/ui/containers/ScrollView";
import { useLayout } from "#/ui/hooks/useLayout";
import { BottomSheet, type BottomSheetProps } from "#/ui/sheets/BottomSheet";
import { DRAG_ICON_HEIGHT, useMaxSheetHeight } from "#/ui/sheets/sheetMeasures";

interface Props extends Omit<
  BottomSheetProps,
  "height" | "enableDynamicHeight" | "enableContentPadding" | "closeOnDragDown"
> {
  renderHeader: (state: { mustScroll: boolean; onCloseSheet: () => Promise<void> }) => ReactNode;
  /** Scrolls to the end whenever the content grows. */
  followsEnd?: boolean;
  /** How far it is scrolled when the sheet opens. */
  startOffset?: number;
}

/** As high as its content. What doesn't fit scrolls below the header; then only the sheet's top can be dragged. */
export function ScrollingSheet({ renderHeader, followsEnd = false, startOffset, children, ...sheet }: Props) {
  const header = useLayout();
  const scrollView = useRef<ScrollView>(null);
  const [contentHeight, setContentHeight] = useState(0);
  const availableHeight = Math.round(useMaxSheetHeight() - DRAG_ICON_HEIGHT - header.height);
  const mustScroll = contentHeight + DRAG_ICON_HEIGHT > availableHeight;
  return (
    <BottomSheet {...sheet} enableDynamicHeight enableContentPadding={false} closeOnDragDown={!mustScroll}>
      {({ onCloseSheet }) => (
        <>
          <View onLayout={header.onLayout}>{renderHeader({ mustScroll, onCloseSheet })}</View>
          <ScrollView
            ref={scrollView}
            nestedScrollEnabled
            scrollEnabled={mustScroll}
            style={mustScroll && { height: availableHeight }}
            onLayout={() => startOffset && scrollView.current?.scrollTo({ y: startOffset, animated: false })}
            onContentSizeChange={(_width, height) => {
              setContentHeight(Math.round(height));
              if (followsEnd) setTimeout(() => scrollView.current?.scrollToEnd(), 100);
            }}
          >
            {children({ onCloseSheet })}
          </ScrollView>
        </>
      )}
    </BottomSheet>
  );
}
