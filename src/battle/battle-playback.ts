import { runInAction } from 'mobx';
import type { BattlePb } from '@/alias/battle';
import { type EffectResultPb, EffectRoundResultPb } from '@/alias/effect-results';
import { deferred } from '@/core/deferred';
import { observed } from '@/core/observed';
import { sleep } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import { BattleParty, BattleType } from '@/proto-enums';
import { type BattleLogEntry, BattleLogWriter, childrenOf } from './log/battle-log';
import { BattleArtifact } from './model/battle-artifact';
import { BattleRole } from './model/battle-role';
import { BattleState } from './model/battle-state';
import { type Verdict, verdictOf } from './model/verdict';
import type { BattleLogContext, BattlePlaybackHost } from './playback/playback-host';

const OUTCOME_MS = 1500;
/** After a fight that the player has skipped. */
const HASTY_OUTCOME_MS = 900;

/** Fights on the page of their mode, whose enemies stand at the end of the row and look towards its start. */
const SIDE_BY_SIDE: ReadonlySet<BattleType | null | undefined> = new Set([
  BattleType.travel,
  BattleType.solitary,
]);

/**
 * One playing of one record, with figures of its own. It may outlive its time on the screen: when another
 * fight has taken its place it shows nothing more, and whatever of it still runs changes only itself.
 */
export class BattlePlayback implements BattlePlaybackHost {
  readonly mode = 'battle';
  readonly roles: readonly BattleRole[];
  readonly artifacts: readonly BattleArtifact[];
  /** None when the player takes no part. */
  readonly isWinner: boolean | null;
  readonly verdict: Verdict | null;
  readonly startAt: number;
  state = BattleState.playing;
  round = 1;
  /** The fight is over, and its outcome stands on the screen before anything else comes. */
  decided = false;
  highlightRoleId: number | null = null;
  logs: readonly BattleLogEntry[] = [];
  /** Fired when the rewards are shown; a skip waits for it. */
  readonly settleReady = deferred<void>();
  /** Another fight, or none, has taken its place. */
  replaced = false;
  private readonly log: BattleLogWriter;

  constructor(
    readonly record: BattlePb,
    isReplay: boolean,
  ) {
    const { meta, winner } = record;
    const own = record.roles?.find((role) => {
      const { playerId } = role as { playerId?: string | null };
      return Boolean(playerId) && playerId === playerStore.id;
    });
    const ownParty = own?.party ?? BattleParty.ATK;
    const isTop = ({ party }: { party?: BattleParty | null }) => party !== ownParty;

    this.roles = (record.roles ?? []).map((role) => BattleRole.fromPb(role, isTop(role)));
    if (SIDE_BY_SIDE.has(meta?.type)) for (const role of this.roles) role.flip = role.top;
    this.artifacts = (record.artifacts ?? []).map((one) => BattleArtifact.fromPb(one, isTop(one)));
    this.isWinner = own ? ownParty === winner : null;
    this.verdict = verdictOf(this.isWinner, meta?.type);
    this.startAt = isReplay ? Date.now() : (meta?.startAt ?? 0);
    this.log = new BattleLogWriter(this.roles, currentTranslation.t);
    observed(this, 'state', 'round', 'decided', 'highlightRoleId', 'logs');
  }

  shouldAbortEffects = () => this.replaced;
  shouldPlayAnim = () => !this.replaced && this.state === BattleState.playing;

  appendLog(result: EffectResultPb, context: BattleLogContext) {
    const entry = this.log.entryOf(result, context);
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
    const shownFor = this.state === BattleState.abort ? HASTY_OUTCOME_MS : OUTCOME_MS;
    runInAction(() => (this.decided = true));
    await sleep(shownFor);
  }

  /** Health, energy and round of the end, at once. */
  finishImmediately() {
    const { roles, results } = this.record;
    runInAction(() => {
      for (const { id, health, energy } of roles ?? []) {
        const role = this.findRole(id);
        if (!role) continue;
        const { fallen } = role;
        role.health = health ?? 0;
        role.energy = energy ?? 0;
        // A figure that has risen in the part that was not shown is pale no more.
        if (fallen && !role.fallen) void role.animate?.({ opacity: 1 });
      }
      this.round = lastRoundOf(results ?? []);
    });
  }

  /** Its figures are drawn no more, so they may hold no places among the running effects. */
  replace() {
    this.replaced = true;
    for (const { anim } of [...this.roles, ...this.artifacts]) anim.close();
  }
}

/** The highest round at any depth of the tree. */
function lastRoundOf(results: readonly EffectResultPb[]): number {
  let last = 1;
  for (const result of results) {
    if (result instanceof EffectRoundResultPb) last = Math.max(last, result.round ?? 1);
    last = Math.max(last, lastRoundOf(childrenOf(result)));
  }
  return last;
}
