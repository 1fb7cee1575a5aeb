/**
 * Words the part detail screen and its restock history, building the longer history lines from
 * shorter ones through `$t(...)`. With context `restockCost`, i18next picks
 * `restockAdd_restockCost`, which wraps the plain `restockAdd` sentence and adds the cost. It
 * hands the nested lookup a context of its own, because an inherited `restockCost` would select
 * the same entry again. Tags such as `<author />` stay in the string for the rendering code to
 * replace.
 */
export const partsDetails = {
  actions: {
    copy: "Copy to New {{part}}",
    delete: "Delete {{part}}",
    edit: "Edit {{part}}",
    restore: "Restore {{part}}",
    useInWorkOrder: "Use in New {{workOrder}}",
  },
  prompts: {
    leaveChangeNote: "Leave a note explaining the change:",
    leaveRemovalNote: "Leave a note explaining the removal:",
  },
  quantityUpdated: "{{part}} quantities updated!",
  systemMessages: {
    restockAdd: "<author /> added <unitCount /> $t(parts::unit) to the inventory",
    restockAddWithNote: "$t(parts-details::systemMessages.restockAdd) and left the following note: <note />",
    restockAddWithoutNote: "$t(parts-details::systemMessages.restockAdd).",
    restockAdd_restockCost:
      '$t(parts-details::systemMessages.restockAdd, {"context": "" }) at a cost of <unitCost />',
    restockRemove: "<author /> removed <unitCount /> $t(parts::unit) from the inventory",
    restockRemoveWithNote:
      "$t(parts-details::systemMessages.restockRemove) and left the following note: <note />",
    restockRemoveWithoutNote: "$t(parts-details::systemMessages.restockRemove).",
  },
  titles: {
    restockItems: "Restock Items",
    usageHistory: "Usage History",
  },
  wasDeleted: "This {{part}} was deleted.",
} as const;
