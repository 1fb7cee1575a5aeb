import type { Player } from "../Player";

/** The system's dialog for a time. "OK" takes the time that it opened with. */
export const timePicker: Player = ({ screen }) => ({
  modules: {
    RNCTimePicker: {
      open: ({ value: timestamp }: { value: number }) =>
        new Promise((resolve) => {
          const closeWith = (action: string) => () => {
            screen.dialog = undefined;
            resolve({ action, timestamp, utcOffset: 0 });
          };
          const dismiss = closeWith("dismissedAction");
          const buttons = new Map([["OK", closeWith("timeSetAction")]]);
          screen.dialog = { texts: ["Select time"], buttons, dismiss };
        }),
      dismiss: async () => true,
    },
    RNCDatePicker: {},
    RNCMaterialDatePicker: {},
    RNCMaterialTimePicker: {},
  },
});
