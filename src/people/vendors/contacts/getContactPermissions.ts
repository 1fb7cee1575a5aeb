type Right = "canArchive" | "canCreateContacts" | "canEdit";

/** The permissions for a vendor also hold for its contacts. */
export const getContactPermissions = (
  vendor: Partial<Record<Right, boolean | null>>,
): Record<Right, boolean> => ({
  canArchive: !!vendor.canArchive,
  canCreateContacts: !!vendor.canCreateContacts,
  canEdit: !!vendor.canEdit,
});
