import type { ApolloCache } from "@apollo/client";
import {
  type IUserMessageParentInput,
  IUserMessageParentType,
  IUserMessageType,
} from "#/data/schema.generated";
import type { PendingMessage } from "#/data/store/pendingMessages";
import { formatAttachmentForMutation, uploadResultToMessageType } from "#/data/upload/attachments";
import { appendMessage, getThreadPlace } from "#/messaging/threads/data/appendMessage";
import type { ICreateUserMessageMutation } from "#/messaging/threads/data/CreateUserMessage.generated";
import { Analytics } from "#/outside/Analytics";

/** `logSuccess` is to be called once the service has taken the message. */
export function getCreateMessageMutationArgs(
  { localId, content = "", clientAttachment }: PendingMessage,
  parent: IUserMessageParentInput,
) {
  const file = clientAttachment?.attachment;
  const message = {
    clientId: localId,
    content,
    attachment: file ? formatAttachmentForMutation(file) : null,
    type: file ? uploadResultToMessageType(file) : IUserMessageType.Text,
  };
  return {
    variables: { input: { message, parent } },
    update(cache: ApolloCache, { data }: { data?: ICreateUserMessageMutation | null }) {
      const created = data?.createUserMessage?.message;
      if (created && parent.type !== IUserMessageParentType.Part)
        appendMessage(cache, getThreadPlace(parent), created);
    },
    logSuccess: () =>
      Analytics.trackMutation("message.create", {
        isComment: parent.type !== IUserMessageParentType.Conversation,
        parentType: parent.type,
        hasAttachment: !!file,
        hasContent: !!content,
      }),
  };
}
