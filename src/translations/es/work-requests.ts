/**
 * Holds the Spanish labels shared around work requests, such as the create action, reviewer,
 * priority and pending states. "Nueva" requires a feminine {{request}}, while
 * pendingApprovalRequest takes the plural {{requests}} and puts it first.
 */
export const workRequests = {
  createRequest: "Crear {{request}}",
  labels: {
    reviewer: "Revisor",
  },
  newRequest: "Nueva {{request}}",
  priority: "Prioridad",
  status: {
    pending: "Pendiente",
    pendingApproval: "Pendiente de aprobación",
    pendingApprovalRequest: "{{requests}} Pendientes",
  },
} as const;
