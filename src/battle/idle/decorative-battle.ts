/*
 * Holds the fighters of the decorative battle and acts as the host through which the shared
 * playback code animates them. Effects run only while the scene is active, not paused and no real
 * battle is loaded. The idle loop calls `start`, `syncRoles` and `stop`, while `pause` and
 * `release` work independently of it, so a covered scene can stay active.
 */
import { runInAction } from 'mobx';
import type { EffectResultPb } from '@/alias/effect-results';
import { makeFieldsObservable } from '@/core/observable-fields';
import { battleStore } from '../battle-store';
import { disposeBattleAnimations } from '../model/anim-layer';
import type { BattleRole } from '../model/battle-role';
import { BattleState } from '../model/battle-state';
import { type CardHandles, resetRoleVisual } from '../model/card-animation';
import { clearRectCache } from '../model/card-rects';
import type { BattlePlaybackHost } from '../playback/playback-host';
import { walkBattleResults } from '../playback/walk-results';

/** Whether the screen shows a real battle, running or finished. */
export const isBattlePlaying = () => battleStore.pb !== null;

/** Plays invented attacks on the campaign page, but never during a real battle. */
export class DecorativeBattle implements BattlePlaybackHost {
  readonly mode = 'decorative';
  readonly artifacts = [];
  roles: readonly BattleRole[] = [];
  /** Whether the campaign page shows the battle. */
  active = false;
  /** Whether something covers the battle, such as the lineup editor. */
  paused = false;

  constructor() {
    makeFieldsObservable(this, 'roles', 'active', 'paused');
  }

  get playing() {
    // A finished battle counts too as long as `battleStore.pb` is set, so it must be removed
    // before attacks resume.
    return this.active && !this.paused && !isBattlePlaying();
  }

  get state() {
    return this.playing ? BattleState.playing : BattleState.idle;
  }

  /**
   * Both checks read the current state at each call, so a playback that is already running notices
   * a pause or stop.
   */
  shouldAbortEffects = () => !this.playing;
  shouldPlayAnim = () => this.playing;
  appendLog() {}
  setRound() {}
  setHighlightRoleId() {}
  findRole = (id: number | null | undefined) => this.roles.find((role) => role.id === id);
  findArtifact = () => undefined;

  playEffects(results: readonly EffectResultPb[]) {
    return walkBattleResults(this, results, () => 1);
  }

  syncRoles(roles: readonly BattleRole[]) {
    runInAction(() => (this.roles = roles));
  }

  start(roles: readonly BattleRole[]) {
    runInAction(() => Object.assign(this, { roles, active: true }));
  }

  stop() {
    // The flag changes before the cleanup, so that a running playback already sees
    // `shouldAbortEffects` return true when its animations are disposed.
    runInAction(() => (this.active = false));
    this.endEffects();
  }

  pause() {
    runInAction(() => (this.paused = true));
    this.endEffects();
  }

  /**
   * Restarts nothing by itself. The idle loop keeps running during a pause and attacks again once
   * `playing` is true.
   */
  release() {
    runInAction(() => (this.paused = false));
  }

  private endEffects() {
    // The animations are left alone while a real battle is loaded, but the cards of this scene are
    // reset in either case.
    if (!isBattlePlaying()) disposeBattleAnimations(this.roles);
    this.roles.forEach((role: CardHandles) => resetRoleVisual(role));
    clearRectCache();
  }
}

export const decorativeBattle = new DecorativeBattle();

export const pauseIdleBattle = () => decorativeBattle.pause();
export const releaseIdleBattle = () => decorativeBattle.release();
