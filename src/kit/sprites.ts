import { onConnected } from '@/core/event-bus';
import { loadRequiredCode } from '@/platform/lazy-code';
import { lookSoon } from './lost-pictures';

/**
 * Where the pictures of each icon kind live. An icon name ("hero-110705", "star-wing-1012") is itself the
 * style class that paints its picture over the whole element, at any size. The classes stand in one style
 * file a sheet group, fetched when the first icon of the group is drawn.
 */
const GROUP_BY_KIND: Readonly<Record<string, string>> = {
  artifact: 'item',
  asset: 'asset',
  'asset-diamond': 'core',
  'asset-gold': 'core',
  'asset-hero-exp': 'core',
  boss: 'figure',
  buff: 'buff',
  class: 'asset',
  faction: 'asset',
  feature: 'core',
  gear: 'gear',
  gem: 'item',
  'guild-badge': 'guild',
  'guild-buff': 'guild',
  hero: 'hero',
  icon: 'core',
  item: 'item',
  map: 'map',
  mount: 'mount',
  npc: 'figure',
  pile: 'pile',
  quality: 'asset',
  shard: 'item',
  skill: 'skill',
  slot: 'asset',
  star: 'asset',
  'star-filter': 'asset',
  'star-row': 'asset',
  'star-wing': 'asset',
  tab: 'core',
  trinket: 'trinket',
  'ui-bg-ribbon': 'ui',
  'ui-wheel-pointer': 'ui',
};

const styles = import.meta.glob('../assets/sprites/*.css');
const loads = new Map<string, Promise<unknown>>();
/** Icons whose styles did not arrive. */
const missing = new Set<string>();
/** A new icon may need another sheet of pictures, which can get lost. */
const drawn = new Set<string>();

/** The sheet group of an icon name, found by its longest leading part that is a kind; undefined when none is. */
export function spriteGroup(icon: string): string | undefined {
  for (let end = icon.length; end > 0; end = icon.lastIndexOf('-', end - 1)) {
    const group = GROUP_BY_KIND[icon.slice(0, end)];
    if (group) return group;
  }
  return undefined;
}

/** Fetches a group's style classes once; call it with any icon name before drawing it. A failed fetch is tried again. */
export function loadSprite(icon: string): Promise<unknown> | undefined {
  const group = spriteGroup(icon);
  if (!group) return undefined;
  let load = loads.get(group);
  if (!load) {
    load = loadRequiredCode(styles[`../assets/sprites/${group}.css`]!).catch(() => {
      loads.delete(group);
      drawn.delete(icon);
      missing.add(icon);
    });
    loads.set(group, load);
  }
  if (!drawn.has(icon)) {
    drawn.add(icon);
    void load.then(lookSoon);
  }
  return load;
}

// Icons that were drawn while the network was away get their styles when it is back.
onConnected(() => {
  missing.forEach(loadSprite);
  missing.clear();
});
