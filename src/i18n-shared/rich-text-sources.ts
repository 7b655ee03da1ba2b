import type { ComponentType, ReactNode } from 'react';
import type { SkillEffect } from '@/skills/effect-nodes';
import type { Translator } from './locale-table';

/** Functions and components that features register for the markup in texts. */
interface RichTextSources {
  /** Displays "@" and the player's name. A tap opens the player menu. */
  PlayerMention: ComponentType<{ id: string }>;
  /** Displays the player's name and level. A tap opens the player menu. */
  PlayerNameLevel: ComponentType<{ id: string }>;
  /** Name of the signed-in player. */
  ownName(): string | undefined;
  itemName(t: Translator, id: number): string;
  /** Name of a product that is sold for real money. */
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
  if (!source) throw new Error(`No feature has registered ${name}`);
  return source;
}
