import { readFileSync } from "node:fs";
import { join } from "node:path";
import { BUILD } from "./engine";

interface IntentFilter {
  data?: { $: Record<string, string> }[];
}

let filters: IntentFilter[] | undefined;

/** Whether Android gives the address to the app: its manifest says so. All others open in the browser. */
export function opensInApp(address: string): boolean {
  const { protocol, host } = new URL(address);
  filters ??= JSON.parse(
    readFileSync(join(BUILD, "manifest.json"), "utf8"),
  ).manifest.application[0].activity.flatMap(
    (activity: { "intent-filter"?: IntentFilter[] }) => activity["intent-filter"] ?? [],
  );
  return !!filters?.some(({ data }) =>
    data?.some(
      ({ $ }) => `${$["android:scheme"]}:` === protocol && [undefined, host].includes($["android:host"]),
    ),
  );
}
