// What the system itself shows: action sheets, alerts, toasts and Android's date dialog.
import { phone } from "./host.ts";
import { constants, type Fake, idle } from "./modules.ts";

/** Alerts are only noticed; nobody answers them. */
const alert = () => phone.tell("systemDialog", []);

const ofIos = {
  ActionSheetManager: {
    showActionSheetWithOptions: ({ options }: { options: string[] }, chosen: (place: number) => void) =>
      phone.ask("systemDialog", options).then(chosen),
  },
  AlertManager: { alertWithArgs: alert },
};

const ofAndroid = {
  DialogManagerAndroid: { showAlert: alert },
  ToastAndroid: { ...constants({ SHORT: 0, LONG: 1 }), show: (text: string) => phone.tell("toast", text) },
  RNCDatePicker: {
    open: async () => ({ action: "dateSetAction", timestamp: Date.UTC(2008, 4, 4, 12), utcOffset: 0 }),
    dismiss: async () => true,
  },
  ...idle("RNCTimePicker", "RNCMaterialDatePicker", "RNCMaterialTimePicker"),
};

export const dialogs: Fake = ({ platform }) => ({ modules: platform === "ios" ? ofIos : ofAndroid });
