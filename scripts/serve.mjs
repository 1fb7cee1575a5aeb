/**
 * Starts the sample service, at the given port if that is free: the same address each time keeps people signed in.
 * `hint` says how to sign in.
 */
export async function serve(options) {
  const { tsImport } = await import("tsx/esm/api");
  const { startService } = await tsImport("../service/startService.ts", import.meta.url);
  const service = await startService(options).catch(() => startService({ ...options, port: 0 }));
  const { code, people } = service;
  const hint = `
  To sign in, tap "Log In", then "Sign in via email address instead":
  ${people.admin} (administrator), ${people.member} (technician)
  or ${people.requester} (requester). The code is always ${code}.`;
  return { ...service, hint };
}
