import type { EffectResultPb } from '@/alias/effect-results';
import type { BattleParty } from '@/proto-enums';
import type { BattleArtifact } from '../model/battle-artifact';
import type { BattleRole } from '../model/battle-role';
import type { BattleState } from '../model/battle-state';

/** Where in the tree of results something happens; the log tells it. */
export interface BattleLogContext {
  readonly round: number;
  readonly actorId?: number;
  readonly skillCfgId?: number;
}

/** What playback needs of the object that shows a fight. */
export interface BattlePlaybackHost {
  /** In a decorative fight no figure dies, and the actor lunges at the enemy. */
  readonly mode: 'battle' | 'decorative';
  readonly roles: readonly BattleRole[];
  readonly artifacts: readonly BattleArtifact[];
  readonly state: BattleState;
  /** The fight is no longer wanted: nothing more is applied, shown or heard. */
  shouldAbortEffects(): boolean;
  /** Whether animations are shown at all. */
  shouldPlayAnim(): boolean;
  /** Before the result is applied. */
  appendLog(result: EffectResultPb, context: BattleLogContext): void;
  findRole(id: number | null | undefined): BattleRole | undefined;
  findArtifact(party: BattleParty | null | undefined): BattleArtifact | undefined;
  setRound(round: number): void;
  setHighlightRoleId(id: number | null): void;
}
