import { isSameDay } from "date-fns";
import type { ReactNode } from "react";
import { getNameAndPlace, type PlacedEntity } from "#/data/pickedEntities";
import { IAutomaticAssignedReason, IWorkOrderPriority, IWorkOrderTimeType } from "#/data/schema.generated";
import { formatCalendarWithTime, formatTime } from "#/i18n/dates";
import { formatFormDueDate } from "#/i18n/dueDates";
import { formatDuration } from "#/i18n/durations";
import { makeInlineList } from "#/i18n/makeInlineList";
import { getFullName } from "#/i18n/names";
import { formatRecurrenceRaw } from "#/i18n/recurrence";
import { getAssetDetails } from "#/layouts/assets";
import { ScreenLink } from "#/messaging/system/ScreenLink";
import {
  counted,
  type ExtraData,
  listTeams,
  listUsers,
  say,
  type Sentences,
  strong,
  type Words,
} from "#/messaging/system/wording";
import { getTimeTypeLabel } from "#/workorders/shared/time/timeTypes";

function getVerb(old: unknown, current: unknown, whenNew: string) {
  if (!old) return whenNew;
  return current ? "changed" : "removed";
}

type Placed = PlacedEntity | null | undefined;

function changeEntity(kind: string, old: Placed, current: Placed) {
  const [oldName, name] = [old, current].map((entity) => entity && strong(getNameAndPlace(entity)));
  return old && current
    ? say`changed the assigned ${kind} from ${oldName} to ${name}`
    : say`${getVerb(old, current, "assigned")} the ${oldName ?? name} ${kind}`;
}

function changeDate(name: string, old: string | undefined, current: string | undefined) {
  const values = current
    ? say`${old && say` from ${strong(old)}`} to ${strong(current)}`
    : old && say` (was ${strong(old)})`;
  return say`${getVerb(old, current, "set")} the ${name}${values}`;
}

/** The sentences for adding to a list and for removing from it. */
function changeList<Data>(
  getItems: (data: Data) => ReactNode[] | undefined,
  getName: (words: Words) => string,
) {
  const make = (verb: string, preposition: string) => (data: Data, words: Words) => {
    const items = getItems(data);
    return items
      ? say`${verb} ${items} ${preposition} the ${getName(words)}${words.ending}`
      : words.serverText;
  };
  return { added: make("added", "to"), removed: make("removed", "from") };
}

const assignees = changeList(
  ({ users }: ExtraData["SystemWorkOrderAssigneesRemovedMessage"]) => listUsers(users),
  () => "assignees",
);
const teams = changeList(
  (data: Pick<ExtraData["SystemWorkOrderTeamsAddedMessage"], "teams">) => listTeams(data.teams ?? []),
  () => "assigned teams",
);
const tags = changeList(
  (data: Pick<ExtraData["SystemWorkOrderTagsAddedMessage"], "tags">) =>
    makeInlineList(data.tags, ({ label }) => strong(label)),
  ({ labels }) => labels.categories,
);
const vendors = changeList(
  (data: Pick<ExtraData["SystemWorkOrderVendorsAddedMessage"], "vendors">) =>
    makeInlineList(data.vendors ?? [], ({ name }) => strong(name)),
  () => "vendors",
);

const HIDDEN_PRIORITY = "{hidden}";

export const workOrderSentences: Sentences = {
  SystemWorkOrderAssigneesRemovedMessage: assignees.removed,
  SystemWorkOrderTeamsAddedMessage: teams.added,
  SystemWorkOrderTeamsRemovedMessage: teams.removed,
  SystemWorkOrderTagsAddedMessage: tags.added,
  SystemWorkOrderTagsRemovedMessage: tags.removed,
  SystemWorkOrderVendorsAddedMessage: vendors.added,
  SystemWorkOrderVendorsRemovedMessage: vendors.removed,

  SystemWorkOrderAssigneesAddedMessage({ users, assignedReason }, words) {
    const { target, word, message } = words;
    const [first] = users;
    switch (assignedReason ?? IAutomaticAssignedReason.Default) {
      case IAutomaticAssignedReason.Default:
        return assignees.added({ users }, words);
      case IAutomaticAssignedReason.Completer:
        return say`completed ${target}.`;
      case IAutomaticAssignedReason.FilledForm:
        return say`filled the ${word("procedure")} and was assigned to ${target}.`;
      case IAutomaticAssignedReason.MarkProgress:
        return say`started to work on ${target}.`;
      case IAutomaticAssignedReason.LoggedTime:
        return first && first.id !== message.author?.id
          ? say`assigned ${getFullName(first)} to ${target} by logging time.`
          : say`logged time and was assigned to ${target}.`;
      default:
        return say`assigned ${counted(users.length, "new user")} to ${target}.`;
    }
  },

  SystemWorkOrderAssetChangedMessage: ({ oldAsset, newAsset }, { word, link }) =>
    say`${changeEntity(word("asset"), oldAsset, newAsset)}${link ? say` on ${link}` : "."}`,

  SystemWorkOrderLocationChangedMessage({ oldLocation, newLocation, asset }, { word, ending }) {
    const cause = oldLocation && newLocation && asset && (
      <ScreenLink getLayout={() => getAssetDetails(asset.id)}>{asset.name}</ScreenLink>
    );
    return say`${changeEntity(word("location"), oldLocation, newLocation)}${cause && say` because ${cause}'s location was updated`}${ending}`;
  },

  SystemWorkOrderDueDateChangedMessage({ oldDueDate, newDueDate }, { localization, ending }) {
    const [old, current] = [oldDueDate, newDueDate].map((due) =>
      due?.date ? { ...due, date: due.date } : undefined,
    );
    const { dateFormatLocale } = localization.userLocalizationInfo;
    if (old && current && old.isFullDay !== current.isFullDay && isSameDay(old.date, current.date))
      return old.isFullDay
        ? say`added a due time (${strong(formatTime(current.date, dateFormatLocale))})${ending}`
        : say`removed the due time (was ${strong(formatTime(old.date, dateFormatLocale))})${ending}`;

    const format = (date: typeof old) => (date ? formatFormDueDate(date, dateFormatLocale) : undefined);
    return say`${changeDate("due date", format(old), format(current))}${ending}`;
  },

  SystemWorkOrderStartDateChangedMessage({ oldStartDate, newStartDate }, { localization, ending }) {
    const format = (date: typeof oldStartDate) =>
      date ? formatCalendarWithTime(date, localization.userLocalizationInfo.dateFormatLocale) : undefined;
    return say`${changeDate("start date", format(oldStartDate), format(newStartDate))}${ending}`;
  },

  SystemWorkOrderFormChangedMessage(
    { oldFormId, newFormId, oldFormTitle, newFormTitle, newFormFieldCount: count },
    { word, link, ending, serverText },
  ) {
    const procedure = word("procedure");
    const workOrder = link ?? `the ${word("workOrder")}`;
    if (newFormId && !oldFormId)
      return say`attached a new ${procedure}: ${strong(newFormTitle)} (${count ?? 0} field${count !== 1 && "s"}) to ${workOrder}.`;
    if (oldFormId && !newFormId)
      return say`removed the ${procedure}: ${strong(oldFormTitle)} from ${workOrder}.`;

    const renamed =
      !!oldFormTitle &&
      !!newFormTitle &&
      oldFormTitle !== newFormTitle &&
      say`renamed the attached ${procedure} from ${strong(oldFormTitle)} to ${strong(newFormTitle)}${link && say` on ${link}`}`;
    if (!count) return renamed ? say`${renamed}.` : serverText;
    return renamed
      ? say`${renamed} and changed the amount of fields to ${strong(count)}${ending}`
      : say`changed the amount of fields on the attached ${procedure} to ${strong(count)}${ending}`;
  },

  SystemWorkOrderPriorityChangedMessage({ oldPriority, newPriority }, { priorityLabels, ending }) {
    const isSet = (priority: typeof oldPriority) => !!priority && priority !== IWorkOrderPriority.None;
    const name = (priority: typeof oldPriority) =>
      priority && priorityLabels[priority] !== HIDDEN_PRIORITY && strong(priorityLabels[priority]);
    const [old, current] = [name(oldPriority), name(newPriority)];
    const verb = getVerb(isSet(oldPriority), isSet(newPriority), "set");
    if (!isSet(newPriority)) return say`${verb} the${old && say` ${old}`} priority${ending}`;
    return say`${verb} the priority${isSet(oldPriority) && old && say` from ${old}`}${current && say` to ${current}`}${ending}`;
  },

  SystemWorkOrderRepeatabilityChangedMessage(
    { oldRepeatability, newRepeatability },
    { i18n, word, ending, serverText },
  ) {
    const [old, current] = [oldRepeatability, newRepeatability].map(
      (rule) => rule && formatRecurrenceRaw(i18n, rule),
    );
    if (old && current)
      return say`changed the repeating schedule from ${strong(old)} to ${strong(current)}${ending}`;
    if (current) return say`set the ${word("workOrder")} to now repeat ${strong(current)}${ending}`;
    if (old) return say`set the ${word("workOrder")} to no longer repeat. (Used to repeat ${old})${ending}`;
    return say`${serverText}${ending}`;
  },

  SystemWorkOrderTitleChangedMessage: ({ oldTitle, newTitle }, { ending }) =>
    say`changed the title from ${strong(oldTitle)} to ${strong(newTitle)}${ending}`,

  SystemWorkOrderDescriptionChangedMessage: ({ oldDescription }, { target }) =>
    say`${oldDescription ? "changed the" : "added a"} description on ${target}.`,

  SystemWorkOrderEmailedMessage({ emails, format }, { link, word, showsInfos }) {
    const count = emails?.length ?? 0;
    const addresses = showsInfos && emails?.map((email) => `\n\t• ${email}`).join("");
    return say`emailed ${link ?? `the ${word("workOrder")}`} as a ${format} to ${strong(`${count} ${count > 1 ? "people" : "person"}`)}.${addresses}`;
  },

  SystemWorkOrderTimeAddedMessage: ({ timeAddedDuration, timeAddedType }, { target }) =>
    say`logged ${formatDuration(timeAddedDuration)} of ${getTimeTypeLabel(timeAddedType ?? IWorkOrderTimeType.Other)} time on ${target}.`,

  SystemPartsChangedMessage({ partsChanged }, { link, word, serverText }) {
    const count = partsChanged.length;
    return link
      ? say`changed ${count} ${word(count > 1 ? "parts" : "part")} attached to ${link}.`
      : serverText;
  },
};
