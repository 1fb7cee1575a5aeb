interface Timer {
  run: () => void;
  due: number;
  waiting: NodeJS.Timeout;
}

/** The time and the timers of one run of the app. They end with it, and a journey may put them forward. */
export class Clock {
  /** In milliseconds. */
  skipped = 0;
  readonly #timers = new Map<number, Timer>();
  #lastId = 0;
  #isStopped = false;

  constructor(private readonly guard: (task: () => void) => void) {}

  readonly now = (): number => performance.now() + this.skipped;

  readonly after = (delay: number, task: () => void, id = ++this.#lastId): number => {
    if (this.#isStopped) return id;
    const run = () => {
      this.#timers.delete(id);
      this.guard(task);
    };
    this.#timers.set(id, { run, due: this.now() + delay, waiting: setTimeout(run, delay) });
    return id;
  };

  readonly every = (delay: number, task: () => void): number => {
    const id = this.after(delay, repeat);
    const again = () => this.after(delay, repeat, id);
    function repeat() {
      again();
      task();
    }
    return id;
  };

  readonly cancel = (id: number): void => {
    clearTimeout(this.#timers.get(id)?.waiting);
    this.#timers.delete(id);
  };

  /** The system answers from another thread: never at once, and not at all to an app that has ended. */
  readonly later = <Answer>(answer: () => Answer): Promise<Answer> =>
    new Promise<void>((resolve) => this.after(0, resolve)).then(answer);

  skip(milliseconds: number): void {
    this.skipped += milliseconds;
    for (const timer of this.#timers.values()) {
      clearTimeout(timer.waiting);
      timer.waiting = setTimeout(timer.run, Math.max(0, timer.due - this.now()));
    }
  }

  stop(): void {
    this.#isStopped = true;
    for (const id of this.#timers.keys()) this.cancel(id);
  }
}
