import { CombinedGraphQLErrors } from "@apollo/client";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { expect, test, vi } from "vitest";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { store } from "#/data/store/store";
import { showToast } from "#/data/store/toast";
import type { ClientAttachmentStatus } from "#/data/upload/ClientAttachment";
import { useSubmission } from "#/ui/hooks/useSubmission";

interface Answer {
  data?: {
    editPart: { success?: boolean | null; errors?: { error: string }[]; part?: object | null } | null;
  };
  error?: Error;
}

const OOPS = "Oops! Unexpected error…";
const saved = async (): Promise<Answer> => ({ data: { editPart: { success: true, part: {} } } });

/** A form built the way every area builds its own. */
function mountForm(answer: () => Promise<Answer>, status: ClientAttachmentStatus = "UPLOADED") {
  const [send, onSuccess, onError] = [vi.fn<typeof answer>(answer), vi.fn<() => void>(), vi.fn<() => void>()];
  const save = () => runSingleMutation(send(), { requires: "part", onSuccess, onError });
  function Form() {
    const attachments = [{ localId: "a", localFile: null, attachment: null, status }];
    const { canSubmit, submit } = useSubmission({ attachments });
    return <button onClick={() => submit(save)}>{canSubmit ? "Save" : "Wait"}</button>;
  }
  const page = document.createElement("div");
  flushSync(() => createRoot(page).render(<Form />));
  return { send, onSuccess, onError, page, press: () => page.querySelector("button")?.click() };
}

test.each<[string, Answer | Error, string]>([
  ["a refusal", { data: { editPart: { success: false, errors: [{ error: "Taken." }] } } }, "Taken."],
  ["a refusal without a reason", { data: { editPart: { success: false } } }, OOPS],
  ["an answer that doesn't say yes", { data: { editPart: { success: null, part: {} } } }, OOPS],
  ["a missing result", { data: { editPart: null } }, OOPS],
  ["a missing entity", { data: { editPart: { part: null } } }, OOPS],
  ["errors in place of data", { error: new CombinedGraphQLErrors({ errors: [{ message: "No." }] }) }, "No."],
  [
    "a failed request",
    new TypeError("Failed to fetch"),
    "Couldn't connect. Please check your Internet connection.",
  ],
])("%s is told as a failure, and the button works again", async (_name, answer, text) => {
  const form = mountForm(() => (answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer)));
  form.press();
  await vi.waitFor(() =>
    expect(form.onError).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ errorMessage: text })),
  );
  expect(form.onSuccess).not.toHaveBeenCalled();

  await vi.waitFor(() => expect(form.page.textContent).toBe("Save"));
  form.send.mockImplementation(saved);
  form.press();
  await vi.waitFor(() => expect(form.onSuccess).toHaveBeenCalledOnce());
});

test.each<[ClientAttachmentStatus, number]>([
  ["PRISTINE", 0],
  ["UPLOADING", 0],
  ["UPLOADED", 1],
])("with a file in the state %s, two quick presses send %i requests", (status, count) => {
  const form = mountForm(saved, status);
  store.dispatch(showToast({ message: undefined }));
  form.press();
  form.press();
  expect(form.send).toHaveBeenCalledTimes(count);
  expect(store.getState().toast.message).toBe(count === 0 ? "Loading…" : undefined);
});

const answerAlert = (text: string) =>
  vi.waitFor(() => {
    const buttons = Array.from(document.querySelectorAll("dialog button"));
    const button = buttons.find((it) => it.textContent === text);
    expect(button).toBeDefined();
    button?.dispatchEvent(new MouseEvent("click"));
  });

test("a file whose upload failed is left out only if the person says so", async () => {
  const form = mountForm(saved, "CANCELLED");
  form.press();
  await answerAlert("Cancel");
  await vi.waitFor(() => expect(form.page.textContent).toBe("Save"));
  expect(form.send).not.toHaveBeenCalled();
  form.press();
  await answerAlert("Continue");
  await vi.waitFor(() => expect(form.onSuccess).toHaveBeenCalledOnce());
});
