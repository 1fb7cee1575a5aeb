export type WantedMedia = { takes: "picture" } | { takes: "video"; maxSide: number };

export const stopCamera = (stream: MediaStream): void => stream.getTracks().forEach((track) => track.stop());

/** Rejects where there is no camera or no permission. */
export function openCamera(wanted: WantedMedia, deviceId?: string): Promise<MediaStream> {
  const camera: MediaTrackConstraints = deviceId
    ? { deviceId: { exact: deviceId } }
    : { facingMode: { ideal: "environment" } };
  if (wanted.takes === "picture") {
    const size = { width: { ideal: 1280 }, height: { ideal: 960 } };
    return navigator.mediaDevices.getUserMedia({ video: { ...camera, ...size } });
  }
  const max = wanted.maxSide;
  const size = { width: { ideal: max, max }, height: { ideal: 0.75 * max, max } };
  return navigator.mediaDevices.getUserMedia({ video: { ...camera, ...size }, audio: true });
}

/** The camera that the browser would use after this one; nothing where there is but one. */
export async function findNextCamera(stream: MediaStream): Promise<string | undefined> {
  const devices = await navigator.mediaDevices.enumerateDevices();
  const cameras = devices.filter((device) => device.kind === "videoinput");
  const current = stream.getVideoTracks()[0]?.getSettings().deviceId;
  const index = cameras.findIndex((camera) => camera.deviceId === current);
  return cameras.length > 1 ? cameras[(index + 1) % cameras.length]?.deviceId : undefined;
}

export async function takePicture(video: HTMLVideoElement): Promise<Blob | null> {
  const canvas = document.createElement("canvas");
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext("2d")?.drawImage(video, 0, 0);
  return new Promise((resolve) => canvas.toBlob(resolve, "image/jpeg", 0.9));
}

export function startRecording(stream: MediaStream, onStopped: (content: Blob) => void): MediaRecorder {
  const mimeType = ["video/mp4", "video/webm"].find((type) => MediaRecorder.isTypeSupported(type));
  const recorder = new MediaRecorder(stream, { mimeType });
  const parts: Blob[] = [];
  recorder.addEventListener("dataavailable", (event) => parts.push(event.data));
  recorder.addEventListener("stop", () => onStopped(new Blob(parts, { type: recorder.mimeType })));
  recorder.start();
  return recorder;
}
