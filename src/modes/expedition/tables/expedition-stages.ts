import { ConfigTable } from '@/core/config-table';
import { lootCmds } from '@/inventory/loot/loot-table';
import { Difficulty } from '@/proto-enums';
import {
  type Cmd,
  cmdAddItem,
  cmdExpeditionEnergy,
  cmdExpeditionHeal,
  cmdExpeditionRevive,
  cmdGold,
  cmdWeightGroup,
} from '@/rules/commands';

const REPUTATION = 10_003;
const SHARD = 20_010;
const LOOT = 100_003;

const STAGES_PER_RUN = 15;
const STAGES_PER_TREASURE = 3;
const IDS_PER_DIFFICULTY = 1000;

const DIFFICULTIES = [Difficulty.easy, Difficulty.normal, Difficulty.hard] as const;
type ExpeditionDifficulty = (typeof DIFFICULTIES)[number];

interface FirstStage {
  /** The level of the enemies: 0.5 is half the level of the player's best heroes. */
  factor: number;
  /** Each further stage adds this to `factor`. */
  factorStep: number;
  gold: number;
  reputation: number;
}
const FIRST_STAGES: Readonly<Record<ExpeditionDifficulty, FirstStage>> = {
  [Difficulty.easy]: { factor: 0.5, factorStep: 0.024, gold: 30_000, reputation: 50 },
  [Difficulty.normal]: { factor: 0.55, factorStep: 0.028, gold: 45_000, reputation: 75 },
  [Difficulty.hard]: { factor: 0.6, factorStep: 0.032, gold: 60_000, reputation: 100 },
};

/** Gold and reputation of the first treasure in a run, and the hero shards of the last one. */
const TREASURES: Readonly<Record<ExpeditionDifficulty, [gold: number, reputation: number, shards: number]>> =
  {
    [Difficulty.easy]: [50_000, 50, 2],
    [Difficulty.normal]: [100_000, 100, 3],
    [Difficulty.hard]: [175_000, 150, 5],
  };

const supplyDrop = cmdWeightGroup(
  [3, cmdExpeditionHeal(1)],
  [2, cmdExpeditionEnergy(1)],
  [1, cmdExpeditionRevive(1)],
);

export interface ExpeditionStage {
  id: number;
  difficulty: ExpeditionDifficulty;
  /** The level of the enemies: 0.5 is half the level of the player's best heroes. */
  factor: number;
  gain: readonly Cmd[];
  /** A treasure that the player claims separately. Only every third stage has one; otherwise, this is empty. */
  stageGain: readonly Cmd[];
}

/** One less than the id of the first stage. */
export const baseStageId = (difficulty: Difficulty) => (difficulty + 1) * IDS_PER_DIFFICULTY;
/** The number of a stage within its difficulty, from 1 to 15. */
export const stageNumber = (id: number) => id % 100;

function treasure(difficulty: ExpeditionDifficulty, stage: number): Cmd[] {
  if (stage % STAGES_PER_TREASURE) return [];
  const [gold, reputation, shards] = TREASURES[difficulty];
  const earlier = stage / STAGES_PER_TREASURE - 1;
  return [
    cmdGold(gold + 50_000 * earlier),
    cmdAddItem(REPUTATION, reputation + 50 * earlier),
    ...(stage === STAGES_PER_RUN ? [cmdAddItem(SHARD, shards)] : []),
    supplyDrop,
  ];
}

export class ExpeditionStageConfig extends ConfigTable<number, ExpeditionStage> {
  protected createKeys() {
    return DIFFICULTIES.flatMap((difficulty) =>
      Array.from({ length: STAGES_PER_RUN }, (_, index) => baseStageId(difficulty) + index + 1),
    );
  }

  protected createConfig(id: number): ExpeditionStage {
    const difficulty = (Math.floor(id / IDS_PER_DIFFICULTY) - 1) as ExpeditionDifficulty;
    const { factor, factorStep, gold, reputation } = FIRST_STAGES[difficulty];
    const earlier = stageNumber(id) - 1;
    return {
      id,
      difficulty,
      factor: factor + factorStep * earlier,
      gain: [
        cmdGold(gold + 2000 * earlier),
        cmdAddItem(REPUTATION, reputation + 5 * earlier),
        ...lootCmds(LOOT),
      ],
      stageGain: treasure(difficulty, stageNumber(id)),
    };
  }

  ofDifficulty(difficulty: Difficulty) {
    return this.cfgs.filter((stage) => stage.difficulty === difficulty);
  }
}
