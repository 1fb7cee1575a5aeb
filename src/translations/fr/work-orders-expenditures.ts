/**
 * Holds the French texts for a work order's costs. `expenditureTypes` has the bare names, which
 * fit the `expenditureType` slot of the `type…` texts: "Voyage" gives "Dépenses de type voyage".
 * `typeAdditionalCost` shows "--" where `typeAdditionalCostOfAmount` shows the amount, so the
 * first suits a cost that has no amount yet.
 */
export const workOrdersExpenditures = {
  actions: {
    addOtherCost: "Ajouter un autre coût",
    changeCostCategory: "Changer la catégorie de coût",
    changeUser: "Changer d’utilisateur",
    selectCostCategory: "Sélectionner une catégorie de coût",
  },
  cost: "Coût",
  enterAValidCost: "Saisissez un coût valide.",
  errors: {
    categoryRequired: "La catégorie de coût est requise.",
    costRequired: "Vous devez saisir un coût.",
    validCost: "Vous devez saisir un coût valide.",
  },
  expenditureTypes: {
    labor: "Main-d’oeuvre",
    other: "Autre",
    travel: "Voyage",
  },
  expenditures: {
    labor: "Dépenses en main-d’oeuvre",
    other: "Autres dépenses",
    travel: "Dépenses de voyage",
  },
  myOtherCosts: "Mes autres coûts",
  otherCostsTotal: "Total des autres coûts",
  typeAdditionalCost: "Coût additionnel de type {{expenditureType, lowercase}} : --",
  typeAdditionalCostOfAmount: "Coût additionnel de type {{expenditureType, lowercase}} : {{amount}}",
  typeExpenditure: "Dépenses de type {{expenditureType, lowercase}}",
} as const;
