import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import type { Errand } from "#/data/graphql/Errand";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IMeterReadingInput } from "#/data/schema.generated";
import { showNumber } from "#/i18n/numbers";
import { MeterReadingDetailsQueryDocument } from "#/meters/readings/details/MeterReadingDetailsQuery.generated";
import { MeterReadingHistoryQueryDocument } from "#/meters/readings/history/MeterReadingHistoryQuery.generated";
import {
  CreateMeterReadingDocument,
  type ICreateMeterReadingMutation,
} from "#/meters/readings/sheet/CreateMeterReading.generated";
import { EditMeterReadingDocument } from "#/meters/readings/sheet/EditMeterReading.generated";
import { updateCachedHistory } from "#/meters/readings/updateCachedHistory";

async function findNewest({ meterId }: IMeterReadingInput, errand: Errand, limit: number) {
  const { meter } = await errand.query(MeterReadingHistoryQueryDocument, {
    id: meterId ?? 0,
    pagination: { limit },
  });
  return (meter?.rawReadings?.data ?? []).map(({ id, value }) => ({
    id: Number(id),
    value,
    label: showNumber(value),
  }));
}

/** Gives the function that records a draft's reading, once. */
export function useCreateReading(draft: SendableDraft) {
  const [editMeterReading] = useZLMutation(EditMeterReadingDocument);
  const [createMeterReading] = useZLMutation(CreateMeterReadingDocument, {
    update: (cache, { data }) => updateCachedHistory(cache, data?.createMeterReading?.meterReading),
  });

  return (meterReading: IMeterReadingInput): Promise<{ data?: ICreateMeterReadingMutation }> =>
    createOnce(draft, meterReading, {
      findAlike: findNewest,
      isAlike: (made, { value }) => made.value === value,
      getCreator: async ({ id }, errand) =>
        (await errand.query(MeterReadingDetailsQueryDocument, { id })).meterReading?.creator,
      // The last one counts as the meter's: a mistyped one may still be on its way.
      send: () =>
        sendInTurn(`readings-${meterReading.meterId}`, (context) =>
          createMeterReading({ variables: { input: { meterReading } }, context }),
        ),
      async edit({ id: meterReadingId }, { value, attachments }) {
        const { data } = await editMeterReading({
          variables: { input: { meterReadingId, meterReading: { value, attachments } } },
        });
        return data?.editMeterReading;
      },
      toAnswer: (createMeterReading) => ({ data: { createMeterReading } }),
    });
}
