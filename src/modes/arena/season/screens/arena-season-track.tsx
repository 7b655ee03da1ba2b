/*
 * Turns the arena's milestones into the steps of a reward track, placing each at its condition's
 * target (0 if there is none), and passes the id of a clicked step to `claim`.
 */
import { observer } from 'mobx-react-lite';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import type { SeasonArena } from '../season-arena';

interface ArenaSeasonTrackProps {
  arena: SeasonArena;
}

/** Rewards for the number of challenges in this season. */
export const ArenaSeasonTrack = observer(function ArenaSeasonTrack({ arena }: ArenaSeasonTrackProps) {
  const { seasonTimes, questClaimed } = arena.store;
  return (
    <StepRewardTrack
      steps={arena
        .milestones()
        .cfgs.map(({ id, cond, gain }) => ({ id, value: cond.target ?? 0, cmds: gain }))}
      value={seasonTimes}
      claimed={questClaimed}
      onClick={({ id }) => arena.claim(id)}
    />
  );
});
