import type { ComponentType, ReactNode } from 'react';
import type { Translator } from '@/i18n-shared';
import type { Verdict } from './model/verdict';

/** What a mode's settling knows of the fight that it settles. */
export interface SettleContext {
  /** Called when the rewards are on the screen: a player who skipped the fight gets the controls back. */
  markSettleReady(): void;
  /** None when the player took no part, or when there was no fight. */
  readonly isWinner: boolean | null;
  readonly verdict: Verdict | null;
  /** Another fight has begun meanwhile; nothing should cover it. */
  isOvertaken(): boolean;
}

/** How a mode wants its fight to be played. */
export interface BattleRunOptions {
  /** Above the field; empty: no title. */
  getTitle(t: Translator): ReactNode;
  /** Whether the mode has another fight; read while rendering. */
  hasNext(): boolean;
  /** Says why there is none, as the page of the mode does. */
  NoNext?: ComponentType;
  /** Starts it. True when it has been fought. */
  runNext(skip: boolean): Promise<boolean>;
  /** Takes the place of the battle screen that is open. */
  isNext: boolean;
  /** Without navigation and without settling. */
  isReplay: boolean;
  /** Straight to the end. */
  skip: boolean;
  /** Shows the rewards and updates the mode's store; runs once, however the fight ended. */
  onSettle?(context: SettleContext): Promise<void>;
  /** For modes that show the fight on their own page. */
  navigate?(): void;
}

export const DEFAULT_BATTLE_OPTIONS: BattleRunOptions = {
  getTitle: (t) => t.ui.battle.title,
  hasNext: () => false,
  runNext: async () => false,
  isNext: false,
  isReplay: false,
  skip: false,
};

/** For single fights that a mode shows in the middle of its own page. */
export const ON_OWN_PAGE: BattleRunOptions = { ...DEFAULT_BATTLE_OPTIONS, getTitle: () => '', navigate() {} };
