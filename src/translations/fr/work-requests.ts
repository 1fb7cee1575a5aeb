/**
 * Holds the French texts shared around work requests, where `pending` is the general waiting
 * status and `pendingApproval` names what is awaited.
 */
export const workRequests = {
  createRequest: "Créer une {{request}}",
  labels: {
    reviewer: "Réviseur",
  },
  newRequest: "Nouvelle {{request}}",
  priority: "Priorité",
  status: {
    pending: "En attente",
    pendingApproval: "En attente d’approbation",
    pendingApprovalRequest: "{{requests}} en attente d’approbation",
  },
} as const;
