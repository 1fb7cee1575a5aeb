import { expect, test } from "vitest";
import type { AssetFormValues } from "#/data/store/assetForm";
import { getAssetUpdate, getLocationUpdate, getNewAsset } from "#/equipment/form/inputs";

test.each<[string, Partial<AssetFormValues>, object]>([
  ["nothing touched", {}, {}],
  ["a removed place", { location: null, parentAsset: null }, { locationId: null, parentId: null }],
  ["emptied lists", { vendors: [], assignees: [], types: [] }, { vendorIds: [], teamIds: [], typeIds: [] }],
  [
    "an emptied field",
    { customFieldValues: { 7: "" } },
    { customFieldValues: [{ assetFieldId: 7, value: "" }] },
  ],
  ["a removed code", { barcode: "", generateNewBarcode: false }, { barcode: "", generateNewBarcode: false }],
  [
    "a typed code beside a generated one",
    { barcode: "A", generateNewBarcode: true },
    { generateNewBarcode: true },
  ],
  [
    "the last picture removed",
    { clientAttachments: [], thumbnailLocalId: null },
    { attachments: [], thumbnail: null, thumbnailId: null },
  ],
])("an edit sends only what was touched: %s", (_, draft, expected) => {
  expect(getAssetUpdate(draft)).toEqual(expected);
});

test("a location's edit names its own fields", () => {
  expect(getLocationUpdate({ parent: null, address: "", customFieldValues: { 3: "K" } })).toEqual({
    parentId: null,
    address: "",
    customFieldValues: [{ locationFieldId: 3, value: "K" }],
  });
});

test("a new asset leaves out emptied fields, and a typed code where one is generated", () => {
  const draft = {
    name: "Pump",
    location: null,
    barcode: "A",
    generateNewBarcode: true,
    customFieldValues: { 7: "" },
  };
  expect(getNewAsset(draft)).toEqual({
    name: "Pump",
    generateNewBarcode: true,
    typeIds: [],
    teamIds: [],
    attachments: [],
    customFieldValues: [],
  });
});
