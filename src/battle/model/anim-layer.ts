import { runInAction } from 'mobx';
import { type Deferred, deferred } from '@/core/deferred';
import { observed } from '@/core/observed';
import type { Translator } from '@/i18n-shared';
import type { BuffType } from '@/proto-enums';
import type { VfxType } from '../vfx/vfx-type';
import { AnimSlots } from './anim-slots';
import type { CardHandles } from './card-animation';

/** The factor by which a battle is hurried, asked whenever a time is worked out. */
export type SpeedFn = () => number;

/** What can run in a layer. */
export type SpriteKind = 'fall' | 'pillar' | 'prefab' | 'ray' | 'travel';
export type PopupKind = 'critDmg' | 'dmg' | 'heal' | 'text';
export type AnimKind = SpriteKind | PopupKind;

/** A role or an artifact, as far as effects care. */
export interface AnimSubject extends CardHandles {
  readonly top: boolean;
  readonly anim: AnimLayer;
}

interface AnimFields {
  readonly subject?: AnimSubject;
  readonly value?: number;
  readonly text?: (t: Translator) => string;
  readonly animType?: VfxType;
  /** Drawn mirrored. */
  readonly flip?: boolean;
  /** Where a ray or a missile starts and where it goes. */
  readonly actor?: AnimSubject;
  readonly target?: AnimSubject;
}

export const MAX_CONCURRENT_VFX = 8;
export const MAX_CONCURRENT_POPUPS = 10;

/** Shared by all layers, so that the screen never fills up. */
const spriteSlots = new AnimSlots(MAX_CONCURRENT_VFX);
const popupSlots = new AnimSlots(MAX_CONCURRENT_POPUPS);

const POPUPS: ReadonlySet<AnimKind> = new Set<AnimKind>(['critDmg', 'dmg', 'heal', 'text']);

let nextId = 0;

/** One running effect. The component that draws it ends it; until then it keeps its place. */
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

  /** When the script may go on. */
  get done() {
    return this.completion.promise;
  }

  /** Lets the script go on while the effect is still seen. */
  finish = () => this.completion.resolve();

  dispose = () => {
    this.finish();
    this.remove(this);
  };
}

/** Running effects, drawn together: those of one card, or those over the whole screen. */
export class AnimLayer {
  animations: readonly AnimInstance[] = [];
  private closed = false;

  constructor() {
    observed(this, 'animations');
  }

  /** Over the limit, or in a closed layer, nothing shows and the script goes on at once. */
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
   * Closes the layer for good: effects that come into it are not drawn, so they may hold no places either.
   */
  close() {
    this.closed = true;
    this.disposeAll();
  }

  private set(animations: readonly AnimInstance[]) {
    runInAction(() => (this.animations = animations));
  }
}

/** Effects between cards. */
export const globalAnimLayer = new AnimLayer();

export function disposeBattleAnimations(subjects: readonly AnimSubject[]) {
  globalAnimLayer.disposeAll();
  for (const { anim } of subjects) anim.disposeAll();
}

export const showBlock = (speed: SpeedFn, role: AnimSubject) =>
  role.anim.createAnim('text', speed, { subject: role, text: (t) => t.ui.battle.block });

export const showBuffName = (speed: SpeedFn, role: AnimSubject, buffType: BuffType) =>
  role.anim.createAnim('text', speed, { subject: role, text: (t) => t.cfg.buff[buffType]?.name ?? '' });

export const showNumber = (
  kind: Exclude<PopupKind, 'text'>,
  speed: SpeedFn,
  role: AnimSubject,
  value: number,
) => role.anim.createAnim(kind, speed, { subject: role, value });
