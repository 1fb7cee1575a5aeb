import type { Service } from "./fixture";

/** The variables of each operation of this name that has reached the service. */
export const getSentVariables = async (service: Service, operation: string): Promise<unknown[]> =>
  (await service.getReceived()).requests
    .flatMap(({ operations }) => operations)
    .filter(({ name }) => name === operation)
    .map(({ variables }) => variables);
