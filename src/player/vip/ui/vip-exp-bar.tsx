/*
 * Computes the progress within a VIP level and shows it as a bar. The calculation is a plain
 * function of the VIP experience, so it can run without rendering; the component feeds it from the
 * player store.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { ProgressBar } from '@/kit/progress-bar';
import { playerStore } from '../../player-store';
import { VipLevelConfig } from '../../tables/vip-level';

export function vipProgress(vipExp: number) {
  const levels = resolve(VipLevelConfig);
  const { exp: needed, level, totalExp } = levels.getByExp(vipExp);
  const gained = vipExp - totalExp;
  // The fraction is kept between 0 and 1. At the highest level nothing more is needed, so 7
  // surplus points give a full bar instead of a division by zero.
  return {
    gained,
    needed,
    top: level === levels.maxKey,
    filled: needed ? Math.min(Math.max(gained / needed, 0), 1) : 1,
  };
}

export const VipExpBar = observer(function VipExpBar() {
  const { t } = useTranslation();
  const { gained, needed, top, filled } = vipProgress(playerStore.vipExp);
  const amount = top ? t.ui.vip.maxLevel : `${formatNumber(t, gained)}/${formatNumber(t, needed)}`;
  return (
    <ProgressBar
      aria-label={t.ui.settings.vip.title}
      value={filled}
      position="center"
      label={() => `${amount} (${formatPercent(t, filled)})`}
      className="h-5 flex-1 text-box-xs"
      indicatorClass="bg-green-600"
    />
  );
});
