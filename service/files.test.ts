// @vitest-environment node
import { createHash } from "node:crypto";
import { afterAll, beforeAll, expect, test } from "vitest";
import { World } from "./World";
import { signInForTest } from "./signInForTest";
import { type Service, startService } from "./startService";

let service: Service;
beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.stop());

test("a signed upload is stored once, attached and served again", async () => {
  const { url, control, people } = service;
  const sign = (name: string) => fetch(`${url}/api/s3/sign?objectName=${name}&contentType=image%2Fpng`);
  expect((await sign("..%2Fsecret")).status).toBe(403);
  const { signedUrl, fileKey, publicUrl } = await (await sign("dot.png")).json();
  const png = Buffer.from(
    "iVBORw0KGgoAAAANSUhEUgAAAAMAAAACCAYAAACddGYaAAAADElEQVR4nGNgIB0AAAA2AAF0fQXJAAAAAElFTkSuQmCC",
    "base64",
  );
  const put = () => fetch(signedUrl, { method: "PUT", body: png });
  expect((await put()).status).toBe(200);
  expect((await put()).status).toBe(403);

  const { ask } = await signInForTest(service, people.admin);
  const create = `mutation ($file: AttachmentInput!) {
    createAsset(input: { asset: { name: "Dot", thumbnail: $file } }) { asset { thumbnail { width height originalUrl } } } }`;
  const file = {
    fileId: fileKey,
    fileName: "dot.png",
    mimeType: "image/png",
    originalUrl: "https://elsewhere.test",
  };
  const originalUrl = `${url}/api${publicUrl}`;
  expect(await ask(create, { file })).toEqual({
    data: { createAsset: { asset: { thumbnail: { width: 3, height: 2, originalUrl } } } },
  });
  expect(Buffer.from(await (await fetch(originalUrl)).arrayBuffer())).toEqual(png);
  expect(control.received.uploads).toMatchObject([{ fileName: "dot.png", size: png.length }]);
});

test("the sample data has all its pictures, in a format that phones show too", async () => {
  const { db } = new World({});
  const addresses = [...db.organizations.all(), ...db.users.all()].map(({ img }) => img);
  for (const { originalUrl } of db.attachments.all()) addresses.push(originalUrl);
  const pictures = [...new Set(addresses)].filter((address) => address?.startsWith("/images/"));
  expect(pictures).not.toEqual([]);
  const answers = await Promise.all(pictures.map((picture) => fetch(service.url + picture)));
  const lacking = answers.filter(({ headers }) => headers.get("content-type") !== "image/jpeg");
  expect(lacking.map(({ url }) => url)).toEqual([]);
});

test("the identity provider gives its tokens only to who started the sign-in", async () => {
  const { url } = service;
  const discovery = await fetch(`${url}/identity/oauth2/default/.well-known/openid-configuration`);
  const { authorization_endpoint: authorize, token_endpoint: endpoint } = await discovery.json();
  const verifier = "a".repeat(43);
  const redirect_uri = "com.pellam.zelmorant:/oktaCallback";
  const signIn = async (target: string) =>
    fetch(authorize, {
      method: "POST",
      redirect: "manual",
      body: new URLSearchParams({
        email: "hannah@tidewater.example",
        redirect_uri: target,
        state: "s",
        code_challenge: createHash("sha256").update(verifier).digest("base64url"),
        code_challenge_method: "S256",
      }),
    });
  const getCode = async () =>
    new URL((await signIn(redirect_uri)).headers.get("location") ?? "").searchParams.get("code") ?? "";
  const redeem = (code: string, code_verifier: string) =>
    fetch(endpoint, {
      method: "POST",
      body: new URLSearchParams({ grant_type: "authorization_code", code, code_verifier, redirect_uri }),
    });

  expect((await signIn("https://evil.test/")).status).toBe(400);
  expect((await redeem(await getCode(), "b".repeat(43))).status).toBe(400);
  const tokens = await (await redeem(await getCode(), verifier)).json();
  const verified = await fetch(`${url}/api/saml/verify`, {
    method: "POST",
    body: JSON.stringify({ token: tokens.access_token }),
  });
  expect(await verified.json()).toMatchObject({ step: "AUTH", user: { firstName: "Hannah" } });
  const refresh = new URLSearchParams({ grant_type: "refresh_token", refresh_token: tokens.refresh_token });
  expect(await (await fetch(endpoint, { method: "POST", body: refresh })).json()).toMatchObject({
    expires_in: 3600,
  });
});

test("a shared device lists its people and lets them in by PIN", async () => {
  const { url, people } = service;
  const { ask } = await signInForTest(service, people.admin);
  const start = 'mutation { startWorkstationMode(input: { deviceId: "d" }) { orgToken } }';
  const { data } = await ask<{ startWorkstationMode: { orgToken: string } }>(start);
  const headers = { authorization: `Bearer ${data?.startWorkstationMode.orgToken}` };
  const list = await (await fetch(`${url}/api/workstation/users?cursor=`, { headers })).json();
  const user = list.data.find(({ hasPin }: { hasPin: boolean }) => hasPin);
  const signIn = (pin: string) =>
    fetch(`${url}/api/workstation/signin`, {
      method: "POST",
      headers,
      body: JSON.stringify({ pin, userId: user.id }),
    });
  expect((await signIn("0000")).status).toBe(401);
  expect(await (await signIn("1234")).json()).toMatchObject({
    success: true,
    authenticatedResponse: { step: "AUTH", timeoutTime: 600, user: { id: user.id } },
  });
  expect((await fetch(`${url}/api/workstation/users`)).status).toBe(403);
});

test.each([
  [{ comments: true }, /Comment: The seal is worn/],
  [{ attachments: true }, /File: seal-drawing.pdf/],
  [{ costs: "DETAILED" }, /1 x Pump Seal Kit: 32.75/],
  [{ costs: "SUMMARY" }, /Total: 171.75/],
  [{ events: true }, /2\d{3}-\d\d-\d\d Created/],
  [{ includedCustomFields: ["Permit number"] }, /Permit number: PN-82/],
  [{ signatureBox: true }, /Signature:/],
])("a work order's document holds %j only where it is chosen", async (exportOptions, words) => {
  const { ask } = await signInForTest(service, service.people.admin);
  const { data } = await ask<{ me: { organization: { workOrders: { data: { id: number }[] } } } }>(
    '{ me { organization { workOrders(filters: { searchQuery: "Coolant pump" }) { data { id } } } } }',
  );
  const workOrderId = data?.me.organization.workOrders.data[0]?.id;
  async function download(options: object): Promise<string> {
    const answer = await ask<{ downloadWorkOrder: { download: { url: string } } }>(
      "mutation ($input: DownloadWorkOrderInput!) { downloadWorkOrder(input: $input) { download { url } } }",
      { input: { workOrderId, exportOptions: options } },
    );
    return (await fetch(answer.data?.downloadWorkOrder.download.url ?? "")).text();
  }
  expect(await download({})).not.toMatch(words);
  expect(await download(exportOptions)).toMatch(words);
});
