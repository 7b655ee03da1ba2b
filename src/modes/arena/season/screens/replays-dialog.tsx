/*
 * Connects a list of recorded fights to the general replay dialog and supplies the parts of a row.
 * `openReplaysDialog` leaves the look of a row to its caller: it hands over the replay and the
 * dialog's `dismiss`. A caller can build a `FightReplayRow` from them, which passes `dismiss` on
 * to its watch button.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { mergeClassNames } from '@/kit/class-names';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { ReplaysDialog, WatchButton } from '../../../replays-dialog';
import type { ArenaReplayList, RecordedFight } from '../arena-replay-list';
import { ScoreChange } from './score-change';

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

/**
 * The row forwards `watch` and `dismiss` by name, so a further prop of `WatchButton` would be
 * accepted by this type but must be passed on by hand.
 */
interface FightReplayRowProps extends ComponentProps<typeof WatchButton> {
  avatar?: ReactNode;
  title: ReactNode;
  isAttacker: boolean;
  /** The change of the player's score. */
  change: number;
  createdAt: number;
}

/**
 * A flex item is by default at least as wide as its content. `min-w-0` lifts that limit, since a
 * long unbroken title could otherwise push the watch button out of the row.
 */
export const FightReplayRow = observer(function FightReplayRow({
  avatar,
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
      {avatar}
      <div className="flex min-w-0 flex-1 flex-col gap-1.5">
        <div className="flex min-w-0 items-baseline gap-1.5">{title}</div>
        <div className="flex flex-wrap items-center gap-x-3 gap-y-1 border-t border-white/10 pt-1.5 text-xs">
          <time className="text-muted-foreground">{TimeFormat.formatPast(t, createdAt)}</time>
          <ArenaStatBadge isAttacker={isAttacker} />
          <ScoreChange value={change} />
        </div>
      </div>
      <WatchButton watch={watch} dismiss={dismiss} />
    </div>
  );
});

interface ArenaReplaysProps<T extends RecordedFight> {
  title: string;
  list: ArenaReplayList<T>;
  row(replay: T, dismiss: Dismiss): ReactNode;
}

/**
 * The type parameter ties `row` to the elements of `list`, so a caller's row can read fields
 * beyond those of `RecordedFight`.
 */
export const openReplaysDialog = <T extends RecordedFight>({ title, list, row }: ArenaReplaysProps<T>) =>
  openDialog(({ dismiss }) => (
    <ReplaysDialog
      title={title}
      empty={currentTranslation.t.ui.worldBoss.historyEmpty}
      list={list}
      load={() => list.load()}
      row={(replay) => row(replay, dismiss)}
      data-testid="arena-replays"
    />
  ));
