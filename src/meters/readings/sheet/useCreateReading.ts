import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IMeterReadingInput } from "#/data/schema.generated";
import { MeterReadingDetailsQueryDocument } from "#/meters/readings/details/MeterReadingDetailsQuery.generated";
import { MeterReadingHistoryQueryDocument } from "#/meters/readings/history/MeterReadingHistoryQuery.generated";
import {
  CreateMeterReadingDocument,
  type ICreateMeterReadingMutation,
} from "#/meters/readings/sheet/CreateMeterReading.generated";
import { EditMeterReadingDocument } from "#/meters/readings/sheet/EditMeterReading.generated";
import { updateCachedHistory } from "#/meters/readings/updateCachedHistory";

async function findAlike({ meterId, value }: IMeterReadingInput, errand: Errand) {
  const { meter } = await errand.query(MeterReadingHistoryQueryDocument, {
    id: meterId ?? 0,
    pagination: { limit: ZL_PAGINATION_LIMIT.VERY_SMALL },
  });
  const readings = meter?.rawReadings?.data ?? [];
  return readings.filter((reading) => reading.value === value).map(({ id }) => ({ id: Number(id) }));
}

/** Gives the function that records a draft's reading, once. */
export function useCreateReading(draft: SendableDraft) {
  const [editMeterReading] = useZLMutation(EditMeterReadingDocument);
  const [createMeterReading] = useZLMutation(CreateMeterReadingDocument, {
    update: (cache, { data }) => updateCachedHistory(cache, data?.createMeterReading?.meterReading),
  });

  return (meterReading: IMeterReadingInput): Promise<{ data?: ICreateMeterReadingMutation }> =>
    createOnce(draft, meterReading, {
      findAlike,
      getCreator: async ({ id }, errand) =>
        (await errand.query(MeterReadingDetailsQueryDocument, { id })).meterReading?.creator,
      send: () => createMeterReading({ variables: { input: { meterReading } } }),
      async edit({ id: meterReadingId }, { value, attachments }) {
        const { data } = await editMeterReading({
          variables: { input: { meterReadingId, meterReading: { value, attachments } } },
        });
        return data?.editMeterReading;
      },
      toAnswer: (createMeterReading) => ({ data: { createMeterReading } }),
    });
}
