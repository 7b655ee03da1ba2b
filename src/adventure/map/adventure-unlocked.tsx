import { eventBus } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ConditionList } from '@/rules/ui/condition-list';

/**
 * Returns true if the adventure is still locked. The caller must then stop, because the player is sent to the campaign
 * to level up.
 */
export async function ensureAdventureUnlocked({ toast = true } = {}): Promise<boolean> {
  if (FeatureGate.isEnabled(FeatureType.adventure)) return false;
  const cond = FeatureGate.featureCond(FeatureType.adventure);
  if (toast) await eventBus.emit('notifier', 'error', <ConditionList cond={cond} />);
  await eventBus.emit('navigateTo', ROUTES.TABS_CAMPAIGN);
  return true;
}
