import { expect } from "@playwright/test";
import { getSession, type Service, toStoredState } from "../fixture";
import { ask } from "./service";

// For the journeys of the browser and of the phone.

/** The store of a device on which a stopwatch was paused after half an hour. */
export function withStopwatch(workOrderId: number, organizationId?: number): string {
  const start = Date.now() - 3_600_000;
  const stopwatch = {
    workOrderTimeForm: { workOrderId, type: "WORK" },
    organizationId,
    baseTime: 0,
    startedAt: start,
    startTime: start,
    stoppedAt: start + 1_800_000,
  };
  return toStoredState({ stopwatch: { [workOrderId]: stopwatch } });
}

export const TITLE = "Service the compressor";

const choices = (...labels: string[]) => labels.map((label) => ({ label }));

/** Gives the member a work order with a field of every kind, and resolves its id. */
export async function assignProcedure(service: Service): Promise<number> {
  const { user } = await getSession(service, service.people.member);
  const { me } = await ask(service, "{ me { organization { meters { data { id } } } } }");
  const rows = [
    { type: "CHECK", label: "Power is off" },
    { type: "TEXT", label: "Remarks" },
    { type: "TEXT", label: "Advice" },
    { type: "NUMBER", label: "Pressure" },
    { type: "NUMBER_AMOUNT", label: "Cost" },
    { type: "METER", label: "Hours", meterId: me.organization.meters.data[0].id },
    { type: "DATE", label: "Next service" },
    { type: "CHECKLIST", label: "Replaced", choices: choices("Oil", "Belt") },
    { type: "RADIO", label: "Hose", choices: choices("Good", "Worn") },
    { type: "RADIO_YESNONA", label: "Quiet" },
    { type: "RADIO_STANDARD_TEST", label: "Valve" },
    { type: "FILE", label: "Report" },
    { type: "FILE_IMG", label: "Gauge" },
    { type: "FILE_SIGNATURE", label: "Signature" },
  ];
  const { createWorkOrder } = await ask(
    service,
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    {
      input: {
        workOrder: { title: TITLE, assigneeIds: [user.id] },
        workOrderForm: { title: "Service", rows },
      },
    },
  );
  return createWorkOrder.workOrder.id;
}

interface Row {
  label: string;
  value: string | null;
  notes: { text: string } | null;
  valueAttachments: { fileName: string }[];
}

/** What the service holds of it. `rows` has those that are filled, each with its value, its files and its note. */
export async function getArrived(service: Service, id: number) {
  const { workOrder } = await ask(
    service,
    `query($id: Int!) { workOrder(id: $id) {
      status
      timeInfo { totalTime }
      form { rows { label value notes { text } valueAttachments { fileName } } }
      comments { thread { data { ... on UserTextMessage { content { text } } } } }
    } }`,
    { id },
  );
  const rows: Row[] = workOrder.form?.rows ?? [];
  const messages: { content?: { text: string } }[] = workOrder.comments.thread.data;
  const filled = rows.flatMap(({ label, value, notes, valueAttachments }) => {
    const held = [value, ...valueAttachments.map(({ fileName }) => fileName), notes?.text].filter(Boolean);
    return held.length > 0 ? [[label, held]] : [];
  });
  return {
    status: workOrder.status,
    time: workOrder.timeInfo.totalTime ?? 0,
    rows: Object.fromEntries(filled),
    comments: messages.flatMap(({ content }) => content?.text ?? []),
  };
}

/** As a colleague does it. `input` is GraphQL. */
export async function fillRow(service: Service, id: number, label: string, input: string): Promise<void> {
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { form { rows { id label } } } }`);
  const row = workOrder.form.rows.find((other: { label: string }) => other.label === label);
  await ask(service, `mutation { fillWorkOrderFormRow(rowId: ${row.id}, input: { ${input} }) { success } }`);
}

/** What its field didn't take, as it stands in the comments: with the moment at which it was given. */
export const asComment = (label: string, answer: string) =>
  expect.stringMatching(new RegExp(`^${label} \\(.+\\)\n${answer}$`));
