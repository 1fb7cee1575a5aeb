/**
 * Holds the French text for the procedure template library: search results, the empty state and
 * two explanatory bullet lists. In learnMore and onboarding, bulletTitle1 goes with bulletSubtext1
 * and so on by number, so reordering one side alone would put an answer under the wrong question.
 * emptyListStateAction starts its second line with the <contactUs /> tag, which stands as the
 * opening words of that sentence and needs an element whose text fits before "et nous pourrons".
 * learnMore.bulletSubtext3 makes a similar offer in plain words and needs no element. The \n\n in
 * bulletSubtext1 leaves a blank line between its two paragraphs where line breaks are rendered.
 */
export const proceduresList = {
  deletedTemplateTitle: "Supprimé - {{title}}",
  emptyListStateAction:
    "Vous avez beaucoup de {{procedures, lowercase}}?\n<contactUs /> et nous pourrons vous aider à les importer.",
  emptyListStateText: "Votre organisation n’a aucun modèle de {{procedure, lowercase}}!",
  emptyListStateTitle: "Voulez-vous créer la première {{procedure, lowercase}} pour votre équipe?",
  learnMore: {
    bulletSubtext1:
      "Les {{procedures, lowercase}} aident votre {{team, lowercase}} à numériser tout ce qui se trouverait autrement en format papier.\n\nDes listes de contrôle de sécurité, à l’assurance qualité, aux procédures de maintenance, d’inspection et bien plus encore!",
    bulletSubtext2:
      "De simples listes de contrôle, des questions à choix multiple, des champs numériques et bien plus encore.",
    bulletSubtext3: "Contactez-nous et nous pourrons vous aider à les importer.",
    bulletTitle1: "Que sont les {{procedures, lowercase}}?",
    bulletTitle2: "Que met-on dans une {{procedure, lowercase}}?",
    bulletTitle3: "Est-ce que votre {{team, lowercase}} a beaucoup de {{procedures, lowercase}}?",
  },
  onboarding: {
    bulletSubtext1:
      "Créer facilement des {{procedures, lowercase}} avec plusieurs étapes, des listes de contrôles ou des lectures de jauge.",
    bulletSubtext2: "Utilisez nos différents types de champs, tous très polyvalents!",
    bulletSubtext3:
      "Sauvegardez les {{procedures, lowercase}} dans votre bibliothèque et réutilisez-les autant de fois que nécessaire.",
    bulletTitle1: "Pourquoi est-ce que les {{procedures, lowercase}} sont utiles?",
    bulletTitle2: "Demandez exactement ce que vous devez savoir.",
    bulletTitle3: "D’une {{procedure, lowercase}} ponctuelle à un modèle!",
    title: "Création de votre premier modèle de {{procedure, lowercase}}",
  },
  templatesContainingQuery: "Modèles avec les mots-clés {{query}}",
} as const;
