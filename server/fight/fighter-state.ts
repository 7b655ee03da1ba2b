/*
 * Converts health and energy between a battle's result and a setup, as fractions, so that they
 * still fit when the fighter's maximum health changes in between.
 */
import type { BattleRolePb } from '@/alias/battle';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import { BattleParty, BattleRoleType } from '@/proto-enums';
import { Fighter, type FighterSetup, MAX_ENERGY } from './fighter';

/** Health and energy that a fighter keeps between battles, as fractions from 0 to 1. */
export interface FighterState {
  healthRatio: number;
  energyRatio: number;
}

export const INITIAL_STATE: Readonly<FighterState> = { healthRatio: 1, energyRatio: 0.5 };

export const maxHealthOf = (setup: FighterSetup) => new Fighter(0, BattleParty.ATK, setup).maxHealth;

/**
 * With 950 maximum health, a ratio of 0.5 gives 475. A ratio of 0 still gives 1 health, so the
 * fighter enters the battle alive.
 */
export const withState = (setup: FighterSetup, { healthRatio, energyRatio }: FighterState): FighterSetup => ({
  ...setup,
  health: Math.max(1, Math.round(maxHealthOf(setup) * healthRatio)),
  energy: Math.round(MAX_ENERGY * energyRatio),
});

/**
 * Health can be below 0 after the last hit.
 */
export const toFighterState = ({ health, maxHealth, energy }: BattleRolePb): FighterState => ({
  healthRatio: Math.max(0, health!) / maxHealth!,
  energyRatio: energy! / MAX_ENERGY,
});

export const memberIdOf = (fighter: { type?: BattleRoleType | null; heroId?: string | null }) =>
  fighter.type === BattleRoleType.character ? CHARACTER_ID : fighter.heroId!;
