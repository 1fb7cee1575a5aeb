import { HttpError } from "../http/HttpError";
import { isRecord } from "../http/messages";
import type { World } from "../World";

/** A REST call: the fields of its JSON body or of its query string. */
export class RestCall {
  readonly #fields: Record<string, unknown>;

  constructor(
    readonly world: World,
    fields: unknown,
    /** Of the authorization header. */
    readonly token: string,
    readonly origin: string,
  ) {
    this.#fields = isRecord(fields) ? fields : {};
  }

  value(name: string): unknown {
    return this.#fields[name];
  }

  /** Empty when absent. */
  text(name: string): string {
    const value = this.#fields[name];
    return typeof value === "string" ? value.trim() : "";
  }

  required(name: string): string {
    const text = this.text(name);
    if (!text) throw new HttpError(400, `"${name}" is missing.`);
    return text;
  }

  number(name: string): number | null {
    const value = Number(this.#fields[name] ?? Number.NaN);
    return Number.isInteger(value) ? value : null;
  }
}

export type RestHandler = (call: RestCall) => unknown;
