import { workstationApiFetch } from "#/data/rest/workstationApiFetch";
import type { AuthResponse } from "#/data/storage/AuthUser";

/** Somebody who may sign in on this device. */
export interface WorkstationUser {
  id: number;
  firstName: string;
  lastName?: string | null;
  email?: string | null;
  phone?: string | null;
  img?: string | null;
  hasPin: boolean;
}

export interface WorkstationUserPage {
  data: WorkstationUser[];
  /** Sent for the next page. */
  cursor: string;
  hasMore: boolean;
  orgName: string;
  orgImg: string | null;
}

interface SigninAnswer {
  success: boolean;
  authenticatedResponse?: AuthResponse | null;
}

/** How a new PIN reaches its owner. */
export enum PinReceptionMethod {
  EMAIL = "EMAIL",
  SMS = "SMS",
}

/** One page of the organization's people; an empty cursor asks for the first. */
export const workstationUsersRequest = (cursor: string): Promise<WorkstationUserPage | null> =>
  workstationApiFetch("/workstation/users", { cursor }, "GET");

/** Fails with the status 401 for a wrong PIN. */
export const workstationSigninRequest = (data: {
  pin: string;
  userId: number;
}): Promise<SigninAnswer | null> => workstationApiFetch("/workstation/signin", data, "POST");

export const workstationSendpinRequest = (data: {
  method: PinReceptionMethod;
  userId: number;
}): Promise<{ success: boolean } | null> => workstationApiFetch("/workstation/sendpin", data, "POST");
