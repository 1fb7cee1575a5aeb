/**
 * Words the activity feed in Spanish. `commented` ends in a colon and a space because the comment
 * text follows it directly.
 */
export const activityStream = {
  commented: "comentó: ",
  dueDate: "- Vencimiento {{date}}",
  labels: {
    loadOlder: "Cargar anteriores",
    showAllUpdates: "Mostrar Todas las Actualizaciones",
    showComments: "Mostrar comentarios",
  },
  noActionPerformed: "Este usuario no ha realizado ninguna acción.",
  noActivity: "No hay actividad reciente para mostrar.",
} as const;
