import { IUserMessageParentType } from "#/data/schema.generated";

/** Names a thread among drafts and pending messages: "WORK_ORDER17". */
export const getUserMessageFormId = (parentId: number, parentType: IUserMessageParentType): string =>
  `${parentType}${parentId}`;

export function extractParentInfoFromMessageFormId(
  formId: string,
): { parentType: IUserMessageParentType; parentId: number } | null {
  const [, type, parentId] = /([A-Z_]+)(\d+)/.exec(formId) ?? [];
  const parentType = Object.values(IUserMessageParentType).find((known) => known === type);
  return parentType ? { parentType, parentId: Number(parentId) } : null;
}
