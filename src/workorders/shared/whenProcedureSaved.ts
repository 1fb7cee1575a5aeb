import { whenAnswered } from "#/data/graphql/late/sendInTurn";

export const getEditingId = (procedureId: number) => `procedure-${procedureId}`;

/** "Done" closes the editor of a work order's procedure before its last field is saved. */
export const whenProcedureSaved = (procedureId: number) => whenAnswered(`${getEditingId(procedureId)}/`);
