import type { Page } from "@playwright/test";
import type { Service } from "../fixture";

/** Runs an operation behind the app's back, as a colleague would, and gives its data. */
export const ask = async (service: Service, query: string, variables = {}, email = service.people.admin) =>
  Object(await service.control("act", { email, query, variables })).data;

/** The next operation of this name. */
export const refuse = (service: Service, name: string, message = "Not today.") =>
  service.control("fail", { name, how: "refuse", message });

/** The variables of each operation of this name that has reached the service. */
export const getSent = async (service: Service, operation: string) =>
  (await service.getReceived()).requests
    .flatMap(({ operations }) => operations)
    .filter(({ name }) => name === operation)
    .map(({ variables }) => Object(variables));

export const getInputs = async (service: Service, operation: string) =>
  (await getSent(service, operation)).map(({ input }) => input);

/** Of the next mutation of this name. */
export async function getSentInput(page: Page, operation: string) {
  const request = await page.waitForRequest((sent) => !!sent.postData()?.includes(`mutation ${operation}(`));
  // Operations travel in batches.
  return [request.postDataJSON()].flat().find(({ operationName }) => operationName === operation).variables
    .input;
}
