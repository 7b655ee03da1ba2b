/*
 * Lists the onboarding steps in order of priority. Each row names a completion rule, and
 * GuideProgress runs the check for that rule with the row as its argument, so steps with different
 * targets can share one check. Moving a row changes which open step the player gets first.
 */
import { FeatureType } from '@/proto-enums';

/**
 * GuideProgress maps these names to checks in a Record, so a new name without a check doesn't
 * compile.
 */
export type GuideCompletion =
  | 'mail-claimed'
  | 'starter-chest-used'
  | 'visited'
  | 'character-gears-equipped'
  | 'hero-level'
  | 'summon-free'
  | 'hero-shard'
  | 'campaign-level'
  | 'campaign-quest-claimed'
  | 'tower-level'
  | 'tower-quest-claimed'
  | 'hero-growth'
  | 'hero-gears-equipped'
  | 'campaign-fast-reward-free';

interface Row {
  /**
   * Must be unique and stable: the device stores the ids of tried steps.
   */
  id: string;
  completion: GuideCompletion;
  /** The level or stage to reach. */
  target?: number;
  /** The step waits until this feature is unlocked. */
  feature?: FeatureType;
}

/**
 * The type parameter keeps each id as a literal type; with a plain string, GuideStepId would
 * accept any text.
 */
const step = <const Id extends string>(
  id: Id,
  completion: GuideCompletion,
  rest: Omit<Row, 'id' | 'completion'> = {},
) => ({ id, completion, ...rest });

const { campaign, heroManagement, summonHero, tower } = FeatureType;

/** The guide leads the player to the first step that isn't done. */
const STEPS = [
  step('mail', 'mail-claimed'),
  step('starter-chest', 'starter-chest-used'),
  step('character-equip-tab', 'visited'),
  step('character-equip', 'character-gears-equipped'),
  step('hero-tab', 'hero-level', { target: 2, feature: heroManagement }),
  step('summon-hero', 'summon-free', { feature: summonHero }),
  step('hero-shard', 'hero-shard', { feature: heroManagement }),
  step('hero-upgrade', 'hero-level', { target: 20 }),
  step('campaign', 'campaign-level', { target: 30, feature: campaign }),
  step('campaign-quest-treasure', 'campaign-quest-claimed', { feature: campaign }),
  step('tower', 'tower-level', { target: 20, feature: tower }),
  step('tower-quest-treasure', 'tower-quest-claimed', { feature: tower }),
  step('hero-growth', 'hero-growth', { target: 50, feature: heroManagement }),
  step('hero-equip', 'hero-gears-equipped', { feature: heroManagement }),
  step('hero-shard-2', 'hero-shard', { feature: heroManagement }),
  step('campaign-2', 'campaign-level', { target: 50, feature: campaign }),
  step('campaign-fast-reward', 'campaign-fast-reward-free', { feature: campaign }),
];

export type GuideStepId = (typeof STEPS)[number]['id'];
export type GuideStep = Row & { id: GuideStepId };
export const GUIDE_STEPS: readonly GuideStep[] = STEPS;
