import { useLayoutEffect } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { getOtherForms } from "#/data/store/otherForm";
import { store } from "#/data/store/store";
import { useDraft } from "#/ui/entities/useDraft";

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
