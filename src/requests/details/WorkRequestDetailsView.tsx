import type { FileOfEntity } from "#/data/pickedEntities";
import { IWorkOrderPriority } from "#/data/schema.generated";
import { describeParent } from "#/i18n/describeParent";
import { formatForDetails } from "#/i18n/dates";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { ContactRows } from "#/requests/details/ContactRows";
import { OutcomeNote } from "#/requests/details/OutcomeNote";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import {
  getTranslatedWorkRequestStatus,
  getWorkRequestStatusColor,
} from "#/requests/details/requestStatuses";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { Fonts } from "#/theme/Fonts";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { DetailsHeaderTitle } from "#/ui/details/DetailsHeaderTitle";
import { DeletedNotice, PicturesAndDescription } from "#/ui/entities/detailsSections";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { RowGroup } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";
import { WorkOrderStatusBadge } from "#/workorders/shared/status/WorkOrderStatusBadge";

interface Props {
  workRequest: IWorkRequestDetailsWorkRequestFragment;
  /** Absent for those who may not see locations and assets. */
  onOpenLocation?: (id: number) => void;
  onOpenAsset?: (id: number) => void;
  onOpenFiles: (files: FileOfEntity[]) => void;
}

export function WorkRequestDetailsView({ workRequest, onOpenLocation, onOpenAsset, onOpenFiles }: Props) {
  const { t, i18n, labels } = useTexts();
  const { options: priorities } = useWorkOrderPriorityLabels();
  const locale = getAuthUserDateLocale(useAuthUserRole().user);
  const { requestStatus, priority, location, asset, reviewer, creator, workOrder } = workRequest;
  // The request itself would pass for done.
  const variant = workOrder?.statusVariant;
  const formatDate = (date?: string | null) => date && formatForDetails(date, locale);
  const hasPriority =
    priority !== IWorkOrderPriority.None && priorities.some(({ value }) => value === priority);
  const { files } = splitAttachments(workRequest.attachments);
  const history = [
    reviewer && { label: t("work-requests::labels.reviewer"), content: getFullName(reviewer) },
    creator && { label: t("requestedBy", { user: "" }), content: getFullName(creator) },
    {
      label: t("createdOn", { context: getGenderContextForEntityLabel(i18n, "request") }),
      content: formatDate(workRequest.createdAt),
    },
    { label: t("lastUpdate"), content: formatDate(workRequest.updatedAt) },
  ].filter((row) => !!row);

  return (
    <FormScrollView backgroundColor="backgroundDefault" refreshControl={<AsyncRefreshControl />}>
      <OutcomeNote {...workRequest} />
      <DetailsHeaderTitle entity={{ ...workRequest, name: workRequest.title }} />
      <DeletedNotice kind="request" archivedAt={workRequest.deletedAt} />
      <RowGroup>
        <SectionRow
          label={t("componentLabels.status")}
          content={
            variant ? (
              <WorkOrderStatusBadge status={variant} fontSize={Fonts.sizeSmall} />
            ) : (
              <ThemedText color={getWorkRequestStatusColor(requestStatus)} size="Small">
                {getTranslatedWorkRequestStatus(requestStatus, i18n)}
              </ThemedText>
            )
          }
        />
        {priority && hasPriority && (
          <SectionRow
            label={t("componentLabels.tag", { count: ObjectCount.MULTIPLE })}
            content={<WorkOrderPriorityBadge priority={priority} displayLong />}
          />
        )}
      </RowGroup>
      <RowGroup>
        {location && (
          <SectionRow
            label={labels.location}
            content={location.name}
            subText={describeParent(t, location.parent)}
            contentAccent
            onPress={onOpenLocation && (() => onOpenLocation(location.id))}
          />
        )}
        {asset && (
          <SectionRow
            label={labels.asset}
            content={asset.name}
            subText={describeParent(t, asset.parent)}
            contentAccent
            onPress={onOpenAsset && (() => onOpenAsset(asset.id))}
          />
        )}
      </RowGroup>
      <PicturesAndDescription {...workRequest} />
      <ContactRows contactInfo={workRequest.contactInfo} />
      {files.length > 0 && (
        <>
          <Spacer.BackgroundShade />
          <EntityPickSectionRow
            label={t("componentLabels.file", { count: ObjectCount.MULTIPLE })}
            entities={files.map(({ fileName }) => fileName)}
            onPress={() => onOpenFiles(files)}
          />
        </>
      )}
      <RowGroup>
        {history.map((row) => (
          <SectionRow key={row.label} {...row} contentAccent />
        ))}
      </RowGroup>
    </FormScrollView>
  );
}
