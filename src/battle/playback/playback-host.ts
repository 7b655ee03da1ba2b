import type { EffectResultPb } from '@/alias/effect-results';
import type { BattleParty } from '@/proto-enums';
import type { BattleArtifact } from '../model/battle-artifact';
import type { BattleRole } from '../model/battle-role';
import type { BattleState } from '../model/battle-state';

/** The round, fighter and skill that the battle log shows for an effect. */
export interface BattleLogContext {
  readonly round: number;
  readonly actorId?: number;
  readonly skillCfgId?: number;
}

/** A battle that can be played back: a real one or the decorative one on the campaign page. */
export interface BattlePlaybackHost {
  /** In a decorative battle, fighters have no death animation and move sideways when they attack. */
  readonly mode: 'battle' | 'decorative';
  readonly roles: readonly BattleRole[];
  readonly artifacts: readonly BattleArtifact[];
  readonly state: BattleState;
  /** Whether the battle is no longer shown. Its remaining effects are then neither applied nor shown. */
  shouldAbortEffects(): boolean;
  shouldPlayAnim(): boolean;
  /** Called before the result is applied. */
  appendLog(result: EffectResultPb, context: BattleLogContext): void;
  findRole(id: number | null | undefined): BattleRole | undefined;
  findArtifact(party: BattleParty | null | undefined): BattleArtifact | undefined;
  setRound(round: number): void;
  setHighlightRoleId(id: number | null): void;
}
