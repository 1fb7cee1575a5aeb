/*
 * Checks how safeRenewToken shares, limits and discards renewals, with the provider's module
 * mocked and the session values in ephemeral storage. Each test starts from an expired token in a
 * Saml session, the state in which a renewal goes ahead. The pending renewal lives in the tested
 * module and isn't reset between tests, so each test must let its own finish, or the next would
 * join it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { safeRenewToken } from "#/auth/identity/identitySession";
import { AuthFlows } from "#/auth/shared/session/AuthFlows";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { getAuthToken, setAuthFlow, setAuthToken } from "#/data/storage/sessionValues";
import {
  getOpenIdAccessToken,
  type OpenIdTokens,
  refreshOpenIdTokens,
  revokeOpenIdTokens,
  storeOpenIdTokens,
} from "#/platform/services/openId";

vi.mock("#/platform/services/openId");

const renewed = { accessToken: "renewed" } as OpenIdTokens;

beforeEach(async () => {
  vi.clearAllMocks();
  // No valid access token, so renewToken goes on to the refresh.
  vi.mocked(getOpenIdAccessToken).mockResolvedValue(null);
  // Has to precede the writes below, which would otherwise go to the former backend.
  switchToEphemeralStorage();
  await Promise.all([setAuthToken("expired"), setAuthFlow(AuthFlows.Saml)]);
});

test("requests at the same time share one renewal", async () => {
  vi.mocked(refreshOpenIdTokens).mockResolvedValue(renewed);
  await Promise.all([safeRenewToken(), safeRenewToken()]);
  expect(storeOpenIdTokens).toHaveBeenCalledExactlyOnceWith(renewed);
  expect(await getAuthToken()).toBe("renewed");
});

test("a session that can't be renewed stays: without a connection, offline work would be out of reach", async () => {
  vi.mocked(refreshOpenIdTokens).mockResolvedValue(null);
  await safeRenewToken();
  expect(await getAuthToken()).toBe("expired");
});

test.each([null, "the next person's"])(
  "a renewal that ends after a sign-out doesn't restore the session (token by then: %s)",
  async (token) => {
    // The token changes while the refresh is under way, after renewToken has remembered "expired",
    // so its comparison fails at the end.
    vi.mocked(refreshOpenIdTokens).mockImplementation(async () => {
      await setAuthToken(token);
      return renewed;
    });
    await safeRenewToken();
    expect(await getAuthToken()).toBe(token);
    expect(storeOpenIdTokens).not.toHaveBeenCalled();
    expect(revokeOpenIdTokens).toHaveBeenCalledExactlyOnceWith(renewed);
  },
);

test("requests wait only so long for a slow provider, and its late answer is still stored", async () => {
  vi.useFakeTimers();
  vi.mocked(refreshOpenIdTokens).mockReturnValue(
    new Promise((resolve) => setTimeout(resolve, 50_000, renewed)),
  );
  for (const request of ["first", "next"]) {
    // Time stands still unless the test moves it, so both must run together: awaiting the request
    // first would never end. The two rounds reach 20 and 40 seconds, both before the answer at 50.
    await Promise.all([safeRenewToken(), vi.advanceTimersByTimeAsync(20_000)]);
    // The request's name is included only to show in a failure which round it was.
    expect([request, await getAuthToken()]).toEqual([request, "expired"]);
  }
  await vi.advanceTimersByTimeAsync(50_000);
  vi.useRealTimers();
  expect(await getAuthToken()).toBe("renewed");
  expect(refreshOpenIdTokens).toHaveBeenCalledOnce();
});
