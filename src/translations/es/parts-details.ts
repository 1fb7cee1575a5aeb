/**
 * Spanish text for a part's detail screen, its actions and its stock history. The history messages
 * are assembled by nesting: the WithNote and WithoutNote keys wrap restockAdd or restockRemove
 * through $t(), so an edit to the base sentence reaches both. With the context restockCost,
 * i18next resolves the nested restockAdd to restockAdd_restockCost, which adds the price. That
 * variant passes an empty context in its own nested call so that it reaches the plain restockAdd
 * instead of selecting itself again. The result reads "<author /> agregó <unitCount /> … al
 * inventario a un costo de <unitCost />", followed by the note or a full stop.
 */
export const partsDetails = {
  actions: {
    copy: "Copiar en Nueva {{part}}",
    delete: "Eliminar {{part}}",
    edit: "Editar {{part}}",
    restore: "Restaurar {{part}}",
    useInWorkOrder: "Usar en Nueva {{workOrder}}",
  },
  prompts: {
    leaveChangeNote: "Dejar una nota explicando el cambio:",
    leaveRemovalNote: "Dejar una nota explicando la remoción:",
  },
  quantityUpdated: "¡La cantidad de {{part}} fue actualizada!",
  systemMessages: {
    restockAdd: "<author /> agregó <unitCount /> $t(parts::unit) al inventario",
    restockAddWithNote: "$t(parts-details::systemMessages.restockAdd) y dejó la siguiente nota: <note />",
    restockAddWithoutNote: "$t(parts-details::systemMessages.restockAdd).",
    restockAdd_restockCost:
      '$t(parts-details::systemMessages.restockAdd, {"context": "" }) a un costo de <unitCost />',
    restockRemove: "<author /> retiró <unitCount /> $t(parts::unit) del inventario",
    restockRemoveWithNote:
      "$t(parts-details::systemMessages.restockRemove) y dejó la siguiente nota: <note />",
    restockRemoveWithoutNote: "$t(parts-details::systemMessages.restockRemove).",
  },
  titles: {
    restockItems: "Reponer Ítems",
    usageHistory: "Historial de Uso",
  },
  wasDeleted: "Esta {{part}} ha sido eliminada.",
} as const;
