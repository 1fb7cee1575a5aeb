/**
 * Words the request list: its sections, empty states and an introduction to submitting a request.
 * `titleWithQuery` joins `requests` and `additionalText` with nothing between them, so
 * `containingQuery` carries its own leading space: query "pump" gives "Requests containing pump",
 * and an empty `additionalText` leaves "Requests". In the introduction, `describe`, `track` and
 * `wait` are headlines, each with a `More` and a `Subtext` version of the explanation. `trackMore`
 * repeats the sentence of `trackSubtext` word for word, so an edit to one usually needs the other.
 * The `my...` section titles separate the user's own requests from the general ones.
 */
export const workRequestsList = {
  actions: {
    gotIt: "Got it!",
    new: "New {{request}}",
    showPreviousCompleted: "Show previously completed",
    showPreviousDeclined: "Show previously declined",
  },
  bulletPoints: {
    describe: "Describe what needs to be done.",
    describeMore: "Add pictures as well to explain yourself.",
    describeSubtext: "Adding pictures makes it even clearer.",
    track: "Track your {{request}}.",
    trackMore:
      "Zelmorant allows you to track your {{request}} while it’s being worked on! Leave comments and collaborate with your {{team}} while the job is being done.",
    trackSubtext: "Leave comments and collaborate with your {{team}} while the job is being done.",
    wait: "Wait for the Admin to accept.",
    waitMore:
      "Include any details that are useful for admins to understand your {{request}} and assign it to a {{team}} member.",
    waitSubtext: "Set its priority, due date and more.",
  },
  emptyAdminRequest: "There are no outstanding {{requests}}.",
  emptyList: "This list is empty!",
  emptyOpenRequest: "You don’t have any open {{requests}}.",
  emptyOpenRequestAction: "Submit a {{request}} with the Create Button at the top or by clicking this text.",
  sections: {
    accepted: "Accepted {{requests}}",
    completed: "Completed {{requests}}",
    declined: "Declined {{requests}}",
    myAccepted: "My Accepted {{requests}}",
    myPending: "My Pending {{requests}}",
    pending: "Pending {{requests}}",
  },
  title: {
    containingQuery: " containing {{query}}",
    empty: "You’re all caught up!",
    emptySubText: "You don’t have any {{requests}} for {{organizationName}}",
    firstRequest: "Submitting your first {{request}}",
    titleWithQuery: "{{requests}}{{additionalText}}",
  },
} as const;
