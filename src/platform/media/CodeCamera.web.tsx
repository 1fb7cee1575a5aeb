import { useEffect, useEffectEvent, useRef } from "react";
import { openCamera, stopCamera } from "#/platform/media/browserCamera";
import { makeCodeReader } from "#/platform/media/browserCodeReader";
import type { CameraFailure, CodeCameraProps, CodeRead } from "./CodeCamera.tsx";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

export type { CameraFailure, CodeRead };

/** Milliseconds between two looks at the picture, in which the page can draw. */
const REST = 50;

export function CodeCamera({ onRead, onFailure }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const look = useEffectEvent(async (readCode: ReturnType<typeof makeCodeReader>) => {
    const read = onRead && video.current && (await readCode(video.current));
    if (read) onRead(read);
  });
  const fail = useEffectEvent((error: unknown) =>
    onFailure(error instanceof Error && error.name === "NotAllowedError" ? "refused" : "unavailable"),
  );

  useEffect(() => {
    const closing = new AbortController();
    async function scan() {
      const readCode = makeCodeReader();
      const stream = await openCamera({ takes: "picture" });
      if (closing.signal.aborted) return stopCamera(stream);
      closing.signal.addEventListener("abort", () => stopCamera(stream));
      if (video.current) video.current.srcObject = stream;
      while (!closing.signal.aborted) {
        await look(readCode);
        await timeoutPromise(REST);
      }
    }
    scan().catch((error: unknown) => fail(error));
    return () => closing.abort();
  }, []);

  return <video ref={video} aria-hidden autoPlay muted playsInline style={STYLE} />;
}

const STYLE = { position: "absolute", inset: 0, width: "100%", height: "100%", objectFit: "cover" } as const;
