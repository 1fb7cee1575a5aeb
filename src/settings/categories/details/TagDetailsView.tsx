import type { ITagDetailsTagFragment } from "#/settings/categories/details/TagDetailsTag.generated";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { BottomButtonBar } from "#/ui/controls/BottomButtonBar";
import { Button } from "#/ui/controls/Button";
import { CreatorAndLastUpdate, DeletedNotice, PicturesAndDescription } from "#/ui/entities/detailsSections";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";

interface Props {
  tag: ITagDetailsTagFragment;
  /** The button at the foot. */
  action?: { text: string; onPress: () => void };
}

export const TagDetailsView = ({ tag, action }: Props) => (
  <>
    <FormScrollView backgroundColor="backgroundShade" refreshControl={<AsyncRefreshControl />}>
      <DeletedNotice kind="category" archivedAt={tag.archivedAt} />
      <PicturesAndDescription description={tag.description} />
      <CreatorAndLastUpdate
        kind="category"
        creator={tag.creator}
        createdAt={tag.createdAt}
        updatedAt={tag.updatedAt}
      />
    </FormScrollView>
    {action && <BottomButtonBar leftButton={<Button {...action} />} />}
  </>
);
