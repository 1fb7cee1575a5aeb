/**
 * Holds the English texts of the activity stream. `commented` ends in a space so that the comment
 * can follow it directly.
 */
export const activityStream = {
  commented: "commented: ",
  dueDate: "- Due {{date}}",
  labels: {
    loadOlder: "Load Older",
    showAllUpdates: "Show All Updates",
    showComments: "Show Comments",
  },
  noActionPerformed: "No actions have been performed by this user.",
  noActivity: "No recent activity to show.",
} as const;
