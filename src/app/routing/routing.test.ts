import { beforeEach, expect, test, vi } from "vitest";
import { followLink } from "#/app/routing/subscribeToDeeplink";
import { followNotification } from "#/app/routing/subscribeToPushNotifications";
import { logger } from "#/outside/logger";

const routeInApp = vi.hoisted(() => vi.fn<(link: object) => void>());
const showAlert = vi.hoisted(() => vi.fn<(title: string) => void>());
vi.mock("#/layouts/routing/routeInApp", () => ({ routeInApp }));
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));

const report = vi.spyOn(logger, "error").mockImplementation(() => {});

beforeEach(() => void vi.clearAllMocks());

const clicked = { "+clicked_branch_link": true };
const workOrder = { type: "WORK_ORDER", workOrderId: "7" };
const unknown = { type: "HOLOGRAM", token: "secret", organizationId: 3 };

test.for([
  { event: { params: { ...clicked, ...workOrder } }, isFollowed: true, reports: 0 },
  { event: { params: { ...workOrder, "+clicked_branch_link": false } }, isFollowed: false, reports: 0 },
  { event: { params: clicked }, isFollowed: false, reports: 0 },
  { event: { params: { ...clicked, ...unknown } }, isFollowed: false, reports: 1 },
  {
    event: {
      error: "Branch API Error: poor network connectivity. Please try again later.",
      params: { ...clicked, ...workOrder },
    },
    isFollowed: true,
    reports: 0,
  },
  { event: { error: "No such link" }, isFollowed: false, reports: 1 },
])("link $event", ({ event, isFollowed, reports }) => {
  followLink(event);
  expect(routeInApp).toHaveBeenCalledTimes(isFollowed ? 1 : 0);
  expect(report).toHaveBeenCalledTimes(reports);
  expect(JSON.stringify(report.mock.calls)).not.toContain("secret");
});

test.for([
  { data: workOrder, isFollowed: true, isRefused: false },
  { data: unknown, isFollowed: false, isRefused: true },
  { data: { workOrderId: 7 }, isFollowed: false, isRefused: false },
  { data: undefined, isFollowed: false, isRefused: false },
])("notification $data", ({ data, isFollowed, isRefused }) => {
  followNotification(data);
  expect(routeInApp).toHaveBeenCalledTimes(isFollowed ? 1 : 0);
  expect(showAlert).toHaveBeenCalledTimes(isRefused ? 1 : 0);
  expect(report).toHaveBeenCalledTimes(isRefused ? 1 : 0);
  expect(JSON.stringify(report.mock.calls)).not.toContain("secret");
});
