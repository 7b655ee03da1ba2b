import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { type GemCfg, GemConfig } from '@/inventory/gem/gem-table';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { Flare } from '@/kit/flare';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { AnimateRisingValues } from '@/kit/rising-values';
import { ScrollArea } from '@/kit/scroll-area';
import { AssetList } from '@/rules/assets/asset-list';
import { ResourceBar } from '@/rules/ui/resource-bar';
import type { Hero } from '../hero';
import { gemAttrs, mergeGemAttrs, refineAttrs } from '../hero-attrs';
import { HeroRules } from '../hero-rules';
import { AttrDeltaList } from './attr-list';
import { GemIcon } from './gem-icon';
import { GemConvertPanel, GemRefinePanel, GemUpgradePanel } from './gem-panels';

interface GemDialogProps {
  hero: Hero;
  readonly?: boolean;
}

const GemAttrView = observer(({ cfg, hero }: { cfg: GemCfg; hero: Hero }) => (
  <div className="flex items-center gap-4">
    <div className="relative w-16 shrink-0">
      <GemIcon cfg={cfg} refine={hero.gemRefine} />
      <Flare value={hero.gem + hero.gemRefine} />
    </div>
    <AttrDeltaList
      className="flex-1"
      columns="responsive"
      deltas={mergeGemAttrs(gemAttrs(hero.gem, hero.gemAttr), refineAttrs(hero.gemRefine, hero.gemAttr))}
    />
  </div>
));

const spentAssets = ({ convertCost, lockCost, upgradeCost }: GemCfg) =>
  new AssetList([...convertCost, ...lockCost, ...upgradeCost], true).cost;

export const GemDialog = observer(function GemDialog({ hero, readonly = false }: GemDialogProps) {
  const { t } = useTranslation();
  const cfg = resolve(GemConfig).tryCfg(hero.gem);
  if (!cfg) return null;
  return (
    <Dialog>
      <DialogContent overlayEnd={!readonly && <ResourceBar assets={spentAssets(cfg)} />}>
        <DialogHeader>
          <DialogTitle className={QualityStyle.text(cfg.quality)}>{HeroRules.gemName(t, cfg.id)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <AnimateRisingValues subject={hero.id}>
            <GemAttrView cfg={cfg} hero={hero} />
            {!readonly && (
              <>
                <GemConvertPanel hero={hero} />
                <GemUpgradePanel hero={hero} />
                <GemRefinePanel hero={hero} />
              </>
            )}
          </AnimateRisingValues>
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});

export const openGemDialog = (hero: Hero, readonly = false) =>
  openDialog(() => <GemDialog hero={hero} readonly={readonly} />);
