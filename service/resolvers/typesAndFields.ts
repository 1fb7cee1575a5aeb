import type { IMutationCreateAssetTypeArgs, IMutationCreatePartTypeArgs } from "#/data/schema.generated";
import type { Context } from "../Context";
import type { CustomFieldRow, FieldValue, OrganizationRow, TypeRow } from "../data/rows";
import { mutation } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { created, title } from "../rules/input";

const typesOf =
  (wanted: TypeRow["kind"]) =>
  ({ id }: OrganizationRow, _: unknown, { db }: Context) =>
    db.types
      .of(id)
      .filter(({ kind }) => kind === wanted)
      .toSorted((a, b) => a.label.localeCompare(b.label));

function createType(
  context: Context,
  kind: TypeRow["kind"],
  { input }: IMutationCreateAssetTypeArgs | IMutationCreatePartTypeArgs,
) {
  const label = title(input.type?.label, "label");
  const { id, organizationId } = created(context);
  return { type: context.db.types.write({ id, organizationId, kind, label }) };
}

const customFieldsOf =
  (wanted: CustomFieldRow["kind"]) =>
  ({ id }: OrganizationRow, _: unknown, { db }: Context) =>
    db.customFields.of(id).filter(({ kind }) => kind === wanted);

/** What a thing holds in the organization's own fields. `idName` is what its kind of value calls the field's id. */
export const customValues =
  (idName: "assetFieldId" | "locationFieldId" | "partFieldId" | "vendorFieldId" | "workOrderFieldId") =>
  ({ customFieldValues }: { customFieldValues: readonly FieldValue[] }, _: unknown, { db }: Context) =>
    customFieldValues.flatMap(({ id, fieldId, value }) => {
      const field = db.customFields.get(fieldId);
      return field ? { id, [idName]: fieldId, label: field.label, type: field.type, value } : [];
    });

export const typeAndFieldResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({
    assetTypes: typesOf("ASSET"),
    partTypes: typesOf("PART"),
    assetCustomFields: customFieldsOf("ASSET"),
    locationCustomFields: customFieldsOf("LOCATION"),
    partCustomFields: customFieldsOf("PART"),
    vendorCustomFields: customFieldsOf("VENDOR"),
    workOrderCustomFields: customFieldsOf("WORK_ORDER"),
  }),

  Mutation: fields<unknown>({
    createAssetType: mutation(
      ({ assetTypes }) => assetTypes.create,
      (args: IMutationCreateAssetTypeArgs, context) => createType(context, "ASSET", args),
    ),
    createPartType: mutation(
      ({ partTypes }) => partTypes.create,
      (args: IMutationCreatePartTypeArgs, context) => createType(context, "PART", args),
    ),
  }),
};
