import { onConnected } from '@/core/event-bus';
import { loadRequiredCode } from '@/platform/lazy-code';
import { scheduleImageCheck } from './failed-images';

/**
 * Maps each kind of icon to a group. For example, the icon "hero-110705" is of the kind "hero". The icons of a group
 * share a style sheet, which loads when the first of them is shown.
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
/** Icons whose styles failed to load. */
const missing = new Set<string>();
/** Icons that have been drawn before. `loadSprite` doesn't check again whether their images have loaded. */
const drawn = new Set<string>();

/**
 * Returns the sprite sheet group of an icon. If the icon's name starts with several keys of `GROUP_BY_KIND`, such as
 * `asset` and `asset-gold`, the longest one applies.
 */
export function spriteGroup(icon: string): string | undefined {
  for (let end = icon.length; end > 0; end = icon.lastIndexOf('-', end - 1)) {
    const group = GROUP_BY_KIND[icon.slice(0, end)];
    if (group) return group;
  }
  return undefined;
}

/** Loads the styles of an icon. After a failure, the next call tries again. */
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
    void load.then(scheduleImageCheck);
  }
  return load;
}

onConnected(() => {
  missing.forEach(loadSprite);
  missing.clear();
});
