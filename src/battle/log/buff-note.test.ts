/*
 * Checks the buff notes against the real skill tables and the English texts. One test searches all
 * skills for texts with missing values, the other compares exact numbers of one skill.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeAll, expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { BuffType, EffectType } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import { buffNote } from './buff-note';

// Vitest treats a function returned by this hook as its cleanup, so `void` discards the result.
beforeAll(() => void setTranslation(I18N_EN_US));

/**
 * Removes the tags from the rendered HTML, so that the tests compare only the visible text.
 */
const describe = (buffId: number) =>
  renderToStaticMarkup(buffNote(currentTranslation.t, buffId)).replace(/<[^>]*>/g, '');
const buffsOf = (skillId: number) =>
  resolve(SkillService)
    .effectCfg(skillId)
    .flatten.flatMap((effect) => (effect.type === EffectType.addBuff ? effect.cfg : []));

it('describes every buff of every skill with its values', () => {
  const texts = resolve(SkillService)
    .keys.flatMap(buffsOf)
    .map(({ id }) => describe(id!));
  // Without this minimum, the next check would also pass if no buffs were found.
  expect(texts.length).toBeGreaterThan(500);
  // Leftover braces or brackets point to a placeholder that wasn't filled.
  expect(texts.filter((text) => !text || /[{}[\]]|NaN|undefined/.test(text))).toEqual([]);
});

it('describes a buff twice if a skill applies it in two strengths', () => {
  const voids = buffsOf(150_511).filter(({ type }) => type === BuffType.soulHarm);
  expect(voids.map(({ id }) => describe(id!))).toEqual([
    expect.stringContaining('4% of max HP, up to 15x own ATK, and restores 20%'),
    expect.stringContaining('6% of max HP, up to 22.5x own ATK, and restores 30%'),
  ]);
});
