import { useLayoutEffect } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { getOtherForms } from "#/data/store/otherForm";
import { store } from "#/data/store/store";
import { useDraft } from "#/ui/entities/useDraft";

vi.mock("#/ui/hooks/useIsTakenAway", () => ({ useIsTakenAway: () => () => false }));

test("what comes late for a form that was given up doesn't reach the next one", () => {
  const form: { onChangeForm?: (changes: { photo: string }) => void } = {};
  function Form() {
    Object.assign(form, useDraft(getOtherForms<{ photo: string }>(), "new-request"));
    return null;
  }
  const root = createRoot(document.createElement("div"));
  flushSync(() =>
    root.render(
      <Provider store={store}>
        <Form />
      </Provider>,
    ),
  );
  form.onChangeForm?.({ photo: "seat.jpg" });
  expect(JSON.stringify(store.getState().otherForm)).toContain("seat.jpg");
  flushSync(() => root.unmount());
  form.onChangeForm?.({ photo: "seat.jpg" });
  expect(JSON.stringify(store.getState().otherForm)).not.toContain("seat.jpg");
});

test("what is typed before React has run the form's effects joins its first values", () => {
  const onUnfinished = vi.fn<() => void>();
  function Form() {
    const { form, onChangeForm } = useDraft(getOtherForms<{ title: string; asset: string }>(), "new-part", {
      start: { asset: "Pump" },
      onUnfinished,
    });
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- The first letter.
    useLayoutEffect(() => onChangeForm({ title: "S" }), []);
    return `${form.asset}: ${form.title}`;
  }
  const page = document.createElement("div");
  flushSync(() =>
    createRoot(page).render(
      <Provider store={store}>
        <Form />
      </Provider>,
    ),
  );
  expect(onUnfinished).not.toHaveBeenCalled();
  expect(page.textContent).toBe("Pump: S");
});
