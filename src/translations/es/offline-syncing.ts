/**
 * Spanish text for sending work saved on the device once a connection is back, covering storage
 * failures, conflicts, refused entries and the choice to sync or drop pending changes. Keys ending
 * in _plural pair with the same key without the suffix, and i18next picks between them by count:
 * dropCountWorkOrder with 1 gives "Omitir 1 … pendiente", with 3 "Omitir 3 … pendientes". Both
 * halves of a pair must therefore keep the same base name. In workOrderRow, tags such as
 * <attachmentCount /> are slots filled by rendered elements, so their names must match what the
 * renderer supplies. The two status strings end in "a" because the status follows them.
 */
export const offlineSyncing = {
  changedMeanwhile: "Cambió mientras estabas sin conexión:",
  couldNotSave: "No se pudo guardar en el dispositivo. Libera espacio o conéctate y vuelve a intentarlo.",
  deviceIsFull:
    "El dispositivo está lleno. Lo que introduzcas ahora se perderá cuando se cierre la aplicación. Libera espacio.",
  savedWorkIsUnread:
    "Ahora mismo no se puede leer lo que has guardado en este dispositivo. Cierra la aplicación y vuelve a abrirla: hasta entonces no se guarda lo que introduzcas.",
  couldNotSync: "¡No se pudo sincronizar!",
  doneWaits: "El estado “Completa” se enviará cuando se haya guardado todo lo demás.",
  dropCountWorkOrder: "Omitir {{count}} {{workOrder}} pendiente",
  dropCountWorkOrder_plural: "Omitir {{count}} {{workOrders}} pendientes",
  dropTheChanges: "Descartar los cambios",
  emptyStateText: "¡Todo listo! No hay nada que sincronizar. :)",
  fieldsWereClosed: "Lo que el procedimiento no admitió se añadió a los comentarios.",
  sync: "Sincronizar",
  syncErrorText:
    "No se ha podido encontrar la {{workOrder}}. Pulsa a continuación para omitir las actualizaciones pendientes",
  syncErrorText_plural:
    "No se han podido encontrar las {{workOrders}}. Pulsa a continuación para omitir las actualizaciones pendientes",
  timeWasRefused: "No se pudo registrar este tiempo, y se añadió a los comentarios: {{reason}}",
  workOrderRow: {
    countAttachmentUploaded: "<attachmentCount /> el adjunto se ha cargado",
    countAttachmentUploaded_plural: "<attachmentCount /> los adjuntos se han cargado",
    countCommentWillBeSent: "<pendingMessageCount /> el comentario será enviado",
    countCommentWillBeSent_plural: "<pendingMessageCount /> los comentarios serán enviados",
    countProcedureFieldUpdated: "<procedureFieldCount /> el campo de procedimiento ha sido actualizado",
    countProcedureFieldUpdated_plural: "<procedureFieldCount /> se actualizaron los campos de procedimiento",
    countProcedureFieldWillBeUpdated: "<procedureFieldCount /> se actualizará el campo de procedimiento",
    countProcedureFieldWillBeUpdated_plural:
      "<procedureFieldCount /> los campos de procedimiento se actualizarán",
    statusWasUpdatedTo: "El estado se actualizó a",
    statusWillBeUpdatedTo: "El estado se actualizará a",
    timeEntriesWillBeLogged: "<timeEntries /> será registrado.",
  },
  workOrderSyncErrorPromp:
    "La sincronización de {{workOrder}} #{{seqId}} ha dado un error. ¿Qué quieres hacer?",
  workOrderSyncPrompt: "¿Quieres sincronizar la {{workOrder}} #{{seqId}}?",
  workOrderToSyncText: "Hay una {{workOrder}} con datos para sincronizar",
  workOrderToSyncText_plural: "Hay {{count}} {{workOrders}} con datos para sincronizar",
} as const;
