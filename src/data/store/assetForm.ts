import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of an asset holds until it is sent. */
export type AssetForm = Record<string, unknown>;

const slice = createFormSlice<AssetForm>("assetForm", "AssetForm");

export const assetForm = slice.reducer;
export const updateAssetForm = slice.update;
export const useAssetForm = slice.useForm;
