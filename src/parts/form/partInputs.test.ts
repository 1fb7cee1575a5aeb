import { expect, test } from "vitest";
import type { PartFormValues } from "#/data/store/partForm";
import { getCreateObject, getUpdateObject } from "#/parts/form/partInputs";

test.each<[Partial<PartFormValues>, object]>([
  [{}, {}],
  [
    { availableQuantity: "1,200", minimumQuantity: "0" },
    { availableQuantity: 1200, minimumQuantity: 0 },
  ],
  [
    { availableQuantity: "", unitCost: "", location: null },
    { availableQuantity: null, unitCost: null, locationId: null },
  ],
  [
    { unitCost: "19.99", barcode: "" },
    { unitCost: 1999, barcode: "" },
  ],
  [{ barcode: "X", generateNewBarcode: true }, { generateNewBarcode: true }],
  [{ customFieldValues: { 7: "" } }, { customFieldValues: [{ partFieldId: 7, value: "" }] }],
  [
    { clientAttachments: [], thumbnailLocalId: null },
    { attachments: [], thumbnail: null, thumbnailId: null },
  ],
])("an edit of %j sends %j", (draft, input) => expect(getUpdateObject(draft)).toEqual(input));

test("a new part has nothing to clear", () => {
  const draft = {
    name: "Fuse",
    availableQuantity: "",
    unitCost: "",
    location: null,
    customFieldValues: { 7: "" },
  };
  expect(getCreateObject(draft)).toEqual({
    name: "Fuse",
    unitCost: 0,
    teamIds: [],
    attachments: [],
    customFieldValues: [],
  });
});
