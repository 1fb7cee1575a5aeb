import { IAuthTypes, IFirstDayOfWeek } from "#/data/schema.generated";
import type { AuthResponse, AuthUser } from "#/data/storage/AuthUser";

/**
 * The record that the signed-in user's query would give. The answer's token stays out of it: the record is kept as a
 * plain value.
 */
export function getAuthUserFromAuthResponse({ user, organization, organizations }: AuthResponse): AuthUser {
  const { permissions, properties } = user;
  return {
    organization: organization ?? null,
    organizations,
    user: {
      __typename: "User",
      authType: IAuthTypes.Normal,
      customizations: { __typename: "UserCustomizations", firstDayOfWeek: IFirstDayOfWeek.Monday },
      ...user,
      img: user.img ?? "",
      permissions: {
        __typename: "EntityPermissions",
        messaging: { __typename: "EntityPermissionData", value: permissions?.messaging },
        workOrderViewAll: { __typename: "EntityPermissionData", value: permissions?.workOrderViewAll },
      },
      activeSession: undefined,
      properties: {
        __typename: "UserProperties",
        localizationInformation: {
          __typename: "UserLocalizationInformation",
          dateFormatLocale: properties?.localizationInformation?.dateFormatLocale,
          locale: properties?.localizationInformation?.locale,
        },
        hasVisitedModules: {
          __typename: "UserPropertyModules",
          overview: properties?.hasVisitedModules?.overview,
        },
      },
    },
  };
}
