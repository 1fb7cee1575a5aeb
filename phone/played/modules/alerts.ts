import { type Player, withConstants } from "../Player";

const BUTTONS = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };

type Alert = { title?: string; message?: string; cancelable?: boolean } & Record<string, unknown>;

export const alerts: Player = ({ device, screen }) => ({
  modules: {
    DialogManagerAndroid: {
      ...withConstants({ ...BUTTONS, buttonClicked: "buttonClicked", dismissed: "dismissed" }),
      showAlert(alert: Alert, _onError: unknown, onAction: (action: string, button?: number) => void) {
        if (alert.title && alert.title.length > 45)
          device.faults.add(`Android cuts the title "${alert.title}"`);
        const closeWith = (action: string, button?: number) => () => {
          screen.dialog = undefined;
          onAction(action, button);
        };
        const buttons = Object.entries(BUTTONS).filter(([name]) => alert[name]);
        screen.dialog = {
          texts: [alert.title ?? "", alert.message ?? ""],
          buttons: new Map(
            buttons.map(([name, key]) => [String(alert[name]), closeWith("buttonClicked", key)]),
          ),
          dismiss: alert.cancelable ? closeWith("dismissed") : undefined,
        };
      },
    },
  },
});
