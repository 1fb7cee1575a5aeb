/**
 * Words the extra costs recorded on a work order. The `expenditures` entries nest the matching
 * `expenditureTypes` label, so `expenditures.labor` becomes "Labor Expenditure" and a changed
 * label shows up in both. Those references spell out the namespace `work-orders-expenditures` and
 * must follow if its key in `enLater` is renamed. `typeExpenditure` builds the same phrase from a
 * type passed in by the caller.
 */
export const workOrdersExpenditures = {
  actions: {
    addOtherCost: "Add Other Cost",
    changeCostCategory: "Change Cost Category",
    changeUser: "Change User",
    selectCostCategory: "Select Cost Category",
  },
  cost: "Cost",
  enterAValidCost: "Enter a valid cost.",
  errors: {
    categoryRequired: "Cost category is required.",
    costRequired: "You must input a cost.",
    validCost: "You must enter a valid cost.",
  },
  expenditureTypes: {
    labor: "Labor",
    other: "Other",
    travel: "Travel",
  },
  expenditures: {
    labor: "$t(work-orders-expenditures::expenditureTypes.labor) Expenditure",
    other: "$t(work-orders-expenditures::expenditureTypes.other) Expenditure",
    travel: "$t(work-orders-expenditures::expenditureTypes.travel) Expenditure",
  },
  myOtherCosts: "My Other Costs",
  otherCostsTotal: "Other Costs Total",
  typeAdditionalCost: "{{expenditureType}} additional cost --",
  typeAdditionalCostOfAmount: "{{expenditureType}} additional cost of {{amount}}",
  typeExpenditure: "{{expenditureType}} Expenditure",
} as const;
