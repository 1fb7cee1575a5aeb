import type { Service } from "../e2e/fixture";
import { ask } from "../e2e/support/service";
import { expect, signIn } from "./fixture";
import type { Phone } from "./played/Phone";
import type { Name } from "./played/screen/find";

/** What people have left in the store. */
export const getStored = ({ device }: Phone): string =>
  [...device.storage].flatMap(([key, state]) => (key.startsWith("root:") ? [state] : [])).join();

/** One after another. */
export async function tap(phone: Phone, ...names: Name[]): Promise<void> {
  for (const name of names) await phone.tap(name);
}

/** Opens a screen or a sheet, reads the text on it, and goes back. */
export async function visit(phone: Phone, opener: Name, text: Name): Promise<void> {
  await phone.tap(opener);
  await phone.see(text);
  await phone.back();
}

/** As the administrator, to what these rows of the tab "More" open. */
export async function signInToMore(phone: Phone, service: Service, ...rows: Name[]): Promise<void> {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await tap(phone, ...rows);
}

/** As the member, to the list of work orders, once the phone could do without the service. */
export async function signInForOfflineWork(phone: Phone, service: Service, state?: string): Promise<void> {
  await signIn(phone, service, service.people.member, state);
  // Still on the overview: some people never open the list.
  await expect.poll(() => getStored(phone), { timeout: 20_000 }).toContain("lastSync");
  await phone.tap("Work Orders", { role: "tab" });
}

export async function goOffline(phone: Phone): Promise<void> {
  await phone.setOnline(false);
  // Until the loss counts as stable.
  await phone.skip(6000);
  await phone.tap("Go offline?");
  await phone.see("Using Offline Cache");
}

/** What was done offline is sent. */
export async function goOnline(phone: Phone): Promise<void> {
  await phone.setOnline(true);
  // Until the connection counts as stable.
  await phone.skip(11_000);
  await phone.tap("go online");
  await phone.see("Synchronized 1 Work Order");
}

/** The ids of the organization's first few of a kind. */
export async function getIds(
  service: Service,
  list: "assets2" | "locations2" | "parts" | "meters",
  search = "",
) {
  const { me } = await ask(
    service,
    `{ me { organization { list: ${list}(filters: { searchQuery: "${search}" }, pagination: { limit: 5 }) { data { id } } } } }`,
  );
  const rows: { id: number }[] = me.organization.list.data;
  return rows.map(({ id }) => id);
}
