import { makeDevLogger } from "#/outside/logger";
import { noteOnce } from "#/outside/noteOnConsole";
import { safely } from "#/outside/safely";

interface Settings<Service> {
  /** Stands before the names of the calls, in reports and in the developers' log. */
  tag: string;
  /** Null while the service is off. */
  getService: () => Service | null;
  /** Tells on the console that it is off, and why. */
  offNote: string;
}

/** Gives the function that calls an outside service. It yields nothing where the service is off or fails. */
export function makeCaller<Service>({ tag, getService, offNote }: Settings<Service>) {
  const log = makeDevLogger(tag);
  return async <Result>(
    name: string,
    run: (service: Service) => Result | Promise<Result>,
  ): Promise<Result | undefined> => {
    log(name);
    const service = getService();
    if (service) return safely(`${tag}::${name}`, () => run(service));
    noteOnce(offNote);
    return undefined;
  };
}
