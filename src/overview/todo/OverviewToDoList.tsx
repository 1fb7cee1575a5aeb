import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { AfterFigures } from "#/overview/page/AfterFigures";
import { OverviewSection } from "#/overview/page/OverviewSection";
import { CARD_HEIGHT, OverviewToDoCard } from "#/overview/todo/OverviewToDoCard";
import type { OverviewToDoOption } from "#/overview/todo/OverviewToDoOption";
import { isTablet } from "#/platform/device/device";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";

const MARGIN = 2 * baseUnit;
/** How much of the next card shows that there is one. */
const PEEK = isTablet ? 144 : 48;

interface Props {
  componentId: string;
  options: readonly OverviewToDoOption[];
}

export function OverviewToDoList({ componentId, options }: Props) {
  const { t } = useTranslation();
  const width = useWindowDimensions().width - 2 * MARGIN - PEEK;
  return (
    <OverviewSection title={t("overview::toDoList")}>
      <View style={styles.list}>
        <AfterFigures>
          {/* Phones snap by the interval, browsers by paging: there, each child is a page. */}
          <ScrollView
            horizontal
            pagingEnabled
            snapToInterval={width}
            disableIntervalMomentum
            decelerationRate="fast"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          >
            {options.map((option) => (
              <View key={option.optionKey} style={[styles.slide, { width }]}>
                <OverviewToDoCard componentId={componentId} {...option} />
              </View>
            ))}
          </ScrollView>
        </AfterFigures>
      </View>
    </OverviewSection>
  );
}

const styles = StyleSheet.create({
  // What stands below doesn't move when the cards come.
  list: { minHeight: CARD_HEIGHT },
  cards: { paddingRight: MARGIN },
  slide: { flexGrow: 1, paddingLeft: MARGIN },
});
