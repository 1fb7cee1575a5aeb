import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { getNameInitials } from "#/ui/avatars/getNameInitials";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";

const users = (count: number) => Array.from({ length: count }, () => ({ img: "ada.png" }));
const teams = ["Night shift", "electricians", "Hall  b"].map((name) => ({ name }));

test.each([
  { props: { users: users(4) }, pictures: 4, text: "" },
  { props: { users: users(5) }, pictures: 3, text: "+2" },
  { props: { users: users(2), userCount: 7 }, pictures: 2, text: "+5" },
  { props: { users: users(2), userCount: 17 }, pictures: 2, text: "+" },
  { props: { teams, users: users(2) }, pictures: 0, text: "NSeHB+2" },
  { props: { teams, users: users(2), maxImageCount: 5 }, pictures: 2, text: "NSeHB" },
])("$props shows $pictures pictures and “$text”", ({ props, pictures, text }) => {
  const page = document.createElement("div");
  page.innerHTML = renderToStaticMarkup(<StackedAvatars {...props} size={20} />);
  expect(page.querySelectorAll("img")).toHaveLength(pictures);
  expect(page.textContent).toBe(text);
});

test.each([
  ["", ""],
  ["a  b", "AB"],
  ["Night shift of hall B", "NB"],
  ["Boilers ", "B"],
  ["🔥 Boilers", "🔥B"],
])("the initials of “%s” are “%s”", (name, initials) => {
  expect(getNameInitials(name)).toBe(initials);
});
