/**
 * Holds the French texts of the work request list: its sections, empty states and an introduction
 * in three steps, to describe, wait and track. Each step has a short line, a longer `…More` text
 * and a `…Subtext`. `titleWithQuery` joins `requests` and `additionalText` without a space, which
 * is why `containingQuery` begins with one: "Demandes" and the query "pompe" give "Demandes avec
 * les mots-clés pompe", and an empty `additionalText` leaves just "Demandes". Adjectives such as
 * "approuvées" are fixed in the feminine plural, so the term must agree.
 */
export const workRequestsList = {
  actions: {
    gotIt: "Compris!",
    new: "Nouvelle {{request}}",
    showPreviousCompleted: "Afficher celles déjà complétées",
    showPreviousDeclined: "Afficher celles déjà rejetées",
  },
  bulletPoints: {
    describe: "Décrire ce qui doit être réalisé.",
    describeMore: "Ajouter aussi des images pour mieux vous expliquer.",
    describeSubtext: "Ajouter des images rend le tout encore plus clair.",
    track: "Suivre votre {{request}}.",
    trackMore:
      "Zelmorant vous permet d’assurer le suivi de {{request}} lors de chacune de ses étapes! Commentez et collaborez avec votre {{team}} pendant sa réalisation.",
    trackSubtext: "Commentez et collaborez avec votre {{team}} pendant la réalisation de la tâche.",
    wait: "Attendre l’approbation d’un administrateur.",
    waitMore:
      "Inclure tous les détails pertinents pour aider les administrateurs à mieux comprendre votre {{request}} et à l’attribuer à un membre de l’{{team}}.",
    waitSubtext: "Définir sa priorité, sa date de tombée et plus encore.",
  },
  emptyAdminRequest: "Il n’y a aucune {{request}} en suspens.",
  emptyList: "Cette liste est vide!",
  emptyOpenRequest: "Vous n’avez aucune {{request}} ouverte.",
  emptyOpenRequestAction:
    "Soumettez une {{request}} avec le bouton de création tout en haut ou en appuyant sur ce texte.",
  sections: {
    accepted: "{{requests}} approuvées",
    completed: "{{requests}} complétées",
    declined: "{{requests}} rejetées",
    myAccepted: "Mes {{requests}} approuvées",
    myPending: "Mes {{requests}} en cours",
    pending: "{{requests}} en cours",
  },
  title: {
    containingQuery: " avec les mots-clés {{query}}",
    empty: "Vous êtes à jour!",
    emptySubText: "Il n’y a aucune {{request}} pour {{organizationName}}",
    firstRequest: "Soumettez votre première {{request}}",
    titleWithQuery: "{{requests}}{{additionalText}}",
  },
} as const;
