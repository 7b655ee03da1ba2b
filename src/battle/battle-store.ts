import { runInAction } from 'mobx';
import type { BattleMetaPb, BattlePb } from '@/alias/battle';
import { SoundId, playSound } from '@/audio';
import { loadLocalConfig } from '@/core/local-config';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { navigateTo } from '@/core/navigation';
import { observed } from '@/core/observed';
import { ROUTES } from '@/core/routes';
import { sleep } from '@/core/timing';
import type { BattleParty } from '@/proto-enums';
import { type BattleRunOptions, DEFAULT_BATTLE_OPTIONS, type SettleContext } from './battle-options';
import { BattlePlayback } from './battle-playback';
import { BattleState } from './model/battle-state';
import { waitCardsShown } from './model/cards-shown';
import { playLoserHitFlash } from './playback/hit-flash';
import { walkBattleResults } from './playback/walk-results';

const OPENING_PAUSE_MS = 1000;
/** A fight that the server began longer ago than this plays at once. */
const LATE_AFTER_MS = 2000;
const SKIP_PAUSE_MS = 200;
/** On slow phones and networks the screen comes later than the fight. One that never comes must not hold up the gains. */
const SCREEN_WITHIN_MS = 8000;

/** Plays the fights that the server has fought, one at a time. */
export class BattleStore {
  speed = 1;
  options = DEFAULT_BATTLE_OPTIONS;
  /** The fight on the screen. It stays after its end, until the screen is left. */
  playback: BattlePlayback | null = null;

  constructor() {
    observed(this, 'speed', 'options', 'playback');
  }

  private readonly currentSpeed = () => this.speed;

  /** Plays a record and settles it. Without one, as after a failed request, it only settles. */
  async run(record?: BattlePb | null, options = DEFAULT_BATTLE_OPTIONS) {
    if (!record) return settle(options);
    let playback: BattlePlayback;
    try {
      playback = new BattlePlayback(record, options.isReplay);
    } catch (error) {
      // The gains of the fight must reach the stores all the same.
      await settle(options);
      throw error;
    }
    // In one update: a screen that saw half of a new fight would take it for the end of a series.
    const last = this.playback;
    runInAction(() => Object.assign(this, { playback, options, speed: loadLocalConfig().battleSpeed }));
    last?.replace();

    let played = false;
    try {
      await (options.skip ? this.jumpToEnd(playback) : this.watch(playback, options));
      if (!playback.replaced && playback.isWinner !== null) {
        playSound(playback.isWinner ? SoundId.effWin : SoundId.effLose);
        // Modes that show fights on pages of their own say there how they end.
        if (!options.skip && !options.navigate && playback.verdict) await playback.showOutcome();
      }
      played = true;
    } catch (error) {
      logger.warn('Battle error', error);
    }
    await settle(options, playback);
    // Answers play beside what follows them, and the last ones may have been cut short.
    if (played) playback.finishImmediately();
  }

  /** Skips to the end; done when the rewards are shown. */
  async abort() {
    const { playback } = this;
    if (playback?.state !== BattleState.playing) return;
    runInAction(() => {
      playback.finishImmediately();
      playback.setState(BattleState.abort);
    });
    await playback.settleReady.promise;
  }

  /** Plays the fight again that has just been seen. */
  rerun() {
    if (this.pb) void this.run(this.pb, { ...this.options, isReplay: true, skip: false });
  }

  /** Forgets the fight. One that still runs is settled, but shows nothing more. */
  endBattle() {
    const last = this.playback;
    runInAction(() => (this.playback = null));
    last?.replace();
  }

  dispose() {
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
  /** The screen can't be left and offers no other fight. */
  get busy() {
    return this.state === BattleState.playing || this.state === BattleState.abort;
  }
  /** While one is held, a fight is on. */
  get pb() {
    return this.playback?.record ?? null;
  }
  /** What a fight of this kind is about, while it is seen. The stores may be ahead of the screen by then. */
  shownMeta<M extends BattleMetaPb>(kind: abstract new (...args: never[]) => M): M | null {
    const meta = this.busy ? this.pb?.meta : null;
    return meta instanceof kind ? meta : null;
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
  get verdict() {
    return this.playback?.verdict ?? null;
  }
  get decided() {
    return this.playback?.decided ?? false;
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
  /** Doubles with every round; 1 is 100 %. */
  get berserkAttackBonus() {
    return this.isBerserk ? 2 ** this.berserkRounds : 0;
  }

  private async jumpToEnd(playback: BattlePlayback) {
    await sleep(SKIP_PAUSE_MS);
    if (playback.replaced) return;
    playback.finishImmediately();
    const { winner } = playback.record;
    if (winner != null) await playLoserHitFlash(playback.roles, winner, this.currentSpeed);
  }

  private async watch(playback: BattlePlayback, { isReplay, isNext, navigate }: BattleRunOptions) {
    const late = Date.now() - playback.startAt > LATE_AFTER_MS;
    if (!isReplay) {
      // The player may have left the battle screen while the next fight was asked for.
      const there = isNext && locationStore.isPath(ROUTES.GAME_BATTLE);
      if (navigate) navigate();
      else await navigateTo(ROUTES.GAME_BATTLE, there ? { action: 'replace' } : undefined);
    }
    await Promise.all([sleep(late ? 0 : OPENING_PAUSE_MS), screenShown(playback)]);
    await walkBattleResults(playback, playback.record.results ?? [], this.currentSpeed);
  }
}

/** The first blow is struck before the player's eyes. */
const screenShown = ({ roles, shouldPlayAnim }: BattlePlayback) =>
  globalThis.document && waitCardsShown(roles.slice(0, 1), SCREEN_WITHIN_MS, shouldPlayAnim);

/** The mode takes the gains and shows them, once, whatever has become of the fight on the screen. */
async function settle(options: BattleRunOptions, playback?: BattlePlayback) {
  const context: SettleContext = {
    markSettleReady: () => playback?.settleReady.resolve(),
    isWinner: playback?.isWinner ?? null,
    verdict: playback?.verdict ?? null,
    isOvertaken: () => playback?.replaced ?? false,
  };
  try {
    if (!options.isReplay) await options.onSettle?.(context);
  } finally {
    context.markSettleReady();
    playback?.setState(BattleState.finished);
  }
}

export const battleStore = new BattleStore();
