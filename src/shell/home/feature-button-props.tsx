import { attentionService } from '@/attention/attention-service';
import { guidedFeatureAttention } from '@/attention/guide-status';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';
import type { Translator } from '@/i18n-shared';
import type { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { FeatureTable } from '@/rules/features/feature-table';
import { ConditionList } from '@/rules/ui/condition-list';

/**
 * Returns the properties shared by all buttons that open a feature. Call this while an observer component renders, so
 * that the button updates when the feature is unlocked.
 */
export function featureButtonProps(t: Translator, type: FeatureType, ownRoute?: string) {
  const { cond, icon, route } = resolve(FeatureTable).cfg(type);
  const locked = !FeatureGate.isEnabled(type);
  return {
    name: FeatureGate.getName(t, type),
    icon,
    locked,
    attention: !locked && attentionService.feature(type),
    guideAttention: !locked && guidedFeatureAttention(type),
    open: () =>
      locked
        ? eventBus.emit('notifier', 'error', <ConditionList cond={cond} />)
        : navigateTo(ownRoute ?? route),
  };
}
