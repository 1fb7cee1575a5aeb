import type { IncomingMessage, ServerResponse } from "node:http";
import { IIMessageType, IUserMessageParentType } from "#/data/schema.generated";
import type { Control } from "../Control";
import type { Fault } from "../Faults";
import { HttpError } from "./HttpError";
import { isRecord, readJson, sendJson } from "./messages";

type Body = Record<string, unknown>;

const text = (body: Body, name: string): string => {
  const value = body[name];
  if (typeof value !== "string") throw new HttpError(400, `"${name}" must be a text.`);
  return value;
};
const optional = (body: Body, name: string) => (body[name] == null ? undefined : text(body, name));

function oneOf<Value extends string>(values: Record<string, Value>, given: string): Value {
  const value = Object.values(values).find((known) => known === given);
  if (!value) throw new HttpError(400, `There is no "${given}".`);
  return value;
}

function texts(body: Body, name: string): string[] {
  const list = body[name];
  return Array.isArray(list) ? list.map(String) : [];
}

function toFault(body: Body): Fault {
  const how = text(body, "how");
  const message = optional(body, "message");
  if (how === "status") return { how, status: Number(body.status) || 500, message };
  if (how === "error" || how === "refuse") return { how, message };
  if (how === "cut" || how === "hang") return { how };
  throw new HttpError(400, `Nothing can fail with "${how}".`);
}

/** By path; each takes the fields of a JSON object. */
const actions: Record<string, (control: Control, body: Body) => unknown> = {
  maintenance: (control, body) =>
    control.setMaintenance(
      body.on === false ? null : { message: optional(body, "message"), eta: optional(body, "eta") },
    ),
  versions: (control, body) => control.setVersions(body),
  onboarding: (control, body) => {
    const { onboarding } = control.getWorld();
    control.setOnboarding({
      signUpFlow: optional(body, "signUpFlow") ?? onboarding.signUpFlow,
      nextStep: optional(body, "nextStep") ?? onboarding.nextStep,
      firstStep: optional(body, "firstStep") ?? onboarding.firstStep,
    });
  },
  tour: (control, body) => control.offerTour(text(body, "email"), texts(body, "passed")),
  "forget-overview": (control, body) => control.forgetOverview(text(body, "email")),
  "deny-messaging": (control, body) => control.denyMessaging({ email: text(body, "email") }),
  "hide-modules": (control, body) =>
    control.hideModules({ email: text(body, "email") }, texts(body, "flags")),
  "form-fields": (control, body) =>
    control.setFormFields(
      { email: text(body, "email") },
      { requiredFields: texts(body, "required"), hiddenRequestFields: texts(body, "hiddenInRequests") },
    ),
  words: (control, { email, ...words }) => control.setWords({ email: String(email) }, words),
  equipment: (control, body) =>
    control.addEquipment({ email: text(body, "email") }, Number(body.assets) || 0),
  fail: (control, body) => control.fail(text(body, "name"), toFault(body), Number(body.times) || 1),
  experimental: (control, body) => control.enableExperimental(text(body, "feature")),
  "long-procedure": (control, body) =>
    control.addLongProcedure(
      { email: optional(body, "email") ?? "admin@tidewater.example" },
      Number(body.fields) || 350,
    ),
  "rare-work-orders": (control, body) => control.addRareWorkOrders({ email: text(body, "email") }),
  release: (control) => control.release(),
  "cut-websockets": (control) => control.cutWebsockets(),
  act: (control, body) =>
    control.act(
      { email: text(body, "email"), organizationId: Number(body.organizationId) || undefined },
      { query: text(body, "query"), variables: isRecord(body.variables) ? body.variables : {} },
    ),
  message: (control, body) =>
    control.addMessages(
      { email: text(body, "email") },
      {
        parentType: oneOf(IUserMessageParentType, text(body, "parentType")),
        parentId: Number(body.parentId),
        type: oneOf(IIMessageType, optional(body, "type") ?? "UserTextMessage"),
        text: optional(body, "text") ?? "",
        extra: isRecord(body.extra) ? body.extra : {},
      },
      Number(body.count) || 1,
    ),
  subscriptions: (control) => ({ count: control.subscriptions }),
  received: (control) => control.received,
  clock: (control, body) => control.setClock(optional(body, "time") ?? null),
  reset: (control) => control.reset(),
};

/** These alone change nothing. */
const READS = ["received", "subscriptions"];

/** The same powers as `Control`, for tests that run in a browser. */
export async function handleControl(
  control: Control,
  name: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const action = actions[name];
  if (!action) throw new HttpError(404, `There is no "${name}" to control.`);
  if (request.method !== "POST" && !READS.includes(name))
    throw new HttpError(405, "Changes are sent with POST.");
  const body = request.method === "POST" ? await readJson(request) : {};
  sendJson(response, (await action(control, isRecord(body) ? body : {})) ?? {});
}
