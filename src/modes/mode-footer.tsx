import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { SkipBattleTeam } from '@/battle/skip-battle/skip-battle-option';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { Calendar } from '@/core/calendar';
import { ServerClock } from '@/core/server-clock';
import { CountdownChip } from '@/kit/countdown-chip';

export const LabeledValue = ({ label, children }: { label: string; children: ReactNode }) => (
  <span className="flex items-baseline gap-1.5">
    <span className="text-foreground/80">{label}</span>
    <span className="font-semibold tabular-nums">{children}</span>
  </span>
);

/** A separate component, because it re-renders with the clock. */
const SeasonCountdown = observer(({ label }: { label?: string }) => (
  <CountdownChip endAt={Calendar.endOfWeek(ServerClock.now)} label={label} className="shrink-0" />
));

interface ModeFooterProps {
  /** The end of the countdown. Default: the end of the week, when seasons end. */
  endAt?: number;
  endLabel?: string;
  skip: { id: string; label: string; team: SkipBattleTeam };
  /** The player's rank, score and similar values. */
  status: ReactNode;
  /** Round buttons for rewards, rankings and shops. */
  links: ReactNode;
  /** Buttons for the next step, the most important one last. */
  actions: ReactNode;
  'data-testid'?: string;
}

export const ModeFooter = ({ endAt, endLabel, skip, status, links, actions, ...props }: ModeFooterProps) => (
  <div className="flex flex-col gap-2 px-3 text-sm" {...props}>
    <div className="flex flex-wrap items-center justify-between gap-x-3 gap-y-2">
      {endAt === undefined ? (
        <SeasonCountdown label={endLabel} />
      ) : (
        <CountdownChip endAt={endAt} label={endLabel} className="shrink-0" />
      )}
      <SkipBattleToggle {...skip} className="ms-auto" />
    </div>
    <div className="flex items-center justify-between gap-3">
      <div className="flex flex-wrap items-center gap-x-4">{status}</div>
      <div className="flex gap-2">{links}</div>
    </div>
    <div className="flex flex-wrap items-center justify-end gap-2">{actions}</div>
  </div>
);
