import type { DocumentNode } from "@apollo/client";
import type { IVendorContact } from "#/data/schema.generated";
import type { Assignee, NamedEntity, PickedTeam, PickedVendor, PickerProps } from "#/layouts/props/entities";

interface OfUser {
  userId: number;
}

interface OfTeam {
  teamId: number;
}

interface OfVendor {
  vendorId: number;
}

/** What follows the creation of a team, in this order. */
export type TeamCreationStep = "ADD_MEMBERS" | "ASSIGN_LOCATIONS" | "ASSIGN_ASSETS" | "DETAILS";

export interface TeamStepProps extends OfTeam {
  /** While a team is created: the details screen that the steps are opened on. */
  parentComponentId?: string;
  nextSteps?: TeamCreationStep[];
}

export interface InviteOptions {
  /** Those on open screens are fetched anew before the invitation reports its success. */
  getQueriesToRefetch?: () => DocumentNode[];
  /** In place of the invitation's own word of success. */
  onInviteSuccess?: (users: { id: number }[]) => void;
}

export interface InviteData {
  parentComponentId: string;
  /** The name to start with. */
  userName: string;
  team: NamedEntity;
  /** What has just succeeded. */
  banner?: {
    message: string;
    type: "SUCCESS" | "INFO" | "WARNING" | "ERROR";
    autoCloseDelay?: number;
  } | null;
}

/** A contact of a vendor that is being created has no id yet. */
export type VendorContactDraft = Partial<
  Pick<IVendorContact, "id" | "role" | "color" | "email" | "extension" | "archivedAt">
> & {
  name?: string | null;
  /** Without the extension. */
  phoneNumber?: string | null;
  vendor?: { id: number } | null;
  localId?: string;
  /** Of a new one that was changed after it was sent: the vendor may have it so. */
  earlier?: VendorContactDraft;
  /** Of a stored one that was changed: what the person saw before. */
  base?: VendorContactDraft;
};

type OnSetContacts = (contact: VendorContactDraft, isRemoved?: boolean) => void;
type OnEditContacts = (contact: VendorContactDraft, changes: Partial<VendorContactDraft>) => void;

export interface PeopleScreenProps {
  "screens.assigneepicker": PickerProps<Assignee> & {
    /** The title, also where it is empty. */
    label?: string;
    /** true unless given; so is `includeTeams`. */
    includeUsers?: boolean;
    includeTeams?: boolean;
    allowRequesters?: boolean;
    canInviteMembers?: boolean;
    canClearSelection?: boolean;
    singleOnly?: boolean;
    /** Their teams are listed first. */
    selectedAssetId?: number | null;
    selectedLocationId?: number | null;
  };
  "screens.profile.view": OfUser;
  "screens.profile.edit": OfUser;
  "screens.profile.history": OfUser;
  "screens.profile.activity.history": OfUser & { orgId: number };
  "screens.organization.teamspeople": object;

  "screens.inviteflow.contacts": InviteOptions;
  "screens.inviteflow.add": InviteOptions & { inviteDataToPass?: InviteData };
  "modals.invitelinks": object;

  "screens.team.create": {
    /** Takes the place of opening the new team. */
    onDone?: (team: PickedTeam) => void;
    /** The stack that the new team is opened on. */
    parentComponentId?: string;
    defaultName?: string;
  };
  "screens.team.edit": OfTeam;
  "screens.team.details": OfTeam;
  "screens.team.members.list": OfTeam;
  "screens.team.locations.list": OfTeam;
  "screens.team.assets.list": OfTeam;
  "screens.team.members.add": TeamStepProps;
  "screens.team.locations.manage": TeamStepProps;
  "screens.team.assets.manage": TeamStepProps;

  "screens.vendors": object;
  "screens.vendor.create": { onDone?: (vendor: PickedVendor) => void; defaultName?: string };
  "screens.vendor.edit": OfVendor;
  "screens.vendor.details": OfVendor;
  "screens.vendor.details.parts": OfVendor;
  "screens.vendor.details.assets": OfVendor;
  "screens.vendor.details.locations": OfVendor;
  "screens.vendor.multipicker": PickerProps<PickedVendor> & {
    singleOnly?: boolean;
    canClearSelection?: boolean;
  };
  "screens.contact.details": {
    /** A saved contact; the screen loads it. */
    vendorContactId?: number;
    vendorContact?: VendorContactDraft;
    permissions: { canArchive: boolean; canCreateContacts: boolean; canEdit: boolean };
    /** The two below come from a vendor's form, which saves its contacts itself. */
    onEditContacts?: OnEditContacts;
    onSetContacts?: OnSetContacts;
  };
  "screens.contact.create": { vendorId?: number; onSetContacts?: OnSetContacts };
  "screens.contact.edit": { vendorContact: VendorContactDraft; onEditContacts?: OnEditContacts };
}
