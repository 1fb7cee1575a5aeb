import { initImgix } from "#/config/imageUrls";
import { initUploadFile } from "#/data/upload/uploader";
import { Analytics } from "#/outside/Analytics";
import { initOneSignal } from "#/outside/PushNotifications";

/** After a switch to another server: everything that holds an address reads it anew. */
export function renewServices(): void {
  void initOneSignal();
  Analytics.initAnalytics();
  initImgix();
  initUploadFile();
}
