/*
 * Lists what a hero needs for each of its stars and shows the list in a dialog. `starSteps`
 * collects the steps from two tables, fusions and star upgrades, and brings them into the shape
 * that `StarUpMaterialRow` takes as props. The dialog then renders one row per step. Other code
 * can also call `starSteps` just to find out whether there is anything to show.
 */
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { StarRow } from '@/kit/tiles';
import { AssetList } from '@/rules/assets/asset-list';
import { type Cmd, heroStarId } from '@/rules/commands';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { HeroConfigService } from '../tables/hero-config';
import { HeroFuseConfig } from '../tables/hero-fuse';
import type { HeroMaterialSpec } from '../tables/hero-materials';
import { HeroStarUpConfig } from '../tables/hero-star-up';
import { HeroMaterialIcon } from './hero-material';

interface StarUpMaterialRowProps {
  /** `cfgId` of the hero after the upgrade. */
  cfgId: number;
  materials: readonly HeroMaterialSpec[];
  /**
   * Displayed behind the materials. Steps that come from fusions leave it out.
   */
  cost?: readonly Cmd[];
}

export function StarUpMaterialRow({ cfgId, materials, cost = [] }: StarUpMaterialRowProps) {
  const { t } = useTranslation();
  // The last two digits of a hero's `cfgId` are its star: an id that ends in 07 gives 7.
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

/** The cost of each star of a hero. Empty if the hero can't gain stars. */
export function starSteps(cfgId: number): StarUpMaterialRowProps[] {
  const { baseId, minStar, maxStar } = resolve(HeroConfigService).cfg(cfgId);
  // Includes both ends: `minStar` 3 and `maxStar` 6 give four ids, for the stars 3, 4, 5 and 6.
  const ids = Array.from({ length: maxStar - minStar + 1 }, (_, index) =>
    heroStarId(baseId, minStar + index),
  );
  // Many ids can lack a row in one of the tables. The empty array makes `flatMap` skip them.
  const fusions = ids.flatMap((id) => resolve(HeroFuseConfig).tryCfg(id) ?? []);
  const ascents = ids.flatMap((id) => resolve(HeroStarUpConfig).tryCfg(id) ?? []);
  // A fusion row has the id of the hero that it creates, but an upgrade row has the id before the
  // upgrade, so its `nextId` is used. Fusions come first. Steps without materials are dropped,
  // even if they have a cost.
  return [
    ...fusions.map(({ id, materials }) => ({ cfgId: id, materials })),
    ...ascents.map(({ nextId, materials, cost }) => ({ cfgId: nextId, materials, cost })),
  ].filter(({ materials }) => materials.length);
}

/**
 * Rows use the resulting `cfgId` as their key, so two steps must not lead to the same id.
 */
export function StarPreviewDialog({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.star.preview}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {starSteps(cfgId).map((step) => (
            <StarUpMaterialRow key={step.cfgId} {...step} />
          ))}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openHeroStarPreview = (cfgId: number) => openDialog(() => <StarPreviewDialog cfgId={cfgId} />);
