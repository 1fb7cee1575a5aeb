/*
 * Lays out a message row as avatar, tail and a column with date line and bubble, and holds the
 * row's one piece of state: whether the details are open. That flag colours the tail, brings out
 * the date line with the author's full name, and goes to the children's render function together
 * with its toggle, so the bubble inside changes in step with the frame. The place in a run of
 * messages decides the rest: the first gets the date line, the last the avatar and the tail.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { MessageAuthor } from "#/messaging/shared/ThreadMessage";
import type { RunPosition } from "#/messaging/threads/list/threadItems";
import { getBubbleColor } from "#/messaging/threads/rows/MessageBubble";
import { MessageDateLine } from "#/messaging/threads/rows/MessageDateLine";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { useBooleanState } from "#/ui/hooks/useBooleanState";

export const authorImgSize = 36;
/**
 * Equal to the side of the tail's view box, so one unit of the path is one layout unit; a
 * different size would scale the shape.
 */
const TRAIL_SIZE = 10;

interface Props extends RunPosition {
  isOwnMessage: boolean;
  author?: Omit<MessageAuthor, "__typename"> | null;
  createdAt: string;
  deliveryState?: "PENDING";
  showBubbleTrail?: boolean;
  /** Lies over the place of the avatar. */
  renderOverAuthor?: ReactNode;
  /** `active`: the person has asked for the message's details. */
  children: (details: { active: boolean; onToggleDetails: () => void }) => ReactNode;
}

/** Avatar, date line and tail around a bubble; mirrored for the reader's own messages. */
export function MessageRowFrame({
  isOwnMessage,
  isFirstInSequence,
  isLastInSequence,
  author,
  createdAt,
  deliveryState,
  showBubbleTrail = true,
  renderOverAuthor,
  children,
}: Props) {
  const [active, , , onToggleDetails] = useBooleanState();
  // This is false for other people's messages even if they carry a delivery state. React Native
  // skips false in a style array, so the value can be used there as it is.
  const dimmed = isOwnMessage && deliveryState === "PENDING" && styles.dimmed;

  // The avatar's box keeps its 36 by 36 size when it is empty, so the bubbles of a run stay in
  // line with each other. With something lying over the avatar the box isn't dimmed, because a
  // parent's opacity would fade the overlay too.
  return (
    <View style={[styles.row, isOwnMessage && styles.ownRow]}>
      <View style={[styles.author, !renderOverAuthor && dimmed]}>
        {isLastInSequence && author && <UserAvatar src={author.img} size={authorImgSize} />}
        {!!renderOverAuthor && <View style={styles.overAuthor}>{renderOverAuthor}</View>}
      </View>
      <View style={[styles.trail, isOwnMessage && styles.mirrored, dimmed]}>
        {showBubbleTrail && isLastInSequence && (
          <Svg width={TRAIL_SIZE} height={TRAIL_SIZE} viewBox="0 0 10 10">
            <Path d="M10 0Q9 8 2 10H10Z" fill={getBubbleColor(isOwnMessage, active)} />
          </Svg>
        )}
      </View>
      <View
        style={[
          styles.column,
          isOwnMessage && styles.ownColumn,
          isFirstInSequence && styles.firstColumn,
          dimmed,
        ]}
      >
        {(isFirstInSequence || active) && (
          <MessageDateLine author={author} createdAt={createdAt} showAuthorLastName={active} />
        )}
        {children({ active, onToggleDetails })}
      </View>
    </View>
  );
}

/**
 * The reader's own row reverses its direction and swaps its paddings, so the padding of 36 stays
 * on the side away from the avatar. The tail is drawn for the left side only, and `scaleX: -1`
 * turns it round for the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", paddingLeft: 2 * baseUnit, paddingRight: 36 },
  ownRow: { flexDirection: "row-reverse", paddingLeft: 36, paddingRight: 2 * baseUnit },
  author: { width: authorImgSize, height: authorImgSize },
  overAuthor: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: `${Colors.white}80`,
  },
  // Above the bubble's round corner.
  trail: { width: TRAIL_SIZE, marginBottom: baseUnit },
  mirrored: { transform: [{ scaleX: -1 }] },
  column: { flex: 1, alignItems: "flex-start", marginTop: baseUnit / 2 },
  ownColumn: { alignItems: "flex-end" },
  firstColumn: { marginTop: baseUnit },
  dimmed: { opacity: 0.5 },
});
