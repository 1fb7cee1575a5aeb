import { expect, test, vi } from "vitest";
import { offlineUserErrorMessage, sessionExpired } from "#/data/errors/errorKinds";
import { fieldToBannerErrors } from "#/data/errors/formErrors";
import { extractGraphqlErrors } from "#/data/errors/graphqlErrors";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { HTTPError } from "#/data/rest/HTTPError";

const { report, showAlert } = vi.hoisted(() => ({
  report: vi.fn<(error: unknown, context?: object) => void>(),
  showAlert: vi.fn<(title: string, message?: string) => void>(),
}));
vi.mock("#/outside/logger", () => ({ logger: { error: report } }));
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));

const unexpected = "Oops! Unexpected error…";
const http = (body: string, statusText = "Unprocessable") => new HTTPError(body, { status: 422, statusText });

test.each([
  ["the service's own words", http('{"error":"This code has expired."}'), "This code has expired.", 0],
  ["a plain answer", http("Too late"), "Too late", 0],
  ["an answer without words", http("{}"), "Unprocessable", 0],
  ["a gateway's page", http("<html><h1>502 Bad Gateway</h1></html>", ""), unexpected, 0],
  ["the offline refusal", new Error(offlineUserErrorMessage), offlineUserErrorMessage, 0],
  [
    "a lost connection",
    new TypeError("Failed to fetch"),
    "Couldn't connect. Please check your Internet connection.",
    1,
  ],
  ["an expired session", new Error("Received status code 401"), sessionExpired, 0],
  ["a text", "nonsense", unexpected, 1],
  ["a thrown record", { error: "nonsense" }, unexpected, 1],
])("turns %s into words for the person", (_name, error, message, reports) => {
  report.mockClear();
  expect(logErrorAndGetMessage(error, "Test")).toBe(message);
  expect(report).toHaveBeenCalledTimes(reports);
});

test("a safe function reports its failure, and before it one in collecting its context", async () => {
  report.mockClear();
  const run = makeSafePromise(
    "Area::run",
    async (_id: number) => Promise.reject(new Error("run")),
    () => {
      throw new Error("context");
    },
  );
  expect(await run(1)).toBeUndefined();
  expect(report.mock.calls).toEqual([
    [new Error("context"), { from: "makeSafePromise::Area::run" }],
    [new Error("run"), { from: "Area::run" }],
  ]);
});

test("shows one error plainly and several as a list", () => {
  showErrorAlert([]);
  showErrorAlert("One");
  showErrorAlert(["One", new Error("Two")]);
  expect(showAlert.mock.calls).toEqual([
    ["An error occurred", "One", undefined],
    ["The following errors occurred", "• One\n• Two", undefined],
  ]);
});

test("a refusal always has a text", () => {
  expect(extractGraphqlErrors([{ error: "One" }, { error: "Two" }])).toEqual(["One", "Two"]);
  expect(extractGraphqlErrors([])).toEqual([unexpected]);
});

test("a form's banner says what fits", () => {
  expect(fieldToBannerErrors(["1", "2", "3"])).toBe("1\n2\n3");
  expect(fieldToBannerErrors(["1", "2", "3", "4"])).toBe("1\n2\n...and 2 more errors");
});
