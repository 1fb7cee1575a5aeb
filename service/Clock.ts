/** The service's time: the machine's, until a test sets another; from then on it runs on from there. */
export class Clock {
  #offset = 0;

  /** Null goes back to the machine's time. */
  set(time: string | null): void {
    this.#offset = time === null ? 0 : Date.parse(time) - Date.now();
  }

  now(): Date {
    return new Date(Date.now() + this.#offset);
  }

  iso(): string {
    return this.now().toISOString();
  }
}
