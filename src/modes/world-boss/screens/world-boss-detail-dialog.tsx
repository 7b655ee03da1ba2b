/*
 * Builds a dialog about one world boss with its portrait, name, description and the idle bonus
 * that follows its defeat. All of it is looked up by the config id in the tables and translations,
 * so it needs neither the store nor a boss record. The exported opener is the way in from other
 * screens.
 */
import { resolve } from '@/core/container';
import { msToHours } from '@/core/time-units';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { WorldBossConfig, WorldBossSettings } from '../tables/world-boss-config';
import { WorldBossPortrait } from './world-boss-portrait';

function WorldBossDetailDialog({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  const { idleBonus, idleBonusDesc, idleBonusClaimHint } = t.ui.worldBoss;
  // The percentage is stored as a whole number, but formatPercent expects a fraction, so 5 is
  // passed on below as 0.05.
  const { idleBonusType, idleBonusPct } = resolve(WorldBossConfig).cfg(cfgId);
  // The duration is one shared setting for all bosses, kept in milliseconds. The configured 24
  // hours come out as 24 again here.
  const hours = msToHours(resolve(WorldBossSettings).cfg.idleBonusDuration);
  return (
    <Dialog>
      <DialogContent data-testid="world-boss-detail-dialog">
        <DialogHeader>
          <DialogTitle>{t.cfg.worldBoss[cfgId]?.name}</DialogTitle>
        </DialogHeader>
        <ScrollArea>
          <div data-testid="world-boss-detail-portrait" className="pt-2">
            <WorldBossPortrait cfgId={cfgId} className="mx-auto w-40" />
          </div>
          <DialogDescription>{t.cfg.worldBoss[cfgId]?.desc}</DialogDescription>
          <Separator>{idleBonus}</Separator>
          <div data-testid="world-boss-idle-bonus" className="flex flex-col gap-1 text-sm">
            <p>
              {idleBonusDesc(
                formatPercent(t, idleBonusPct / 100),
                AssetHelper.getName(t, idleBonusType),
                t.tpl.hours(hours),
              )}
            </p>
            <p className="text-muted-foreground">{idleBonusClaimHint}</p>
          </div>
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openWorldBossDetailDialog = (cfgId: number) =>
  openDialog(() => <WorldBossDetailDialog cfgId={cfgId} />);
