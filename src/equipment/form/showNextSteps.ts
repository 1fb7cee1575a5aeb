import { navigation } from "#/platform/navigation/navigation";
import type { Layout } from "#/platform/navigation/types";

/** The new entity's details are seen first. */
export const showNextSteps = (modal: Layout): void =>
  void setTimeout(() => void navigation.showModal(modal), 300);
