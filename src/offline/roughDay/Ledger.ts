import { IWorkOrderStatus } from "#/data/schema.generated";
import type { Service } from "../../../service/startService";

interface Place {
  userId: number;
  organizationId: number;
}

/** What a work order holds. Times and comments begin with their author. */
interface Holdings {
  status: IWorkOrderStatus;
  value: string | null;
  notes: string | null;
  checked: string[];
  files: string[];
  times: string[];
  comments: string[];
  /** Others who have filled a row. */
  strangers: number[];
}

export const CHOICES = ["Oil", "Belt", "Guard"];

const CREATE = `mutation($input: CreateWorkOrderInput!) {
  createWorkOrder(input: $input) { errors { error } workOrder { id form { rows { id } } } }
}`;

const READ = `query($id: Int!) { workOrder(id: $id) {
  status
  timeInfo { trackedTimes(pagination: { limit: 100 }) { data { duration user { id } } } }
  form { rows { value notes { text } filler { id } valueAttachments { id fileName } } }
  comments { thread(pagination: { limit: 100 }) { data {
    ... on UserTextMessage { clientId author { id } }
    ... on UserFileMessage { clientId author { id } }
  } } }
} }`;

interface Read {
  status: IWorkOrderStatus;
  timeInfo: { trackedTimes: { data: { duration: number; user: { id: number } }[] } };
  form: { rows: Row[] };
  comments: { thread: { data: { clientId?: string; author?: { id: number } }[] } };
}

interface Row {
  value: string | null;
  notes: { text: string } | null;
  filler: { id: number } | null;
  valueAttachments: { id: number; fileName: string }[];
}

/** A work order that one person works on, and what they were told is saved. Their colleague could change it too. */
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

  private constructor(
    readonly ask: (query: string, variables: Record<string, unknown>) => Promise<ReturnType<typeof Object>>,
    readonly place: Place,
    readonly id: number,
    readonly rows: { text: number; checklist: number; file: number },
  ) {}

  static async open(service: Service, place: Place, assigneeIds: number[]): Promise<Ledger> {
    const admin = { email: service.people.admin, organizationId: place.organizationId };
    async function ask(query: string, variables: Record<string, unknown>) {
      const { data, errors } = Object(await service.control.act(admin, { query, variables }));
      if (errors) throw new Error(JSON.stringify(errors));
      return data;
    }
    const rows = [
      { type: "TEXT", label: "State" },
      { type: "CHECKLIST", label: "Checked", choices: CHOICES.map((label) => ({ label })) },
      { type: "FILE", label: "Report" },
    ];
    const workOrder = { title: "Pump", description: "It hums.", assigneeIds };
    const { createWorkOrder } = await ask(CREATE, {
      input: { workOrder, workOrderForm: { title: "Check", rows } },
    });
    const { id, form } = createWorkOrder.workOrder;
    const [text, checklist, file] = form.rows;
    return new Ledger(ask, place, id, { text: text.id, checklist: checklist.id, file: file.id });
  }

  async getFiles(): Promise<Row["valueAttachments"]> {
    const { form }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    return form.rows.flatMap(({ valueAttachments }) => valueAttachments);
  }

  getDone(): Holdings {
    const { checked, files, times, comments } = this.done;
    return {
      ...this.done,
      checked: checked.toSorted(),
      files: files.toSorted(),
      times: times.toSorted(),
      comments: comments.toSorted(),
    };
  }

  async getArrived(): Promise<Holdings> {
    const { status, form, timeInfo, comments }: Read = (await this.ask(READ, { id: this.id })).workOrder;
    const [text, checklist, file] = form.rows;
    return {
      status,
      value: text?.value ?? null,
      notes: text?.notes?.text ?? null,
      checked: JSON.parse(checklist?.value ?? "[]").toSorted(),
      files: (file?.valueAttachments ?? []).map(({ fileName }) => fileName).toSorted(),
      times: timeInfo.trackedTimes.data.map(({ user, duration }) => `${user.id}:${duration}`).toSorted(),
      comments: comments.thread.data
        .flatMap(({ author, clientId }) => (clientId ? `${author?.id}:${clientId}` : []))
        .toSorted(),
      strangers: form.rows.flatMap(({ filler }) =>
        filler && filler.id !== this.place.userId ? filler.id : [],
      ),
    };
  }
}
