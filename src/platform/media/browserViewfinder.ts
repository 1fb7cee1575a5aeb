import {
  findNextCamera,
  openCamera,
  startRecording,
  stopCamera,
  takePicture,
  type WantedMedia,
} from "#/platform/media/browserCamera";
import { addBackStep } from "#/platform/navigation/backSteps";
import { onNavigationEvent } from "#/platform/navigation/events";

interface Taken {
  content: Blob;
  width: number;
  height: number;
}

const SHAPES = {
  close: "M6 6l12 12M18 6L6 18",
  again: "M5 12a7 7 0 1 0 2.5-5.4M5 4v4.5h4.5",
  turn: "M4 9a8 8 0 0 1 14-2M20 15a8 8 0 0 1-14 2M18 3v4h-4M6 21v-4h4",
  use: "M5 12.5l4.5 4.5L19 7.5",
};

const ROUND =
  "display:flex;align-items:center;justify-content:center;box-sizing:border-box;padding:0;border-radius:50%;color:#fff;cursor:pointer;";
const SMALL = `${ROUND}width:48px;height:48px;border:0;background:#ffffff26`;
const SHUTTER = `${ROUND}width:72px;height:72px;border:4px solid #fff;background:none`;
const PREVIEW = "position:absolute;inset:0;width:100%;height:100%;object-fit:contain";

function makeButton(label: string, style: string, shape: keyof typeof SHAPES | null, onPress: () => void) {
  const button = document.createElement("button");
  button.type = "button";
  button.title = label;
  button.setAttribute("aria-label", label);
  button.style.cssText = style;
  if (shape) {
    button.innerHTML =
      `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" ` +
      `stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${SHAPES[shape]}"/></svg>`;
  }
  button.addEventListener("click", onPress);
  return button;
}

function makeDisc(style: string): HTMLElement {
  const disc = document.createElement("span");
  disc.style.cssText = style;
  return disc;
}

/** Keeps the shutter in the middle where a button is missing beside it. */
const makeGap = () => makeDisc("width:48px");

/**
 * The browser's stand-in for the system's camera app: takes one picture or one video, shows it, and answers it once
 * the person keeps it; null when they go back. Rejects where there is no camera or no permission.
 */
export async function openViewfinder(wanted: WantedMedia): Promise<Taken | null> {
  let stream = await openCamera(wanted);
  let recorder: MediaRecorder | undefined;

  return new Promise((resolve) => {
    const dialog = document.createElement("dialog");
    dialog.setAttribute("aria-label", "Camera");
    dialog.style.cssText =
      "width:100%;height:100%;max-width:none;max-height:none;margin:0;padding:0;border:0;background:#000;overflow:hidden";
    const view = document.createElement("div");
    const bar = document.createElement("div");
    bar.style.cssText =
      "position:absolute;inset:auto 0 0;display:flex;align-items:center;justify-content:space-between;" +
      "padding:24px 32px calc(24px + env(safe-area-inset-bottom));background:linear-gradient(#0000,#000c)";
    dialog.append(view, bar);

    const video = document.createElement("video");
    video.style.cssText = PREVIEW;
    video.muted = true;
    video.playsInline = true;
    video.autoplay = true;
    video.srcObject = stream;

    function close(taken: Taken | null) {
      forgetBackStep();
      stopWatching();
      stopCamera(stream);
      dialog.close();
      dialog.remove();
      resolve(taken);
    }
    const forgetBackStep = addBackStep(() => {
      close(null);
      return true;
    });
    // The screen that wants the picture has gone, perhaps with its person.
    const stopWatching = onNavigationEvent("command", ({ name }) => name === "setRoot" && close(null));
    dialog.addEventListener("cancel", (event) => {
      event.preventDefault();
      close(null);
    });

    function review(content: Blob) {
      if (!dialog.isConnected) return;
      const address = URL.createObjectURL(content);
      const preview = document.createElement(wanted.takes === "video" ? "video" : "img");
      preview.style.cssText = PREVIEW;
      preview.src = address;
      if (preview instanceof HTMLVideoElement) Object.assign(preview, { autoplay: true, loop: true });
      const size = { width: video.videoWidth, height: video.videoHeight };
      view.replaceChildren(preview);
      const use = makeButton(
        `Use ${wanted.takes}`,
        `${SHUTTER};background:#1887fc;border-color:#1887fc`,
        "use",
        () => {
          URL.revokeObjectURL(address);
          close({ content, ...size });
        },
      );
      const again = makeButton("Take another one", SMALL, "again", () => {
        URL.revokeObjectURL(address);
        aim();
      });
      bar.replaceChildren(again, use, makeGap());
      use.focus();
    }

    function record(shutter: HTMLButtonElement) {
      if (recorder) {
        recorder.stop();
        recorder = undefined;
        return;
      }
      recorder = startRecording(stream, review);
      shutter.setAttribute("aria-label", "Stop recording");
      shutter.title = "Stop recording";
      shutter.replaceChildren(makeDisc("width:28px;height:28px;border-radius:4px;background:#ff3835"));
      bar.replaceChildren(makeGap(), shutter, makeGap());
      shutter.focus();
    }

    function aim() {
      view.replaceChildren(video);
      // It fails where the camera is closed before its first frame.
      video.play().catch(() => {});
      const isVideo = wanted.takes === "video";
      const shutter = makeButton(isVideo ? "Start recording" : "Take picture", SHUTTER, null, () => {
        if (isVideo) record(shutter);
        // Before the first frame there is nothing to take.
        else if (video.videoWidth > 0) void takePicture(video).then((content) => content && review(content));
      });
      const color = isVideo ? "#ff3835" : "#fff";
      shutter.append(makeDisc(`width:56px;height:56px;border-radius:50%;background:${color}`));
      const turn = makeButton("Switch camera", SMALL, "turn", () => void turnCamera());
      turn.style.visibility = "hidden";
      void findNextCamera(stream).then((next) => next && (turn.style.visibility = "visible"));
      bar.replaceChildren(
        makeButton("Close camera", SMALL, "close", () => close(null)),
        shutter,
        turn,
      );
      shutter.focus();
    }

    async function turnCamera() {
      const next = await findNextCamera(stream);
      stopCamera(stream);
      stream = await openCamera(wanted, next).catch(() => openCamera(wanted));
      video.srcObject = stream;
      if (!dialog.isConnected) stopCamera(stream);
    }

    document.body.append(dialog);
    dialog.showModal();
    aim();
  });
}
