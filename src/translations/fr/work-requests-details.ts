/**
 * Holds the French texts of a work request's details and its review.
 * `approvedDeclinedTextWithoutReviewer` adds an "e" to `action`, turning "refusé" into "refusée",
 * so `approved` and `declined` under `actions` must stay masculine. The note texts begin with a
 * space because `{{additionalNote}}` follows the previous word directly; an empty note then leaves
 * no gap.
 */
export const workRequestsDetails = {
  actions: {
    approveRequest: "Approuver la {{request}}",
    approved: "approuvé",
    declined: "refusé",
    rejectRequest: "{{action}} la {{request}}",
  },
  andAdditionalNote: " et a laissé la note suivante: ",
  approvedDeclinedTextWithoutReviewer: "La {{request}} a été {{action}}e{{additionalNote}}",
  contactInfo: "Information du demandeur:\n{{contactInfo}}",
  rejectScreen: {
    placeholder: "Ajouter une raison (facultatif)",
    title: "Raison",
  },
  reviewerApprovedDeclinedText: "{{reviewer}} a {{action}} la {{request}}{{additionalNote}}",
  status: {
    approved: "Approuvé",
    done: "Terminé",
    pending: "En cours de révision",
    rejected: "Rejeté",
  },
  withAdditionalNote: " avec la note suivante: ",
} as const;
