/*
 * Draws the carousel's pictures from the app's own icons, colours and badges, so no image files
 * are needed. `Tiles` and `Actions` are filled differently for each role, while the tab bar serves
 * both. The numbers are fixed samples, not live data, and these drawings are hidden from screen
 * readers. The gradient is a layer of its own, which the carousel puts behind each of them.
 */
import { StyleSheet, View } from "react-native";
import { G, Rect } from "react-native-svg";
import { figures } from "#/overview/figures/figures";
import { Colors } from "#/theme/Colors";
import {
  AssetsTabIconV2,
  MessagesTabIconV2,
  OverviewTabActiveIcon,
  SettingsTabIconV2,
  WorkOrdersTabIconV2,
} from "#/theme/icons/barIcons";
import type { IconComponent } from "#/theme/icons/Icon";
import { CalendarIcon, QRCodeIcon, UserAddIcon } from "#/ui/icons/actions";
import { CommentIcon } from "#/ui/icons/entities";
import { PauseNotificationsIcon } from "#/ui/icons/settings";
import { QuestionIcon } from "#/ui/icons/states";
import { Illustration } from "#/ui/illustrations/Illustration";
import { CountBadge } from "#/ui/text/CountBadge";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * The carousel gives its picture area this height and the gradient fills it. The highest drawing,
 * the tiles, takes 197 of it.
 */
export const PICTURE_HEIGHT = 228;

/** A grey bar in place of words, so that one picture serves every language. */
const Caption = ({ width }: { width: number }) => <View style={[styles.caption, { width }]} />;

/**
 * Takes keys of `figures`, so a new icon or colour there changes the picture as well.
 */
function Tiles({ front, back }: Record<"front" | "back", keyof typeof figures>) {
  // Later siblings are painted over earlier ones, so the back tile has to come first: index 0
  // shows 12, index 1 shows 5 and is moved to the lower right. Two tiles of 164 by 120 in a box of
  // 292 by 197 overlap by 36 across and 43 down. The digits ignore the system's font size, as the
  // tiles can't grow.
  return (
    <View aria-hidden style={styles.tiles}>
      {[figures[back], figures[front]].map(({ Icon, color, field }, index) => (
        <View key={field} style={[styles.sheet, styles.tile, index === 1 && styles.frontTile]}>
          <View style={styles.figure}>
            <Icon size={26} fill={color} />
            <ThemedText color="textDefault" size="Huge" weight="SemiBold" allowFontScaling={false}>
              {index === 0 ? 12 : 5}
            </ThemedText>
          </View>
          <Caption width={84} />
          <Caption width={56} />
        </View>
      ))}
    </View>
  );
}

/**
 * The question icon is tested first and so has 1 wherever it stands. Otherwise the first icon has
 * 3 and the rest 0, which shows no badge: the admins' picture gets 3, 0, 0, 1.
 */
function getBadgeCount(Icon: IconComponent, index: number): number {
  if (Icon === QuestionIcon) return 1;
  return index === 0 ? 3 : 0;
}

const Actions = ({ icons }: { icons: IconComponent[] }) => (
  <View aria-hidden style={[styles.sheet, styles.strip, styles.actions]}>
    {icons.map((Icon, index) => (
      <View key={index} style={styles.entry}>
        <View style={styles.circle}>
          <Icon size={26} fill={Colors.iconEmphasis} />
        </View>
        <Caption width={44} />
        <View style={styles.badge}>
          <CountBadge count={getBadgeCount(Icon, index)} danger={index > 0} hideIfZero v2 />
        </View>
      </View>
    ))}
  </View>
);

export const OverviewAwarenessImage1A = () => <Tiles back="highPriority" front="pendingRequests" />;
export const OverviewAwarenessImage1B = () => <Tiles back="completed" front="dueToday" />;
/**
 * The same icons in the same order as the first four of `ADMIN_ORDER` in the real row; the
 * members' picture below follows `MEMBER_ORDER`. If an order changes there, the picture has to
 * change here.
 */
export const OverviewAwarenessImage2A = () => (
  <Actions icons={[CalendarIcon, UserAddIcon, PauseNotificationsIcon, QuestionIcon]} />
);
export const OverviewAwarenessImage2B = () => (
  <Actions icons={[CommentIcon, PauseNotificationsIcon, QuestionIcon, QRCodeIcon]} />
);

/**
 * The overview's icon must stay first: it is the active variant, and index 0 gets the emphasis
 * colour below.
 */
const tabIcons: IconComponent[] = [
  OverviewTabActiveIcon,
  WorkOrdersTabIconV2,
  AssetsTabIconV2,
  MessagesTabIconV2,
  SettingsTabIconV2,
];

export const OverviewAwarenessImage3 = () => (
  <View aria-hidden style={[styles.sheet, styles.strip, styles.tabs]}>
    {tabIcons.map((Icon, index) => (
      <View key={index} style={styles.entry}>
        <Icon size={26} fill={index === 0 ? Colors.iconEmphasis : Colors.iconDefault} />
        <Caption width={36} />
      </View>
    ))}
  </View>
);

/**
 * The opacities don't depend on this number, so more bands make finer steps but also a denser
 * middle.
 */
const BANDS = 19;

/** Ever narrower veils over one another: densest in the middle, nothing at the edges. */
export const OverviewAwarenessImageGradient = ({ width }: { width: number }) => (
  <Illustration box={[width, PICTURE_HEIGHT]} style={StyleSheet.absoluteFill}>
    <G fill={Colors.lightBlue}>
      {Array.from({ length: BANDS }, (_, band) => {
        // Each band is 228 / 2 / 19 = 6 points further in, at the top and at the bottom: band 0 is
        // 228 high, band 18 starts at 108 and is 12 high.
        const inset = (band * PICTURE_HEIGHT) / 2 / BANDS;
        // Single bands are faint, from 1 / 170 to 19 / 170, about 0.11. The middle lies under all
        // 19, which together cover about 69%.
        return (
          <Rect
            key={band}
            y={inset}
            width={width}
            height={PICTURE_HEIGHT - 2 * inset}
            opacity={(band + 1) / 170}
          />
        );
      })}
    </G>
  </Illustration>
);

/**
 * The strips have fixed widths but give way on narrow slides: at 360 points, 94% leaves 338
 * instead of 356.
 */
const styles = StyleSheet.create({
  sheet: { borderRadius: 10, backgroundColor: Colors.backgroundDefault, boxShadow: "0 4px 14px #001e4026" },
  caption: { height: 6, borderRadius: 3, backgroundColor: Colors.lightGray },
  tiles: { width: 292, height: 197 },
  tile: { position: "absolute", width: 164, height: 120, justifyContent: "center", gap: 8, padding: 16 },
  frontTile: { right: 0, bottom: 0 },
  figure: { flexDirection: "row", alignItems: "center", gap: 8 },
  strip: { maxWidth: "94%", flexDirection: "row", alignItems: "center", justifyContent: "space-evenly" },
  actions: { width: 356, height: 106 },
  tabs: { width: 352, height: 85 },
  entry: { alignItems: "center", gap: 10 },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accentTint,
  },
  badge: { position: "absolute", top: -4, left: 32 },
});
