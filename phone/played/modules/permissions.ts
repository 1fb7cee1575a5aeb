import type { Player } from "../Player";

export const READ_CONTACTS = "android.permission.READ_CONTACTS";

/** Android's questions whether the app may. A yes is remembered. */
export const permissions: Player = ({ device, clock, setState }) => ({
  modules: {
    PermissionsAndroid: {
      checkPermission: async (name: string) => device.grantedPermissions.has(name),
      shouldShowRequestPermissionRationale: async () => false,
      async requestPermission(name: string) {
        setState("background");
        await clock.later(() => setState("active"));
        if (!(name === READ_CONTACTS ? device.allowsContacts : device.allowsCamera)) return "denied";
        device.grantedPermissions.add(name);
        return "granted";
      },
    },
  },
});
