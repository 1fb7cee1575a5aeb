// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { type Service, startService } from "./startService";

/**
 * The keys come from the running service's own list of people, so a misspelled person fails the
 * type check instead of signing in with no email.
 */
type Person = keyof Service["people"];

/**
 * One service serves all tests here. It is assigned before the first test runs, so nothing at
 * module level may read it.
 */
let service: Service;
beforeAll(async () => {
  service = await startService();
});
// Tests move the clock and edit shared work orders, one even renames the V-belt order that another
// looks up by title. Exact expectations such as a stock of 14 therefore need a reset before each
// test.
beforeEach(() => service.control.reset());
afterAll(() => service.stop());

/** What one person's operation answers. */
async function act<Answer>(person: Person, query: string, variables = {}): Promise<Answer> {
  // Operations run as the person whose email is looked up here, so rights and unread marks are
  // that person's.
  const { data, errors } = await service.control.act({ email: service.people[person] }, { query, variables });
  // Only errors of the operation itself throw, with the first message. A mutation that is refused
  // with success: false comes back as ordinary data, which the tests have to check themselves.
  if (errors) throw new Error(errors[0]?.message);
  // The round trip through JSON leaves the plain data that a client would get. Answer is merely
  // asserted, so a wrong type argument shows up only when a field is read.
  return JSON.parse(JSON.stringify(data));
}

interface Found {
  me: { organization: { workOrders: { data: { id: number; title: string }[] } } };
}

/**
 * Takes the first work order that the search finds, cancelled ones included, and throws when there
 * is none. The search text has to be specific enough that the first match is the one meant.
 */
async function idOf(searchQuery: string): Promise<number> {
  const query = `query ($filters: WorkOrderQueryFilters) {
    me { organization { workOrders(filters: $filters) { data { id title } } } } }`;
  const { me } = await act<Found>("admin", query, { filters: { searchQuery, includeCanceled: true } });
  const [found] = me.organization.workOrders.data;
  if (!found) throw new Error(`No work order has "${searchQuery}".`);
  return found.id;
}

/**
 * Spliced into the mutations below, so that refusals can be compared in one shape.
 */
const RESULT = "success errors { error fieldPath }";

// Each row holds the end of the test's name, who acts, a mutation without its selection, and a
// part of the expected error.
test.each<[string, Person, string, string]>([
  ["create parts", "member", `createPart(input: { part: { name: "Screw" } })`, "You are not allowed"],
  [
    "create work orders",
    "requester",
    `createWorkOrder(input: { workOrder: { title: "x" } })`,
    "You are not allowed",
  ],
  ["change roles", "member", `editUserRole(input: { userId: 3, role: MEMBER })`, "You are not allowed"],
  [
    "leave out the title",
    "admin",
    `createWorkOrder(input: { workOrder: { title: " " } })`,
    "must not be empty",
  ],
  ["name what isn't there", "admin", `editAsset(input: { assetId: 1, asset: { name: "x" } })`, "isn't there"],
  [
    "use another organization's people",
    "admin",
    `createWorkOrder(input: { workOrder: { title: "x", assigneeIds: [999999] } })`,
    "not in the organization",
  ],
])("people can't %s", async (_, person, mutation, error) => {
  // The counts are read before and after, so that a refusal which had still created a work order
  // or an asset would fail the test.
  const count = "{ me { organization { workOrderCount assetsCount } } }";
  const before = await act(person, count);
  const answer = await act<Record<string, unknown>>(person, `mutation { ${mutation} { ${RESULT} } }`);
  // The answer's single key is the mutation's name, which differs from row to row, so only its
  // value is compared. The list must hold exactly one error.
  expect(Object.values(answer)).toEqual([
    { success: false, errors: [expect.objectContaining({ error: expect.stringContaining(error) })] },
  ]);
  expect(await act(person, count)).toEqual(before);
});

/**
 * Besides the status this asks for the next work order with its due date and part costs, which the
 * tests of repeating work compare.
 */
const SET_STATUS = `mutation ($id: Int!, $status: WorkOrderStatus!) {
  changeWorkOrderStatus(input: { workOrderId: $id, status: $status }) {
    ${RESULT} actions { action } workOrder { status next { title dueDate { date } parts { unitCost } } } } }`;

test("a repeating work order that is done leaves the next one, and its parts leave the stock", async () => {
  const id = await idOf("Replace the V-belt");
  // The test reads this three more times after the first, and each time a single number tells
  // whether parts were taken or given back.
  const stock = `{ me { organization { parts(filters: { searchQuery: "V-Belt" }) { data { availableQuantity } } } } }`;
  // The colon and the brace enclose the whole number, so 114 or 140 would not match.
  expect(JSON.stringify(await act("admin", stock))).toContain(":14}");
  const { workOrder } = await act<{ workOrder: { parts: { part: { id: number } }[] } }>(
    "admin",
    `{ workOrder(id: ${id}) { parts { part { id } } } }`,
  );
  const partId = workOrder.parts[0]?.part.id;
  // The price changes before the work is done. The next work order must then carry 9900, which
  // shows that its parts are priced as they stand at that moment.
  await act(
    "admin",
    `mutation { editPart(input: { partId: ${partId}, part: { unitCost: 9900 } }) { success } }`,
  );
  expect(await act("member", SET_STATUS, { id, status: "DONE" })).toMatchObject({
    changeWorkOrderStatus: {
      success: true,
      workOrder: { status: "DONE", next: { title: /V-belt/, parts: [{ unitCost: 9900 }] } },
    },
  });
  // The work order uses two of the part: 14 - 2 = 12.
  expect(JSON.stringify(await act("admin", stock))).toContain(":12}");
  // Reopening gives back what being done had taken: 12 + 2 = 14.
  await act("member", SET_STATUS, { id, status: "OPEN" });
  expect(JSON.stringify(await act("admin", stock))).toContain(":14}");
  // Cancelled work has used nothing.
  await act("admin", `mutation { cancelWorkOrder(workOrderId: ${id}) { success } }`);
  // Reopening cancelled work must not give back parts that were never taken, so the stock stays at
  // 14 and doesn't rise to 16.
  await act("member", SET_STATUS, { id, status: "OPEN" });
  expect(JSON.stringify(await act("admin", stock))).toContain(":14}");
});

// The template's METER row names no meter. The meter is picked on the work order's own form, and
// renewing that form from the template must not lose it.
test("a renewed procedure keeps the meter that its work order has picked", async () => {
  const { createFormTemplate, createMeter } = await act<{
    createFormTemplate: { form: { id: number } };
    createMeter: { meter: { id: number } };
  }>(
    "admin",
    `mutation {
      createFormTemplate(input: { form: { title: "Round", rows: [{ type: METER, label: "Lead" }] } }) { form { id } }
      createMeter(input: { meter: { name: "Fountain 13", unit: "l", measurementType: MANUAL } }) { meter { id } }
    }`,
  );
  const template = createFormTemplate.form.id;
  // The work order gets a form of its own, whose id and row ids are not the template's. The picked
  // meter has to be written with these.
  const { createWorkOrder } = await act<{
    createWorkOrder: { workOrder: { id: number; form: { id: number; rows: { id: number }[] } } };
  }>(
    "admin",
    `mutation { createWorkOrder(
      input: { workOrder: { title: "Fountain 13" }, workOrderForm: { formTemplateId: ${template} } }
    ) { workOrder { id form { id rows { id } } } } }`,
  );
  const { id, form } = createWorkOrder.workOrder;
  await act(
    "admin",
    `mutation { upsertWorkOrderFormRow(
      formId: ${form.id}, input: { row: { id: ${form.rows[0]?.id}, meterId: ${createMeter.meter.id} } }
    ) { success } }`,
  );
  // Sent twice, once before the template changes and once after, so that the two counts can be
  // compared.
  const update = `mutation { updateOpenWorkOrderTemplate(input: { templateId: ${template} }) { updatedCount } }`;
  // The picked meter alone doesn't make the form outdated, so nothing is updated yet.
  expect(await act("admin", update)).toMatchObject({ updateOpenWorkOrderTemplate: { updatedCount: 0 } });
  const row = `{ type: CHECK, label: "Clean" }`;
  await act(
    "admin",
    `mutation { upsertFormTemplateRow(templateId: ${template}, input: { row: ${row} }) { success } }`,
  );
  // Now the template has a second row, and the one open work order made from it is brought up to
  // date.
  expect(await act("admin", update)).toMatchObject({ updateOpenWorkOrderTemplate: { updatedCount: 1 } });
  // The first row keeps its meter and the new CHECK row follows without one. The comparison is
  // exact, so a lost, doubled or reordered row would fail.
  expect(await act("admin", `{ workOrder(id: ${id}) { form { rows { meter { name } } } } }`)).toEqual({
    workOrder: { form: { rows: [{ meter: { name: "Fountain 13" } }, { meter: null }] } },
  });
});

test("a procedure that must be filled in keeps its work order from being done", async () => {
  const id = await idOf("fire extinguishers");
  // The refusal is pinned to the status field, and the list may hold no second error.
  const refused = { success: false, errors: [{ fieldPath: "status" }] };
  expect(await act("admin", SET_STATUS, { id, status: "DONE" })).toMatchObject({
    changeWorkOrderStatus: refused,
  });

  const query = "query ($id: Int!) { workOrder(id: $id) { form { rows { id } } } }";
  const { workOrder } = await act<{ workOrder: { form: { rows: { id: number }[] } } }>("admin", query, {
    id,
  });
  const fill =
    'mutation ($rowId: Int!) { fillWorkOrderFormRow(rowId: $rowId, input: { value: "FAIL" }) { success } }';
  // The rows are filled one after another, and all of them before the status is tried again.
  for (const row of workOrder.form.rows) await act("admin", fill, { rowId: row.id });
  // Filled in is enough, even with FAIL throughout. The failed inspection doesn't hold back the
  // status but comes with an action for the client.
  expect(await act("admin", SET_STATUS, { id, status: "DONE" })).toMatchObject({
    changeWorkOrderStatus: { success: true, actions: [{ action: "CA_PROMPT_FOR_MANUAL" }] },
  });
});

test("a request becomes a work order and follows it", async () => {
  const { createWorkRequest } = await act<{ createWorkRequest: { workRequest: { id: number } } }>(
    "requester",
    `mutation { createWorkRequest(input: { workRequest: { title: "Squeaky door" } }) { workRequest { id } } }`,
  );
  const { id: workRequestId } = createWorkRequest.workRequest;
  // Approving a request is creating a work order that names it, so there is no separate mutation
  // for it. The work order has its own title, which differs from the request's.
  const approve = `mutation ($workRequestId: Int!) {
    createWorkOrder(input: { workRequestId: $workRequestId, workOrder: { title: "Oil the door" } }) {
      success errors { error } workOrder { id } } }`;
  const state =
    "query ($id: Int!) { workRequest(id: $id) { requestStatus unreadForMe workOrder { title } } }";
  const unread = "{ me { organization { unreadCounts { workRequests } } } }";
  await act("requester", state, { id: workRequestId });

  // A member may not approve. The request has to stay open after this refusal, or the admin's
  // approval below would fail.
  expect(await act("member", approve, { workRequestId })).toMatchObject({
    createWorkOrder: { success: false },
  });
  const { createWorkOrder } = await act<{ createWorkOrder: { workOrder: { id: number } } }>(
    "admin",
    approve,
    {
      workRequestId,
    },
  );
  // The requester sees the approval as news because somebody else made it, and reaches the work
  // order through the request.
  expect(await act("requester", state, { id: workRequestId })).toEqual({
    workRequest: { requestStatus: "APPROVED", unreadForMe: true, workOrder: { title: "Oil the door" } },
  });
  // A request can become a work order only once, so the same approval is refused the second time.
  expect(await act("admin", approve, { workRequestId })).toMatchObject({
    createWorkOrder: { success: false },
  });
  // The status is set on the work order, by its own id. The request is never touched, yet must
  // read DONE afterwards.
  await act("admin", SET_STATUS, { id: createWorkOrder.workOrder.id, status: "DONE" });
  expect(await act("requester", state, { id: workRequestId })).toMatchObject({
    workRequest: { requestStatus: "DONE" },
  });
  // The first digit must be 1 to 9, so a count of 0 doesn't match.
  expect(JSON.stringify(await act("requester", unread))).toMatch(/"workRequests":[1-9]/);
});

test("history tells what changed, unread counts tell whom it concerns", async () => {
  const id = await idOf("Replace the V-belt");
  const read = `mutation ($id: Int!, $at: DateTime!) {
    markEntityRead(input: { entityId: $id, entityType: WORK_ORDER, lastReadAt: $at }) { success } }`;
  const isUnread = "query ($id: Int!) { workOrder(id: $id) { isUnreadForMe } }";
  // The mark lies a millisecond ahead, so that it comes after whatever carries the present moment.
  await act("member", read, { id, at: new Date(Date.now() + 1).toISOString() });
  expect(await act("member", isUnread, { id })).toEqual({ workOrder: { isUnreadForMe: false } });

  // A minute later the edit falls clearly after the read mark. Without this step both could carry
  // nearly the same time, and the edit might count as read.
  service.control.setClock(new Date(Date.now() + 60_000).toISOString());
  // One edit changes two fields, which has to give two messages in the history.
  const edit = `mutation ($id: Int!) {
    editWorkOrder(input: { workOrderId: $id, workOrder: { title: "New belt", priority: LOW } }) { ${RESULT} } }`;
  await act("admin", edit, { id });
  expect(await act("member", isUnread, { id })).toEqual({ workOrder: { isUnreadForMe: true } });
  // The admin made the edit, so it is no news to them, although it is to the member.
  expect(await act("admin", isUnread, { id })).toEqual({ workOrder: { isUnreadForMe: false } });

  // The limit of 2 leaves just the messages of this edit. The old and new priority are fields of
  // one message type, hence the inline fragment.
  const history = `query ($id: Int!) { workOrder(id: $id) { comments { thread(pagination: { limit: 2 }) { data {
    __typename author { firstName }
    ... on SystemWorkOrderPriorityChangedMessage { extraData { oldPriority newPriority } } } } } } }`;
  const author = { firstName: "Amelia" };
  // The title comes before the priority, as in the list of comparisons in workOrderMessages.ts. A
  // new order there can break this expectation.
  expect(await act("member", history, { id })).toEqual({
    workOrder: {
      comments: {
        thread: {
          data: [
            { __typename: "SystemWorkOrderTitleChangedMessage", author },
            {
              __typename: "SystemWorkOrderPriorityChangedMessage",
              author,
              extraData: { oldPriority: "MEDIUM", newPriority: "LOW" },
            },
          ],
        },
      },
    },
  });
});

test("a reading beyond the trigger's value makes a work order, the next one only after another step", async () => {
  const meter = `{ me { organization { meters(filters: { searchQuery: "Forklift" }) { data { id } } } } }`;
  // The id is cut out of the JSON text. If no meter is found it becomes NaN, which Int! refuses,
  // so the next operation throws.
  const id = Number(/"id":(\d+)/.exec(JSON.stringify(await act("admin", meter)))?.[1]);
  const record = `mutation ($id: Int!, $value: Float!) {
    createMeterReading(input: { meterReading: { meterId: $id, value: $value } }) {
      meterReading { triggeredWorkOrders { workOrder { title isUnreadForMe } } } } }`;
  // Answers JSON text, in which "title" occurs only if the reading has made a work order.
  const made = async (value: number) => JSON.stringify(await act("member", record, { id, value }));
  // 1499 stays below the trigger and 1501 is beyond it. 1502 is still in the same step and makes
  // nothing, while 1750 has reached another.
  expect(await made(1499)).not.toContain("title");
  // The member entered the reading, yet the work order it made counts as unread for them.
  expect(await made(1501)).toMatch(/Change the oil.*"isUnreadForMe":true/);
  expect(await made(1502)).not.toContain("title");
  expect(await made(1750)).toContain("Change the oil");
});

test("what starts later is neither listed nor counted, and no news before that", async () => {
  // The list, the count and the unread count are asked for together, so that one comparison covers
  // all three.
  const query = `{ me { id organization {
    workOrders { data { title } } workOrderCount unreadCounts { workOrders } } } }`;
  const before = await act<{ me: { id: number } }>("member", query);
  const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
  // The member is assigned, so the work order would concern them at once if its start didn't hold
  // it back.
  await act(
    "admin",
    `mutation { createWorkOrder(input: { workOrder: {
      title: "Open the sluice", assigneeIds: [${before.me.id}], startDate: "${inAnHour}"
    } }) { success } }`,
  );
  expect(await act("member", query)).toEqual(before);
  // The clock is set to exactly the start date, so the start itself already counts as started.
  service.control.setClock(inAnHour);
  expect(await act("member", query)).not.toEqual(before);
});

/**
 * Days are 86,400,000 ms long. A negative offset lies in the past, and fractions work too: 3.5 is
 * three and a half days from now.
 */
const getDay = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();

test("the calendar plans what is made once the work is done, and nothing twice when it is reopened", async () => {
  // The work is nine days overdue and repeats daily at a time of day, so the calendar has to cope
  // with dates that passed while it lay open.
  const { createWorkOrder } = await act<{ createWorkOrder: { workOrder: { id: number } } }>(
    "admin",
    `mutation { createWorkOrder(input: { workOrder: {
      title: "Test the siren", recurrence: { type: DAILY }, dueDate: { date: "${getDay(-9)}", isFullDay: false }
    } }) { workOrder { id } } }`,
  );
  const { id } = createWorkOrder.workOrder;
  // The range ends half a day off the daily dates, so the few milliseconds between two calls can't
  // push a date over its edge.
  const getPlanned = async () => {
    const { me } = await act<{
      me: { organization: { workOrderCalendar: { events: { date?: string }[] } } };
    }>(
      "admin",
      `{ me { organization { workOrderCalendar(
        from: "${getDay(-20)}", to: "${getDay(3.5)}", filters: { searchQuery: "siren" }
      ) { events { ... on WorkOrderCalendarPlannedWorkOrderEvent { date } } } } } }`,
    );
    // Events of other kinds have no date in the answer, and flatMap drops them with the empty
    // list.
    return me.organization.workOrderCalendar.events.flatMap(({ date }) => date ?? []);
  };
  const [first, ...others] = await getPlanned();
  const { changeWorkOrderStatus } = await act<{ changeWorkOrderStatus: object }>("admin", SET_STATUS, {
    id,
    status: "DONE",
  });
  // The first planned date must be the due date that the next work order really gets.
  expect(changeWorkOrderStatus).toMatchObject({ workOrder: { next: { dueDate: { date: first } } } });
  // The next work order stays when the first is reopened, so its date must not be planned again:
  // of three dates, the other two remain.
  await act("admin", SET_STATUS, { id, status: "OPEN" });
  expect(others).toHaveLength(2);
  expect(await getPlanned()).toEqual(others);
});
