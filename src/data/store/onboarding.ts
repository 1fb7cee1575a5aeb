/*
 * Holds what a new person has yet to be shown, starting with nothing set. An update is merged into
 * the state, so it needs to name only the fields that change. The hook returns the current fields
 * together with a function that dispatches such an update.
 */
import { createAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { makeReducer, merge, on } from "#/data/store/makeReducer";

/** What is still to be shown to a new person. */
interface OnboardingState {
  shouldShowEmailRegistrationFlow?: boolean;
  shouldShowFeaturesSheet?: boolean;
  shouldShowDemoModeStartModal?: boolean;
  /** How long the animation plays, in milliseconds. */
  showSetupAnimation?: { duration?: number | null } | null;
}

export const updateOnboardingState = createAction<OnboardingState>("Onboarding/UpdateState");

export const onboarding = makeReducer<OnboardingState>({}, on(updateOnboardingState, merge));

export function useOnboardingState() {
  const dispatch = useDispatch();
  return {
    ...useSelector((state: { onboarding: OnboardingState }) => state.onboarding),
    updateOnboardingState: (changes: OnboardingState) => void dispatch(updateOnboardingState(changes)),
  };
}
