/*
 * Draws the two parts of the forge screen: a panel that forges a chosen number of pieces, and a
 * grid cell for one gear configuration. Both wrap the configuration's `forge` commands in an
 * AssetList to find out whether the player can pay. A click on a cell passes its configuration up
 * through `onSelect`, and the panel receives the selected one as `cfg`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { SliderWithInput } from '@/kit/slider-with-input';
import { AssetList } from '@/rules/assets/asset-list';
import { CostGainView } from '@/rules/ui/cost-gain-view';
import { GearService } from '../gear-service';
import { gearStore } from '../gear-store';
import type { GearCfg } from '../tables/gear-config';
import { GearCell } from '../ui/gear-cell';

interface GearForgePanelProps {
  cfg: GearCfg;
}

export const GearForgePanel = observer(function GearForgePanel({ cfg }: GearForgePanelProps) {
  const { t } = useTranslation();
  const unit = new AssetList(cfg.forge);
  const max = unit.satisfiedTimes;
  const [count, setCount] = useState(max);
  // When the maximum changes, for example after forging, select the new maximum.
  const [previousMax, setPreviousMax] = useState(max);
  // Setting state during render makes React render again at once, before the children. The
  // comparison with the previous maximum keeps this from looping.
  if (previousMax !== max) {
    setPreviousMax(max);
    setCount(max);
  }
  // If the player can't forge anything, the count is 0 and the panel shows the price of one piece.
  // The button stays disabled because of `count < 1`.
  const total = unit.multiply(Math.max(1, count));
  return (
    <div
      className="flex flex-col gap-3 rounded-lg bg-night/75 p-3 low:gap-1 low:p-2"
      data-testid="forge-panel"
    >
      <CostGainView assets={total} />
      <div className="flex items-center gap-3">
        <SliderWithInput
          min={Math.min(1, max)}
          max={max}
          value={count}
          aria-label={t.ui.gear.forge}
          onValueChange={setCount}
          className="min-w-0 flex-1"
        />
        <AsyncButton disabled={count < 1 || !total.enough} onClick={() => GearService.forge(cfg.id, count)}>
          {t.ui.gear.forge}
        </AsyncButton>
      </div>
    </div>
  );
});

interface GearForgeEntryProps {
  cfg: GearCfg;
  selected: boolean;
  onSelect: (cfg: GearCfg) => void;
}

export const GearForgeEntry = observer(function GearForgeEntry({
  cfg,
  selected,
  onSelect,
}: GearForgeEntryProps) {
  // Gear with `nextId` 0 has an empty `forge` list, so the click and the dot both depend on this
  // flag.
  const forgeable = cfg.nextId > 0;
  return (
    <div className={forgeable ? 'h-full' : 'h-full grayscale'}>
      <GearCell
        cfg={cfg}
        count={gearStore.findByCfgId(cfg.id)?.count ?? 0}
        selected={selected}
        onClick={forgeable ? () => onSelect(cfg) : undefined}
      >
        {/* The red dot is here, because the count is in the opposite corner. */}
        <span className="absolute start-2 top-0">
          <AttentionDot value={forgeable && new AssetList(cfg.forge).enough} />
        </span>
      </GearCell>
    </div>
  );
});
