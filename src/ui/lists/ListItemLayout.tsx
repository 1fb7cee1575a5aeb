import { type ReactNode, use } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { RowLineContext } from "#/ui/rows/Rows";

export interface ListItemLayoutProps {
  /** A thumbnail at the start. Without one the content is indented a little; null removes the indentation too. */
  startMarginContent?: ReactNode;
  /** At the end: a chevron, a button. */
  actions?: ReactNode;
  centeredContent?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
  children?: ReactNode;
}

/** The frame of a list row. */
function Layout({
  startMarginContent,
  actions,
  centeredContent,
  style,
  onPress,
  onLongPress,
  children,
}: ListItemLayoutProps) {
  const hasLine = use(RowLineContext);
  const hasNoStart = startMarginContent === undefined || startMarginContent === false;
  return (
    <Touchable
      onPress={onPress}
      onLongPress={onLongPress}
      underlayColor={Colors.lightGray}
      style={[styles.row, !!actions && styles.paddingRight, style]}
    >
      {startMarginContent}
      <View
        style={[
          styles.content,
          hasNoStart && styles.paddingLeft,
          !!actions && styles.paddingRight,
          hasLine && styles.bottomBorder,
          centeredContent && styles.centered,
        ]}
      >
        <View style={[styles.details, !!actions && styles.paddingRight]}>{children}</View>
        {actions}
      </View>
    </Touchable>
  );
}

const ListItemChevron = () => <Chevron style={styles.chevron} />;

/** As wide as the chevron, so that rows with and without one line up. */
const ChevronSpacer = () => <View style={styles.chevronSpacer} />;

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingTop: baseUnit },
  content: { flex: 1, flexDirection: "row", paddingBottom: baseUnit },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  centered: { alignItems: "center" },
  details: { flex: 1 },
  paddingLeft: { paddingLeft: baseUnit },
  paddingRight: { paddingRight: baseUnit },
  chevron: { marginTop: 4 },
  chevronSpacer: { width: 8, height: 20 },
});

export const ListItemLayout = Object.assign(Layout, { Chevron: ListItemChevron, ChevronSpacer });
