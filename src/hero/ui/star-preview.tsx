import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { StarRow } from '@/kit/tiles';
import { AssetList } from '@/rules/assets/asset-list';
import { type Cmd, heroStarId } from '@/rules/commands';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { resolve } from '@/core/container';
import { HeroConfigService } from '../tables/hero-config';
import { HeroFuseConfig } from '../tables/hero-fuse';
import type { HeroMaterialSpec } from '../tables/hero-materials';
import { HeroStarUpConfig } from '../tables/hero-star-up';
import { HeroMaterialIcon } from './hero-material';

interface StarUpMaterialRowProps {
  /** The hero that comes out. */
  cfgId: number;
  materials: readonly HeroMaterialSpec[];
  cost?: readonly Cmd[];
}

/** Everything that one star takes. */
export function StarUpMaterialRow({ cfgId, materials, cost = [] }: StarUpMaterialRowProps) {
  const { t } = useTranslation();
  if (!materials.length) return null;
  const star = cfgId % 100;
  return (
    <div className="flex flex-col gap-3">
      <Separator>
        <span className="flex items-center gap-2">
          {t.tpl.star(star)}
          <StarRow star={star} className="w-20" />
        </span>
      </Separator>
      <div className="flex flex-wrap justify-center gap-2">
        {materials.map((spec, index) => (
          <HeroMaterialIcon key={index} spec={spec} label={spec.count} />
        ))}
        {cost.length > 0 && <AssetCellList assets={new AssetList(cost).cost} name={false} iconClass="w-14" />}
      </div>
    </div>
  );
}

/** The way of a hero to its highest star. */
export function StarPreviewDialog({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  const { baseId, minStar, maxStar } = resolve(HeroConfigService).cfg(cfgId);
  const stars = Array.from({ length: maxStar - minStar + 1 }, (_, index) => minStar + index);
  const fusions = stars.map((star) => resolve(HeroFuseConfig).tryCfg(heroStarId(baseId, star)));
  const steps = stars.map((star) => resolve(HeroStarUpConfig).tryCfg(heroStarId(baseId, star)));
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.star.preview}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {fusions.map(
            (fusion) => fusion && <StarUpMaterialRow key={fusion.id} cfgId={fusion.id} {...fusion} />,
          )}
          {steps.map((step) => step && <StarUpMaterialRow key={step.nextId} cfgId={step.nextId} {...step} />)}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openHeroStarPreview = (cfgId: number) => openDialog(() => <StarPreviewDialog cfgId={cfgId} />);
