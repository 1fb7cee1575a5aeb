/**
 * Holds the French text for the activity feed. commented ends with a space because the comment
 * follows it on the same line, and dueDate starts with a dash to continue an earlier text: "3 mai"
 * gives "- dû le 3 mai".
 */
export const activityStream = {
  commented: "a commenté: ",
  dueDate: "- dû le {{date}}",
  labels: {
    loadOlder: "Afficher les activités plus anciennes",
    showAllUpdates: "Tout afficher",
    showComments: "Afficher les commentaires",
  },
  noActionPerformed: "Cet utilisateur n’a effectué aucune action.",
  noActivity: "Aucune activité récente à afficher.",
} as const;
