/*
 * Renders the name of a difficulty in the color of its quality, which comes from the expedition
 * settings. If no entry matches, the name still appears, with an undefined quality.
 */
import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { QualityStyle } from '@/kit/quality-style';
import type { Difficulty } from '@/proto-enums';
import { ExpeditionConfig } from './tables/expedition-config';

export function difficultyLabel(t: Translator, difficulty: Difficulty) {
  const entry = resolve(ExpeditionConfig).cfg.entries.find((settings) => settings.difficulty === difficulty);
  return <span className={QualityStyle.text(entry?.quality)}>{t.enum.difficulty[difficulty]}</span>;
}
