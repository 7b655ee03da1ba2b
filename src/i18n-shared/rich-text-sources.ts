import type { ComponentType, ReactNode } from 'react';
import type { SkillEffect } from '@/skills/effect-nodes';
import type { Translator } from './locale-table';

/** What markup needs of the game's features. Each feature registers its own part. */
interface RichTextSources {
  /** "@" and the name, opens the player menu. */
  PlayerMention: ComponentType<{ id: string }>;
  /** Name and level, opens the player menu. */
  PlayerNameLevel: ComponentType<{ id: string }>;
  /** The signed-in player's own name. */
  ownName(): string | undefined;
  itemName(t: Translator, id: number): string;
  /** A product of the price catalogue. */
  productName(t: Translator, id: number): ReactNode;
  skillEffects(skillId: number): readonly SkillEffect[];
}

const sources: Partial<RichTextSources> = {
  itemName(t, id) {
    const item = t.cfg.item[id];
    if (!item) throw new Error(`No text for item ${id}`);
    return item.name;
  },
};

export const registerRichText = (part: Partial<RichTextSources>) => {
  Object.assign(sources, part);
};

export function richTextSource<K extends keyof RichTextSources>(name: K): RichTextSources[K] {
  const source = sources[name];
  if (!source) throw new Error(`Nobody provides ${name}`);
  return source;
}
