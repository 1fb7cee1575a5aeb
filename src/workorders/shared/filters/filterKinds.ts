interface FilterInfo {
  hasAllOption: boolean;
  /** The filter can ask for work orders that have none of it, such as those without an asset. */
  hasNoneOption: boolean;
  /** An example of a choice, which tells its type: 0 for ids, "" for texts. */
  valueType: 0 | "";
}

const ids: FilterInfo = { hasAllOption: true, hasNoneOption: true, valueType: 0 };
const texts: FilterInfo = { ...ids, valueType: "" };
const withoutNone = { hasNoneOption: false };

/** Every kind of filter that is a list of choices. */
export const workOrderFilterInfo = {
  asset: ids,
  assetTypeId: ids,
  assetTypeLabel: texts,
  assignee: ids,
  blueprint: ids,
  creator: ids,
  dueDate: { ...texts, ...withoutNone },
  formFlagsFails: texts,
  location: ids,
  notTag: ids,
  part: ids,
  priority: { ...texts, ...withoutNone },
  requesters: { ...ids, ...withoutNone },
  status: { ...texts, ...withoutNone },
  tag: ids,
  tagLabel: texts,
  team: ids,
  vendor: ids,
  workOrderType: { ...texts, ...withoutNone },
};

export type FilterKind = keyof typeof workOrderFilterInfo;

export const isFilterKind = (key: string): key is FilterKind => Object.hasOwn(workOrderFilterInfo, key);

type Choices = readonly (string | number)[] | undefined;

const isAllFilters = (choices: Choices): boolean => choices?.[0] === "all";
export const isNoneFilters = (choices: Choices): boolean => choices?.[0] === "none";

/** Undefined if the choices let every work order through; an empty list if they ask for those that have none of it. */
function getChosen<Value>(choices: Choices, convert: (choice: string | number) => Value) {
  if (!choices?.length || isAllFilters(choices)) return undefined;
  return isNoneFilters(choices) ? [] : choices.map(convert);
}

/** Other clients store ids as texts too. */
export const getChosenIds = (choices: Choices): number[] | undefined => getChosen(choices, Number);
export const getChosenTexts = (choices: Choices): string[] | undefined => getChosen(choices, String);
