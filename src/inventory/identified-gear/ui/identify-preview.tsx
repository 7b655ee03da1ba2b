/*
 * Renders what a player sees before identifying gear: an icon tile with a level label and a stack
 * count, a label for the possible quality range, and a dialog that puts the tile beside a
 * description. The tile reads the player's level from the shared store inside an observer, so its
 * label follows level changes while it is open. The range label uses no store; it depends on the
 * gear's tier and on the sigil choice handed in by the parent.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { CountBadge, QualityBorder, TILE_STACK_CLASS } from '@/kit/tiles';
import { playerStore } from '@/player/player-store';
import type { Quality } from '@/proto-enums';
import { GearHelper } from '../../gear/gear-helper';
import type { GearCfg } from '../../gear/tables/gear-config';
import { IdentifiedGearRules } from '../identified-gear-rules';
import { identifyQualityRange } from '../identify-sigils';
import { IDENTIFY_SETTINGS } from '../tables/identify-settings';

export interface SigilChoice {
  /**
   * Null stands for identifying without a guaranteed quality, which the selector pairs with a
   * sigil count of 0.
   */
  minQuality: Quality | null;
  /** Number of sigils used up for each piece of gear. */
  sigilCount: number;
}

interface PreviewProps {
  cfg: GearCfg;
  count: number;
}

/** Shows the levels that the gear can have after it is identified. */
export const IdentifyPreviewCell = observer(function IdentifyPreviewCell({ cfg, count }: PreviewProps) {
  const { t } = useTranslation();
  return (
    <div className="flex flex-col items-center">
      <span className="text-xs whitespace-nowrap text-muted-foreground">
        {IdentifiedGearRules.formatIdentifyLevelLabel(cfg, playerStore.level)}
      </span>
      <div className={`${TILE_STACK_CLASS} max-w-16 bg-black/40`}>
        <Icon icon={cfg.icon} className="static rounded-md" />
        <QualityBorder />
        <CountBadge count={count} />
      </div>
      <CellCaption label={GearHelper.getName(t, cfg.id)} />
    </div>
  );
});

interface RangeProps {
  cfg: GearCfg;
  choice: SigilChoice;
}

export function IdentifyQualityRangeLabel({ cfg, choice: { sigilCount, minQuality } }: RangeProps) {
  const { t } = useTranslation();
  // Both ends of the range are inclusive labels. If they are equal, a single name is shown instead
  // of the same quality twice around a tilde.
  const { min, max } = identifyQualityRange(sigilCount, cfg.tier, minQuality);
  const name = (quality: Quality) => (
    <span className={QualityStyle.text(quality)}>{QualityStyle.getName(t, quality)}</span>
  );
  return (
    <span className="text-xs whitespace-nowrap">
      {name(min)}
      {max !== min && <>~{name(max)}</>}
    </span>
  );
}

function IdentifyPreviewDialog({ cfg, count }: PreviewProps) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{GearHelper.getName(t, cfg.id)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="flex items-center gap-4">
          <div className="w-16 shrink-0">
            <IdentifyPreviewCell cfg={cfg} count={count} />
          </div>
          <p className="text-sm">{t.ui.gear.identifyPreviewDesc(IDENTIFY_SETTINGS.maxAttrCount)}</p>
        </div>
      </DialogContent>
    </Dialog>
  );
}

/**
 * The count is captured when the dialog opens, so a later change of the stack doesn't alter the
 * number shown.
 */
export const openIdentifyPreview = (cfg: GearCfg, count: number) =>
  openDialog(() => <IdentifyPreviewDialog cfg={cfg} count={count} />);
