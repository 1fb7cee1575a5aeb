import { alerts } from "./modules/alerts";
import { animations } from "./modules/animations";
import { asyncStorage } from "./modules/asyncStorage";
import { camera } from "./modules/camera";
import { clipboard } from "./modules/clipboard";
import { contacts } from "./modules/contacts";
import { crypto } from "./modules/crypto";
import { deepLinks } from "./modules/deepLinks";
import { display } from "./modules/display";
import { expoFetch } from "./modules/expoFetch";
import { fileSystem } from "./modules/fileSystem";
import { identity } from "./modules/identity";
import { imageManipulator } from "./modules/imageManipulator";
import { log } from "./modules/log";
import { mediaLibrary } from "./modules/mediaLibrary";
import { netInfo } from "./modules/netInfo";
import { networking } from "./modules/networking";
import { otherApps } from "./modules/otherApps";
import { outsideServices } from "./modules/outsideServices";
import { permissions } from "./modules/permissions";
import { pickers } from "./modules/pickers";
import { renderer } from "./modules/renderer";
import { secureStore } from "./modules/secureStore";
import { svg } from "./modules/svg";
import { system } from "./modules/system";
import { timePicker } from "./modules/timePicker";
import { timers } from "./modules/timers";
import { webSockets } from "./modules/webSockets";
import type { Player } from "./Player";

/** One for each file in `modules/`. */
export const PLAYERS: Player[] = [
  alerts,
  animations,
  asyncStorage,
  camera,
  clipboard,
  contacts,
  crypto,
  deepLinks,
  display,
  expoFetch,
  fileSystem,
  identity,
  imageManipulator,
  log,
  mediaLibrary,
  netInfo,
  networking,
  otherApps,
  outsideServices,
  permissions,
  pickers,
  renderer,
  secureStore,
  svg,
  system,
  timePicker,
  timers,
  webSockets,
];

/** Modules that libraries look for, and that the installed app hasn't either or does as well without. */
export const ABSENT: string[] = [
  "AccessibilityManager",
  "ActionSheetManager",
  "DevLoadingView",
  "EXDevLauncher",
  "ExpoGo",
  "ExpoKeepAwake",
  "ExpoModulesCoreJSLogger",
  "ExpoUpdates",
  "FrameRateLogger",
  "KeyboardObserver",
  "LinkingManager",
  "ModalManager",
  "NativeModulesProxy",
  "NativePerformanceCxx",
  "NativeUnimoduleProxy",
  "PlatformLocalStorage",
  "ReactDevToolsRuntimeSettingsModule",
  "ReactDevToolsSettingsManager",
  "RedBox",
  "RNC_AsyncSQLiteDBStorage",
];
