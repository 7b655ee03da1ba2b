/*
 * Draws the button that starts a summon, and makes sure that the hero bag has room before a
 * request goes out. The stores tell whether the summon is free and how its cost is split. These
 * values decide the label and the disabled state, and the click passes them on to `SummonService`.
 * As an observer, the button renders again when the observed state changes.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { eventBus } from '@/core/event-bus';
import { heroStore } from '@/hero/hero-store';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { splitSummonCost } from '../summon-rules';
import { SummonService } from '../summon-service';
import { summonStore } from '../summon-store';
import type { SummonTypeCfg } from '../tables/summon-type-config';
import { CountLabel } from './count-label';

/** If the hero bag doesn't have space for `count` more heroes, returns false and shows an error. */
export function checkHeroSpace(count: number) {
  // Filling the bag exactly is allowed: with 90 heroes and a capacity of 100, ten more fit but
  // eleven don't.
  const fits = heroStore.heroes.length + count <= playerStore.heroCapacity;
  if (!fits) void eventBus.emit('error', ErrorCode.HERO_COUNT_MAX);
  return fits;
}

interface SummonButtonProps {
  cfg: SummonTypeCfg;
  /**
   * Blocks paid summons. The button stays enabled while a free one is available.
   */
  disabled?: boolean;
}

export const SummonButton = observer(function SummonButton({ cfg, disabled = false }: SummonButtonProps) {
  const { t } = useTranslation();
  // A `freeCd` of 0 means that this type has no free summon, so its button doesn't wait for the
  // data.
  const { type, count, freeCd } = cfg;
  const free = summonStore.isFreeAvailable(type);
  // Until the data has loaded, the summon might be free. Disable the button, so that the player doesn't pay.
  const maybeFree = freeCd > 0 && !summonStore.loaded;
  // If tokens cover just a part of the summons, `cost` has two entries and the button uses its
  // compact layout.
  const { count1, cost, enough } = splitSummonCost(cfg);
  return (
    <AsyncButton
      variant="outline"
      className="px-2 leading-4 whitespace-normal"
      data-testid={`summon-${type}`}
      disabled={!free && (disabled || maybeFree || !enough)}
      onClick={() => checkHeroSpace(count) && SummonService.summon(type, free, count1)}
    >
      {free ? (
        t.ui.summon.free
      ) : (
        <>
          <AssetCostList assets={cost} className={cost.length > 1 ? 'gap-1' : undefined} />
          <CountLabel small={cost.length > 1} label={toPlainText(t.ui.summon.button(count))} />
        </>
      )}
      <AttentionDot value={free} />
      <GuidedBadge value={onboardingGuide.guidedSummonButtonAttention(type, free)} />
    </AsyncButton>
  );
});
