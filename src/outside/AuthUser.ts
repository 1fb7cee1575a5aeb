/** What the outside services read of the signed-in person's record. */
export interface AuthUser {
  user: {
    id: number;
    createdAt?: string | null;
    firstName?: string | null;
    lastName?: string | null;
    email?: string | null;
    phoneNumber?: string | null;
    intercomUserHash?: string | null;
  };
  organization?: { id: number; name?: string | null; role?: string | null } | null;
}
