import { Play } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncCircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { MissingContent, useLoad } from '@/page/missing-content';
import type { ArenaReplayList, KeptFight } from '../arena-replay-list';
import { ScoreChange } from './score-change';

/** The side on which the player has fought. */
export function ArenaStatBadge({ isAttacker }: { isAttacker: boolean }) {
  const { attack, defend } = useTranslation().t.ui.arena;
  return (
    <span
      className={mergeClassNames(
        'rounded px-1.5 py-0.5 text-xs text-white',
        isAttacker ? 'bg-amber-700' : 'bg-emerald-700',
      )}
    >
      {isAttacker ? attack : defend}
    </span>
  );
}

interface FightReplayRowProps {
  /** The opponent's picture. */
  start?: ReactNode;
  title: ReactNode;
  isAttacker: boolean;
  /** Of the player's score. */
  change: number;
  createdAt: number;
  /** Plays the fight if it is still wanted when it has come. True when there was an answer. */
  watch: (isWanted: () => boolean) => Promise<boolean>;
  dismiss: Dismiss;
}

/** A fight of the past; the dialog gives way to it when it plays. */
export function FightReplayRow({
  start,
  title,
  isAttacker,
  change,
  createdAt,
  watch,
  dismiss,
}: FightReplayRowProps) {
  const { t } = useTranslation();
  return (
    <div data-testid="arena-replay" className="flex items-center gap-3 py-1">
      {start}
      <div className="flex min-w-0 flex-1 flex-col gap-1.5">
        <div className="flex min-w-0 items-baseline gap-1.5">{title}</div>
        <div className="flex flex-wrap items-center gap-x-3 gap-y-1 border-t border-white/10 pt-1.5 text-xs">
          <time className="text-muted-foreground">{TimeFormat.formatPast(t, createdAt)}</time>
          <ArenaStatBadge isAttacker={isAttacker} />
          <ScoreChange value={change} />
        </div>
      </div>
      <AsyncCircleButton
        variant="outline"
        vectorIcon={Play}
        aria-label={t.ui.tower.watch}
        onClick={async () => {
          if (await watch(dismiss.isOpen)) dismiss(true);
        }}
      />
    </div>
  );
}

interface ArenaReplaysDialogProps<T extends KeptFight> {
  title: string;
  list: ArenaReplayList<T>;
  row(replay: T, dismiss: Dismiss): ReactNode;
  dismiss: Dismiss;
}

const ArenaReplaysDialog = observer(function ArenaReplaysDialog<T extends KeptFight>({
  title,
  list,
  row,
  dismiss,
}: ArenaReplaysDialogProps<T>) {
  const { t } = useTranslation();
  const loading = useLoad(() => list.load());
  return (
    <Dialog>
      <DialogContent data-testid="arena-replays">
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {!list.synced && <MissingContent {...loading} />}
          {list.replays.map((replay, index) => (
            <Fragment key={replay.id}>
              {index > 0 && <Separator />}
              {row(replay, dismiss)}
            </Fragment>
          ))}
          {list.synced && !list.replays.length && <EmptyState message={t.ui.worldBoss.historyEmpty} />}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});

/** The player's last fights in an arena. */
export const openReplaysDialog = <T extends KeptFight>(props: Omit<ArenaReplaysDialogProps<T>, 'dismiss'>) =>
  openDialog(({ dismiss }) => <ArenaReplaysDialog {...props} dismiss={dismiss} />);
