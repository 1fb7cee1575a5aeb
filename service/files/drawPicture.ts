/** Draws the sample data's pictures: people, logos, and things with a motif of their own. */
export function drawPicture(fileId: string, width: number, height: number): string {
  const [kind = "", ...rest] = fileId.split("-");
  const random = makeRandom(fileId);
  function draw(): string {
    if (kind === "person") return person(random);
    return kind === "logo" ? logo(rest.join(" ")) : thing(rest[0] ?? "", random);
  }
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 100 100" ` +
    `preserveAspectRatio="xMidYMid slice">${draw()}</svg>`
  );
}

type Random = <Item>(items: readonly [Item, ...Item[]]) => Item;

/** Picks by the file's name, so that a picture looks the same every time. */
function makeRandom(seed: string): Random {
  let state = 7;
  for (const letter of seed) state = (state * 31 + letter.charCodeAt(0)) % 2_147_483_647;
  return (items) => {
    state = (state * 48_271) % 2_147_483_647;
    return items[state % items.length] ?? items[0];
  };
}

const page = (from: string, to: string) =>
  `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>` +
  `</linearGradient></defs><rect x="-100" y="-100" width="300" height="300" fill="url(#g)"/>`;

function person(random: Random): string {
  const background = random(["#c9dcec", "#d8e6d1", "#efe0c8", "#e2d7ec", "#d5e5e4"]);
  const skin = random(["#f1c9a5", "#d9a17a", "#a8714b", "#7a4b30", "#e8b891"]);
  const hair = random(["#2b211c", "#5a3a22", "#8c5a2e", "#3d3d42", "#b98a4b"]);
  const shirt = random(["#34658c", "#3f7d62", "#b2583f", "#5b5687", "#d28b2d"]);
  const isLong = random([true, false]);
  return (
    page(background, "#f4f1ec") +
    (isLong ? `<path d="M27 44c0-32 46-32 46 0v30H27z" fill="${hair}"/>` : "") +
    `<path d="M14 104c0-26 16-34 36-34s36 8 36 34z" fill="${shirt}"/>` +
    `<path d="M41 58h18v14q-9 9-18 0z" fill="${skin}"/><ellipse cx="50" cy="45" rx="17" ry="20" fill="${skin}"/>` +
    `<path d="M32 43c-2-24 14-24 18-24s20 0 18 24c-4-10-8-13-18-13s-14 3-18 13z" fill="${hair}"/>` +
    `<path d="M43 54q7 6 14 0" stroke="#6b3a2a" stroke-width="1.6" fill="none" stroke-linecap="round"/>` +
    `<circle cx="43.500" cy="45" r="1.700" fill="#2a2a2a"/><circle cx="56.500" cy="45" r="1.700" fill="#2a2a2a"/>`
  );
}

function logo(name: string): string {
  const letter = (name[0] ?? "o").toUpperCase();
  return (
    page(name.startsWith("t") ? "#14566e" : "#3f6f4e", name.startsWith("t") ? "#0d3a52" : "#2a5238") +
    `<path d="M10 72q13-12 27 0t27 0 27 0v30H10z" fill="#fff" opacity=".25"/>` +
    `<text x="50" y="63" font-family="sans-serif" font-size="46" font-weight="700" fill="#fff" text-anchor="middle">` +
    `${letter}</text>`
  );
}

const METAL = "#7b8b97";
const DARK = "#3c4a55";

const motifs: Record<string, string> = {
  pump:
    `<rect x="18" y="70" width="64" height="7" rx="2" fill="${DARK}"/><circle cx="38" cy="52" r="19" fill="${METAL}"/>` +
    `<circle cx="38" cy="52" r="8" fill="${DARK}"/><rect x="54" y="40" width="28" height="24" rx="4" fill="#2f7aa8"/>` +
    `<rect x="32" y="20" width="12" height="16" fill="${METAL}"/><path d="M60 44v16M66 44v16M72 44v16" stroke="#fff" opacity=".5"/>`,
  boiler:
    `<rect x="28" y="22" width="44" height="58" rx="9" fill="#c9553d"/><circle cx="50" cy="40" r="9" fill="#fff"/>` +
    `<path d="M50 40l5-5" stroke="${DARK}" stroke-width="2"/><rect x="38" y="58" width="24" height="14" rx="3" fill="${DARK}"/>` +
    `<path d="M42 22V10M58 22V12" stroke="${METAL}" stroke-width="6"/>`,
  fan:
    `<rect x="20" y="20" width="60" height="60" rx="8" fill="#dfe6ea"/><circle cx="50" cy="50" r="25" fill="${METAL}"/>` +
    `<path d="M50 50c-4-20 14-24 16-16s-8 12-16 16zM50 50c19-7 27 9 20 14s-15-4-20-14zM50 50c-15 13-29 2-25-6s16-2 25 6z" fill="#fff"/>`,
  room:
    `<rect x="0" y="66" width="100" height="34" fill="#b58b61"/><rect x="14" y="48" width="60" height="24" rx="4" fill="#fff"/>` +
    `<rect x="14" y="58" width="60" height="18" fill="#4f86a8"/><rect x="18" y="42" width="22" height="12" rx="4" fill="#f4ead9"/>` +
    `<rect x="62" y="14" width="24" height="26" fill="#9fcbe4"/><path d="M74 14v26M62 27h24" stroke="#fff" stroke-width="2"/>`,
  building:
    `<rect x="18" y="30" width="34" height="60" fill="#8a98a5"/><rect x="52" y="46" width="32" height="44" fill="#c8a27c"/>` +
    `<path d="M24 38h6M36 38h6M24 50h6M36 50h6M24 62h6M36 62h6M58 56h6M70 56h6M58 68h6M70 68h6" stroke="#fff" stroke-width="6"/>` +
    `<rect x="0" y="88" width="100" height="12" fill="#6d8a5c"/>`,
  conveyor:
    `<rect x="8" y="54" width="84" height="12" rx="6" fill="${DARK}"/><path d="M20 66v18M80 66v18" stroke="${METAL}" stroke-width="6"/>` +
    `<rect x="20" y="36" width="18" height="18" fill="#c58a4a"/><rect x="54" y="32" width="22" height="22" fill="#d29b5c"/>` +
    `<path d="M29 36v18M65 32v22" stroke="#fff" opacity=".5" stroke-width="3"/>`,
  lift:
    `<rect x="24" y="14" width="52" height="72" fill="${METAL}"/><rect x="30" y="22" width="19" height="64" fill="#dbe3e8"/>` +
    `<rect x="51" y="22" width="19" height="64" fill="#dbe3e8"/><circle cx="83" cy="50" r="3" fill="#e0a030"/>`,
  tool: `<path d="M30 78l28-30a14 14 0 0 1 16-20l-8 9 7 7 9-8a14 14 0 0 1-19 17L36 84a4 4 0 0 1-6-6z" fill="${DARK}"/>`,
  part:
    `<circle cx="50" cy="50" r="26" fill="none" stroke="${METAL}" stroke-width="14"/>` +
    `<circle cx="50" cy="50" r="33" fill="none" stroke="${DARK}" stroke-width="4" stroke-dasharray="7 6"/>`,
  leak:
    `<rect x="0" y="24" width="100" height="16" fill="${METAL}"/><rect x="42" y="20" width="16" height="24" fill="${DARK}"/>` +
    `<path d="M50 50c8 12 10 16 10 20a10 10 0 0 1-20 0c0-4 2-8 10-20z" fill="#3b8fc4"/>` +
    `<ellipse cx="50" cy="90" rx="34" ry="5" fill="#3b8fc4" opacity=".5"/>`,
  truck:
    `<rect x="14" y="34" width="46" height="34" fill="#d9a13b"/><path d="M60 44h16l10 12v12H60z" fill="#2f6d8f"/>` +
    `<circle cx="30" cy="72" r="8" fill="${DARK}"/><circle cx="72" cy="72" r="8" fill="${DARK}"/>`,
};

function thing(name: string, random: Random): string {
  return (
    random([page("#e8eef2", "#c9d6de"), page("#f1ebe1", "#dccfbb"), page("#e6efe6", "#c5d8c8")]) +
    (motifs[name] ?? motifs.tool)
  );
}
