/*
 * Ranks mounts by `cfgId`, so the highest id the player owns wins the automatic selection; an
 * empty list gives null.
 */
import type { Translator } from '@/i18n-shared';

interface OwnedMount {
  id: string;
  cfgId: number;
}

/** Best mount first. */
const sorter = (a: OwnedMount, b: OwnedMount) => b.cfgId - a.cfgId;

export const MountHelper = {
  getName: (t: Translator, cfgId: number): string => t.cfg.mount[cfgId] ?? '',
  sorter,
  autoSelect: (mounts: readonly OwnedMount[]) => mounts.toSorted(sorter)[0]?.id ?? null,
};
