/*
 * Turns a thread's parent into a string key and back.
 */
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";

/** Names a thread among drafts and pending messages: "WORK_ORDER17". */
export const getUserMessageFormId = (parentId: number, parentType: IUserMessageParentType): string =>
  `${parentType}${parentId}`;

export function extractParentInfoFromMessageFormId(formId: string): IUserMessageParentInput | null {
  // "WORK_ORDER17" gives the kind WORK_ORDER and the id 17. Without a match, kind is undefined,
  // equals no type, and null is returned.
  const [, kind, id] = /([A-Z_]+)(\d+)/.exec(formId) ?? [];
  const type = Object.values(IUserMessageParentType).find((known) => known === kind);
  return type ? { type, id: Number(id) } : null;
}
