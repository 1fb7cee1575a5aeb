import type { IProfileQuery } from "#/people/profile/data/ProfileQuery.generated";

export type Profile = NonNullable<IProfileQuery["user"]>;
