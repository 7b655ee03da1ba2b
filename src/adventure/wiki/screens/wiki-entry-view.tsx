/*
 * Renders one wiki entry: its name, and below it a row for each place, source or way to get there.
 * The type of the entry decides which rows appear and what their buttons do. Names are wiki links,
 * so a tap on one searches for it, while the buttons close the open dialogs and send the player to
 * the target.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { ItemSourceType, TravelTargetType } from '@/rules/obtain/item-sources';
import { ObtainNavigator } from '@/rules/obtain/obtain-navigator';
import { AdventureService } from '../../map/adventure-service';
import { MapIds } from '../../map/map-ids';
import { closeAllDialogs, closeDialogsAndWalk } from '../../map/screens/close-dialogs-and-walk';
import { npcGroupId } from '../../npc/npc-cfg';
import type { WikiEntry } from '../wiki-search-store';
import { WikiLink } from './wiki-link';

interface RowProps {
  name: string;
  detail: ReactNode;
  children?: ReactNode;
}

/**
 * `children` is the optional action at the right edge. Only `name` is a link; `detail` is plain
 * content.
 */
const Row = ({ name, detail, children }: RowProps) => (
  <div className="flex min-h-11 items-center gap-2 text-sm text-muted-foreground">
    <span className="min-w-0 flex-1">
      <WikiLink text={name} /> · {detail}
    </span>
    {children}
  </div>
);

interface TileRowProps {
  tileId: number;
  /** Shows "Go" as plain text if the player can't walk there now. */
  alwaysShowGo?: boolean;
}

/**
 * Has three outcomes: a button if the player can walk to the tile, the same word as plain text if
 * `alwaysShowGo` is set, and otherwise nothing, because React renders `false` as empty.
 */
const WikiTileRow = observer(function WikiTileRow({ tileId, alwaysShowGo = false }: TileRowProps) {
  const { t } = useTranslation();
  const { travel } = t.ui.adventure.wiki;
  return (
    <Row name={MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))} detail={MapIds.getTileName(t, tileId)}>
      {AdventureService.canWalkTo(tileId) ? (
        <AsyncButton variant="outline" size="xs" onClick={() => closeDialogsAndWalk(tileId)}>
          {travel}
        </AsyncButton>
      ) : (
        alwaysShowGo && travel
      )}
    </Row>
  );
});

/**
 * Each case returns an array, so the keys must be unique within one entry. There is no default
 * case: a new entry type needs its own case here, or it shows no rows.
 */
const EntryRows = observer(function EntryRows({ entry }: WikiEntryViewProps) {
  const { t } = useTranslation();
  switch (entry.type) {
    case ItemSourceType.npc:
      return entry.tileIds.map((tileId) => <WikiTileRow key={tileId} tileId={tileId} />);
    // The key includes the menu type, because one NPC can offer the same item in several menus.
    // The button depends on a comparison with null, so a tile id of 0 would still count as
    // reachable.
    case ItemSourceType.item:
      return entry.sources.map((source) => (
        <Row
          key={`${source.npcId}-${source.type}`}
          name={NpcRules.getNpcName(t, source.npcId)}
          detail={t.enum.menuType[source.type]}
        >
          {AdventureService.resolveWalkableNpcTile(source.npcId) !== null && (
            <AsyncButton
              variant="outline"
              size="xs"
              onClick={() => ObtainNavigator.goObtainSource(source, closeAllDialogs)}
            >
              {t.ui.word.goto}
            </AsyncButton>
          )}
        </Row>
      ));
    // Tiles always show the word for travelling, even when out of reach. For a transfer by an NPC,
    // the id is first turned into a group id to find the name, and the row has no button.
    case ItemSourceType.map:
      return entry.travels.map((travel) =>
        travel.type === TravelTargetType.tile ? (
          <WikiTileRow key={travel.tileId} alwaysShowGo tileId={travel.tileId} />
        ) : (
          <Row
            key={travel.npcId}
            name={NpcRules.getNpcName(t, npcGroupId(travel.npcId))}
            detail={t.ui.adventure.wiki.transfer}
          />
        ),
      );
  }
});

interface WikiEntryViewProps {
  entry: WikiEntry;
}

export const WikiEntryView = (props: WikiEntryViewProps) => (
  <div className="py-2">
    <div className="font-medium">
      <WikiLink text={props.entry.name} />
    </div>
    <EntryRows {...props} />
  </div>
);
