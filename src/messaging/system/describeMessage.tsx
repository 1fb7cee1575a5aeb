import type { ReactNode } from "react";
import { describeStatusChange } from "#/messaging/system/describeStatusChange";
import { UserLink } from "#/messaging/system/entityLinks";
import { partSentences } from "#/messaging/system/partSentences";
import { type ExtraData, say, type Sentences, type Words } from "#/messaging/system/wording";
import { workOrderSentences } from "#/messaging/system/workOrderSentences";
import type { ColorName } from "#/theme/Colors";

export interface Description {
  /** Follows the author's name. */
  sentence?: ReactNode;
  bubbles?: { text: ReactNode; tint?: ColorName }[];
}

const sentences: Sentences = {
  ...workOrderSentences,
  ...partSentences,
  SystemUserLeftMessage: ({ remover }, { serverText }) =>
    remover ? say`was removed from the organization by ${<UserLink user={remover} />}.` : serverText,
};

const getSentence = <Type extends keyof ExtraData>(type: Type, data: ExtraData[Type], words: Words) =>
  sentences[type]?.(data, words);

/** Puts a message in words. One of an unknown kind, or without its further fields, keeps those of the service. */
export function describeMessage(words: Words): Description {
  const { message, link, serverText } = words;
  if (link && message.__typename === "SystemWorkOrderCreatedMessage")
    return { sentence: say`created ${link}.` };
  if (link && message.__typename === "SystemWorkOrderRequestedMessage")
    return { sentence: say`requested ${link}.` };

  if ("extraData" in message && message.extraData && message.__typename) {
    if (message.__typename === "SystemWorkOrderStatusChangedMessage")
      return describeStatusChange(message.extraData, words);
    return { sentence: getSentence<keyof ExtraData>(message.__typename, message.extraData, words) };
  }
  return { sentence: say`${serverText}${link && say` ${link}`}` };
}
