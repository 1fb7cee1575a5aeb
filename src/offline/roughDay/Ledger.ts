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

/** The last one is the colleague's. */
export const CHOICES = ["Oil", "Belt", "Guard"];

const CREATE = `mutation($input: CreateWorkOrderInput!) {
  createWorkOrder(input: $input) { errors { error } workOrder { id form { rows { id } } } }
}`;

const READ = `query($id: Int!) { me { id } workOrder(id: $id) {
  status
  timeInfo { trackedTimes(pagination: { limit: 100 }) { data { duration user { id } } } }
  form { rows { value notes { text } filler { id } valueAttachments { id fileName } } }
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

  /** The colleague has. What the person did on the spot and never tried to send still wins over it. */
  overwrite<Name extends keyof Single>(name: Name, value: Single[Name], device: RoughDevice): void {
    this.hasRefusedFiles ||= value === IWorkOrderStatus.Done;
    const own = this.#own[name];
    const tries =
      own === undefined
        ? []
        : device.sent.slice(own).filter(({ operationName = "", variables }) => {
            const { id = 0, workOrderId = id, rowId } = variables;
            return (/Sync/.test(operationName) && workOrderId === this.id) || rowId === this.rows.text;
          });
    if (own !== undefined && tries.length === 0) return;
    const text = name === "status" ? `"status":"${this.done.status}"` : JSON.stringify(this.done[name]);
    const hasArrived = tries.some((sent) => sent.hasArrived && JSON.stringify(sent.variables).includes(text));
    if (own === undefined || hasArrived) {
      Object.assign(this.done, { [name]: value });
      delete this.#own[name];
      delete this.#other[name];
    } else this.#other[name] = value;
  }

  async getFiles(): Promise<Row["valueAttachments"]> {
    const { form }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    return form.rows.flatMap(({ valueAttachments }) => valueAttachments);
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
      checked: checked.toSorted(),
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
