/*
 * Turns one battle record into the observable state of a battle: fighters, artifacts, round, log
 * and outcome. The constructor finds out which party belongs to the player and derives the view
 * from it. `BattleStore` then hands the instance to `walkBattleResults` and moves `state` from
 * playing, or from abort after a skip, to finished. `finishImmediately` jumps to the end values of
 * the record, and `removeFromScreen` ends the drawing but not the rewards.
 */
import { runInAction } from 'mobx';
import type { BattlePb } from '@/alias/battle';
import { type EffectResultPb, EffectRoundResultPb } from '@/alias/effect-results';
import { deferred } from '@/core/deferred';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sleep } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import { BattleParty, BattleType } from '@/proto-enums';
import { type BattleLogEntry, BattleLogWriter, childrenOf } from './log/battle-log';
import { BattleArtifact } from './model/battle-artifact';
import { BattleRole } from './model/battle-role';
import { BattleState } from './model/battle-state';
import { type Outcome, outcomeOf } from './model/outcome';
import type { BattleLogContext, BattlePlaybackHost } from './playback/playback-host';

const OUTCOME_MS = 1500;
const OUTCOME_AFTER_SKIP_MS = 900;

/** In these game modes, the two fighters stand side by side, so they must face each other. */
const SIDE_BY_SIDE: ReadonlySet<BattleType | null | undefined> = new Set([
  BattleType.travel,
  BattleType.solitary,
]);

/**
 * Several playbacks can run at the same time, but only the newest one is on the screen. The others still deliver their
 * rewards.
 */
export class BattlePlayback implements BattlePlaybackHost {
  readonly mode = 'battle';
  readonly roles: readonly BattleRole[];
  readonly artifacts: readonly BattleArtifact[];
  /** Null if the player doesn't take part. */
  readonly isWinner: boolean | null;
  readonly outcome: Outcome | null;
  readonly startAt: number;
  state = BattleState.playing;
  round = 1;
  /** Whether the screen shows the outcome. The rewards are shown after it. */
  isOutcomeShown = false;
  highlightRoleId: number | null = null;
  logs: readonly BattleLogEntry[] = [];
  /**
   * Resolved at the latest when the store has settled the battle, even if `onSettle` failed.
   * `BattleStore.abort` waits for it.
   */
  readonly whenRewardsShown = deferred<void>();
  hasLeftScreen = false;
  private readonly log: BattleLogWriter;

  constructor(
    readonly record: BattlePb,
    isReplay: boolean,
  ) {
    const { meta, winner } = record;
    // Two missing ids would also be equal, so a fighter without a player id must not count as the
    // player.
    const own = record.roles?.find((role) => {
      const { playerId } = role as { playerId?: string | null };
      return Boolean(playerId) && playerId === playerStore.id;
    });
    // Without a fighter of the player, the battle is seen from the attackers' side.
    const ownParty = own?.party ?? BattleParty.ATK;
    const isTop = ({ party }: { party?: BattleParty | null }) => party !== ownParty;

    this.roles = (record.roles ?? []).map((role) => BattleRole.fromPb(role, isTop(role)));
    if (SIDE_BY_SIDE.has(meta?.type)) for (const role of this.roles) role.flip = role.top;
    this.artifacts = (record.artifacts ?? []).flatMap((one) => BattleArtifact.fromPb(one, isTop(one)) ?? []);
    this.isWinner = own ? ownParty === winner : null;
    this.outcome = outcomeOf(this.isWinner, meta?.type);
    // The store drops the opening pause if this is more than 2000 ms ago. A replay starts now and
    // keeps the pause, while a record without a start time gets 0 and counts as late.
    this.startAt = isReplay ? Date.now() : (meta?.startAt ?? 0);
    this.log = new BattleLogWriter(this.roles, currentTranslation.t);
    makeFieldsObservable(this, 'state', 'round', 'isOutcomeShown', 'highlightRoleId', 'logs');
  }

  /**
   * Both checks are arrow functions because `waitForScreen` takes one off the object, where a
   * method would lose `this`. After a skip, `shouldPlayAnim` turns false, but running effects
   * aren't asked to abort.
   */
  shouldAbortEffects = () => this.hasLeftScreen;
  shouldPlayAnim = () => !this.hasLeftScreen && this.state === BattleState.playing;

  appendLog(result: EffectResultPb, context: BattleLogContext) {
    const entry = this.log.createEntry(result, context);
    if (entry) runInAction(() => (this.logs = [...this.logs, entry]));
  }

  findRole(id: number | null | undefined) {
    return this.roles.find((role) => role.id === id);
  }

  findArtifact(party: BattleParty | null | undefined) {
    return this.artifacts.find((artifact) => artifact.party === party);
  }

  setRound(round: number) {
    runInAction(() => (this.round = round));
  }

  setHighlightRoleId(id: number | null) {
    runInAction(() => (this.highlightRoleId = id));
  }

  setState(state: BattleState) {
    runInAction(() => (this.state = state));
  }

  async showOutcome() {
    const shownFor = this.state === BattleState.abort ? OUTCOME_AFTER_SKIP_MS : OUTCOME_MS;
    runInAction(() => (this.isOutcomeShown = true));
    await sleep(shownFor);
  }

  /**
   * Copies the end values from the record instead of applying the remaining results, so it can run
   * more than once: `run` calls it again after a skipped battle. The log isn't filled up.
   */
  finishImmediately() {
    const { roles, results } = this.record;
    runInAction(() => {
      for (const { id, health, energy } of roles ?? []) {
        const role = this.findRole(id);
        if (!role) continue;
        const { isDefeated } = role;
        role.health = health ?? 0;
        role.energy = energy ?? 0;
        // Undo the fading of a fighter that was revived in the skipped part.
        if (isDefeated && !role.isDefeated) void role.animate?.({ opacity: 1 });
      }
      this.round = lastRoundOf(results ?? []);
    });
  }

  /** Closes the effect layers, because effects on cards that aren't drawn would never end. */
  removeFromScreen() {
    this.hasLeftScreen = true;
    for (const { anim } of [...this.roles, ...this.artifacts]) anim.close();
  }
}

/**
 * Searches nested results too. Rounds numbered 1 to 4 give 4, and a battle without round results
 * gives 1, the round that playback starts with.
 */
function lastRoundOf(results: readonly EffectResultPb[]): number {
  let last = 1;
  for (const result of results) {
    if (result instanceof EffectRoundResultPb) last = Math.max(last, result.round ?? 1);
    last = Math.max(last, lastRoundOf(childrenOf(result)));
  }
  return last;
}
