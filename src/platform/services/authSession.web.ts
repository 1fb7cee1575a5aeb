/** A page that tells the app of its address and closes. */
export const getReturnAddress = (_appAddress: string): string => `${location.origin}/signedIn.html`;

const getState = (address: string) => new URL(address).searchParams.get("state");

/** Nobody is told when a person closes a window. In milliseconds. */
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
      // What the page has said as its last is still on its way.
      if (page.closed) setTimeout(finish, LOOK_AGAIN, null);
    }, LOOK_AGAIN);
    channel.addEventListener("message", ({ data }: MessageEvent<unknown>) => {
      // Somebody may be signing in from another tab too.
      if (typeof data === "string" && data.startsWith(returnAddress) && getState(data) === getState(address))
        finish(data);
    });
  });
}
