import { Analytics } from "#/outside/Analytics";

export type StopwatchSource =
  | "WorkOrderListHeader"
  | "WorkOrderDetailsActionSheet"
  | "WorkOrderDetailsFooter"
  | "WorkOrderProcedureFooter";

interface StopwatchEvent {
  type: "Start" | "Pause" | "Continue" | "Stop" | "TimePress";
  source: StopwatchSource;
}

export const trackStopwatchEvent = (event: StopwatchEvent): void =>
  Analytics.trackEvent("Stopwatch::Event", event);
