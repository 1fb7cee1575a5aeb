/**
 * Covers the procedure template list: its empty state, a "learn more" panel and an onboarding
 * panel. Inside each panel `bulletTitleN` and `bulletSubtextN` form a question or headline and its
 * answer, so they must be renumbered together. `<contactUs />` opens the second line of
 * `emptyListStateAction`, and the words after it continue the sentence. The `lowercase` format is
 * used where the term falls in mid-sentence, turning "Procedures" into "procedures"; the double
 * `\n` leaves a blank line between paragraphs.
 */
export const proceduresList = {
  deletedTemplateTitle: "Deleted {{title}}",
  emptyListStateAction: "Have a lot of {{procedures}}?\n<contactUs /> and we can help you import them.",
  emptyListStateText: "Your organization doesn’t have any {{procedure}} Templates yet!",
  emptyListStateTitle: "Ready to create your team’s first {{procedure}}?",
  learnMore: {
    bulletSubtext1:
      "{{procedures}} help your {{team}} digitize everything that would otherwise live on a clipboard.\n\nFrom safety checklists and quality control inspections to maintenance procedures, inspections and more!",
    bulletSubtext2:
      "Anything from simple checklists and multiple choice questions to number inputs and more.",
    bulletSubtext3: "Contact us and we can help you import them.",
    bulletTitle1: "What are {{procedures}}?",
    bulletTitle2: "What can go into a {{procedure}}?",
    bulletTitle3: "Does your {{team}} have a lot of {{procedures}}?",
  },
  onboarding: {
    bulletSubtext1: "Easily create multi-step {{procedures, lowercase}}, checklists, and gauge readings.",
    bulletSubtext2: "Use any of our versatile field types!",
    bulletSubtext3: "Save {{procedures}} to your library to reuse them as often as you need.",
    bulletTitle1: "Why are {{procedures}} useful?",
    bulletTitle2: "Ask exactly what you need to know.",
    bulletTitle3: "From one-off {{procedure, lowercase}} to Template!",
    title: "Creating your first {{procedure}} Template",
  },
  templatesContainingQuery: "Templates containing {{query}}",
} as const;
