/*
 * Counts down to the next regenerated attempt.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { TowerConfig } from '../tables/tower-config';
import { towerStore } from '../tower-store';

export const TowerRegenChip = observer(function TowerRegenChip() {
  const { t } = useTranslation();
  // This is the start of the countdown, so the interval is added: a start at 12:00 ends at 12:30.
  // An absent start stays absent.
  const { regenAt } = towerStore;
  return (
    <CountdownChip
      endAt={regenAt && regenAt + resolve(TowerConfig).cfg.timesRegen}
      label={t.ui.tower.regenTime}
    />
  );
});
