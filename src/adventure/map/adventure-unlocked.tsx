import { eventBus } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ConditionList } from '@/rules/ui/condition-list';

/** If the adventure is still locked, sends the player to the campaign to level up and returns true. */
export async function ensureAdventureUnlocked({ toast = true } = {}): Promise<boolean> {
  if (FeatureGate.isEnabled(FeatureType.adventure)) return false;
  const cond = FeatureGate.featureCond(FeatureType.adventure);
  if (toast) await eventBus.emit('notifier', 'error', <ConditionList cond={cond} />);
  await eventBus.emit('navigateTo', ROUTES.TABS_CAMPAIGN);
  return true;
}
