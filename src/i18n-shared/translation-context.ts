import { createContext } from 'react';
import type { TranslationState } from './translation';

export interface PublishedTranslation extends TranslationState {
  rtl: boolean;
  /** Loads the selected language again, for example after an error, and updates all screens. */
  update(): void;
  /** True if no language could be loaded, not even English. */
  failed: boolean;
}

export const TranslationContext = createContext<PublishedTranslation | null>(null);
