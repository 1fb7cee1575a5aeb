import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { IChecklistOperation, IFormRowAttachmentOperation } from "#/data/schema.generated";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getRowSaving } from "#/workorders/details/procedure/rowSaving";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import type { Service } from "../../../../service/startService";

let service: Service;
beforeAll(async () => {
  service = await connectToService();
});
afterAll(() => service.stop());

const ask = async (query: string, variables = {}) =>
  Object(await service.control.act({ email: service.people.admin }, { query, variables })).data;

/** A procedure's only field, as its screen has it. */
async function openField(row: object) {
  await signInAnew(service);
  const input = { workOrder: { title: "Pump" }, workOrderForm: { title: "Check", rows: [row] } };
  const { createWorkOrder } = await ask(
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input },
  );
  const { id } = createWorkOrder.workOrder;
  const client = await getGraphQLClient();
  const { data } = await client.query({ query: WorkOrderDetailsDocument, variables: { id } });
  const field = data?.workOrder?.form?.rows[0];
  if (!field) throw new Error("The field is missing.");
  const delayedValues = getDelayedValues(id);
  const getValue = async () =>
    (await ask(`{ workOrder(id: ${id}) { form { rows { value } } } }`)).workOrder.form.rows[0].value;
  return { field, delayedValues, getValue, ...getRowSaving({ client, delayedValues }) };
}

const countSent = (name: string) =>
  service.control.received.requests.flatMap(({ operations }) => operations).filter((it) => it.name === name)
    .length;

test("an answer that has arrived isn't sent again with a file that failed beside it", async () => {
  const { field, delayedValues, getValue, save, saveFiles } = await openField({
    type: "RADIO_STANDARD_TEST",
    label: "Valve",
  });
  const attachment = {
    originalUrl: `${service.url}/crack.txt`,
    fileName: "crack.txt",
    mimeType: "text/plain",
  };
  const file = { ...attachment, fileId: "1", resizableUrl: "" };
  delayedValues.files.set(field.id, [
    { localId: "1", localFile: null, status: "UPLOADED", attachment: file },
  ]);
  const addFile = () => saveFiles(field, [{ attachment, operation: IFormRowAttachmentOperation.Add }]);
  // The service refuses the file, which was never uploaded.
  await Promise.all([addFile(), save(field, { value: "PASS" })]);
  expect(await getValue()).toBe("PASS");
  expect(delayedValues.get(field.id)?.state).toBe("ERRORED");
  await vi.waitFor(() => expect(delayedValues.get(field.id)?.value).toBeUndefined(), 5000);
  await ask(`mutation { fillWorkOrderFormRow(rowId: ${field.id}, input: { value: "FAIL" }) { success } }`);
  await addFile();
  expect(await getValue()).toBe("FAIL");
});

test("ticks that follow each other quickly are sent without asking for the whole work order between them", async () => {
  const choices = ["Oil", "Belt", "Guard", "Valve"].map((label) => ({ label }));
  const { field, getValue, save } = await openField({ type: "CHECKLIST", label: "Checked", choices });
  await Promise.all(
    choices.map(({ label: checkValue }) =>
      save(field, { value: "", checklistChange: { checkValue, operation: IChecklistOperation.Add } }),
    ),
  );
  expect(await getValue()).toBe('["Oil","Belt","Guard","Valve"]');
  // Its screen's.
  expect(countSent("WorkOrderDetails")).toBe(1);
});
