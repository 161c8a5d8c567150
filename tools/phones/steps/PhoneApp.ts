import type { App } from "../../../e2e/support/app.ts";
import { signedInStorage } from "../../../e2e/support/signedInStorage.ts";
import type { Service } from "../../../service/index.ts";
import { en } from "../../../src/core/texts/en";
import type { Step } from "../../pictures/screens/steps.ts";
import { press } from "../phone/hand.ts";
import type { Phone } from "../phone/Phone.ts";
import { builtFor } from "../protocol.ts";
import { PhonePage } from "./PhonePage.ts";

type Shared =
  "service" | "language" | "texts" | "open" | "reload" | "signIn" | "press" | "goOffline" | "goOnline";

/** The app on a fake phone, with the actions that browser tests have. */
export class PhoneApp implements Pick<App, Shared> {
  readonly phone: Phone;
  readonly page: PhonePage;
  readonly service: Service;
  readonly language = "en";
  readonly texts = en;
  readonly ios: boolean;

  constructor(phone: Phone, service: Service) {
    this.phone = phone;
    this.page = new PhonePage(phone);
    this.service = service;
    this.ios = phone.device.platform === "ios";
  }

  /** Takes a step that was written for a browser. */
  take = (step: Step) => step(this as unknown as App);

  open = (path = "/") => this.phone.start({ link: path === "/" ? undefined : `http://${builtFor}${path}` });
  reload = () => this.phone.start();
  goOffline = async () => this.phone.network.setOnline(false);
  goOnline = async () => this.phone.network.setOnline(true);

  /** `notification`: its tap starts the app. */
  async signIn(firstName: string, notification?: object): Promise<void> {
    await this.phone.stop();
    this.phone.stored = new Map([...(await signedInStorage(this.service.url, firstName)), ["ENGLISH", "en"]]);
    await this.phone.start({ notification });
  }

  /** Presses controls one after the other. */
  async press(...controls: (string | RegExp)[]): Promise<void> {
    for (const words of controls) {
      // iPhones have another word for files, and Android's date dialog has closed by itself.
      if (this.ios) await press(this.phone, words === "Files" ? "Browse" : words);
      else if (words !== "Done") await press(this.phone, words);
    }
  }

  /** Waits for a text, and checks the layout of the screen that shows it. */
  async sees(words: string): Promise<void> {
    await this.phone.until(() => this.phone.text.includes(words), words);
    await this.phone.inspect();
  }
}
