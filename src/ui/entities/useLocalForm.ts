import { useState } from "react";

/** A draft that needs no place in the store, because nothing but its own screen reads it. */
export function useLocalForm<Values>(initial: Partial<Values> = {}) {
  const [form, setForm] = useState(initial);
  const onChangeForm = (update: (old: Partial<Values>) => Partial<Values>) =>
    setForm((old) => ({ ...old, ...update(old) }));
  return { form, onChangeForm };
}
