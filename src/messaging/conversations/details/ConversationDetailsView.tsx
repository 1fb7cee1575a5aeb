import { StyleSheet } from "react-native";
import { IConversationType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { CommonConversations } from "#/messaging/conversations/details/CommonConversations";
import { ConversationDetailsHeader } from "#/messaging/conversations/details/ConversationDetailsHeader";
import { ConversationInfoBox } from "#/messaging/conversations/details/ConversationInfoBox";
import { MembersSection } from "#/messaging/conversations/details/MembersSection";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { Colors } from "#/theme/Colors";
import { ScrollView } from "#/ui/containers/ScrollView";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { EmailRow, PhoneRow } from "#/ui/rows/contactRows";
import { RowGroup } from "#/ui/rows/Rows";

interface Props {
  conversation: ConversationDetails;
  userId?: number;
  onGoToConversation: (conversationId: number) => void;
  onSeeAllMembers: () => void;
  onGoToTeam: () => void;
  /** Opened by a tap on the picture. Absent if the person can't edit it. */
  onGoToEdit?: () => void;
  onPickMember: (userId: number) => void;
}

export function ConversationDetailsView({
  conversation,
  userId,
  onGoToConversation,
  onSeeAllMembers,
  onGoToTeam,
  onGoToEdit,
  onPickMember,
}: Props) {
  const { t } = useTranslation();
  const { type, users, commonConversations } = conversation;
  const other = users.find(({ id }) => id !== userId);

  return (
    <ScrollView style={styles.screen} refreshControl={<AsyncRefreshControl />}>
      <ConversationDetailsHeader conversation={conversation} onGoToEdit={onGoToEdit} />
      {type === IConversationType.Dm ? (
        <>
          <RowGroup>
            <EmailRow email={other?.email} label={t("conversations::email")} contentIsText />
            <PhoneRow phoneNumber={other?.phoneNumber} label={t("conversations::mobile")} contentIsText />
          </RowGroup>
          {!!commonConversations?.length && (
            <CommonConversations conversations={commonConversations} onPress={onGoToConversation} />
          )}
        </>
      ) : (
        <MembersSection conversation={conversation} onPickMember={onPickMember} onSeeAll={onSeeAllMembers} />
      )}
      <ConversationInfoBox conversation={conversation} onGoToTeam={onGoToTeam} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.backgroundDefault } });
