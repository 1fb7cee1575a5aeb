/*
 * Holds the people picked for a conversation and sends them in one mutation. The picker replaces
 * the selection, the done button submits it through `useSubmission`, and a success takes the added
 * people out of it and reloads the members. Cancelling empties the selection, while a failure
 * leaves it alone.
 */
import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { AddParticipantsToConversationDocument } from "#/messaging/conversations/members/AddParticipantsToConversation.generated";
import { CandidatePicker } from "#/messaging/conversations/members/CandidatePicker";
import { ConversationAddMembersSheet } from "#/messaging/conversations/members/ConversationAddMembersSheet";
import type { IConversationAddMembersUserFragment } from "#/messaging/conversations/members/ConversationAddMembersUser.generated";
import { reloadMembers } from "#/messaging/conversations/members/reloadMembers";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

interface Props {
  show: boolean;
  conversationId: number;
  /** The screen that shows the sheet. */
  parentId: string;
  onClose: () => void;
}

/** Mounted for as long as its screen, so that the selection is still there after a failure. */
export function ConversationAddMembersSheetContainer({ show, conversationId, parentId, onClose }: Props) {
  const { organization } = useAuthUserRole();
  const [selected, setSelected] = useState<IConversationAddMembersUserFragment[]>([]);
  const [addParticipants, { client }] = useZLMutation(AddParticipantsToConversationDocument);
  const { submit, submitting } = useSubmission();

  async function add() {
    // The input needs the organization's id. Without one nothing is sent and the selection stays.
    if (!organization) return;
    // The ids are fixed when the submission starts. If 4 and 7 are sent and 9 is picked before the
    // answer comes, the filter below leaves just 9 selected.
    const input = { conversationId, organizationId: organization.id, userIds: selected.map(({ id }) => id) };
    await runSingleMutation(addParticipants({ variables: { input } }), {
      onSuccess() {
        // The person may have picked others meanwhile.
        setSelected((picked) => picked.filter(({ id }) => !input.userIds.includes(id)));
        reloadMembers(client);
      },
    });
  }

  return (
    <ConversationAddMembersSheet
      {...{ show, submitting, onClose }}
      hasSelection={selected.length > 0}
      onCancel={() => setSelected([])}
      onDone={() => void submit(add)}
    >
      <CandidatePicker {...{ conversationId, parentId, selected }} onSelect={setSelected} />
    </ConversationAddMembersSheet>
  );
}
