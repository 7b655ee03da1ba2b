import { Crosshair } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, memo } from 'react';
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import { Separator } from '@/kit/separator';
import { characterStore } from '@/player/character/character-store';
import { PlayerName } from '@/social/player/player-entry';
import { PlayerMenu } from '@/social/player/player-menu';
import { adventureMapStore } from '../map/adventure-map-store';
import { MapIds } from '../map/map-ids';
import { TileTitle } from '../map/screens/tile-title';
import { openWorldMapDrawer } from '../map/screens/world-map-drawer';
import { NpcStatusBadge } from '../npc/screens/npc-status';
import { openNpc } from '../npc/screens/open-npc';
import { openPinnedTileDrawer } from '../pinned-tiles/screens/pinned-tile-drawer';
import { NextStoryStep } from '../quest/screens/next-story-step';
import { QuestChips } from '../quest/screens/quest-chips';
import { openWikiDrawer } from '../wiki/screens/wiki-drawer';

const CurrentPlace = observer(function CurrentPlace() {
  const { t } = useTranslation();
  const { tileId } = characterStore;
  const { autoWalking, moving } = adventureMapStore;
  return (
    <div className="flex items-start gap-3">
      <div className="min-w-0 flex-1">
        <h2 className="font-display text-lg/6 font-semibold text-parchment">
          {tileId > 0 && <TileTitle tileId={tileId} />}
        </h2>
        <p className="text-xs text-muted-foreground">
          {MapIds.getTileDesc(t, adventureMapStore.tileId ?? 0)}
        </p>
      </div>
      {autoWalking ? (
        <Button variant="outline" onClick={() => adventureMapStore.stopAutoWalk()}>
          {t.ui.adventure.stopAutoWalk}
        </Button>
      ) : (
        <CircleButton
          size="sm"
          vectorIcon={Crosshair}
          aria-label={t.ui.adventure.focus}
          disabled={moving}
          onClick={() => adventureMapStore.focusOnCurrent()}
        />
      )}
    </div>
  );
});

const DrawerButtons = observer(function DrawerButtons() {
  const { dawnBox, wiki, worldMap } = useTranslation().t.ui.adventure;
  if (adventureMapStore.autoWalking) return null;
  return (
    <div className="flex flex-wrap gap-2 *:flex-1">
      <Button variant="outline" size="sm" onClick={openPinnedTileDrawer}>
        {dawnBox.label}
      </Button>
      <Button variant="outline" size="sm" onClick={() => openWikiDrawer()}>
        {wiki.label}
      </Button>
      <Button variant="outline" size="sm" onClick={openWorldMapDrawer}>
        {worldMap.label}
      </Button>
    </div>
  );
});

const Group = ({ label, children }: { label: string; children: ReactNode }) => (
  <section aria-label={label} className="space-y-2">
    <Separator>{label}</Separator>
    <div className="flex flex-wrap gap-2">{children}</div>
  </section>
);

const Npcs = observer(function Npcs() {
  const { t } = useTranslation();
  const { npcList, moving } = adventureMapStore;
  if (moving || !npcList.length) return null;
  return (
    <Group label={t.ui.adventure.npc}>
      {npcList.map((npc) => (
        <AsyncButton key={npc.npcId} variant="outline" size="sm" onClick={() => openNpc(npc)}>
          <NpcStatusBadge npc={npc} />
          {NpcRules.getNpcName(t, npc.id)}
        </AsyncButton>
      ))}
    </Group>
  );
});

/** Doesn't render again when other players come and go, because there can be hundreds. */
const PlayerButton = memo(({ id }: { id: string }) => (
  <PlayerMenu playerId={id}>
    <Button variant="outline" size="sm">
      <PlayerName id={id} />
    </Button>
  </PlayerMenu>
));

/** Separate from `Npcs`, which renders every second. */
const Players = observer(function Players() {
  const { t } = useTranslation();
  const { players, moving } = adventureMapStore;
  if (moving || !players.length) return null;
  return (
    <Group label={t.ui.adventure.players}>
      {players.map((id) => (
        <PlayerButton key={id} id={id} />
      ))}
    </Group>
  );
});

export const AdventurePane = () => (
  <div className="space-y-3">
    <CurrentPlace />
    <NextStoryStep />
    <DrawerButtons />
    <QuestChips />
    <Npcs />
    <Players />
  </div>
);
