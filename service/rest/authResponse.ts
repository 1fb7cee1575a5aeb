import { currentOrganization, membershipOf } from "../Context";
import type { World } from "../World";
import { permissionsOf } from "../rules/permissions";

interface Options {
  origin: string;
  /** "AUTH" for a plain sign-in, otherwise the onboarding flow to run next. */
  step?: string;
  organizationId?: number | null;
}

/** What every way of signing in answers with. */
export function authResponse(world: World, userId: number, token: string, options: Options) {
  const { db } = world;
  const organizationId = currentOrganization(db, userId, options.organizationId ?? null);
  const user = db.users.get(userId);
  const organization = db.organizations.get(organizationId);
  const membership = membershipOf(db, userId, organizationId);
  const url = (address: string) => (address.startsWith("/") ? options.origin + address : address || null);
  const permissions = permissionsOf(db, membership);
  return {
    step: world.onboarding.firstStep ?? options.step ?? "AUTH",
    token: { key: token },
    user: user && {
      id: user.id,
      firstName: user.firstName,
      lastName: user.lastName,
      email: user.email || null,
      phoneNumber: user.phoneNumber || null,
      img: url(user.img),
      createdAt: user.createdAt,
      authType: user.authType,
      role: membership?.role ?? null,
      permissions: {
        messaging: permissions?.messaging.value ?? "NOT_SET",
        workOrderViewAll: permissions?.workOrderViewAll.value ?? "NOT_SET",
      },
      properties: {
        localizationInformation: { dateFormatLocale: user.dateFormatLocale, locale: user.locale },
        hasVisitedModules: { overview: user.visitedModules.includes("overview") },
      },
    },
    organization: organization
      ? {
          id: organization.id,
          name: organization.name,
          role: membership?.role ?? null,
          img: url(organization.img),
          localizationInformation: {
            currency: { currency: organization.currency },
            dateFormatLocale: organization.dateFormatLocale,
            locale: organization.locale,
            timeZone: organization.timeZone,
          },
          demoMode: { enabled: organization.demoMode },
        }
      : null,
    showSetupAnimation: null,
  };
}
