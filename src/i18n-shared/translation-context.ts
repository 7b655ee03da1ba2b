import { createContext } from 'react';
import type { TranslationState } from './translation';

export interface PublishedTranslation extends TranslationState {
  rtl: boolean;
  /** Loads the chosen language again, after a failure for instance, and renders every reader anew. */
  update(): void;
  /** No language could be loaded, English included. */
  failed: boolean;
}

export const TranslationContext = createContext<PublishedTranslation | null>(null);
