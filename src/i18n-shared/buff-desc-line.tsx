/*
 * Renders a buff's name and filled-in description, either with a given translator, which needs no
 * hooks, or with the one from the React context.
 */
import { useContext } from 'react';
import type { BuffType } from '@/proto-enums';
import type { Translator } from './locale-table';
import { currentTranslation } from './translation';
import { TranslationContext } from './translation-context';

export function renderBuffDescLine(t: Translator, type: BuffType, values: readonly number[]) {
  const { name, desc } = t.cfg.buff[type];
  const text = desc(...values);
  return text ? (
    <span className="block text-sm">
      <b className="text-primary">{name}</b> {text}
    </span>
  ) : null;
}

/** Displays the name and effect of a buff. Empty if the buff has no description. */
export function BuffDescLine({ type, values = [] }: { type: BuffType; values?: readonly number[] }) {
  // Without a translation from the context, the global one applies.
  const { t } = useContext(TranslationContext) ?? currentTranslation;
  return renderBuffDescLine(t, type, values);
}
