/*
 * Holds the current toast in the store: `showToast` sends it through the reducer, and
 * `useToastState` hands components both the slice and a way to dispatch.
 */
import { createAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** The short message that every screen shows. */
interface Toast {
  message?: string;
}

export const showToast = createAction<Toast>("Toast/Show");

export const toast = makeReducer<Toast>({}, on(showToast, merge));

export function useToastState() {
  const dispatch = useDispatch();
  const toast = useSelector((state: { toast: Toast }) => state.toast);
  // The parameter hides the selected `toast`, so the argument is dispatched.
  return { toast, showToast: (toast: Toast) => void dispatch(showToast(toast)) };
}
