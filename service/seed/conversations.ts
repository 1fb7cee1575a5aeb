import { addMessage } from "../changes/addMessage";
import { markRead } from "../rules/reading";
import type { ConversationRow, TeamRow } from "../data/rows";
import { type Seeder, named } from "./Seeder";

type Line = [person: number, hoursAgo: number, text: string];

interface Sample {
  type: ConversationRow["type"];
  name?: string;
  team?: string;
  people: number[];
  lines: Line[];
  /** A picture with the last line. */
  picture?: string;
}

const samples: Sample[] = [
  {
    type: "GROUP",
    name: "Everybody",
    people: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13],
    lines: [
      [0, 200, "Welcome! This is where everybody of the Tidewater Group can talk."],
      [6, 26, "The fire drill is on Thursday at ten. Please leave the lifts alone."],
    ],
  },
  {
    type: "TEAM",
    team: "Mechanical",
    people: [1, 3, 4, 7],
    lines: [
      [3, 52, "Who took the big torque wrench?"],
      [7, 51, "It is in the boiler house 🔧"],
      [4, 5, "Line 2 runs again."],
    ],
  },
  {
    type: "DM",
    people: [0, 1],
    lines: [
      [0, 30, "Can you take the coolant pump today?"],
      [1, 29, "Yes, right after lunch."],
      [1, 0.7, "This is the old seal."],
    ],
    picture: "part-6",
  },
  {
    type: "GROUP",
    name: "Summer Renovation",
    people: [0, 6, 8, 10],
    lines: [
      [6, 80, "The colours for the first floor: https://docs.tidewater.example/colours"],
      [8, 3, "I like the second one."],
    ],
  },
  { type: "DM", people: [0, 2], lines: [[2, 20, "Thank you for the quick help with room 102!"]] },
  { type: "DM", people: [1, 4], lines: [[4, 49, "/roll 6 = 5"]] },
];

export function seedConversations(seeder: Seeder, teams: ReadonlyMap<string, TeamRow>): void {
  const { db, calendar, organizationId } = seeder;
  for (const { type, name = "", team, people, lines, picture } of samples) {
    const { id, createdAt } = seeder.base(0, 150);
    const last = lines.at(-1)?.[1] ?? 0;
    db.conversations.write({
      id,
      organizationId,
      type,
      name,
      img: "",
      teamId: team === undefined ? null : named(teams, team).id,
      isAllTeam: name === "Everybody",
      participantIds: people.map((person) => seeder.person(person)),
      lastMessageAt: calendar.hours(-last),
      createdAt,
      updatedAt: calendar.hours(-last),
    });
    for (const [index, [person, ago, text]] of lines.entries()) {
      const shown = picture && index === lines.length - 1 ? seeder.picture(picture) : null;
      addMessage(db, {
        organizationId,
        type: shown ? "UserImageMessage" : "UserTextMessage",
        parentType: "CONVERSATION",
        parentId: id,
        authorId: seeder.person(person),
        createdAt: calendar.hours(-ago),
        text,
        attachmentId: shown?.id ?? null,
      });
      // Clients never mark a person's own message as read.
      markRead(db, seeder.person(person), "CONVERSATION", { id, organizationId }, calendar.hours(-ago));
    }
  }
}
