/**
 * Words the review of a work request, assembling outcome sentences from fragments.
 * `additionalNote` joins the sentence without a separator, which is why both note fragments start
 * with a space: "The Request was declined" plus `withAdditionalNote` gives "The Request was
 * declined with the following note: ". The lowercase `actions.approved` and `actions.declined`
 * suit the middle of a sentence; the capitalized `status` texts stand alone.
 */
export const workRequestsDetails = {
  actions: {
    approveRequest: "Approve {{request}}",
    approved: "approved",
    declined: "declined",
    rejectRequest: "{{action}} {{request}}",
  },
  andAdditionalNote: " and left the following note: ",
  approvedDeclinedTextWithoutReviewer: "The {{request}} was {{action}}{{additionalNote}}",
  contactInfo: "Requester contact information:\n{{contactInfo}}",
  rejectScreen: {
    placeholder: "Add a reason (optional)",
    title: "Reason",
  },
  reviewerApprovedDeclinedText: "{{reviewer}} {{action}} the {{request}}{{additionalNote}}",
  status: {
    approved: "Approved",
    done: "Done",
    pending: "Pending review",
    rejected: "Declined",
  },
  withAdditionalNote: " with the following note: ",
} as const;
