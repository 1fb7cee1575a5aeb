/*
 * Builds the names that the filter rows and their summaries show, keyed by filter kind. Names of
 * entities come from labels, the rest from translations, two of which take labels for their
 * placeholders.
 */
import type { EntityLabels } from "#/i18n/entityLabels";
import { type I18n, ObjectCount } from "#/i18n/i18n";

interface FilterLabel {
  name: string;
  /** For "3 Teams"; without it only the number is shown. */
  pluralName?: string;
}

/**
 * Passed to t as the count, to get the singular or the plural form of a text.
 */
const { ONE, MULTIPLE } = ObjectCount;

/**
 * Checked with satisfies, so the exact keys survive: looking up a kind without an entry, such as
 * "tag", doesn't compile.
 */
export const getWorkOrderFilterLabels = ({ t }: Pick<I18n, "t">, labels: EntityLabels) =>
  ({
    asset: { name: labels.asset, pluralName: labels.assets },
    part: { name: labels.part, pluralName: labels.parts },
    assignee: { name: t("titles.assignedTo"), pluralName: t("assignee", { count: MULTIPLE }) },
    dueDate: { name: t("workOrders::dueDate") },
    formFlagsFails: { name: t("workOrders::workOrderProcedureFlags", labels) },
    location: { name: labels.location, pluralName: labels.locations },
    priority: { name: t("workOrders::priorityText") },
    requesters: {
      name: t("orgRoles.requester", { count: ONE }),
      pluralName: t("orgRoles.requester", { count: MULTIPLE }),
    },
    status: { name: t("componentLabels.status") },
    team: { name: labels.team, pluralName: labels.teams },
    vendor: { name: labels.vendor, pluralName: labels.vendors },
    workOrderType: { name: t("workOrders::workOrderType", labels) },
  }) satisfies Record<string, FilterLabel>;
