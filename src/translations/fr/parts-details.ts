/**
 * Gives the French text for a part's page and builds its stock history messages out of one
 * another. With the context restockCost, restockAddWithNote has no variant of its own, so its base
 * text is used and its nested restockAdd resolves to restockAdd_restockCost, which adds the cost
 * before the note. That variant nests restockAdd again and must pass its own context option,
 * because nested lookups inherit the caller's options and would otherwise select the same variant
 * endlessly. The references need "::" as the namespace separator, and the single quotes around
 * that string let the JSON options keep their double quotes.
 */
export const partsDetails = {
  actions: {
    copy: "Copier vers une nouvelle {{part}}",
    delete: "Supprimer la {{part}}",
    edit: "Modifier la {{part}}",
    restore: "Restaurer la {{part}}",
    useInWorkOrder: "Utiliser dans un nouveau {{workOrder}}",
  },
  prompts: {
    leaveChangeNote: "Laisser une note expliquant le changement : ",
    leaveRemovalNote: "Laisser une note expliquant le retrait (requis) : ",
  },
  quantityUpdated: "Quantités de la {{part}} mises à jour!",
  systemMessages: {
    restockAdd: "<author /> a ajouté <unitCount /> $t(parts::unit) dans l’inventaire",
    restockAddWithNote:
      "$t(parts-details::systemMessages.restockAdd) et a laissé le message suivant: <note />",
    restockAddWithoutNote: "$t(parts-details::systemMessages.restockAdd).",
    restockAdd_restockCost:
      '$t(parts-details::systemMessages.restockAdd, {"context": "" }) à un coût de <unitCost />',
    restockRemove: "<author /> a retiré <unitCount /> $t(parts::unit) de l’inventaire",
    restockRemoveWithNote:
      "$t(parts-details::systemMessages.restockRemove) et a laissé le message suivant: <note />",
    restockRemoveWithoutNote: "$t(parts-details::systemMessages.restockRemove).",
  },
  titles: {
    restockItems: "Remplissage",
    usageHistory: "Historique d’utilisation",
    usageHistory_short: "Historique",
  },
  wasDeleted: "Cette {{part}} a été supprimée.",
} as const;
