type Right = "canArchive" | "canCreateContacts" | "canEdit";

/** What may be done to a vendor may be done to its contacts. */
export const getContactPermissions = (
  vendor: Partial<Record<Right, boolean | null>>,
): Record<Right, boolean> => ({
  canArchive: !!vendor.canArchive,
  canCreateContacts: !!vendor.canCreateContacts,
  canEdit: !!vendor.canEdit,
});
