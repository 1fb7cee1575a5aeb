import { StyleSheet, View } from "react-native";
import { IConversationType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { Trans } from "#/i18n/Trans";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { PressableText } from "#/platform/controls/PressableText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  conversation: ConversationDetails;
  onGoToTeam: () => void;
}

/** Explains a conversation that nobody has made by hand. */
export function ConversationInfoBox({ conversation: { type, team, isAllTeam, users }, onGoToTeam }: Props) {
  const { t, labels } = useTexts();

  function getText() {
    if (team) {
      const goToTeam = (
        <PressableText role="link" style={styles.link} onPress={onGoToTeam}>
          {t("conversations::infoBox.details", { team: labels.team })}
        </PressableText>
      );
      return (
        <Trans
          i18nKey="conversations::infoBox.team"
          values={{ conversationTeamName: team.name, team: labels.team }}
          components={{ goToTeam }}
        />
      );
    }
    if (isAllTeam) return t("conversations::infoBox.allTeam");
    return type === IConversationType.Dm && users.length === 1 ? t("conversations::infoBox.private") : null;
  }

  const text = getText();
  return text ? (
    <View style={styles.box}>
      <ThemedText color="textSupporting" size="Small">
        {text}
      </ThemedText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  box: {
    margin: 2 * baseUnit,
    padding: 2 * baseUnit,
    borderRadius: baseUnit,
    backgroundColor: Colors.accentTint,
  },
  link: { color: Colors.textEmphasis },
});
