import { runInAction } from 'mobx';
import { type Deferred, deferred } from '@/core/deferred';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { Translator } from '@/i18n-shared';
import type { BuffType } from '@/proto-enums';
import type { VfxType } from '../vfx/vfx-type';
import { AnimSlots } from './anim-slots';
import type { BattleRole } from './battle-role';
import type { CardHandles } from './card-animation';

/**
 * The playback speed, where 2 is twice as fast. A function, because the player can change the speed during a battle.
 */
export type SpeedFn = () => number;

export type SpriteKind = 'fall' | 'pillar' | 'prefab' | 'ray' | 'travel';
const POPUP_KINDS = ['critDmg', 'dmg', 'heal', 'text'] as const;
export type PopupKind = (typeof POPUP_KINDS)[number];
type AnimKind = SpriteKind | PopupKind;

/** A fighter or an artifact. */
export interface AnimSubject extends CardHandles {
  readonly top: boolean;
  /** Always empty for an artifact, because only fighters show effects on their cards. */
  readonly anim: AnimLayer;
}

interface AnimFields {
  readonly subject?: AnimSubject;
  readonly value?: number;
  readonly text?: (t: Translator) => string;
  readonly animType?: VfxType;
  readonly flip?: boolean;
  /** Start and end of a ray or a projectile. */
  readonly actor?: AnimSubject;
  readonly target?: AnimSubject;
}

/** These limits apply to the whole battlefield, not to each card. */
export const MAX_CONCURRENT_VFX = 8;
export const MAX_CONCURRENT_POPUPS = 10;

const spriteSlots = new AnimSlots(MAX_CONCURRENT_VFX);
const popupSlots = new AnimSlots(MAX_CONCURRENT_POPUPS);

const POPUPS: ReadonlySet<AnimKind> = new Set(POPUP_KINDS);

let nextId = 0;

/** A running effect. It counts toward the limit of simultaneous effects until its component calls `dispose`. */
export class AnimInstance implements AnimFields {
  readonly id = nextId++;
  declare readonly subject?: AnimSubject;
  declare readonly value?: number;
  declare readonly text?: (t: Translator) => string;
  declare readonly animType?: VfxType;
  declare readonly flip?: boolean;
  declare readonly actor?: AnimSubject;
  declare readonly target?: AnimSubject;
  private readonly completion: Deferred<void> = deferred();

  constructor(
    readonly type: AnimKind,
    readonly speed: SpeedFn,
    fields: AnimFields,
    private readonly remove: (instance: AnimInstance) => void,
  ) {
    Object.assign(this, fields);
  }

  /** Resolves when the battle script can continue. The effect might still be visible. */
  get done() {
    return this.completion.promise;
  }

  /** Resolves `done`, but keeps the effect on the screen. */
  finish = () => this.completion.resolve();

  dispose = () => {
    this.finish();
    this.remove(this);
  };
}

/** The running effects on one card. `globalAnimLayer` is for effects that extend beyond a card. */
export class AnimLayer {
  animations: readonly AnimInstance[] = [];
  private closed = false;

  constructor() {
    makeFieldsObservable(this, 'animations');
  }

  /**
   * If too many effects are running or the layer is closed, the effect isn't shown, and `done` resolves immediately.
   */
  createAnim(type: AnimKind, speed: SpeedFn, fields: AnimFields): AnimInstance {
    const release = this.closed ? undefined : (POPUPS.has(type) ? popupSlots : spriteSlots).take();
    if (!release) {
      const skipped = new AnimInstance(type, speed, fields, () => {});
      skipped.finish();
      return skipped;
    }
    const made = new AnimInstance(type, speed, fields, (instance) => {
      release();
      this.set(this.animations.filter((other) => other !== instance));
    });
    this.set([...this.animations, made]);
    return made;
  }

  disposeAll() {
    for (const animation of this.animations) animation.dispose();
  }

  /**
   * Ends all effects and ignores new ones. Call it when the cards are no longer rendered, because effects can't end by
   * themselves then.
   */
  close() {
    this.closed = true;
    this.disposeAll();
  }

  private set(animations: readonly AnimInstance[]) {
    runInAction(() => (this.animations = animations));
  }
}

/** For effects that extend beyond a single card. */
export const globalAnimLayer = new AnimLayer();

export function disposeBattleAnimations(subjects: readonly AnimSubject[]) {
  globalAnimLayer.disposeAll();
  for (const { anim } of subjects) anim.disposeAll();
}

export const showBlock = (speed: SpeedFn, role: BattleRole) =>
  role.anim.createAnim('text', speed, { subject: role, text: (t) => t.ui.battle.block });

export const showBuffName = (speed: SpeedFn, role: BattleRole, buffType: BuffType) =>
  role.anim.createAnim('text', speed, { subject: role, text: (t) => t.cfg.buff[buffType]?.name ?? '' });

export const showNumber = (
  kind: Exclude<PopupKind, 'text'>,
  speed: SpeedFn,
  role: BattleRole,
  value: number,
) => role.anim.createAnim(kind, speed, { subject: role, value });
