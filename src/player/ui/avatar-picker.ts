import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { PlayerConfig } from '../tables/player-config';
import { openAvatarDialog } from './avatar-dialog';

/**
 * Offers the portraits that every player may choose and those of all heroes that the player has ever owned.
 */
export async function openAvatarPickerDialog(onSelect: (avatarId: number) => void) {
  await heroCodexStore.syncData().catch((error: unknown) => logger.warn('The codex did not load', error));
  const heroes = resolve(HeroConfigService);
  const ids = new Set([...resolve(PlayerConfig).cfg.avatarIds, ...heroCodexStore.cfgIds]);
  const avatarIds = [...ids]
    .flatMap((id) => heroes.tryCfg(id) ?? [])
    .sort((a, b) => b.star - a.star || b.faction - a.faction || b.id - a.id)
    .map(({ id }) => id);
  openAvatarDialog({ avatarIds, onSelect });
}
