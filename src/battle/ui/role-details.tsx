/*
 * Opens the mob details for a pressed card, or the hero preview if `openMobDetails` reports that
 * it opened nothing.
 */
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { openMobDetails } from '../mob-looks';
import type { BattleRole } from '../model/battle-role';

export function openBattleRoleDetails(role: BattleRole, card: Element) {
  if (!openMobDetails(role, card)) openHeroPreview(role.cfgId);
}
