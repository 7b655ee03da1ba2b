import { SingleConfig } from '@/core/config-table';
import { condArenaTimes } from '@/rules/conditions';
import { ArenaMilestones, sharedArenaSettings } from '../../shared-arena-settings';

const FIRST_OPPONENT = 10_020;
const OPPONENTS = 50;

const createSettings = () => ({
  ...sharedArenaSettings(),
  /** Ids of the mob groups that the server offers as opponents. */
  npcList: Array.from({ length: OPPONENTS }, (_, index) => FIRST_OPPONENT + index),
  npcScore: 1050,
  /** Number of opponents to choose from. */
  targetCount: 5,
});

export class ArenaConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig = createSettings;
}

export class ArenaTimesRewardConfig extends ArenaMilestones {
  protected createCond(challenges: number) {
    return condArenaTimes(challenges);
  }
}
