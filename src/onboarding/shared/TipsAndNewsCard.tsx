/*
 * Renders one tip as a card, marks it as read once it is really visible, and closes it on request.
 * Which tips exist and which are due is decided by the `tipsAndNews` object passed in, so cards
 * that get the same object share its state. Being read and being closed are separate: reading is
 * remembered on the device, closing hides the item for the current screen.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import type { ITipsAndNewsType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import type { TipsAndNews } from "#/onboarding/shared/useTipsAndNews";
import { Analytics } from "#/outside/Analytics";
import { useIsCovered } from "#/platform/navigation/hooks";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import { ChevronIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The screen that holds the card. */
  componentId: string;
  newsType: ITipsAndNewsType;
  tipsAndNews: TipsAndNews;
  onTakeMeThere: () => void;
}

/** A tip from the service, with a button that opens the feature it is about. */
export function TipsAndNewsCard({ componentId, newsType, tipsAndNews, onTakeMeThere }: Props) {
  const { t } = useTranslation();
  const { keyedTipsAndsNews, shouldRenderNews, markNewsAsRead, closeNews } = tipsAndNews;
  // Undefined until both the tips and the device's record of shown ones are loaded, after the item
  // was closed, or if it was shown before and isn't forced.
  const item = shouldRenderNews(newsType) ? keyedTipsAndsNews[newsType] : undefined;
  const isCovered = useIsCovered(componentId);

  // Effects don't run in a list that is only kept ready in the background, so its card isn't marked as read.
  const isInSight = !!item && !isCovered;
  // `markNewsAsRead` is a new function on each render of the hook; as a dependency it would make
  // the effect run each time.
  const markAsRead = useEffectEvent(markNewsAsRead);
  // Runs again when the screen is uncovered, which only sets the same mark once more. The mark
  // goes to storage and not into the state that `shouldRenderNews` checks, so the card doesn't
  // vanish while it is being read.
  useEffect(() => {
    if (isInSight) markAsRead(newsType);
  }, [isInSight, newsType]);

  if (!item) return null;
  // Both ways out hide the item; only the tracked event differs.
  const close = (action: "dismiss" | "takeMeThere") => {
    Analytics.trackEvent(`tipsAndNews::${action}`, { newsType });
    closeNews(newsType);
  };
  return (
    <View style={styles.card}>
      <Heading text={item.header} weight="SemiBold" />
      {item.messages.map(({ header, message }) => (
        <View key={message} style={styles.message}>
          <Heading text={header} weight="Normal" />
          <ThemedText color="textInverted" size="Small" lineHeightMultiple={1.4}>
            {message}
          </ThemedText>
        </View>
      ))}
      <Button
        btnStyle="lightOnDarkTheme"
        isSlim
        isFlex={false}
        iconSmall
        rightIcon={ChevronIcon}
        style={styles.button}
        text={t("tipsAndNews::actions.takeMeThere")}
        onPress={() => {
          // The item is closed before the caller moves on, so the card is gone when the person
          // returns to this screen.
          close("takeMeThere");
          onTakeMeThere();
        }}
      />
      <CloseIconButton fill={Colors.white} containerStyle={styles.close} onPress={() => close("dismiss")} />
    </View>
  );
}

function Heading({ text, weight }: { text?: string | null; weight: "Normal" | "SemiBold" }) {
  // Headers may be missing, and an empty heading would still take up a gap in the card.
  if (!text) return null;
  return (
    <ThemedText role="heading" color="textInverted" size="Big" weight={weight}>
      {text}
    </ThemedText>
  );
}

/**
 * The wide right padding keeps the texts clear of the close icon, which is positioned absolutely
 * and so reserves no room.
 */
const styles = StyleSheet.create({
  card: {
    gap: baseUnit,
    padding: 2 * baseUnit,
    paddingRight: 6 * baseUnit,
    borderWidth,
    borderColor: Colors.borderStrong,
    backgroundColor: Colors.accent,
  },
  message: { gap: baseUnit / 2 },
  button: { alignSelf: "flex-start", marginTop: baseUnit / 2 },
  close: { position: "absolute", top: 2 * baseUnit, right: baseUnit },
});
