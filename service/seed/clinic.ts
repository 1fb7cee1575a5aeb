import { blankEquipment } from "../data/newRows";
import { newWorkOrder } from "../data/newWorkOrder";
import { Seeder } from "./Seeder";
import type { Calendar } from "./Calendar";
import type { People } from "./people";
import type { Database } from "../data/Database";
import { addMessage } from "../changes/addMessage";

const work = [
  "Check the emergency generator",
  "Replace the lamp of operating theatre 2",
  "Test the nurse call system",
];

/** The second organization of the admin: small, with a few things that they haven't seen yet. */
export function seedClinic(db: Database, calendar: Calendar, { clinic, doctor, staff }: People): void {
  const [admin] = staff;
  if (!admin) return;
  const seeder = new Seeder(db, calendar, clinic.id, [doctor, admin]);
  const location = db.locations.write({
    ...blankEquipment,
    ...seeder.base(0, 90),
    name: "Main Building",
    address: "",
  });
  for (const [index, title] of work.entries()) {
    const { id, createdAt, creatorId } = seeder.base(0, index + 0.3);
    db.workOrders.write(
      newWorkOrder({
        id,
        organizationId: clinic.id,
        seqId: work.length - index,
        title,
        createdAt,
        creatorId,
        priority: index === 0 ? "HIGH" : "NONE",
        assigneeIds: [admin.id],
        locationId: location.id,
        dueDate: { date: calendar.at(index + 1, 0), isFullDay: true },
      }),
    );
  }
  db.organizations.update(clinic, { lastSeqId: work.length });

  const { id, createdAt } = seeder.base(0, 40);
  const lastMessageAt = calendar.hours(-4);
  db.conversations.write({
    id,
    organizationId: clinic.id,
    type: "DM",
    name: "",
    img: "",
    teamId: null,
    isAllTeam: false,
    participantIds: [doctor.id, admin.id],
    lastMessageAt,
    createdAt,
    updatedAt: lastMessageAt,
  });
  const parent = { organizationId: clinic.id, parentType: "CONVERSATION", parentId: id } as const;
  const text = "Is the generator ready for the test on Friday?";
  addMessage(db, { ...parent, type: "UserTextMessage", text, createdAt: lastMessageAt, authorId: doctor.id });
}
