import {
  IChecklistOperation,
  type IFillWorkOrderFormRowInput,
  IWorkOrderStatus,
} from "#/data/schema.generated";
import type { Answers } from "#/data/store/offlineData";
import type { RoughDevice, SentOperation } from "#/offline/roughDay/RoughDevice";
import type { Service } from "../../../service/startService";

interface Place {
  userId: number;
  organizationId: number;
}

/** What a work order holds. Times and comments begin with their author. */
interface Holdings {
  status: IWorkOrderStatus;
  value: string;
  notes: string;
  checked: string[];
  /** In the field, or where that took none, among the comments. */
  files: string[];
  times: string[];
  comments: string[];
  /** People who have filled a row, but neither work on it nor are the colleague. */
  strangers: number[];
}

const { Add, Remove } = IChecklistOperation;

export const CHOICES = ["Oil", "Belt", "Guard"];

/** By "value", "notes", or the item of the checklist. */
type Texts = Record<string, string>;

export const toTexts = ({
  value,
  notes,
  checklistOperation: op,
  checklistOperations: items = op ? [{ op, value }] : [],
}: Answers & Pick<IFillWorkOrderFormRowInput, "checklistOperation">): Texts => ({
  ...(typeof value === "string" && !op && { value }),
  ...(typeof notes === "string" && { notes }),
  ...Object.fromEntries(items.map((item) => [item.value, item.op ?? ""])),
});

/** The person's own, and what the colleague has put in its place since. */
interface Answer {
  text?: string;
  /** How much the device had sent until then. */
  before?: number;
  other?: {
    text: string;
    /** The person's own had arrived. */
    isSeen: boolean;
    /** These were on their way with it. */
    tries: readonly SentOperation[];
  };
}

interface SentAnswers {
  rowId?: number;
  input?: Answers;
  workOrderData?: { formRows?: { rowId: number; input: Answers }[] };
}

const CREATE = `mutation($input: CreateWorkOrderInput!) {
  createWorkOrder(input: $input) { errors { error } workOrder { id form { rows { id } } } }
}`;

const READ = `query($id: Int!) { me { id } workOrder(id: $id) {
  status
  timeInfo { trackedTimes(pagination: { limit: 100 }) { data { duration user { id } } } }
  form { rows { value filledAt notes { text } filler { id } valueAttachments { id fileName } } }
  comments { thread(pagination: { limit: 200 }) { data {
    ... on UserTextMessage { clientId author { id } content { text } }
    ... on UserFileMessage { clientId author { id } attachment { fileName } }
  } } }
} }`;

interface Read {
  status: IWorkOrderStatus;
  timeInfo: { trackedTimes: { data: { duration: number; user: { id: number } }[] } };
  form: { rows: Row[] };
  comments: {
    thread: {
      data: {
        clientId?: string;
        author?: { id: number };
        content?: { text: string };
        attachment?: { fileName: string };
      }[];
    };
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

/** Others are what its field took no more. */
const isComment = ({ clientId }: { clientId?: string }) => !!clientId?.startsWith("comment-");

/** A work order that a person and a colleague work on, and what has to stand there in the end. */
export class Ledger {
  readonly done: Holdings = {
    status: IWorkOrderStatus.Open,
    value: "",
    notes: "",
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
  /** How much the device had sent before the person's own status, and the colleague's that may stand as well. */
  readonly #status: { before?: number; other?: IWorkOrderStatus } = {};
  readonly #answers = new Map<string, Answer>();
  /** The answers that the device shows as failed. */
  waiting: Texts = {};
  /** The lines of those that have gone to the comments. */
  #moved: string[] = [];
  #wasClosed = false;
  #isFinishedByColleague = false;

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

  #noteClosing(status: IWorkOrderStatus): void {
    if (status === IWorkOrderStatus.Done) this.hasRefusedFiles = this.#wasClosed = true;
  }

  /** The person has chosen this. `before` is how much the device had sent until then. */
  setStatus(status: IWorkOrderStatus, before: number): void {
    this.#noteClosing(status);
    this.done.status = status;
    this.#status.before = before;
    this.#status.other = undefined;
  }

  /** The colleague has. What the person did on the spot and never tried to send still wins, but reopens nothing. */
  overwriteStatus(status: IWorkOrderStatus, device: RoughDevice): void {
    this.#noteClosing(status);
    this.#isFinishedByColleague = status === IWorkOrderStatus.Done;
    const { before } = this.#status;
    const tries = before === undefined ? [] : device.sent.slice(before).filter((sent) => this.#isSync(sent));
    if (before !== undefined && tries.length === 0) return;
    const text = `"status":"${this.done.status}"`;
    const hasArrived = tries.some((sent) => sent.hasArrived && JSON.stringify(sent.variables).includes(text));
    if (before !== undefined && !hasArrived) this.#status.other = status;
    else {
      this.done.status = status;
      this.#status.before = undefined;
      this.#status.other = undefined;
    }
  }

  #isSync = ({ operationName = "", variables: { id = 0, workOrderId = id } }: SentOperation) =>
    operationName.includes("Sync") && workOrderId === this.id;

  /** The person has answered this. */
  answer(answers: Answers, before: number): void {
    for (const [name, text] of Object.entries(toTexts(answers))) this.#answers.set(name, { text, before });
  }

  /** The colleague has. */
  answerAsColleague(answers: Answers, device: RoughDevice): void {
    for (const [name, text] of Object.entries(toTexts(answers))) {
      const own = this.#answers.get(name);
      const tries =
        own?.text === undefined ? [] : this.#getTries(name, own.text, device.sent.slice(own.before));
      const isSeen = own?.text === undefined || tries.some(({ hasArrived }) => hasArrived);
      this.#answers.set(name, { ...own, other: { text, isSeen, tries } });
    }
  }

  #getTries = (name: string, text: string, sent: readonly SentOperation[]) =>
    sent.filter((operation) => {
      const { rowId, input, workOrderData } = operation.variables as SentAnswers;
      const rows = this.#isSync(operation) ? (workOrderData?.formRows ?? []) : [{ rowId, input }];
      return rows.some(
        (row) =>
          (row.rowId === this.rows.text || row.rowId === this.rows.checklist) &&
          toTexts(row.input ?? {})[name] === text,
      );
    });

  /** What has to stand there. `arrived` decides where two outcomes are right. */
  #getAnswer(name: string, arrived: string): string {
    const { text, other } = this.#answers.get(name) ?? {};
    if (text === undefined || other?.isSeen) return other?.text ?? "";
    // The person's own stands, or waits for them to decide, unless it arrived just before the colleague's.
    // A tick that the colleague takes back stood there by then, whoever had made it.
    const isTakenBack = !!other && CHOICES.includes(name);
    const mayBeSeen = isTakenBack || other?.tries.some(({ hasArrived }) => hasArrived);
    const isOver = mayBeSeen || this.waiting[name] === text || this.#isMoved(name, text);
    return isOver && arrived === (other?.text ?? arrived) ? arrived : text;
  }

  /** What was cleared leaves nothing there. */
  #isMoved = (name: string, text: string) =>
    (this.#wasClosed && text === "") ||
    this.#moved.includes(CHOICES.includes(name) ? `${text === Add ? "✓" : "✗"} ${name}` : text);

  /** It is all x. */
  get hasMovedStory(): boolean {
    return this.#moved.some((line) => line.startsWith("xxx"));
  }

  async getRows(): Promise<Record<"text" | "checklist" | "file", Row | undefined>> {
    const { form }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    const [text, checklist, file] = form.rows;
    return { text, checklist, file };
  }

  /** `arrived` decides where two outcomes are right. */
  getDone(arrived: Holdings): Holdings {
    const { status, files, times, comments } = this.done;
    const kept = this.removedFiles.filter((name) => this.hasRefusedFiles && arrived.files.includes(name));
    const isLeft = this.refused.hasAnswer || Object.keys(this.waiting).length > 0;
    const isHeld = isLeft && status === IWorkOrderStatus.Done && this.#status.before !== undefined;
    const isFinished = this.#isFinishedByColleague && arrived.status === IWorkOrderStatus.Done;
    const isChecked = (item: string) =>
      this.#getAnswer(item, arrived.checked.includes(item) ? Add : Remove) === Add;
    return {
      ...this.done,
      status: isHeld || isFinished || this.#status.other === arrived.status ? arrived.status : status,
      value: this.#getAnswer("value", arrived.value),
      notes: this.#getAnswer("notes", arrived.notes),
      checked: CHOICES.filter(isChecked).toSorted(),
      files: [...files, ...kept].toSorted(),
      times: times.toSorted(),
      comments: comments.toSorted(),
    };
  }

  async getArrived(): Promise<Holdings> {
    const { status, form, timeInfo, comments }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    const [text, checklist, file] = form.rows;
    const messages = comments.thread.data.filter(({ clientId }) => clientId);
    this.#moved = messages.flatMap((message) =>
      isComment(message) ? [] : (message.content?.text.split("\n") ?? []),
    );
    return {
      status,
      value: text?.value ?? "",
      notes: text?.notes?.text ?? "",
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
