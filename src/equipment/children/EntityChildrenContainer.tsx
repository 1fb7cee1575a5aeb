import { useState } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { ChildCreateSheetContainer } from "#/equipment/shared/changes/ChildCreateSheetContainer";
import { EntityChildrenList } from "#/equipment/children/EntityChildrenList";
import { type EquipmentKind, equipmentLayouts } from "#/equipment/shared/equipmentKinds";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  kind: EquipmentKind;
  parentId: number;
  /** Absent as long as it isn't loaded. */
  parent?:
    | (TreeRow & { location?: { id: number } | null; children?: { data: readonly TreeRow[] } | null })
    | null;
  request: { loading: boolean; error?: Error; refetch: () => Promise<unknown>; onFetchMore?: FetchMore };
}

export function EntityChildrenContainer({ componentId, kind, parentId, parent, request }: Props) {
  const [showCreate, setShowCreate] = useState(false);
  return (
    <>
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          parent?.children && (
            <EntityChildrenList
              type={kind}
              parent={parent}
              rows={parent.children.data}
              onNavigateToDetails={(id) =>
                void navigation.push(componentId, equipmentLayouts[kind].details(id))
              }
              onCreate={() => setShowCreate(true)}
              onShowMore={request.onFetchMore}
            />
          )
        }
      </StandardQueryHandlerContainer>
      <ChildCreateSheetContainer
        kind={kind}
        parentId={parentId}
        locationId={parent?.location?.id}
        show={showCreate}
        onClose={() => setShowCreate(false)}
        onRefetchParentQuery={request.refetch}
      />
    </>
  );
}
