/**
 * Supplies the texts for creating a part and for its input errors; `{{part, lowercase}}` sends the
 * value through an i18next format called `lowercase`, so "Part" reads "part" in mid-sentence.
 */
export const partsForm = {
  addDescription: "Add a description",
  cannotRestock: "You cannot restock this {{part, lowercase}}.",
  enterName: "Enter {{part}} Name",
  errors: {
    missingName: "You need to provide a name for your {{part}}.",
    wholeNumber: "Enter a whole number.",
  },
  titles: {
    create: "Create {{part}}",
  },
} as const;
