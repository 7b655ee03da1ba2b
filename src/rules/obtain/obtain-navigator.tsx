import { eventBus } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '../features/feature-gate';
import { getNpcNavigation } from '../npc-navigation';
import { ConditionList } from '../ui/condition-list';
import type { ItemSource } from './item-sources';
import { type ItemCfg, ObtainRules } from './obtain-rules';

let findTimedExchange = (): number | null => null;
/** `finder` returns the id of the current event of the type `timedExchange`, or null. */
export const registerTimedExchangeFinder = (finder: () => number | null) => {
  findTimedExchange = finder;
};

/** For pages that aren't in `FeatureTable`: the feature to which they belong. */
const FEATURE_OF: { readonly [route: string]: FeatureType } = {
  [ROUTES.TABS_EVENT_TIMED_EXCHANGE]: FeatureType.event,
  [ROUTES.TABS_ARENA]: FeatureType.arena,
};

type Dismiss = () => void;

/**
 * These functions lead the player to a page or an NPC, for example to get an item. If that is possible, they close the
 * dialog with `dismiss` and return true.
 */
export const ObtainNavigator = {
  async goObtain(cfg: ItemCfg, { dismiss, source }: { dismiss?: Dismiss; source?: ItemSource | null } = {}) {
    const route = ObtainRules.findRoute(cfg);
    if (route) return ObtainNavigator.navigateRoute(route, dismiss);
    const walkable = ObtainRules.resolveWalkableSource(cfg.id, source);
    return !!walkable && ObtainNavigator.goObtainSource(walkable, dismiss);
  },

  async goObtainSource({ npcId }: ItemSource, dismiss?: Dismiss) {
    if (!getNpcNavigation().canWalkTo(npcId)) return false;
    dismiss?.();
    return getNpcNavigation().goTo(npcId);
  },

  async navigateRoute(route: string, dismiss?: Dismiss) {
    if (!route) return false;
    const exchange = route === ROUTES.TABS_EVENT ? findTimedExchange() : null;
    const target = exchange === null ? route : ROUTES.TABS_EVENT_TIMED_EXCHANGE;
    const feature = FeatureGate.findFeatureTypeByRoute(target) ?? FEATURE_OF[target] ?? null;
    if (feature === null || FeatureGate.isEnabled(feature)) {
      dismiss?.();
      await eventBus.emit('navigateTo', target, exchange === null ? undefined : { cfgId: exchange });
      return true;
    }
    await eventBus.emit('notifier', 'error', <ConditionList cond={FeatureGate.featureCond(feature)} />);
    if (feature !== FeatureType.adventure) return false;
    // The adventure unlocks at a certain player level. Open the campaign, where players level up.
    dismiss?.();
    await eventBus.emit('navigateTo', ROUTES.TABS_CAMPAIGN);
    return true;
  },
};
