import type { ComponentType, ReactNode } from 'react';
import type { Translator } from '@/i18n-shared';
import type { Outcome } from './model/outcome';

export interface SettleContext {
  /** Call this function when the rewards are shown. After a skipped battle, the controls are blocked until then. */
  markSettleReady(): void;
  /** Null if the battle is neither a victory nor a defeat, for example if a world boss is weakened but not beaten. */
  readonly outcome: Outcome | null;
  /** If true, show the rewards in a toast instead of a dialog. */
  hasLeftScreen(): boolean;
}

export interface BattleRunOptions {
  /** The title above the battlefield. An empty string hides it. */
  getTitle(t: Translator): ReactNode;
  /** Whether the player can start another battle in the same game mode. */
  hasNext(): boolean;
  /** Explains why there is no next battle, for example with a countdown. */
  NoNextBattleReason?: ComponentType;
  /** Starts the next battle. Returns whether it took place. */
  runNext(skip: boolean): Promise<boolean>;
  /** Whether this battle follows another one and replaces it in the page history. */
  isNext: boolean;
  /** Plays the battle without navigation and rewards. */
  isReplay: boolean;
  /** Shows only the result, without playing the battle. */
  skip: boolean;
  /** Shows the rewards and updates the store of the game mode. Called once, even if the playback fails. */
  onSettle?(context: SettleContext): Promise<void>;
  /** Called instead of opening the battle page. Needed if another page shows the battle, such as the travel page. */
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

/** For battles that aren't shown on the battle page but on another page, such as the travel page. */
export const INLINE_BATTLE_OPTIONS: BattleRunOptions = {
  ...DEFAULT_BATTLE_OPTIONS,
  getTitle: () => '',
  navigate() {},
};
