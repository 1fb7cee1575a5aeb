import type { Page, Route } from "@playwright/test";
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

/** Resolves when the page has the next answer to this operation. */
export async function getAnswer(page: Page, operation: string): Promise<void> {
  const answer = await page.waitForResponse((it) => !!it.request().postData()?.includes(operation));
  await answer.finished();
}

/** Lets the page have the answer that hangs. */
export const releaseAnswer = (page: Page, service: Service, operation: string) =>
  Promise.all([getAnswer(page, operation), service.control("release")]);

/** The next request of this operation, which waits for its end. */
export const holdRequest = (page: Page, operation: string) =>
  new Promise<Route>(
    (hold) =>
      void page.route(/graphql/, (route) =>
        route.request().postData()?.includes(operation) ? hold(route) : route.fallback(),
      ),
  );

/** Of the next mutation of this name. */
export async function getSentInput(page: Page, operation: string) {
  const request = await page.waitForRequest((sent) => !!sent.postData()?.includes(`mutation ${operation}(`));
  // Operations travel in batches.
  return [request.postDataJSON()].flat().find(({ operationName }) => operationName === operation).variables
    .input;
}
