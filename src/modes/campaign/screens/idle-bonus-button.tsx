/*
 * Shows the active idle bonuses from world bosses, one line each with the percentage, the asset
 * and a countdown to the end. The list comes from the world boss store, and without an active
 * bonus the button isn't rendered. A tap leads to the world boss tab, while a hidden text gives
 * screen readers the name of that feature.
 */
import { observer } from 'mobx-react-lite';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { FeatureGate } from '@/rules/features/feature-gate';
import { worldBossStore } from '../../world-boss/world-boss-store';

export const WorldBossIdleBonusButton = observer(function WorldBossIdleBonusButton() {
  const { t } = useTranslation();
  const bonuses = worldBossStore.activeIdleBonuses;
  if (!bonuses.length) return null;
  return (
    <button
      type="button"
      data-testid="campaign-world-boss-idle-bonus"
      className="flex min-h-11 flex-col justify-center gap-1 rounded-md border border-gold-deep bg-black/30 px-3 py-1 text-sm"
      onClick={() => {
        // Bonuses stay visible even if the feature is locked. The tap then does nothing, so the
        // player isn't led to a page they can't use yet.
        if (FeatureGate.isEnabled(FeatureType.worldBoss)) void navigateTo(ROUTES.TABS_WORLD_BOSS);
      }}
    >
      <ScreenReaderText>{FeatureGate.getName(t, FeatureType.worldBoss)}</ScreenReaderText>
      {bonuses.map(({ idleBonusType, idleBonusPct, expireAt }) => (
        <span
          key={idleBonusType}
          data-testid={`campaign-world-boss-idle-bonus-${idleBonusType}`}
          className="flex w-full items-center justify-between gap-2"
        >
          {t.ui.worldBoss.idleBonusActive(
            formatPercent(t, idleBonusPct / 100),
            AssetHelper.getName(t, AssetType[idleBonusType]),
          )}
          <CountdownChip plain endAt={expireAt} />
        </span>
      ))}
    </button>
  );
});
