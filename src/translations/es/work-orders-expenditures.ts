/**
 * Holds the Spanish text for recording labour, travel and other costs. The expenditures entries
 * build on expenditureTypes through $t(), so a change to "Viaje" also reaches expenditures.travel,
 * which resolves to "Viaje Gasto". Those references name the namespace and path in full, so
 * renaming either one breaks them. The type* texts instead take an already translated
 * {{expenditureType}}: "Viaje" turns typeExpenditure into "Gasto (Viaje)".
 */
export const workOrdersExpenditures = {
  actions: {
    addOtherCost: "Añadir otro coste",
    changeCostCategory: "Cambiar categoría de coste",
    changeUser: "Cambiar usuario",
    selectCostCategory: "Seleccionar categoría de coste",
  },
  cost: "Coste",
  enterAValidCost: "Introduce un coste válido.",
  errors: {
    categoryRequired: "La categoría de coste es obligatoria.",
    costRequired: "Debes introducir un coste.",
    validCost: "Debes introducir un coste válido.",
  },
  expenditureTypes: {
    labor: "Mano de obra",
    other: "Otro",
    travel: "Viaje",
  },
  expenditures: {
    labor: "$t(work-orders-expenditures::expenditureTypes.labor) Gasto",
    other: "$t(work-orders-expenditures::expenditureTypes.other) Gasto",
    travel: "$t(work-orders-expenditures::expenditureTypes.travel) Gasto",
  },
  myOtherCosts: "Mis otros costes",
  otherCostsTotal: "Total de otros costes",
  typeAdditionalCost: "{{expenditureType}} coste adicional --",
  typeAdditionalCostOfAmount: "{{expenditureType}} coste adicional de {{amount}}",
  typeExpenditure: "Gasto ({{expenditureType}})",
} as const;
