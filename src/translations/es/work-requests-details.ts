/**
 * Holds the Spanish text for reviewing a work request and for showing the outcome. The outcome
 * sentences are assembled from pieces: {{additionalNote}} follows the previous word directly, so
 * the note fragments start with their own space and end with ": " ready for the note. Passing an
 * empty string for it leaves no stray gap. The status labels are standalone and feminine, whereas
 * the lowercase words under actions are fragments for use inside a sentence.
 */
export const workRequestsDetails = {
  actions: {
    approveRequest: "Aprobar {{request}}",
    approved: "aprobado",
    declined: "rechazado",
    rejectRequest: "{{action}} {{request}}",
  },
  andAdditionalNote: " y dejó la siguiente nota: ",
  approvedDeclinedTextWithoutReviewer: "La {{request}} fue {{action}}{{additionalNote}}",
  contactInfo: "Información de contacto del Solicitante: {{contactInfo}}",
  rejectScreen: {
    placeholder: "Agregar un motivo (opcional)",
    title: "Motivo",
  },
  reviewerApprovedDeclinedText: "{{reviewer}} {{action}} la {{request}}{{additionalNote}}",
  status: {
    approved: "Aprobada",
    done: "Completa",
    pending: "Revisión pendiente",
    rejected: "Rechazada",
  },
  withAdditionalNote: " con la siguiente nota: ",
} as const;
