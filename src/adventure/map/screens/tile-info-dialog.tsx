/*
 * Shows what is known about a tile: its title, its description and the NPCs that are there now,
 * each with a status badge. If the player can walk to the tile, a button closes the dialogs and
 * starts the walk.
 */
import { observer } from 'mobx-react-lite';
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { NpcStatusBadge } from '../../npc/screens/npc-status';
import { AdventureService } from '../adventure-service';
import { MapIds } from '../map-ids';
import { npcsOnTile } from '../npcs-on-tile';
import { closeDialogsAndWalk } from './close-dialogs-and-walk';
import { TileTitle } from './tile-title';

const TileInfoDialog = observer(function TileInfoDialog({ tileId }: { tileId: number }) {
  const { t } = useTranslation();
  const desc = MapIds.getTileDesc(t, tileId);
  // Already filtered by condition and sorted by kind, so the list is rendered as it is. Its
  // entries have two ids: `npcId` is the key of the row, while the name is looked up by `id`.
  const npcs = npcsOnTile(tileId);
  return (
    <Dialog>
      <DialogContent data-testid="tile-info">
        <DialogHeader>
          <DialogTitle size="sm">
            <TileTitle tileId={tileId} />
          </DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {desc && <p>{desc}</p>}
        {npcs.length > 0 && (
          <ul className="flex flex-wrap gap-x-4 gap-y-2 text-sm">
            {npcs.map((npc) => (
              <li key={npc.npcId} className="flex items-center gap-1">
                <NpcStatusBadge npc={npc} />
                {NpcRules.getNpcName(t, npc.id)}
              </li>
            ))}
          </ul>
        )}
        {AdventureService.canWalkTo(tileId) && (
          <DialogFooter>
            <AsyncButton variant="bounce" onClick={() => closeDialogsAndWalk(tileId)}>
              {t.ui.word.goto}
            </AsyncButton>
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

/**
 * Takes any tile id, reachable or not; whether the button appears is decided while the dialog
 * renders. `tapPlace` opens it for places that the player can't move to directly.
 */
export const openTileInfoDialog = (tileId: number) => openDialog(() => <TileInfoDialog tileId={tileId} />);
