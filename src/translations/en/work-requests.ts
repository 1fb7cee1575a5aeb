/**
 * Holds general request labels; `pendingApprovalRequest` takes the plural `requests` value, while
 * the create and new labels take the singular.
 */
export const workRequests = {
  createRequest: "Create {{request}}",
  labels: {
    reviewer: "Reviewer",
  },
  newRequest: "New {{request}}",
  priority: "Priority",
  status: {
    pending: "Pending",
    pendingApproval: "Pending Approval",
    pendingApprovalRequest: "{{requests}} Pending Approval",
  },
} as const;
