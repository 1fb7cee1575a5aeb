/*
 * Draws the search bar, the field for a conversation's name and the sectioned list of people,
 * teams and groups. It keeps no selection of its own: picks and name come in as props and go back
 * through callbacks. The search text is the exception, held by the search bar's hook; it shapes
 * the sections on each render and is cleared with each pick.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import {
  getParticipantSections,
  type Participant,
  type Participants,
} from "#/messaging/conversations/create/participantSections";
import { Colors } from "#/theme/Colors";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { MultiListPicker } from "#/ui/pickers/MultiListPicker";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

/** With more people than this the search has the focus at once. Fewer are found faster by looking. */
const MANY_PEOPLE = 10;

/**
 * The container owns these values, so a callback that doesn't lead to new props changes nothing on
 * the screen.
 */
interface Props {
  componentId: string;
  participants: Participants;
  /**
   * Also decides what is shown: one pick removes teams and groups from the list, and a second
   * brings up the name field.
   */
  picked: Participant[];
  conversationName: string;
  banner?: BannerRecord;
  onChangeConversationName: (name: string) => void;
  /**
   * Receives the complete selection after a tap, including removals.
   */
  onPickUsers: (picked: Participant[]) => void;
  /**
   * Absent where the user may not invite; the empty state then gets no onCreate.
   */
  onGoToInvite?: () => void;
}

/**
 * Needs participants that have already loaded, since the focus of the search depends on how many
 * people there are.
 */
export function ConversationParticipantsPicker({
  componentId,
  participants,
  picked,
  conversationName,
  banner,
  onChangeConversationName,
  onPickUsers,
  onGoToInvite,
}: Props) {
  const { t, i18n } = useTranslation();
  // The limit itself doesn't count as many: 10 people leave the search without focus, 11 give it
  // focus. Teams and groups aren't counted.
  const { query, clearQuery, renderSearchBar } = useSearchBarProvider({
    componentId,
    autoFocus: participants.people.length > MANY_PEOPLE,
  });

  // The container around the name field is drawn even when the field isn't, which keeps the list
  // at the same height from the first pick to the second.
  return (
    <>
      {renderSearchBar()}
      <View style={styles.name}>
        {picked.length > 1 && (
          <RowTextInput
            placeholder={t("conversations::participants.conversationName")}
            value={conversationName}
            onChangeText={onChangeConversationName}
          />
        )}
      </View>
      <BannerContainer banner={banner}>
        <MultiListPicker
          sections={getParticipantSections(i18n, participants, query, picked.length > 0)}
          getRowInfo={({ text }) => ({ text })}
          pickedValues={picked}
          onPick={(values) => {
            // Brings the unfiltered list back, so the next person can be looked for without
            // deleting the old text first.
            clearQuery();
            // Hands on the values as they are; whether a tap means a selection or an existing
            // conversation to open is settled by the receiver.
            onPickUsers(values);
          }}
          emptyState={
            <EmptySearch
              emptyText={t("conversations::participants.emptyText")}
              createText={t("conversations::participants.inviteUser")}
              onCreate={onGoToInvite}
            />
          }
        />
      </BannerContainer>
    </>
  );
}

const styles = StyleSheet.create({
  // Room for it from the start: the second pick would push another row under the next tap.
  name: { minHeight: 44, backgroundColor: Colors.backgroundDefault },
});
