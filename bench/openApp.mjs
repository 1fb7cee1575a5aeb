export async function getToken({ url, code }, credential) {
  const answer = await fetch(`${url}/api/code/verify`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ credential, code }),
  });
  return (await answer.json()).token.key;
}

/** The administrator's app in a window of a phone's size. `stored` is what the device holds beside the session. */
export async function openApp(browser, service, stored = {}) {
  const authToken = await getToken(service, service.people.admin);
  const tab = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await tab.addInitScript((values) => Object.assign(localStorage, values), { authToken, ...stored });
  await tab.goto(service.url);
  return tab;
}
