import type { IUserMessageParentType } from "#/data/schema.generated";

/** Names a thread among drafts and pending messages: "WORK_ORDER17". */
export const getUserMessageFormId = (parentId: number, parentType: IUserMessageParentType): string =>
  `${parentType}${parentId}`;

export function extractParentInfoFromMessageFormId(
  formId: string,
): { parentType: string; parentId: number } | null {
  const [, parentType, parentId] = /([A-Z_]+)(\d+)/.exec(formId) ?? [];
  return parentType ? { parentType, parentId: Number(parentId) } : null;
}
