/**
 * Holds the Spanish text for viewing and completing a work order, covering timers, repeats, costs
 * and inspection failures. Keys ending in _plural are picked by count, even where no number is
 * shown: stopOther gives "Detener otro" for 1 and "Detener otros" for 2. Singular timer and
 * inspection texts spell out "1", so they are right for that count alone. {{workOrder, lowercase}}
 * goes through i18next's formatter, turning "Orden" into "orden" in mid-sentence. The noun must be
 * feminine to agree with "esta" and "otra". Cost labels ending in a colon expect an amount after
 * them.
 */
export const workOrdersDetails = {
  actions: {
    copyToNew: "Copiar a una nueva {{workOrder}}",
    createCorrectiveAction: "Crear una acción correctiva",
    goToMostRecent: "Ir a la más reciente de la cadena",
    keepOther: "Mantener otro",
    keepOther_plural: "Mantener otros",
    markDone: "Marcar como completado",
    nextStep: "Siguiente paso",
    startTimer: "Iniciar temporizador",
    stopOther: "Detener otro",
    stopOther_plural: "Detener otros",
    stopRepeating: "Dejar de repetir",
    takeMeThere: "¡Llévame ahí!",
  },
  activeTimerOnOtherWorkOrder: "Actualmente tienes 1 temporizador en marcha en otra {{workOrder}}",
  activeTimerOnOtherWorkOrder_plural:
    "Actualmente tienes {{count}} temporizadores en marcha en otras {{workOrders}}",
  alerts: {
    goToMostRecent: "¿Ir a la más reciente?",
    notMostRecent:
      "Esta no es la {{workOrder}} más reciente en su cadena. ¿Quieres ir a la más reciente, para luego dejar de repetirla?",
    stepsIncompletePrompt: "¿Quieres marcar la {{workOrder}} como completada de todos modos?",
    stepsIncompleteTitle: "Algunos pasos no se han completado",
    youNeedToFillAllSteps:
      "Es necesario rellenar todos los pasos para marcar la {{workOrder}} como completada.",
  },
  collaborateWithYourTeammates: "Colabora con tus compañeros de equipo y mejorad vuestros flujos de trabajo.",
  correctiveAction: "Acción correctiva",
  costsTracking: {
    costTracking: "Seguimiento de costes",
    countEntry: "{{count}} entrada",
    countEntry_plural: "{{count}} entradas",
    noCostAdded: "Sin costes añadidos",
    noTimeAdded: "Sin tiempo añadido",
    otherCostsTotal: "Total de otros costes:",
    timeCostLabel: "Coste del tiempo:",
    timeCostTracking: "Seguimiento de tiempo y costes",
    totalCost: "Coste total:",
  },
  errors: {
    errorsInspection:
      "Hay 1 fallo de inspección en esta {{workOrder}}. ¿Quieres crear una acción correctiva?",
    errorsInspection_plural:
      "Hay {{count}} fallos de inspección en esta {{workOrder}}. ¿Quieres crear una acción correctiva?",
    errorsUpdatingRow: "Error al actualizar {{quotedString}}: {{error}}",
  },
  linkSharedNotAccepted: "Enlace compartido, aún no aceptado",
  offlineActionsMessage: "Solo algunas acciones están disponibles sin conexión",
  tapToUpdateStatus: "Pulse para actualizar",
  thereAreNoComments: "Aún no hay ningún comentario en esta {{workOrder}}.",
  thisWOWillShow: "Esta {{workOrder, lowercase}} se mostrará en tu feed a partir del {{date}}.",
  thisWorkOrderHasCountNewUpdate: "Esta {{workOrder, lowercase}} tiene {{count}} nueva actualización.",
  thisWorkOrderHasCountNewUpdate_plural:
    "Esta {{workOrder, lowercase}} tiene {{count}} nuevas actualizaciones.",
  updatingStatus: "Actualizando estado...",
} as const;
