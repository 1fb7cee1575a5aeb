import { type ReactNode, use } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { hasLargeLetters } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import type { IconComponent } from "#/theme/icons/Icon";
import { Thumbnail, ThumbnailDot, type ThumbnailProps } from "#/ui/avatars/Thumbnail";
import { ListItemLayout, type ListItemLayoutProps } from "#/ui/lists/ListItemLayout";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

/** Receives the style for its texts if the row is emphasized. */
type RenderText = (emphasis?: StyleProp<TextStyle>) => ReactNode;

interface Props extends Omit<ListItemLayoutProps, "startMarginContent" | "actions"> {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** On the line of the title. */
  renderTitleSuffix?: RenderText;
  /** Under the title; ignored if there are children. */
  renderBody?: RenderText;
  /** A link of its own, below the row that can be pressed: screen readers don't find one within another. */
  link?: ReactNode;
  thumbnail?: ThumbnailProps["thumbnail"];
  thumbnailPlaceholder?: IconComponent;
  thumbnailSize?: number;
  /** Replaces the thumbnail. */
  renderThumbnail?: (size: number) => ReactNode;
  /** Marks what is unread, mentioned or pending, and emphasizes its row. */
  dot?: ThumbnailDot;
}

/** The row of entity lists: a round picture, a title, and what belongs to it. */
function Item({
  title,
  titleStyle,
  renderTitleSuffix,
  renderBody,
  thumbnail,
  thumbnailPlaceholder,
  thumbnailSize = IMAGE_SIZE,
  renderThumbnail,
  dot = ThumbnailDot.NONE,
  link,
  children,
  ...layout
}: Props) {
  const hasLine = use(RowLineContext);
  const hasDot = dot !== ThumbnailDot.NONE;
  const emphasis = hasDot ? styles.unread : undefined;
  const body = children ?? renderBody?.(emphasis);
  const distance = !!body && styles.aboveBody;
  const titleText = (
    <ThemedText
      numberOfLines={TITLE_LINES}
      style={[
        styles.title,
        renderTitleSuffix ? styles.grow : distance,
        hasDot && styles.unreadTitle,
        titleStyle,
      ]}
    >
      {title}
    </ThemedText>
  );
  // Lists show hundreds of these rows, so no element is rendered that isn't needed.
  const row = (
    <ListItemLayout
      {...layout}
      actions={layout.onPress ? <ListItemLayout.Chevron /> : <ListItemLayout.ChevronSpacer />}
      startMarginContent={
        renderThumbnail ? (
          <View style={styles.thumbnail}>{renderThumbnail(thumbnailSize)}</View>
        ) : (
          <Thumbnail
            thumbnail={thumbnail}
            placeholder={thumbnailPlaceholder}
            size={thumbnailSize}
            dot={dot}
            style={styles.thumbnail}
          />
        )
      }
    >
      {renderTitleSuffix ? (
        <View style={[styles.titleLine, distance]}>
          {titleText}
          {renderTitleSuffix(emphasis)}
        </View>
      ) : (
        titleText
      )}
      {body}
    </ListItemLayout>
  );
  if (!link) return row;
  return (
    <View>
      <RowLineContext value={false}>{row}</RowLineContext>
      <View style={[styles.link, hasLine && styles.bottomBorder]}>{link}</View>
    </View>
  );
}

const IMAGE_SIZE = 56;

/**
 * Names that differ only at their end would look alike where large letters fill the line sooner. A chat may be named after
 * dozens of people.
 */
const TITLE_LINES = hasLargeLetters ? 8 : 1;

const styles = StyleSheet.create({
  thumbnail: { marginHorizontal: baseUnit, marginBottom: baseUnit },
  // A long title in large letters has its lines to itself. If it could shrink, Android would leave the suffix beside it.
  titleLine: { flexDirection: "row", flexWrap: hasLargeLetters ? "wrap" : "nowrap", alignItems: "center" },
  grow: hasLargeLetters ? { flexGrow: 1, maxWidth: "100%" } : { flex: 1 },
  title: { color: Colors.textDefault, fontSize: Fonts.sizeNormal },
  unreadTitle: { color: Colors.textEmphasis, fontWeight: Fonts.weightSemiBold },
  unread: { color: Colors.textDefault, fontWeight: Fonts.weightSemiBold },
  aboveBody: { marginBottom: 4 },
  // Close to the texts that it follows.
  link: {
    marginTop: -baseUnit,
    marginLeft: IMAGE_SIZE + 2 * baseUnit,
    marginRight: baseUnit,
    paddingBottom: baseUnit,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  bodyText: { color: Colors.textSupporting, fontSize: Fonts.sizeSmall },
});

export const ListItemThumbnail = Object.assign(Item, {
  IMAGE_SIZE,
  TITLE_LINES,
  /** Keeps the height of an empty line, so that all rows are equally high. */
  BLANK: "\u00A0",
  bodyTextStyle: styles.bodyText,
  unreadStyle: styles.unread,
});
