import { runInAction } from 'mobx';
import type { BattleMetaPb, BattlePb } from '@/alias/battle';
import { SoundId, playSound } from '@/audio';
import { eventBus } from '@/core/event-bus';
import { loadLocalConfig } from '@/core/local-config';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { navigateTo } from '@/core/navigation';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ROUTES } from '@/core/routes';
import { sleep } from '@/core/timing';
import type { BattleParty } from '@/proto-enums';
import { type BattleRunOptions, DEFAULT_BATTLE_OPTIONS, type SettleContext } from './battle-options';
import { BattlePlayback } from './battle-playback';
import { BattleState } from './model/battle-state';
import { waitForCards } from './model/wait-for-cards';
import { playLoserHitFlash } from './playback/hit-flash';
import { walkBattleResults } from './playback/walk-results';

const OPENING_PAUSE_MS = 1000;
/** If the server calculated a battle longer ago than this, it plays without the opening pause. */
const LATE_AFTER_MS = 2000;
const SKIP_PAUSE_MS = 200;
/** After this time, the battle starts even if its page hasn't opened, so that the player still gets the rewards. */
const SCREEN_TIMEOUT_MS = 8000;

/** Plays battles that the server has calculated. */
export class BattleStore {
  speed = 1;
  options = DEFAULT_BATTLE_OPTIONS;
  /** The latest battle, running or finished. Null after the player has left its page. */
  playback: BattlePlayback | null = null;
  /** Increases when the player signs out. */
  private session = 0;

  constructor() {
    makeFieldsObservable(this, 'speed', 'options', 'playback');
  }

  private readonly currentSpeed = () => this.speed;

  /** Without a record, for example after a failed request, only `onSettle` is called. */
  async run(record?: BattlePb | null, options = DEFAULT_BATTLE_OPTIONS) {
    if (!record) return settle(options);
    let playback: BattlePlayback;
    try {
      playback = new BattlePlayback(record, options.isReplay);
    } catch (error) {
      // The stores must get the rewards even if the battle can't be shown.
      await settle(options);
      throw error;
    }
    // Change all fields in one action. Otherwise, components could render the new battle with the old options, and this
    // could stop the automatic series of battles (`useAutoNext`).
    const { playback: last, session } = this;
    runInAction(() => Object.assign(this, { playback, options, speed: loadLocalConfig().battleSpeed }));
    last?.removeFromScreen();

    let played = false;
    try {
      await (options.skip ? this.jumpToEnd(playback) : this.watch(playback, options));
      if (!playback.hasLeftScreen && playback.isWinner !== null) {
        playSound(playback.isWinner ? SoundId.effWin : SoundId.effLose);
        const playedOnBattlePage = !options.skip && !options.navigate;
        if (playedOnBattlePage && playback.outcome) await playback.showOutcome();
      }
      played = true;
    } catch (error) {
      logger.warn('Battle error', error);
    }
    // Don't show the rewards of a player who has signed out.
    await settle(session === this.session ? options : { ...options, onSettle: undefined }, playback);
    // Set the final health of all fighters, because the last counterattacks might still be playing.
    if (played) playback.finishImmediately();
  }

  /**
   * Skips the rest of a running battle. The final health is shown immediately, but the rewards only after the current
   * skill has ended. Resolves when they are shown.
   */
  async abort() {
    const { playback } = this;
    if (playback?.state !== BattleState.playing) return;
    runInAction(() => {
      playback.finishImmediately();
      playback.setState(BattleState.abort);
    });
    await playback.whenRewardsShown.promise;
  }

  rerun() {
    if (this.pb) void this.run(this.pb, { ...this.options, isReplay: true, skip: false });
  }

  /** Removes the battle from the screen. A running battle still delivers its rewards. */
  endBattle() {
    const last = this.playback;
    runInAction(() => (this.playback = null));
    last?.removeFromScreen();
  }

  dispose() {
    this.endBattle();
  }

  endSession() {
    this.session++;
    this.endBattle();
  }

  setSpeed(speed: number) {
    runInAction(() => (this.speed = speed));
  }

  setOptions(options: BattleRunOptions) {
    runInAction(() => (this.options = options));
  }

  get state() {
    return this.playback?.state ?? BattleState.idle;
  }
  /** While this is true, the player can't leave the battle page. */
  get busy() {
    return this.state === BattleState.playing || this.state === BattleState.abort;
  }
  get pb() {
    return this.playback?.record ?? null;
  }
  /**
   * Returns the details of the running battle if they have the given type. Show these during a battle: the store of the
   * game mode might already contain the next stage, which would reveal the outcome.
   */
  metaOfRunningBattle<M extends BattleMetaPb>(type: abstract new (...args: never[]) => M): M | null {
    const meta = this.busy ? this.pb?.meta : null;
    return meta instanceof type ? meta : null;
  }
  get battleType() {
    return this.pb?.meta?.type ?? null;
  }
  get startAt() {
    return this.playback?.startAt ?? 0;
  }
  get roles() {
    return this.playback?.roles ?? [];
  }
  get artifacts() {
    return this.playback?.artifacts ?? [];
  }
  get effects() {
    return this.pb?.results ?? [];
  }
  get logs() {
    return this.playback?.logs ?? [];
  }
  get isWinner() {
    return this.playback?.isWinner ?? null;
  }
  get outcome() {
    return this.playback?.outcome ?? null;
  }
  get isOutcomeShown() {
    return this.playback?.isOutcomeShown ?? false;
  }
  get highlightRoleId() {
    return this.playback?.highlightRoleId ?? null;
  }
  get round() {
    return this.playback?.round ?? 1;
  }
  get maxRound() {
    return this.pb?.meta?.maxRound ?? 1;
  }

  findRole(id: number) {
    return this.playback?.findRole(id);
  }
  findArtifact(party: BattleParty) {
    return this.playback?.findArtifact(party);
  }

  hasReplay() {
    return this.effects.length > 0;
  }
  hasNext() {
    return this.isWinner !== false && this.options.hasNext();
  }
  isRoundTimeoutDefeat() {
    return this.isWinner === false && this.round > this.maxRound;
  }

  private get berserkRounds() {
    const first = this.pb?.meta?.berserkRound ?? 0;
    return first > 0 ? this.round - first : -1;
  }
  get isBerserk() {
    return this.berserkRounds >= 0;
  }
  /** 1 means +100 %. The bonus doubles every round. */
  get berserkAttackBonus() {
    return this.isBerserk ? 2 ** this.berserkRounds : 0;
  }

  private async jumpToEnd(playback: BattlePlayback) {
    await sleep(SKIP_PAUSE_MS);
    if (playback.hasLeftScreen) return;
    playback.finishImmediately();
    const { winner } = playback.record;
    if (winner != null) await playLoserHitFlash(playback.roles, winner, this.currentSpeed);
  }

  private async watch(playback: BattlePlayback, { isReplay, isNext, navigate }: BattleRunOptions) {
    const isLate = Date.now() - playback.startAt > LATE_AFTER_MS;
    if (!isReplay) {
      // If the player has gone to another page during the request, keep that page in the history.
      const replacesPage = isNext && locationStore.isPath(ROUTES.GAME_BATTLE);
      if (navigate) navigate();
      else await navigateTo(ROUTES.GAME_BATTLE, replacesPage ? { action: 'replace' } : undefined);
    }
    await Promise.all([sleep(isLate ? 0 : OPENING_PAUSE_MS), waitForScreen(playback)]);
    await walkBattleResults(playback, playback.record.results ?? [], this.currentSpeed);
  }
}

/** Waits until a fighter's card is visible, so that the player sees the first hit. */
const waitForScreen = ({ roles, shouldPlayAnim }: BattlePlayback) =>
  globalThis.document && waitForCards(roles.slice(0, 1), SCREEN_TIMEOUT_MS, shouldPlayAnim);

/** Lets the game mode, such as the arena, apply and show the rewards, even if the battle is no longer shown. */
async function settle(options: BattleRunOptions, playback?: BattlePlayback) {
  const context: SettleContext = {
    markSettleReady: () => playback?.whenRewardsShown.resolve(),
    outcome: playback?.outcome ?? null,
    hasLeftScreen: () => playback?.hasLeftScreen ?? false,
  };
  try {
    if (!options.isReplay) await options.onSettle?.(context);
  } finally {
    context.markSettleReady();
    playback?.setState(BattleState.finished);
  }
}

export const battleStore = new BattleStore();
eventBus.on('signOut', () => battleStore.endSession());
