/*
 * Shows identified gear by its config, for places where no concrete piece with rolled attributes
 * exists, such as a possible reward. The view can be embedded on its own or shown in a dialog
 * together with the set bonus and the held count. The function at the end is the entry point for
 * an asset: it prefers a concrete piece and falls back to the config dialog.
 */
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { ScrollArea } from '@/kit/scroll-area';
import { AssetType, type Quality } from '@/proto-enums';
import type { DetailOptions } from '@/rules/assets/asset-detail';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { DeltaCount, DialogItemHeader, IconTitleBlock } from '@/rules/ui/item-detail';
import { HeldCount } from '@/rules/ui/resource-bar';
import { GearHelper } from '../../gear/gear-helper';
import { type GearCfg, GearConfig } from '../../gear/tables/gear-config';
import { GearSetBonusBlock } from '../../gear/ui/gear-set-block';
import { IdentifiedGear } from '../identified-gear';
import { IdentifiedGearRules } from '../identified-gear-rules';
import { identifiedGearStore } from '../identified-gear-store';
import { IDENTIFY_SETTINGS } from '../tables/identify-settings';
import { openIdentifiedGearDetail } from './identified-gear-detail';
import { IdentifiedGearIcon } from './identified-gear-views';

interface IdentifiedGearCfgViewProps {
  cfg: GearCfg;
  /**
   * Shown on the icon, while `deltaCount` is shown beside the title.
   */
  count?: number;
  /**
   * Compared with undefined when rendered, so a count of 0 still appears.
   */
  deltaCount?: number;
  hideName?: boolean;
  /** If omitted, the description says that the quality is random. */
  quality?: Quality;
}

export function IdentifiedGearCfgView({
  cfg,
  count,
  deltaCount,
  hideName,
  quality,
}: IdentifiedGearCfgViewProps) {
  const { t } = useTranslation();
  const { identifiedViewDesc, identifiedViewAttrsDesc, identifyTips } = t.ui.gear;
  // Colors the icon and the title. Without a given quality, the one from the config stands in,
  // although the text then calls the quality random.
  const shown = quality ?? cfg.quality;
  // Tests for undefined and not for a falsy value, so any given quality, whatever its number,
  // selects the second text.
  const desc = quality === undefined ? identifiedViewDesc : identifiedViewAttrsDesc;
  return (
    <IconTitleBlock
      icon={
        <IdentifiedGearIcon
          cfg={cfg}
          quality={shown}
          count={count}
          label={IdentifiedGearRules.formatIconLevelLabel(cfg.level)}
        />
      }
      title={GearHelper.getName(t, cfg.id)}
      titleClassName={QualityStyle.text(shown)}
      hideName={hideName}
      meta={deltaCount !== undefined && <DeltaCount count={deltaCount} />}
    >
      <p className="text-sm">{desc(IDENTIFY_SETTINGS.maxAttrCount)}</p>
      <p className="text-sm text-muted-foreground">{identifyTips}</p>
    </IconTitleBlock>
  );
}

interface CfgDialogProps {
  cfg: GearCfg;
  deltaCount?: number;
  quality?: Quality;
}

/**
 * The header already shows the name, so the view inside is told to hide its own.
 */
function IdentifiedGearCfgDialog({ cfg, deltaCount, quality }: CfgDialogProps) {
  const { t } = useTranslation();
  // Names the asset by config id, so the held count is about this kind of gear and not about a
  // single piece.
  const held = { type: AssetType.identifiedGear, cfgId: cfg.id };
  return (
    <Dialog>
      <DialogContent overlayEnd={<HeldCount asset={held} />}>
        <DialogItemHeader name={GearHelper.getName(t, cfg.id)} quality={quality ?? cfg.quality} />
        <ScrollArea>
          <IdentifiedGearCfgView cfg={cfg} deltaCount={deltaCount} quality={quality} hideName />
          <GearSetBonusBlock cfgId={cfg.id} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/**
 * The config is looked up by id when the dialog renders, so callers need no `GearCfg`. The options
 * may be left out entirely.
 */
const openIdentifiedGearCfgDialog = (
  cfgId: number,
  { deltaCount }: Partial<DetailOptions> = {},
  quality?: Quality,
) =>
  openDialog(() => (
    <IdentifiedGearCfgDialog cfg={resolve(GearConfig).cfg(cfgId)} deltaCount={deltaCount} quality={quality} />
  ));

/** Shows the attributes of gear. If the gear is only a possible reward, shows a general description instead. */
export function openIdentifiedGearAsset({ gear, id, cfgId, quality }: AssetEntry, options: DetailOptions) {
  // Gear data inside the entry comes first, because it describes the very piece on offer, which
  // the player needn't own.
  const offered = gear && IdentifiedGear.fromPb(gear);
  // Read-only, since the player can't act on gear that is merely offered. The tip tells buyers
  // that it will be bound.
  if (offered) return openIdentifiedGearDetail(offered, true, { showBuyBoundTip: true });
  const owned = identifiedGearStore.findById(id);
  // Also read-only, although the player owns the gear: equipping, locking and selling aren't
  // offered from an asset view.
  if (owned) return openIdentifiedGearDetail(owned, true);
  // An entry that reaches this point must have a `cfgId`, as nothing else identifies the gear.
  return openIdentifiedGearCfgDialog(cfgId!, options, quality);
}
