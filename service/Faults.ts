export type Fault =
  /** The operation answers with a GraphQL error. */
  | { how: "error"; message?: string }
  /** The mutation refuses: `success` false with this error. */
  | { how: "refuse"; message?: string }
  /** The whole request answers with this HTTP status. */
  | { how: "status"; status: number; message?: string }
  /** The connection breaks without an answer. */
  | { how: "cut" }
  /** No answer until the faults are released. */
  | { how: "hang" };

/** Faults that a test has ordered, by the name of an operation or the path of a REST call. */
export class Faults {
  readonly #planned = new Map<string, Fault[]>();
  #waiting: (() => void)[] = [];

  plan(name: string, fault: Fault, times = 1): void {
    const faults = this.#planned.get(name) ?? [];
    for (let time = 0; time < times; time++) faults.push(fault);
    this.#planned.set(name, faults);
  }

  take(name: string | null | undefined): Fault | undefined {
    return name ? this.#planned.get(name)?.shift() : undefined;
  }

  hang(): Promise<void> {
    return new Promise((resolve) => this.#waiting.push(resolve));
  }

  /** Forgets the planned faults and lets every hanging request go on. */
  release(): void {
    this.#planned.clear();
    for (const resume of this.#waiting.splice(0)) resume();
  }
}
