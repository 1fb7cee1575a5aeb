/*
 * Builds a query that reaches one fragment twice, directly and through another, and expects it
 * printed once: both ways lead to the same parsed objects, which `gql` puts into one set.
 */
import { print } from "graphql";
import { expect, test } from "vitest";
import { gql } from "#/data/graphql/gql";

test("a fragment that two others use is sent once: the service refuses it twice", () => {
  const name = gql`
    fragment Name on User {
      firstName
    }
  `;
  const card = gql`
    fragment Card on User {
      ...Name
    }
    ${name}
  `;
  const query = gql`
    query Me {
      me {
        ...Name
        ...Card
      }
    }
    ${card}
    ${name}
  `;
  expect(print(query).match(/^\w+ \w+/gm)).toEqual(["query Me", "fragment Card", "fragment Name"]);
});
