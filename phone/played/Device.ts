export interface Pick {
  name: string;
  type: string;
  content: Buffer;
  width?: number;
  height?: number;
}

interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** What outlasts the app's process. A journey sets it up before the start, and looks into it afterwards. */
export class Device {
  /** What the installed app was built with. The bundle for development reads them as it starts. */
  keys: Record<string, string> = {
    EXPO_PUBLIC_ANALYTICS_KEY: "sample",
    EXPO_PUBLIC_DEEP_LINKS_KEY: "sample",
    EXPO_PUBLIC_ERROR_REPORTING_KEY: "sample",
    EXPO_PUBLIC_ERROR_REPORTING_ENVIRONMENT: "development",
  };
  locale = "en-US";
  /** As people call theirs: no header may carry this as it stands. */
  name = "Renée’s 📱";
  window = { width: 412, height: 915 };
  insets: Insets = { top: 24, right: 0, bottom: 24, left: 0 };
  /** Of its own, so that none comes up on the screen. */
  hasKeyboard = false;
  isOnline = true;
  /** The link that starts the app. */
  initialUrl: string | null = null;
  clipboard = "";
  /** What the person answers when the scanner asks for the camera. */
  allowsCamera = true;
  /** And when the app asks to read the address book. */
  allowsContacts = true;
  /** And when it asks to see their photos. Pictures of its own it may save anyway. */
  allowsPhotos = true;
  readonly grantedPermissions = new Set<string>();
  readonly contacts: {
    givenName: string;
    middleName?: string;
    familyName?: string;
    phones?: { label?: string; number: string }[];
    emails?: { address: string }[];
  }[] = [];

  readonly storage = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  /** On some phones, an update breaks the key that has encrypted these. */
  isKeyBroken = false;
  /** By path; null for a folder. */
  readonly files = new Map<string, Buffer | null>();
  /** What the person takes when the camera, the gallery or the file picker opens next. Without any they go back. */
  readonly picks: Pick[] = [];
  /** What the system tells of any picture. */
  pictureSize = { width: 100, height: 100 };
  /** In milliseconds. The app is back on the screen meanwhile. */
  copyTime = 0;
  /** What they take with the camera while Android ends the app behind it: nobody gets an answer. */
  readonly lostPicks: Pick[] = [];

  /** The gallery: the pictures of each album, by its name. */
  readonly albums = new Map<string, Buffer[]>();

  /** What the app asked of the system and of other apps, in its order: "openURL", "share", "leaveApp"... */
  readonly asked: { name: string; value?: unknown }[] = [];
  /** The names of the screens that have shown their content. */
  readonly drawnScreens = new Set<string>();
  /** Each of these fails the journey. */
  readonly faults = new Set<string>();

  constructor(readonly serviceUrl: string) {}

  /** As the address would be if the service ran at the app's host. */
  toPublic(address: string): string {
    return address.replace(this.serviceUrl, "https://app.zelmorant.example");
  }

  /** The sample service stands in for the app's host. No other can be reached. */
  resolve(address: string): string {
    const service = new URL(this.serviceUrl);
    const { protocol, host, pathname, search } = new URL(address);
    if (!this.isOnline || !["app.zelmorant.example", service.host].includes(host)) {
      throw new Error(`java.net.UnknownHostException: Unable to resolve host "${host}"`);
    }
    return `${protocol.startsWith("ws") ? "ws" : "http"}://${service.host}${pathname}${search}`;
  }
}
