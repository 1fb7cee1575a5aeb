import { IWorkOrderStatus } from "#/data/schema.generated";
import type { RoughDevice } from "#/offline/roughDay/RoughDevice";
import type { Service } from "../../../service/startService";

interface Place {
  userId: number;
  organizationId: number;
}

/** What only one person at a time can have written. */
interface Single {
  status: IWorkOrderStatus;
  value: string | null;
  notes: string | null;
}

/** What a work order holds. Times and comments begin with their author. */
interface Holdings extends Single {
  checked: string[];
  /** In the field, or where that took none, among the comments. */
  files: string[];
  times: string[];
  comments: string[];
  /** People who have filled a row, but neither work on it nor are the colleague. */
  strangers: number[];
}

export const CHOICES = ["Oil", "Belt", "Guard"];

const CREATE = `mutation($input: CreateWorkOrderInput!) {
  createWorkOrder(input: $input) { errors { error } workOrder { id form { rows { id } } } }
}`;

const READ = `query($id: Int!) { me { id } workOrder(id: $id) {
  status
  timeInfo { trackedTimes(pagination: { limit: 100 }) { data { duration user { id } } } }
  form { rows { value filledAt notes { text } filler { id } valueAttachments { id fileName } } }
  comments { thread(pagination: { limit: 200 }) { data {
    ... on UserTextMessage { clientId author { id } }
    ... on UserFileMessage { clientId author { id } attachment { fileName } }
  } } }
} }`;

interface Read {
  status: IWorkOrderStatus;
  timeInfo: { trackedTimes: { data: { duration: number; user: { id: number } }[] } };
  form: { rows: Row[] };
  comments: {
    thread: { data: { clientId?: string; author?: { id: number }; attachment?: { fileName: string } }[] };
  };
}

interface Row {
  value: string | null;
  filledAt: string | null;
  notes: { text: string } | null;
  filler: { id: number } | null;
  valueAttachments: { id: number; fileName: string }[];
}

type Ask = (query: string, variables: Record<string, unknown>) => Promise<ReturnType<typeof Object>>;

/** Others are files whose field took none. */
const isComment = ({ clientId }: { clientId?: string }) => !!clientId?.startsWith("comment-");

/** A work order that a person and a colleague work on, and what has to stand there in the end. */
export class Ledger {
  readonly done: Holdings = {
    status: IWorkOrderStatus.Open,
    value: null,
    notes: null,
    checked: [],
    files: [],
    times: [],
    comments: [],
    strangers: [],
  };
  readonly removedFiles: string[] = [];
  /** The field has refused something: a removed file may stay there, or among the comments. */
  hasRefusedFiles = false;
  /** What the service refuses for what it holds. It must stay on the device, marked as failed. */
  readonly refused = { comments: new Set<string>(), hasAnswer: false };
  /** The person's own changes, by how much the device had sent before. */
  readonly #own: Partial<Record<keyof Single, number>> = {};
  /** What may stand there as well: the colleague came when nobody could know whether the person's had arrived. */
  readonly #other: Partial<Single> = {};
  /** The same for the items of the checklist: the person's own, and those that may stand either way. */
  readonly #ownItems = new Map<string, number>();
  readonly #unsureItems = new Set<string>();
  /** Those that the colleague has changed after the person, with how much the device had sent until then. */
  readonly #takenItems = new Map<string, number>();

  private constructor(
    readonly ask: Ask,
    readonly askAsColleague: Ask,
    readonly colleagueId: number,
    readonly place: Place,
    readonly id: number,
    readonly rows: { text: number; checklist: number; file: number; story: number },
  ) {}

  static async open(
    service: Service,
    place: Place,
    assigneeIds: number[],
    colleague: string,
  ): Promise<Ledger> {
    const askAs =
      (email: string): Ask =>
      async (query, variables) => {
        const person = { email, organizationId: place.organizationId };
        const { data, errors } = Object(await service.control.act(person, { query, variables }));
        if (errors) throw new Error(JSON.stringify(errors));
        return data;
      };
    const ask = askAs(service.people.admin);
    const rows = [
      { type: "TEXT", label: "State" },
      { type: "CHECKLIST", label: "Checked", choices: CHOICES.map((label) => ({ label })) },
      { type: "FILE", label: "Report" },
      { type: "TEXT", label: "The whole story" },
    ];
    const workOrder = { title: "Pump", description: "It hums.", assigneeIds };
    const { createWorkOrder } = await ask(CREATE, {
      input: { workOrder, workOrderForm: { title: "Check", rows } },
    });
    const { id, form } = createWorkOrder.workOrder;
    const [text, checklist, file, story] = form.rows.map((row: { id: number }) => row.id);
    const askAsColleague = askAs(colleague);
    const { me } = await askAsColleague("{ me { id } }", {});
    return new Ledger(ask, askAsColleague, me.id, place, id, { text, checklist, file, story });
  }

  /** The person has written this. `before` is how much the device had sent until then. */
  write(change: Partial<Single>, before: number): void {
    Object.assign(this.done, change);
    for (const name of ["status", "value", "notes"] as const)
      if (name in change) {
        this.#own[name] = before;
        delete this.#other[name];
      }
  }

  check(item: string, isChecked: boolean, before: number): void {
    this.#setItem(item, isChecked);
    this.#ownItems.set(item, before);
    this.#unsureItems.delete(item);
    this.#takenItems.delete(item);
  }

  #setItem(item: string, isChecked: boolean): void {
    const others = this.done.checked.filter((other) => other !== item);
    this.done.checked = isChecked ? [...others, item] : others;
  }

  /** As `overwrite`. Where the colleague changes several items, nobody can know whether the person's had arrived. */
  recheck(item: string, isChecked: boolean, device: RoughDevice): void {
    for (const taken of this.#takenItems.keys()) if (taken !== item) this.#unsureItems.add(taken);
    const own = this.#ownItems.get(item);
    const tries = own === undefined ? [] : this.#getTries(own, this.rows.checklist, device);
    if (own !== undefined && tries.length === 0) return;
    const op = this.done.checked.includes(item) ? "ADD" : "REMOVE";
    const hasArrived = tries.some(({ hasArrived, variables }) => {
      const text = JSON.stringify(variables);
      return hasArrived && text.includes(`"${item}"`) && text.includes(`"${op}"`);
    });
    if (own !== undefined && (!hasArrived || this.#takenItems.size > 0)) this.#unsureItems.add(item);
    // If the colleague does what the person had done, or takes back a change of their own, the list can't tell whether
    // what was sent with it has arrived and was undone, or never came.
    const isAlike = own !== undefined && this.done.checked.includes(item) === isChecked;
    if (isAlike || this.#takenItems.has(item))
      for (const [other, before] of this.#ownItems) {
        const sent = this.#getTries(before, this.rows.checklist, device).filter(({ variables }) =>
          JSON.stringify(variables).includes(`"${other}"`),
        );
        if (sent.length > 0 && !sent.some((each) => each.hasArrived)) this.#unsureItems.add(other);
      }
    this.#setItem(item, isChecked);
    this.#takenItems.set(item, device.sent.length);
  }

  #getTries = (before: number, row: number, device: RoughDevice) =>
    device.sent.slice(before).filter(({ operationName = "", variables }) => {
      const { id = 0, workOrderId = id, rowId } = variables;
      return (/Sync/.test(operationName) && workOrderId === this.id) || rowId === row;
    });

  /** The colleague has. What the person did on the spot and never tried to send still wins over it. */
  overwrite<Name extends keyof Single>(name: Name, value: Single[Name], device: RoughDevice): void {
    this.hasRefusedFiles ||= value === IWorkOrderStatus.Done;
    const own = this.#own[name];
    const tries = own === undefined ? [] : this.#getTries(own, this.rows.text, device);
    if (own !== undefined && tries.length === 0) return;
    const text = name === "status" ? `"status":"${this.done.status}"` : JSON.stringify(this.done[name]);
    const hasArrived = tries.some((sent) => sent.hasArrived && JSON.stringify(sent.variables).includes(text));
    if (own === undefined || hasArrived) {
      Object.assign(this.done, { [name]: value });
      delete this.#own[name];
      delete this.#other[name];
    } else this.#other[name] = value;
  }

  async getRows(): Promise<Record<"text" | "checklist" | "file", Row | undefined>> {
    const { form }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    const [text, checklist, file] = form.rows;
    return { text, checklist, file };
  }

  /** `arrived` decides where two outcomes are right. */
  getDone(arrived: Holdings): Holdings {
    const { checked, files, times, comments } = this.done;
    const isOther = Object.entries(this.#other).filter(
      ([name, value]) => Reflect.get(arrived, name) === value,
    );
    const kept = this.removedFiles.filter((name) => this.hasRefusedFiles && arrived.files.includes(name));
    return {
      ...this.done,
      ...Object.fromEntries(isOther),
      checked: [
        ...checked.filter((item) => !this.#unsureItems.has(item)),
        ...arrived.checked.filter((item) => this.#unsureItems.has(item)),
      ].toSorted(),
      files: [...files, ...kept].toSorted(),
      times: times.toSorted(),
      comments: comments.toSorted(),
    };
  }

  async getArrived(): Promise<Holdings> {
    const { status, form, timeInfo, comments }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    const [text, checklist, file] = form.rows;
    const messages = comments.thread.data.filter(({ clientId }) => clientId);
    return {
      status,
      value: text?.value ?? null,
      notes: text?.notes?.text ?? null,
      checked: JSON.parse(checklist?.value ?? "[]").toSorted(),
      files: [
        ...(file?.valueAttachments ?? []),
        ...messages.flatMap((message) => (isComment(message) ? [] : (message.attachment ?? []))),
      ]
        .map(({ fileName }) => fileName)
        .toSorted(),
      times: timeInfo.trackedTimes.data.map(({ user, duration }) => `${user.id}:${duration}`).toSorted(),
      comments: messages
        .filter(isComment)
        .map(({ author, clientId }) => `${author?.id}:${clientId}`)
        .toSorted(),
      strangers: form.rows.flatMap(({ filler }) =>
        filler && filler.id !== this.place.userId && filler.id !== this.colleagueId ? filler.id : [],
      ),
    };
  }
}
