import { IChecklistOperation, IWorkOrderStatus } from "#/data/schema.generated";
import type { Dice } from "#/offline/roughDay/Dice";
import { CHOICES, type Ledger } from "#/offline/roughDay/Ledger";
import type { RoughDevice } from "#/offline/roughDay/RoughDevice";

interface Scene {
  device: RoughDevice;
  dice: Dice;
  ledger: Ledger;
  number: number;
}

/** Whether the service has taken the change. A work order that is done takes no answers. */
async function change({ askAsColleague }: Ledger, mutation: string): Promise<boolean> {
  const { change: answer } = await askAsColleague(`mutation { change: ${mutation} { success } }`, {});
  return answer.success;
}

const fill = (ledger: Ledger, rowId: number, input: string) =>
  change(ledger, `fillWorkOrderFormRow(rowId: ${rowId}, input: { ${input} })`);

/** What somebody else does at a good connection, to the same work order. */
export const colleague: Record<string, (scene: Scene) => Promise<void>> = {
  async status({ ledger, dice, device }) {
    const status = dice.pick([IWorkOrderStatus.Done, IWorkOrderStatus.Done, IWorkOrderStatus.Open]);
    const input = `{ workOrderId: ${ledger.id}, status: ${status} }`;
    if (await change(ledger, `changeWorkOrderStatus(input: ${input})`))
      ledger.overwriteStatus(status, device);
  },

  async text({ ledger, dice, device, number }) {
    const name = dice.pick(["value", "notes"] as const);
    const text = `Colleague's ${name} ${number}`;
    if (await fill(ledger, ledger.rows.text, `${name}: "${text}"`))
      ledger.answerAsColleague({ [name]: text }, device);
  },

  async checklist({ ledger, dice, device }) {
    const item = dice.pick(CHOICES);
    const { Add, Remove } = IChecklistOperation;
    const op = (await ledger.getArrived()).checked.includes(item) ? Remove : Add;
    if (await fill(ledger, ledger.rows.checklist, `value: "${item}", checklistOperation: ${op}`))
      ledger.answerAsColleague({ checklistOperations: [{ op, value: item }] }, device);
  },

  async time({ ledger }) {
    const time = `{ workOrderId: ${ledger.id}, duration: 600, type: WORK }`;
    if (await change(ledger, `createWorkOrderTime(input: { workOrderTime: ${time} })`))
      ledger.done.times.push(`${ledger.colleagueId}:600`);
  },
};
