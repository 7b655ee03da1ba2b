import type { Translator } from '@/i18n-shared';
import { Quality } from '@/proto-enums';

type Strength = 20 | 50 | 80;

interface QualityClasses {
  text: string;
  border: string;
  shadow: string;
  background: string;
  fill: Record<Strength, string>;
}

// Tailwind finds class names in the code only if they are complete.
const CLASSES: Record<Quality, QualityClasses> = {
  [Quality.common]: {
    text: 'text-foreground',
    border: 'border-foreground',
    shadow: '[text-shadow:-2px_-2px_4px_var(--foreground)]',
    background: 'quality-ground quality-ground-common',
    fill: { 20: 'bg-foreground/20', 50: 'bg-foreground/50', 80: 'bg-foreground/80' },
  },
  [Quality.uncommon]: {
    text: 'text-quality-uncommon',
    border: 'border-quality-uncommon',
    shadow: '[text-shadow:-2px_-2px_4px_var(--color-quality-uncommon)]',
    background: 'quality-ground quality-ground-uncommon',
    fill: { 20: 'bg-quality-uncommon/20', 50: 'bg-quality-uncommon/50', 80: 'bg-quality-uncommon/80' },
  },
  [Quality.rare]: {
    text: 'text-quality-rare',
    border: 'border-quality-rare',
    shadow: '[text-shadow:-2px_-2px_4px_var(--color-quality-rare)]',
    background: 'quality-ground quality-ground-rare',
    fill: { 20: 'bg-quality-rare/20', 50: 'bg-quality-rare/50', 80: 'bg-quality-rare/80' },
  },
  [Quality.epic]: {
    text: 'text-quality-epic',
    border: 'border-quality-epic',
    shadow: '[text-shadow:-2px_-2px_4px_var(--color-quality-epic)]',
    background: 'quality-ground quality-ground-epic',
    fill: { 20: 'bg-quality-epic/20', 50: 'bg-quality-epic/50', 80: 'bg-quality-epic/80' },
  },
  [Quality.legendary]: {
    text: 'text-quality-legendary',
    border: 'border-quality-legendary',
    shadow: '[text-shadow:-2px_-2px_4px_var(--color-quality-legendary)]',
    background: 'quality-ground quality-ground-legendary',
    fill: { 20: 'bg-quality-legendary/20', 50: 'bg-quality-legendary/50', 80: 'bg-quality-legendary/80' },
  },
  [Quality.artifact]: {
    text: 'text-quality-artifact',
    border: 'border-quality-artifact',
    shadow: '[text-shadow:-2px_-2px_4px_var(--color-quality-artifact)]',
    background: 'quality-ground quality-ground-artifact',
    fill: { 20: 'bg-quality-artifact/20', 50: 'bg-quality-artifact/50', 80: 'bg-quality-artifact/80' },
  },
};

type MaybeQuality = Quality | null | undefined;
const classesOf = (quality: MaybeQuality) => (quality == null ? undefined : CLASSES[quality]);

/**
 * Name and CSS classes of a quality. Without a quality, the border shows the colors of all qualities, and the rest is
 * empty.
 */
export const QualityStyle = {
  getName: (t: Translator, quality: MaybeQuality): string =>
    (quality != null && (t.enum.quality as Record<number, string>)[quality]) || '',
  border: (quality: MaybeQuality) => classesOf(quality)?.border ?? 'quality-rainbow-border border-0',
  shadow: (quality: MaybeQuality) => classesOf(quality)?.shadow ?? '',
  text: (quality: MaybeQuality) => classesOf(quality)?.text ?? '',
  background: (quality: MaybeQuality) => classesOf(quality)?.background ?? '',
  opacityBackground: (quality: MaybeQuality, strength: Strength = 50) =>
    classesOf(quality)?.fill[strength] ?? '',
};
