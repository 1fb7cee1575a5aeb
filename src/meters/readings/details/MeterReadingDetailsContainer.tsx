import { useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { formatMeasure } from "#/meters/formatMeasure";
import { ArchiveMeterReadingDocument } from "#/meters/readings/details/ArchiveMeterReading.generated";
import type { IMeterReadingDetailsQuery } from "#/meters/readings/details/MeterReadingDetailsQuery.generated";
import { MeterReadingDetailsBody } from "#/meters/readings/details/MeterReadingDetailsBody";
import type { IMeterReadingDetailsFragment } from "#/meters/readings/MeterReadingDetailsFragment.generated";
import { MeterReadingEditSheetContainer } from "#/meters/readings/sheet/MeterReadingEditSheetContainer";
import { updateCachedHistory } from "#/meters/readings/updateCachedHistory";
import { navigation } from "#/platform/navigation/navigation";
import type { MergedQuery } from "#/ui/entities/useMergedDraft";
import { DetailsOptions } from "#/ui/entities/DetailsOptions";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { OnceShown } from "#/ui/sheets/OnceShown";

interface Props {
  componentId: string;
  meterReading: IMeterReadingDetailsFragment;
  onRefetch: Required<MergedQuery<IMeterReadingDetailsQuery>>["refetch"];
}

export function MeterReadingDetailsContainer({ componentId, meterReading, onRefetch }: Props) {
  const { t, labels } = useTexts();
  const [showEdit, setShowEdit] = useState(false);
  const { id, value, meter, archivedAt, canEdit, canArchive } = meterReading;
  const [archiveMeterReading] = useZLMutation(ArchiveMeterReadingDocument, {
    update: (cache, { data }) => updateCachedHistory(cache, data?.archiveMeterReading?.meterReading),
  });
  const archiveAction = useArchiveAction({ name: formatMeasure(value, meter?.unit), archivedAt }, (archive) =>
    runSingleMutation(archiveMeterReading({ variables: { meterReadingId: id, archive } })),
  );

  return (
    <>
      <DetailsOptions
        componentId={componentId}
        options={[
          canEdit && { text: t("meters::editMeterReading", labels), onPress: () => setShowEdit(true) },
          canArchive && {
            ...archiveAction,
            text: t("meters::verbMeterReading", { ...labels, verb: archiveAction.text }),
          },
        ]}
      />
      <MeterReadingDetailsBody
        meterReading={meterReading}
        onGoToWorkOrder={(workOrderId) => void navigation.push(componentId, getWorkOrderDetails(workOrderId))}
      />
      <OnceShown show={showEdit}>
        {() => (
          <MeterReadingEditSheetContainer
            meterReading={meterReading}
            onRefetch={onRefetch}
            show={showEdit}
            onClose={() => setShowEdit(false)}
          />
        )}
      </OnceShown>
    </>
  );
}
