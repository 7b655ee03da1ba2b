import '@/inventory/register-tables';
import { NpcConfigService } from '@/adventure/npc/npc-table';
import { NpcRules } from '@/hero/npc-rules';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { HERO_SKILL_ROWS } from '@/hero/tables/hero-skill-rows';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { GemConfig } from '@/inventory/gem/gem-table';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { TrinketConfigService, trinketBaseId } from '@/inventory/trinket/tables/trinket-config';
import { AssetType, UseResultType } from '@/proto-enums';
import { AssetTypeConfigService } from '@/rules/assets/asset-type-table';
import { FeatureTable } from '@/rules/features/feature-table';
import { HERO_SKILLS } from '@/skills/heroes';
import { SkillDisplayTable } from '@/skills/tables/skill-display-table';

/** The game never shows these general icons for gear and mounts, because each piece and each mount has its own. */
const UNUSED_ICONS = [AssetType.identifiedGear, AssetType.mount].map(
  (type) => new AssetTypeConfigService().cfg(type).icon,
);

/** Returns the icon names in all tables of the game. */
export function gameIcons() {
  const tables = [
    AssetTypeConfigService,
    FeatureTable,
    GearConfig,
    GemConfig,
    HeroConfigService,
    ItemConfigService,
    MountConfig,
    SkillDisplayTable,
    TrinketConfigService,
  ];
  const icons = new Set(tables.flatMap((Table) => new Table().cfgs.map(({ icon }) => icon)));
  for (const npc of new NpcConfigService().allNpcCfgs()) icons.add(NpcRules.resolveIcon(npc));
  return [...icons].filter((icon) => icon && !UNUSED_ICONS.includes(icon));
}

const languages = import.meta.glob('/src/i18n/*/cfg/{hero-base,item,skill-names,trinket}.ts', {
  eager: true,
});

/** Returns an error message for each missing skill, name or fusion. The message names the file to change. */
export function findGaps() {
  const gaps = [];
  const { cfgs, keys: heroIds } = new HeroBaseTable();
  const fusions = new HeroFuseConfig();
  const skillCounts = new Map();
  // Skip training dummies, which have a worth of -1. Some of them have no skills of their own, which isn't an error.
  for (const { id, maxStar } of cfgs.filter(({ worth }) => worth >= 0)) {
    if (maxStar >= 6 && !fusions.contains(id * 100 + 6))
      gaps.push(`src/hero/tables/hero-fuse.ts: no fusion to 6 stars for hero ${id}`);
    const [, ...counts] = HERO_SKILL_ROWS[id] ?? [];
    if (!counts.length) gaps.push(`src/hero/tables/hero-skill-rows.ts: no row for hero ${id}`);
    skillCounts.set(id, Math.max(0, ...counts));
    const [, ...skills] = HERO_SKILLS[id] ?? [];
    if (skills.length !== skillCounts.get(id))
      gaps.push(
        `src/skills/heroes: ${skills.length} instead of ${skillCounts.get(id)} skills for hero ${id}`,
      );
  }
  // The tables of items and names can't load without the skills.
  if (gaps.length) return gaps;

  const items = new ItemConfigService().cfgs.filter(({ type }) => type !== UseResultType.heroShard);
  const itemIds = items.map(({ id }) => id);
  const trinketIds = new Set(new TrinketConfigService().keys.map(trinketBaseId));
  for (const [file, { heroBase, item, skillNames, trinket }] of Object.entries(languages)) {
    const tables = [
      [heroBase, heroIds],
      [item, itemIds],
      [trinket, trinketIds],
    ];
    for (const [names, ids] of tables)
      for (const id of names ? ids : []) if (!names[id]) gaps.push(`${file.slice(1)}: no name for ${id}`);
    for (const [id, count] of skillNames ? skillCounts : []) {
      const names = skillNames.heroes[id]?.split('|') ?? [];
      if (names.filter(Boolean).length !== count)
        gaps.push(`${file.slice(1)}: ${names.length} instead of ${count} skill names for hero ${id}`);
    }
  }
  return gaps;
}
