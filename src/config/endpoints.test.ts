import { expect, test } from "vitest";
import { getEndpoints, productionEndpoints, setCurrentEndpoints } from "#/config/endpoints";

test("overrides lie on the production values, not on earlier overrides", () => {
  setCurrentEndpoints({ http: "https://other.test/api/", ws: "wss://other.test" });
  setCurrentEndpoints({ web: "https://third.test" });
  expect(getEndpoints()).toEqual({ ...productionEndpoints, web: "https://third.test" });
  setCurrentEndpoints();
  expect(getEndpoints()).toEqual(productionEndpoints);
});
