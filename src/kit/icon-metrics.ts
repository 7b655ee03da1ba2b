export interface IconMetrics {
  /** Size of the icon in the sprite sheet, in pixels. */
  width: number;
  height: number;
  /** Size of the image in the center of the icon. The rest is empty. */
  frameWidth: number;
  frameHeight: number;
  /** Whether right-to-left layouts mirror the icon. */
  mirrorable: boolean;
}

const box = (width: number, height = width, frame?: number): IconMetrics => ({
  width,
  height,
  frameWidth: frame ?? width,
  frameHeight: frame ?? height,
  mirrorable: false,
});
const figure = (width: number, height = width): IconMetrics => ({ ...box(width, height), mirrorable: true });

export const ICON_METRICS: Readonly<Record<string, IconMetrics>> = {
  artifact: box(100),
  asset: box(120, 120, 100),
  boss: box(340),
  buff: box(18),
  class: box(48),
  faction: box(48),
  feature: box(64),
  gear: box(120, 120, 100),
  gem: box(120, 120, 100),
  guild_badge: box(100),
  guild_buff: box(85),
  hero: figure(200),
  icon: box(64),
  item: box(120, 120, 100),
  map: box(405, 120),
  mount: box(100),
  npc: figure(170),
  pile: box(132, 100),
  quality: box(48),
  shard: box(120, 120, 100),
  skill: box(64),
  slot: box(64),
  star: box(48),
  star_filter: box(48),
  star_row: box(196, 48),
  star_wing: box(154, 48),
  tab: box(64),
  trinket: box(100, 100, 85),
  ui_bg_ribbon: figure(400, 80),
  ui_wheel_pointer: figure(192),
};

/**
 * Returns the entry of `ICON_METRICS` with the longest key that the icon's name starts with: `star_wing` for
 * "star-wing-1012".
 */
export function getIconMetrics(icon: string): IconMetrics {
  const name = icon.replaceAll('-', '_');
  for (let end = name.length; end > 0; end = name.lastIndexOf('_', end - 1)) {
    const kind = name.slice(0, end);
    if (Object.hasOwn(ICON_METRICS, kind)) return ICON_METRICS[kind]!;
  }
  throw new Error(`Unknown icon: ${icon}`);
}
