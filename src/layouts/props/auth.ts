import type { IDetailsThumbnailFragment } from "#/data/fragments/DetailsThumbnail.generated";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import type { InviteLinkData } from "#/data/storage/appValues";

/** What a person signs in with. */
export enum CredentialType {
  PHONE = "PHONE",
  EMAIL = "EMAIL",
}

/** A work order as someone without an account may see it. */
export interface WorkOrderSnapshot {
  /** Of the work order itself. */
  id: number;
  title: string;
  status: IWorkOrderStatus;
  /** Its number in the organization. */
  seqId: number;
  creatorName: string;
  thumbnail?: IDetailsThumbnailFragment | null;
  attachments?: IDetailsThumbnailFragment[];
  orgImg?: string | null;
}

export interface TempUser {
  firstName: string;
  lastName: string;
}

interface VerifyCodeProps {
  credential: string;
  type: "PHONE_NUMBER" | "EMAIL";
  codeLength?: number;
  /** Whether the person came to sign in, not to sign up. */
  isJoin?: boolean;
  /** Absent for an unknown person. */
  user?: { firstName?: string | null } | null;
  tempUser?: TempUser;
  code?: string;
}

interface SignUpProps {
  organizationName?: string;
  organizationLogo?: string;
}

export interface AuthScreenProps {
  "auth.carousel": { credential?: string; type?: CredentialType; inviteLinkData?: InviteLinkData };
  "auth.workorder.invite": { inviteLinkData?: InviteLinkData };
  "auth.workorder.preview": { data: WorkOrderSnapshot; organizationName: string };
  "auth.signup.name": SignUpProps;
  "auth.signup.credential": SignUpProps & { form: { name: string } };
  "auth.signup.namecredential": SignUpProps & { form?: { name: string; credential: string } };
  "auth.signin": { type?: CredentialType; credential?: string };
  "auth.verifycode": VerifyCodeProps;
  "auth.verifycodev2": VerifyCodeProps;
  "auth.profile.create": Pick<VerifyCodeProps, "credential" | "type" | "tempUser"> & {
    /** Proof of the credential that was verified. */
    verifiedCredentials: string;
  };
  "auth.saml.signIn": { credential: string; idpId: string };
}
