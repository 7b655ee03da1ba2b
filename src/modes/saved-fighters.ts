import type { MemberState } from './expedition/member-state';

/** A hero or the player's character. Health and energy carry over between fights. */
export interface SavedFighter extends MemberState {
  heroId: string;
}

type FighterPb = { readonly [field in keyof SavedFighter]?: SavedFighter[field] | null };

export const toSavedFighter = ({ heroId, healthRatio, energyRatio }: FighterPb): SavedFighter => ({
  heroId: heroId ?? '',
  healthRatio: healthRatio ?? 0,
  energyRatio: energyRatio ?? 0,
});

/** Replaces changed fighters and appends new ones. */
export function mergeFighters(
  fighters: readonly SavedFighter[],
  changed: readonly SavedFighter[],
): SavedFighter[] {
  const isKnown = ({ heroId }: SavedFighter) => fighters.some((fighter) => fighter.heroId === heroId);
  return [
    ...fighters.map((fighter) => changed.find(({ heroId }) => heroId === fighter.heroId) ?? fighter),
    ...changed.filter((fighter) => !isKnown(fighter)),
  ];
}
