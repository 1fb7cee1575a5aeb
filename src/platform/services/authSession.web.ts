/** That page sends its own address to the app, and closes. */
export const getReturnAddress = (_appAddress: string): string => `${location.origin}/signedIn.html`;

const getState = (address: string) => new URL(address).searchParams.get("state");

/** In milliseconds. No event tells when a person closes another window: the app has to look. */
const LOOK_AGAIN = 300;

export function openAuthSession(address: string, returnAddress: string): Promise<string | null> {
  const page = window.open(address, "identityProvider", "popup,width=480,height=720");
  if (!page) return Promise.reject(new Error("The browser didn't open the window of the identity provider."));
  const channel = new BroadcastChannel("identityProvider");
  return new Promise((resolve) => {
    const finish = (result: string | null) => {
      clearInterval(timer);
      channel.close();
      resolve(result);
    };
    const timer = setInterval(() => {
      // The page's last message may still be on its way.
      if (page.closed) setTimeout(finish, LOOK_AGAIN, null);
    }, LOOK_AGAIN);
    channel.addEventListener("message", ({ data }: MessageEvent<unknown>) => {
      // Somebody may be signing in from another tab too.
      if (typeof data === "string" && data.startsWith(returnAddress) && getState(data) === getState(address))
        finish(data);
    });
  });
}
