import type { Database } from "../data/Database";
import { addMember, blankOrganization, blankUser } from "../data/newRows";
import type { OrganizationRow, UserRow } from "../data/rows";
import type { Calendar } from "./Calendar";

const EMAIL_HOST = "tidewater.example";

/** First name, last name, role, title in the e-mail address, hourly rate in cents, has a picture. */
const staff = [
  ["Amelia", "Hart", "ADMIN", "admin", 6200, true],
  ["Marco", "Silva", "MEMBER", "member", 4200, true],
  ["Renée", "Dubois", "REQUESTER", "requester", null, true],
  ["Tomás", "Herrera", "MEMBER", "tomas", 4500, true],
  ["Priya", "Nair", "MEMBER", "priya", 4800, true],
  ["Jonas", "Lindqvist", "MEMBER", "jonas", 3900, false],
  ["Grace", "Okafor", "ADMIN", "grace", 5800, true],
  ["Wei", "Zhang", "MEMBER", "wei", 4100, true],
  ["Hannah", "Becker", "MEMBER", "hannah", 3800, false],
  ["Samuel", "Osei", "MEMBER", "samuel", 4000, true],
  ["Lucía", "Fernández-Villanueva", "MEMBER", "lucia", 4300, false],
  ["Oliver", "Bennett", "REQUESTER", "oliver", null, false],
  ["Yuki", "Tanaka", "REQUESTER", "yuki", null, true],
  ["Nadia", "Rahman", "MEMBER", "nadia", 4400, false],
] as const;

/** Was invited and hasn't signed in yet. */
const NEWCOMER = "nadia";
/** Signs in through the company's directory. */
const DIRECTORY_MEMBER = "hannah";

export interface People {
  tidewater: OrganizationRow;
  clinic: OrganizationRow;
  /** Who runs the clinic. */
  doctor: UserRow;
  /** In the order of the list above: first the admin, the member and the requester that people sign in as. */
  staff: UserRow[];
}

const TUTORIALS_OVER = { ONBOARDING: ["*"], OVERVIEW_FIRST_STEPS: ["*"], REOPEN_APP_MODAL: ["*"] };

export function seedPeople(db: Database, calendar: Calendar): People {
  const since = calendar.days(-400);
  const tidewater = db.organizations.write({
    ...blankOrganization(db.nextId(), "Tidewater Group", since),
    img: "/images/logo-tidewater",
    industryId: 5,
    placeholders: { workOrder: "Replace the filter of pump 3", asset: "Boiler 2", location: "Paint shop" },
  });
  const clinic = db.organizations.write({
    ...blankOrganization(db.nextId(), "Lakeside Clinic", since),
    img: "/images/logo-lakeside",
    industryId: 10,
    currency: "EUR",
    dateFormatLocale: "en-GB",
    labels: { workOrder: "Job", workOrders: "Jobs", asset: "Device", assets: "Devices" },
    priorityLabels: { NONE: "", LOW: "{hidden}", MEDIUM: "", HIGH: "Emergency" },
    requiredFields: ["description"],
  });

  const people = staff.map(([firstName, lastName, role, title, hourlyRate, hasPicture], index) => {
    const user = db.users.write({
      ...blankUser(db.nextId(), tidewater.id, calendar.days(index * 9 - 390)),
      firstName,
      lastName,
      email: `${title}@${EMAIL_HOST}`,
      phoneNumber: `+1202555${String(130 + index).padStart(4, "0")}`,
      img: hasPicture ? `/images/person-${title}` : "",
      verifiedEmail: "VERIFIED",
      authType: title === DIRECTORY_MEMBER ? "SAML" : "NORMAL",
      pin: index % 2 === 0 ? "1234" : null,
      hourlyRate,
      lastVisitedAt: title === NEWCOMER ? null : calendar.hours(-1 - index * 7),
      visitedModules: ["overview"],
      onboardingCompleted: true,
      tutorials: TUTORIALS_OVER,
    });
    const membership = addMember(db, tidewater.id, user.id, role, user.createdAt);
    const seenAt = calendar.days(-2);
    db.memberships.update(membership, {
      doneReadAt: seenAt,
      caughtUpAt: seenAt,
      isActive: title !== NEWCOMER,
    });
    return user;
  });

  const doctor = db.users.write({
    ...blankUser(db.nextId(), clinic.id, since),
    firstName: "Ingrid",
    lastName: "Solheim",
    email: "ingrid@lakeside.example",
    phoneNumber: "+12025550190",
    img: "/images/person-ingrid",
    verifiedEmail: "VERIFIED",
    visitedModules: ["overview"],
    onboardingCompleted: true,
    tutorials: TUTORIALS_OVER,
  });
  addMember(db, clinic.id, doctor.id, "ADMIN", since);
  const [admin] = people;
  const second = admin && addMember(db, clinic.id, admin.id, "ADMIN", since);
  if (second) db.memberships.update(second, { caughtUpAt: calendar.days(-1.5) });
  return { tidewater, clinic, doctor, staff: people };
}
