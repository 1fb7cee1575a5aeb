const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Instants around the moment at which the service started. */
export class Calendar {
  readonly #now: number;
  readonly #today: number;

  constructor(now: Date) {
    this.#now = now.getTime();
    this.#today = new Date(now).setHours(0, 0, 0, 0);
  }

  now(): string {
    return new Date(this.#now).toISOString();
  }

  hours(from: number): string {
    return new Date(this.#now + from * HOUR).toISOString();
  }

  days(from: number): string {
    return this.hours(from * 24);
  }

  /** At this hour, so many days from today. */
  at(day: number, hour: number): string {
    return new Date(this.#today + day * DAY + hour * HOUR).toISOString();
  }
}
