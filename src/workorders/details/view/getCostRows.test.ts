import { expect, test } from "vitest";
import { IEntityPermissionValue, IOrganizationFlagState, IWorkOrderStatus } from "#/data/schema.generated";
import { getCostRows } from "#/workorders/details/view/getCostRows";

const { Allow, AllowMe, Deny } = IEntityPermissionValue;
const on = { enabled: true, state: IOrganizationFlagState.Show };
const hidden = { ...on, state: IOrganizationFlagState.Hide };
const off = { ...on, enabled: false };

test.each([
  ["all is seen", on, Allow, 500, true, 2900],
  ["only one's own time has a price", on, AllowMe, 500, true, undefined],
  ["a hidden row's unknown cost still spoils the sum", hidden, Deny, 500, false, undefined],
  ["a module that is off doesn't", off, Deny, 500, false, 2600],
  ["one amount needs no sum", off, Allow, 0, false, undefined],
])("%s", (_name, workOrderTimeModule, viewCost, otherCost, showsTime, total) => {
  const rows = getCostRows(
    {
      status: IWorkOrderStatus.Open,
      canChangeParts: false,
      parts: [
        {
          id: 1,
          quantityUsed: 2,
          unitCost: 1050,
          part: { id: 1, name: "Belt", availableQuantity: 0, minimumQuantity: 0, canViewDetails: true },
        },
      ],
      timeInfo: { totalTime: 60, totalCost: 300 },
      expenditureInfo: { expenditureCount: 1, totalCost: otherCost },
    },
    { partsInventoryModule: on, workOrderTimeModule, workOrderExpenditureModule: on },
    {
      workOrderTimes: { create: Deny, viewCost, editRate: Deny },
      workOrderExpenditures: { create: Deny, viewCost: Allow },
    },
    false,
  );
  expect([rows.time.isShown, rows.total]).toEqual([showsTime, total]);
});
