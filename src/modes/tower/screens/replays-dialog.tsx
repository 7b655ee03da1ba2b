import { Play } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { MissingContent, useLoad } from '@/page/missing-content';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import { type TowerReplay, TowerReplayList } from '../tower-replay-list';
import { TowerService } from '../tower-service';

interface TowerReplayEntryProps {
  replay: TowerReplay;
  dismiss: Dismiss;
}

function TowerReplayEntry({ replay: { id, playerId, combatPower }, dismiss }: TowerReplayEntryProps) {
  const { t } = useTranslation();
  return (
    <div data-testid="tower-replay" className="flex items-center gap-3 py-2">
      <PlayerAvatarButton playerId={playerId} />
      <div className="flex min-w-0 flex-1 flex-col items-start gap-1">
        <PlayerNameLevel id={playerId} />
        <CombatPowerBadge value={combatPower} className="text-xs" />
      </div>
      <AsyncCircleButton
        variant="outline"
        vectorIcon={Play}
        aria-label={t.ui.tower.watch}
        onClick={async () => {
          if (await TowerService.replay(id, dismiss.isOpen)) dismiss(true);
        }}
      />
    </div>
  );
}

interface TowerReplaysDialogProps {
  floor: number;
  dismiss: Dismiss;
}

const TowerReplaysDialog = observer(function TowerReplaysDialog({ floor, dismiss }: TowerReplaysDialogProps) {
  const { t } = useTranslation();
  const [list] = useState(() => new TowerReplayList());
  const loading = useLoad(() => list.load(floor));
  return (
    <Dialog>
      <DialogContent data-testid="tower-replays">
        <DialogHeader>
          <DialogTitle>{t.ui.tower.replays}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {!list.synced && <MissingContent {...loading} />}
          {list.replays.map((replay, index) => (
            <Fragment key={replay.id}>
              {index > 0 && <Separator />}
              <TowerReplayEntry replay={replay} dismiss={dismiss} />
            </Fragment>
          ))}
          {list.synced && !list.replays.length && <EmptyState message={t.ui.tower.replaysEmpty} />}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});

/** Fights in which other players have won a floor. */
export const openTowerReplaysDialog = (floor: number) =>
  openDialog(({ dismiss }) => <TowerReplaysDialog floor={floor} dismiss={dismiss} />);
