/*
 * Shows the player's progress within the current level. The total experience in the store selects
 * the level row, and the bar shows the part gained since that level began.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { ProgressBar } from '@/kit/progress-bar';
import { playerStore } from '../player-store';
import { PlayerLevelConfig } from '../tables/player-level';

interface PlayerExpBarProps {
  size?: 'sm' | 'md' | 'lg';
  showLabel?: boolean;
  className?: string;
}

const HEIGHTS = { sm: 'h-4 text-box-xs', md: 'h-5 text-box-xs', lg: 'h-6 text-box-sm' };

export const PlayerExpBar = observer(function PlayerExpBar({
  size = 'md',
  showLabel = true,
  className,
}: PlayerExpBarProps) {
  const { t } = useTranslation();
  const levels = resolve(PlayerLevelConfig);
  const { level, totalExp, exp: needed } = levels.getByExp(playerStore.exp);
  // With 150 experience in total and a level that starts at 100 and needs 200, the player has
  // gained 50 and the bar is a quarter full.
  const gained = playerStore.exp - totalExp;
  const full = level === levels.cfgs.at(-1)?.level;
  // The highest level and a level that needs nothing give a full bar, which also avoids a division
  // by zero.
  const fill = full || !needed ? 1 : Math.min(gained / needed, 1);
  const label = full
    ? t.ui.word.maxLevel
    : `${formatNumber(t, gained)}/${formatNumber(t, needed)} (${formatPercent(t, fill)})`;
  return (
    <ProgressBar
      value={fill}
      label={showLabel && (() => label)}
      position="center"
      className={`${HEIGHTS[size]} ${className ?? ''}`}
    />
  );
});
