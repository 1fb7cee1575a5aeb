import { useMemo, useRef, useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { sendInTurn, whenAnswered } from "#/data/graphql/late/sendInTurn";
import { refetchShown } from "#/data/graphql/refetchShown";
import type { MutationFailure, MutationRun } from "#/data/graphql/runSingleMutation";
import { type IFormRowInput, IFormRowType } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { getOtherForms } from "#/data/store/otherForm";
import { useTranslation } from "#/i18n/i18n";
import type { AlertButton } from "#/platform/controls/showAlert";
import { type Editing, SavingState } from "#/procedures/editor/editorProps";
import {
  type PendingChanges,
  type PendingEntry,
  type Move,
  type SectionValues,
  getMoveIndex,
  hasUnsaved,
  mergeEntry,
  toChangedRow,
  toSavedItems,
  withMove,
  withPending,
} from "#/procedures/editor/hosts/pendingChanges";
import { findOptionsError, isItemUploading } from "#/procedures/editor/itemRules";
import { MAX_FIELDS_PERMITTED, getProcedureFieldsCount } from "#/procedures/editor/fieldLimit";
import type { SavedRow } from "#/procedures/shared/formItems";
import { hasFixedChoices } from "#/procedures/shared/kinds";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { useDraft } from "#/ui/entities/useDraft";
import { askAboutDraft } from "#/ui/feedback/askAboutDraft";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

interface Saved {
  title: string;
  description?: { text?: string | null } | null;
  rows: readonly SavedRow[];
}

interface Host {
  /** Of what the service hasn't got. */
  draftId: string;
  titleSavedText: string;
  /** Title and description aren't saved either while there are too many fields. */
  limitsTexts?: boolean;
  /** The host's own reason why a field's changes can't be sent. */
  findError?: (changes: Partial<FormItem>) => string | undefined;
  saveRow: (input: {
    row: IFormRowInput;
    index?: number;
  }) => Promise<MutationRun<{ row?: { id: number } | null }>>;
  /** As the service has it by now. */
  load: () => Promise<Saved | null | undefined>;
  moveRow: (input: { row: { id: number }; index: number }) => Promise<MutationRun<unknown>>;
  removeRow: (rowId: number) => Promise<MutationRun<unknown>>;
  saveText: (text: { title?: string; description?: string }) => Promise<MutationRun<unknown>>;
}

/** `base`: what the person has seen, where others have changed the same text meanwhile. */
type SectionRun = MutationRun<unknown> & { base?: SectionValues };

const { NONE, SAVING, ERROR } = SavingState;

const toFailure = (error: unknown): MutationRun<never> => ({
  success: false,
  errorMessage: logErrorAndGetMessage(error),
  errors: [],
});

const isText = (id: string) => id === "title" || id === "description";

const getTexts = ({ title, description }: Saved) => ({ title, description: description?.text ?? "" });

/** The row of a new field, if a save has made it and the answer hasn't come: the next would make another. */
const findArrived = (
  rows: readonly SavedRow[],
  localIds: PendingChanges["localIds"],
  { sent, rowIds }: Partial<PendingEntry> = {},
): number | undefined =>
  rowIds &&
  rows.find(
    ({ id, type, label }) =>
      type === sent?.type && label.trim() === sent.label?.trim() && !rowIds.includes(id) && !localIds[id],
  )?.id;

/** Editing of a stored procedure: each section is sent by itself, and only what isn't saved yet is kept here. */
export function useLiveEditing(saved: Saved, host: Host) {
  const { t } = useTranslation();
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const {
    form: draft,
    onChangeForm,
    sendDraft,
  } = useDraft(getOtherForms<PendingChanges>(), host.draftId, {
    // Whoever closes the editor means to save.
    outlivesForm: true,
    onUnfinished: offerDraft,
  });
  const [pending, setPending] = useState<PendingChanges>({
    entries: {},
    newItems: [],
    localIds: draft.localIds ?? {},
    moves: [],
  });
  // What `pending` will be at the next render: an answer, or a save right after a change, needs it before.
  const latest = useRef(pending);
  const tellFailure = useTellFailure(setBanner);
  // The last answer may come when somebody else's drafts lie in the store.
  const [isSignedIn] = useState(watchSession);

  // Items that aren't changed keep their identity, so that typing redraws one of them, not hundreds.
  const savedItems = useMemo(
    () => toSavedItems(pending.moves.reduce<readonly SavedRow[]>(withMove, saved.rows), pending.localIds),
    [saved.rows, pending.localIds, pending.moves],
  );
  const texts = getTexts(saved);
  // The row of a new field may come with another answer before its own does, if ever: it would stand there twice.
  const arrivedIds = pending.newItems.map(({ localId }) =>
    findArrived(saved.rows, pending.localIds, pending.entries[localId]),
  );
  const savedForm = { ...texts, formItems: savedItems.filter(({ id }) => !id || !arrivedIds.includes(id)) };
  const form = withPending(pending, savedForm);
  const fieldsCount = getProcedureFieldsCount(form.formItems);

  function update(changes: Partial<PendingChanges>) {
    latest.current = { ...latest.current, ...changes };
    setPending(latest.current);
    // Until the answer comes, the service may have what was sent: then even what is changed back isn't saved.
    const isUnanswered = Object.values(latest.current.entries).some((entry) => entry?.sent);
    const isKept = isUnanswered || hasUnsaved(latest.current, savedForm);
    if (isSignedIn()) onChangeForm(isKept ? latest.current : null);
  }

  const getEntry = (id: string) => latest.current.entries[id];
  const setEntry = (id: string, entry?: PendingEntry) =>
    update({ entries: { ...latest.current.entries, [id]: entry } });
  function refuse(id: string, errorMessage: string, savingState = ERROR): void {
    setEntry(id, { ...getEntry(id), savingState, error: errorMessage });
    // The section shows it, unless its author has left. A field that was merely added is no loss.
    if (hasUnsaved(latest.current, savedForm)) tellFailure({ errorMessage }, () => {});
  }
  const getErrors = (ids: string[]) => ids.flatMap((id) => getEntry(id)?.error ?? []);

  /** What has failed elsewhere may be out of sight: then only the banner tells its author. */
  const settle = useMemoizedCallback((id: string, news?: BannerRecord): void => {
    setEntry(id);
    // A field that has no name yet says so itself.
    const named = form.formItems.filter(({ label }) => label.trim());
    const [error] = getErrors(["title", "description", ...named.map(({ localId }) => localId)]);
    setBanner(error === undefined ? (news ?? null) : BannerContainer.makeError(error));
  });

  const findNew = (id: string) => latest.current.newItems.findIndex(({ localId }) => localId === id);
  const dropNew = (id: string) =>
    update({ newItems: latest.current.newItems.filter(({ localId }) => localId !== id) });

  const findSaved = (id: string) => savedItems.find(({ localId }) => localId === id);

  function getRowId(id: string): number | undefined {
    const added = Object.entries(latest.current.localIds).find(([, localId]) => localId === id);
    return added ? Number(added[0]) : findSaved(id)?.id;
  }

  /** `id` is the section that can't be saved for that. */
  function refusesTooMany(count: number, id?: string): boolean {
    if (count <= MAX_FIELDS_PERMITTED) return false;
    const error = t("procedures-form::errors.maxFieldCount", { maxFieldCount: MAX_FIELDS_PERMITTED });
    setBanner(BannerContainer.makeError(error));
    if (id) refuse(id, error);
    return true;
  }

  function fail(failure: MutationFailure<unknown> & { buttons?: AlertButton[] }, id = ""): void {
    // Closing the editor tries a section again, and tells what fails then.
    const showOnly = () => setBanner(BannerContainer.makeError(failure.errorMessage));
    tellFailure(failure, id ? showOnly : undefined);
    // The service may have done it all the same. A new field finds that out when it is saved again.
    if (failure.isUnanswered && findNew(id) < 0) void refetchShown();
  }

  /** From now on, it may arrive. */
  function noteSent(id: string, sent: Pick<PendingEntry, "sent" | "rowIds">): void {
    const entry = getEntry(id);
    if (entry) setEntry(id, { ...entry, ...sent });
  }

  async function send(id: string, entry: PendingEntry, request: Promise<SectionRun>, success: BannerRecord) {
    setEntry(id, { ...entry, savingState: SAVING, error: undefined });
    const run = await sendDraft(request);
    const now = getEntry(id);
    if (now?.changes !== entry.changes) {
      // What was changed while it was being saved differs from what the service has now, not from what it had before.
      if (run.success && now?.changes) setEntry(id, { ...now, base: { ...now.base, ...entry.changes } });
    } else if (run.success) {
      settle(id, success);
    } else {
      // What was refused, or never left, can't have arrived. An earlier save may have.
      const { base = entry.base, errorMessage: error } = run;
      setEntry(id, { ...(run.isUnanswered ? now : entry), base, savingState: ERROR, error });
      // Whoever has closed the editor has no other button that keeps theirs.
      const replace = {
        text: t("actions.replace"),
        style: "destructive" as const,
        onPress: () => inTurn(id, () => saveSection(id)),
      };
      const buttons = run.base && [{ text: t("actions.cancel"), style: "cancel" as const }, replace];
      fail({ ...run, buttons }, id);
    }
  }

  /**
   * A section's requests follow each other: the last name is the one that stays, and a new field gets its row id before it
   * is saved again, which would otherwise make a second row. That holds for an editor that was closed and opened again, too.
   */
  function inTurn(id: string, act: () => Promise<void>): void {
    void sendInTurn(`${host.draftId}/${id}`, async ({ after }) => {
      await after;
      await act();
    });
  }

  function findError(id: string, changes: Partial<FormItem>): string | undefined {
    if (changes.label?.trim() === "") return t("procedures-form::errors.fieldName");
    return findOptionsError(t, { ...findSaved(id), ...changes }) ?? host.findError?.(changes);
  }

  /**
   * Sends what is left of the changes on top of what others have made of the section. Texts can't be merged: their author
   * sees what others have written first, and only the next save goes over it.
   */
  async function saveMerged(
    id: string,
    entry: PendingEntry,
    save: (changes: SectionValues) => Promise<SectionRun>,
  ): Promise<SectionRun> {
    const stored = await host.load();
    const rowId = getRowId(id);
    const row = stored?.rows.find((other) => other.id === rowId);
    const { base = {}, sent = {}, changes = {} } = entry;
    const theirs = { ...(stored && getTexts(stored)), ...(row && { label: row.label }) };
    const overtaken = findOvertaken<SectionValues>(`${host.draftId}/${id}`, base, [sent, changes], theirs);
    if (overtaken) {
      const { title, message: errorMessage } = overtaken.error;
      return { success: false, title, errorMessage, errors: [], base: overtaken.base };
    }
    noteSent(id, { sent: changes });
    const { type } = changes;
    return save(mergeEntry(entry, type && hasFixedChoices(type) ? undefined : (row?.choices ?? undefined)));
  }

  /** From now on, the new field is a stored one. */
  function adopt(id: string, rowId: number): void {
    update({ localIds: { ...latest.current.localIds, [rowId]: id } });
    dropNew(id);
  }

  /** What the service has by now: perhaps also the new field, if the answer to its saving was lost. */
  async function loadRows(id: string, entry: PendingEntry) {
    const { rows } = (await host.load()) ?? saved;
    const arrived = findArrived(rows, latest.current.localIds, entry);
    if (arrived !== undefined) adopt(id, arrived);
    return rows;
  }

  async function saveField(id: string, entry: PendingEntry) {
    if (refusesTooMany(fieldsCount, id)) return;
    const { changes = {} } = entry;
    const error = findError(id, changes);
    if (error) return refuse(id, error);

    const place = findNew(id);
    // Somebody else has removed the field: sent without a row id, it would be added anew.
    if (place < 0 && getRowId(id) === undefined) return cancel(id);
    const edit = () =>
      saveMerged(id, entry, (merged) => host.saveRow({ row: { ...toChangedRow(merged), id: getRowId(id) } }));
    async function create() {
      const rows = await loadRows(id, entry);
      if (getRowId(id) !== undefined) return edit();
      noteSent(id, { sent: changes, rowIds: rows.map((row) => row.id) });
      // Below what others have added meanwhile: among older rows, it would come before the person's own last one.
      const run = await host.saveRow({ row: toChangedRow(changes), index: rows.length + place });
      if (run.success && run.data.row) adopt(id, run.data.row.id);
      return run;
    }
    const request = (place < 0 ? edit() : create()).catch(toFailure);
    await send(id, entry, request, BannerContainer.makeSuccess(t("procedures-form::toast.fieldSaved")));
  }

  async function saveText(id: "title" | "description", entry: PendingEntry) {
    if (host.limitsTexts && refusesTooMany(fieldsCount, id)) return;
    if (entry.changes?.title?.trim() === "") return refuse(id, t("errors.name"));
    const message = id === "title" ? host.titleSavedText : t("procedures-form::toast.descriptionSaved");
    const request = saveMerged(id, entry, host.saveText).catch(toFailure);
    await send(id, entry, request, BannerContainer.makeSuccess(message));
  }

  /** At its turn, on top of what the screen shows by then. */
  const saveSection = useMemoizedCallback(async (id: string): Promise<void> => {
    const entry = getEntry(id);
    if (!entry?.changes) return;
    const isChangedBack = Object.keys(mergeEntry(entry)).length === 0;
    if (isChangedBack) settle(id);
    else await (isText(id) ? saveText(id, entry) : saveField(id, entry));
  });

  function change(id: string, changes: SectionValues, shown: SectionValues = {}) {
    const old = getEntry(id);
    const begun = Object.entries(shown).filter(([field]) => field in changes);
    setEntry(id, {
      ...old,
      changes: { ...(old?.changes ?? old?.sent), ...changes },
      base: { ...Object.fromEntries(begun), ...old?.base },
      savingState: NONE,
      error: undefined,
    });
  }

  function cancel(id: string) {
    // The service may have a new field whose saving got no answer: then its author sees it again.
    if (findNew(id) >= 0 && getEntry(id)?.sent) void refetchShown();
    settle(id);
    dropNew(id);
  }

  async function remove(id: string) {
    const { sent, rowIds } = getEntry(id) ?? {};
    if (getRowId(id) === undefined && !rowIds) return cancel(id);
    const entry = { sent, rowIds, savingState: SAVING };
    async function archive() {
      if (getRowId(id) === undefined) await loadRows(id, entry);
      const rowId = getRowId(id);
      if (rowId !== undefined) {
        const run = await host.removeRow(rowId);
        // An earlier try may have removed it, or somebody else.
        if (run.success || (await host.load())?.rows.some((row) => row.id === rowId)) return run;
      }
      dropNew(id);
      return { success: true, data: {} } as const;
    }
    await send(id, entry, archive().catch(toFailure), {
      type: "INFO",
      message: t("procedures-form::toast.fieldRemoved"),
      autoCloseDelay: 1500,
    });
  }

  async function sendMove(move: Move) {
    const run = await host.load().then((stored) => {
      const index = getMoveIndex((stored ?? saved).rows, move);
      return host.moveRow({ row: { id: move.id }, index });
    }, toFailure);
    update({ moves: latest.current.moves.filter((other) => other !== move) });
    if (!run.success) fail(run);
  }

  function move(items: readonly FormItem[], to: number) {
    const id = items[to]?.id;
    if (id === undefined) return;
    // Fields that aren't saved yet stand below the rows, and the service knows no place among them.
    const moved = { id, below: items.slice(to + 1).flatMap((item) => item.id ?? []) };
    update({ moves: [...latest.current.moves, moved] });
    inTurn("moves", () => sendMove(moved));
  }

  const resume = useMemoizedCallback(() => {
    update({ ...draft, moves: [] });
    const refreshed = host.load().catch(() => {});
    for (const [id, entry] of Object.entries(latest.current.entries)) {
      if (entry && !entry.changes) inTurn(id, () => refreshed.then(() => remove(id)));
      if (!entry?.changes) continue;
      const isBrokenOff = isItemUploading(entry.changes);
      change(id, isBrokenOff ? { attachmentProgress: null } : {});
      // Only its author can say whether the field does without the picture.
      if (isBrokenOff) refuse(id, t("attachments::errors.imageCouldNotBeUploaded"), NONE);
      else inTurn(id, () => refreshed.then(() => saveSection(id)));
    }
  });

  function offerDraft(startOver: () => void): void {
    if (hasUnsaved({ ...pending, ...draft }, savedForm)) askAboutDraft(startOver, { onContinue: resume });
    else startOver();
  }

  const editing: Editing & { form: FormTemplateForm } = {
    form,
    formSavingState: pending.entries,
    onTitleChange: (text) => change("title", { title: text }, texts),
    onDescriptionChange: (text) => change("description", { description: text }, texts),
    onItemAdd(item) {
      if (item.type !== IFormRowType.Header && refusesTooMany(fieldsCount + 1)) return;
      update({ newItems: [...latest.current.newItems, item] });
      setEntry(item.localId, { changes: item, savingState: NONE });
    },
    onItemChange: (id, changes) => change(id, changes, findSaved(id)),
    onItemSave(id) {
      if (getEntry(id)?.savingState === SAVING) return;
      inTurn(id, () => saveSection(id));
    },
    onItemCancel: cancel,
    // Until its end, an editor that is opened again leaves the draft to this one.
    onItemUpload: (upload) => void sendDraft(upload.then(() => ({ success: false }))),
    onItemRemove: (id) => inTurn(id, () => remove(id)),
    onItemMove: move,
  };

  /**
   * For whoever is done: what had failed by then is tried once more, except what only its author can decide. Gives what is
   * wrong after that, once all requests have been answered.
   */
  async function finishEditing() {
    for (const [id, entry] of Object.entries(latest.current.entries))
      if (entry?.savingState === ERROR) inTurn(id, () => (entry.changes ? saveSection(id) : remove(id)));
    await whenAnswered(`${host.draftId}/`);
    return {
      ofTexts: getErrors(["title", "description"]),
      ofFields: getErrors(form.formItems.map(({ localId }) => localId)),
    };
  }

  /** What isn't tried again: a picture is missing. */
  const undecided = Object.values(pending.entries).flatMap(
    (entry) => (entry?.savingState === NONE && entry.error) || [],
  );

  return { banner, editing, finishEditing, undecided };
}
