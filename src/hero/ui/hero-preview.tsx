import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { ScrollArea } from '@/kit/scroll-area';
import { HeroSkillStrip } from '@/skills/ui/skill-strip';
import { calcCombatPower } from '../attributes/combat-power';
import { calcCfgAttrs } from '../hero-attrs';
import { HeroRules } from '../hero-rules';
import { type HeroCfg, HeroConfigService } from '../tables/hero-config';
import { AttrGrid } from './attr-grid';
import { HeroPortraitCard } from './hero-portrait-card';
import { HeroLevelStarChips } from './level-star-chips';

/** Shows a hero at level 1 without equipment. */
export function HeroCfgProfile({ cfg, portrait }: { cfg: HeroCfg; portrait?: ReactNode }) {
  const attrs = calcCfgAttrs(cfg, 1, cfg.star);
  return (
    <>
      {portrait ?? <HeroPortraitCard cfg={cfg} layout="centered" />}
      <HeroLevelStarChips cfgId={cfg.id} level={1} star={cfg.star} combatPower={calcCombatPower(attrs)} />
      <HeroSkillStrip heroCfg={cfg} level={1} />
      <AttrGrid hasDarkBackground attrs={attrs} />
    </>
  );
}

export function HeroPreviewDialog({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  const cfg = resolve(HeroConfigService).cfg(cfgId);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle className={QualityStyle.text(cfg.quality)}>
            {HeroRules.getName(t, cfg.baseId)}
          </DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <HeroCfgProfile cfg={cfg} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openHeroPreview = (cfgId: number) => openDialog(() => <HeroPreviewDialog cfgId={cfgId} />);
