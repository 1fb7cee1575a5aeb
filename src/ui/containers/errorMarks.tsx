import { createContext, type RefObject, use, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { makeListeners } from "#/platform/runtime/makeListeners";
import type { ScrollView } from "#/ui/containers/ScrollView";

/** What stays in sight above an error's text, in points: its field. */
const FIELD_HEIGHT = 120;

/** Called when a form can't be sent, once its errors are shown. */
export const refusedForms = makeListeners();

export const ErrorMarks = createContext<Set<View> | undefined>(undefined);

/** Stands above the text of a field's error. A form that can't be sent scrolls to its first one. */
export function ErrorMark() {
  const marks = use(ErrorMarks);
  const mark = useRef<View>(null);
  // Not by a function as `ref`: the browser's views call that with null in place of its clean-up.
  useEffect(() => {
    const view = mark.current;
    if (!marks || !view) return;
    marks.add(view);
    return () => void marks.delete(view);
  }, [marks]);
  return <View ref={mark} />;
}

const getTop = (view: View) => new Promise<number>((resolve) => view.measureInWindow((_x, y) => resolve(y)));

/** Gives the set for `ErrorMarks`, and a ref for the top of the scrolled content. */
export function useErrorsInSight(scrollView: RefObject<ScrollView | null>) {
  const [marks] = useState(() => new Set<View>());
  const top = useRef<View>(null);

  useEffect(() => {
    async function showFirst() {
      if (!top.current || marks.size === 0) return;
      const [start = 0, ...errors] = await Promise.all([top.current, ...marks].map(getTop));
      scrollView.current?.scrollTo({ y: Math.max(0, Math.min(...errors) - start - FIELD_HEIGHT) });
    }
    return refusedForms.add(() => void showFirst());
  }, [marks, scrollView]);

  return { marks, top };
}
