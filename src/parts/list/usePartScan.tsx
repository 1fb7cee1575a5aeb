import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { getCreatePart, getPartListPicker } from "#/layouts/parts";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PickedPart } from "#/layouts/props/entities";
import { getBarcodeSearch } from "#/layouts/viewers";
import { EditPartDocument } from "#/parts/form/EditPart.generated";
import { BarcodeParentSheet } from "#/parts/shared/codes/BarcodeParentSheet";
import { TopLevelPartNotFound } from "#/parts/shared/codes/TopLevelPartNotFound";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";

/** Gives the function that opens the scanner. A code that nothing carries can go to a new part or to one that exists. */
export function usePartScan(componentId: string, showBanner: (banner: BannerRecord) => void): () => void {
  const { t, i18n } = useTranslation();
  const { parts: may } = useOrganizationPermissions();
  const [editPart] = useZLMutation(EditPartDocument);

  async function attach(partId: number, barcode: string) {
    const pending = editPart({ variables: { input: { partId, part: { barcode } } } });
    const run = await runSingleMutation("PartListContainer", "editPart", pending);
    if (run.success) showBanner(BannerContainer.makeSuccess(t("parts-list::barcodeSuccess")));
    else showMutationFailure(run);
  }

  const confirm = ({ id, name }: PickedPart, barcode: string) =>
    showAlert(
      t("titles.confirm"),
      t("parts-list::confirmAttachBarcode", { part: quoteString2(i18n, name) }),
      [
        { text: t("actions.cancel"), style: "cancel" },
        { text: t("attachments::actions.attach"), onPress: () => void attach(id, barcode) },
      ],
    );

  function renderSheet(sheet: BarcodeSheetArguments) {
    if (sheet.barcodeParent) return <BarcodeParentSheet {...sheet} componentId={componentId} />;
    const barcode = sheet.codeData;
    const open = (layout: ComponentLayout) =>
      void sheet.dismissScanner().then(() => navigation.push(componentId, layout));
    const pickPart = () =>
      open(
        getPartListPicker({
          singleOnly: true,
          pickedValues: [],
          canScanBarcode: false,
          onPick: ([part], closed) => void closed.then(() => part && confirm(part, barcode)),
        }),
      );
    return (
      <TopLevelPartNotFound
        codeData={barcode}
        onCreate={may?.create ? () => open(getCreatePart(undefined, { barcode })) : undefined}
        onAttach={may?.edit ? pickPart : undefined}
      />
    );
  }

  return () => void navigation.showModal(getBarcodeSearch({ renderSheet }));
}
