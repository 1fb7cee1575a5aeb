import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { IReportingPeriodUnit, IWorkOrderReportingRangeType } from "#/data/schema.generated";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { logger } from "#/outside/logger";
import { downloadWorkOrderList } from "#/workorders/list/export/downloadWorkOrderList";
import type { Service } from "../../../../service/startService";

const { openAddress, showAlert } = vi.hoisted(() => ({
  openAddress: vi.fn<(address: string) => Promise<boolean>>(async () => true),
  showAlert: vi.fn<(title: string, message?: string) => void>(),
}));
vi.mock("#/platform/links/openAddress", () => ({ openAddress }));
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));

let service: Service;
beforeAll(async () => void (service = await connectToService()));
beforeEach(() => signInAnew(service));
afterAll(() => service.stop());

const NAME = "DownloadReportingWorkOrderListQuery";

const download = (organizationId = 1) =>
  downloadWorkOrderList({
    organizationIds: [organizationId],
    params: {
      period: {
        from: "2020-01-01T00:00:00.000Z",
        to: "2030-01-01T00:00:00.000Z",
        unit: IReportingPeriodUnit.Daily,
      },
    },
    listParams: { periodRangeType: [IWorkOrderReportingRangeType.Created] },
  });

test("opens the report that the service has made", async () => {
  await download();
  const report = await fetch(openAddress.mock.lastCall?.[0] ?? "");
  expect(await report.text()).toMatch(/^%PDF/);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ["a failure", () => service.control.fail(NAME, { how: "error" }), 1],
  ["an answer without a report", () => {}, 999],
])("tells of %s", async (_name, prepare, organizationId) => {
  openAddress.mockClear();
  prepare();
  await download(organizationId);
  expect(showAlert).toHaveBeenLastCalledWith("An error occurred", "Oops! Unexpected error…", undefined);
  expect(openAddress).not.toHaveBeenCalled();
});

test("reports a request that fails", async () => {
  const report = vi.spyOn(logger, "error");
  service.control.fail(NAME, { how: "error" });
  await download();
  expect(report).toHaveBeenCalledWith(expect.any(Error), { from: "WorkOrderListDownload" });
});
