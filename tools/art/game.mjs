import '@/inventory/register-tables';
import { NpcConfigService } from '@/adventure/npc/npc-table';
import { GuildBuffConfig } from '@/guild/buff/guild-buff-table';
import { GUILD_BADGES } from '@/guild/tables/guild-badges';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { NpcRules } from '@/hero/npc-rules';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { HERO_SKILL_ROWS } from '@/hero/tables/hero-skill-rows';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { GemConfig } from '@/inventory/gem/gem-table';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { FACTION_SHARDS, TRINKET_SHARDS } from '@/inventory/item/tables/item-rows';
import { lootIds } from '@/inventory/loot/loot-table';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { TrinketConfigService, trinketBaseId } from '@/inventory/trinket/tables/trinket-config';
import { CampaignStageConfigTable } from '@/modes/campaign/tables/campaign-stage';
import { AssetType, ClassType, FactionType, UseResultType } from '@/proto-enums';
import { AssetTypeConfigService } from '@/rules/assets/asset-type-table';
import { FeatureTable } from '@/rules/features/feature-table';
import { HERO_SKILLS } from '@/skills/heroes';
import { BuffTypeTable } from '@/skills/tables/buff-type-table';
import { SkillDisplayTable } from '@/skills/tables/skill-display-table';

/** The game never shows these general icons for gear and mounts, because each piece and each mount has its own. */
const UNUSED_ICONS = [AssetType.identifiedGear, AssetType.mount].map(
  (type) => new AssetTypeConfigService().cfg(type).icon,
);

/** Returns the icons in all tables of the game, with the id of a row that uses them. */
export function gameIcons() {
  const tables = [
    ArtifactConfig,
    AssetTypeConfigService,
    BuffTypeTable,
    FeatureTable,
    GearConfig,
    GemConfig,
    GuildBuffConfig,
    HeroConfigService,
    ItemConfigService,
    MountConfig,
    SkillDisplayTable,
    TrinketConfigService,
  ];
  const icons = new Map(
    tables.flatMap((Table) => new Table().cfgs.map(({ icon, id, type }) => [icon, id ?? type])),
  );
  for (const id of GUILD_BADGES) icons.set(`guild-badge-${id}`, id);
  for (const { id, area } of new CampaignStageConfigTable().cfgs) icons.set(`map-${1000 + area}`, id);
  for (const npc of new NpcConfigService().allNpcCfgs()) icons.set(NpcRules.resolveIcon(npc), npc.id);
  return new Map([...icons].filter(([icon]) => icon && !UNUSED_ICONS.includes(icon)));
}

const languages = import.meta.glob('/src/i18n/*/cfg/{hero-base,item,skill-names,trinket}.ts', {
  eager: true,
});

const SKILL_FILES = {
  [ClassType.warrior]: 'warriors',
  [ClassType.mage]: 'casters',
  [ClassType.priest]: 'casters',
  [ClassType.assassin]: 'hunters',
  [ClassType.ranger]: 'hunters',
};

/** Returns the file with the skills of a hero. The factions shadow and light each have one file for all classes. */
const skillFileOf = ({ faction, classType }) =>
  `src/skills/heroes/${FactionType[faction]}${faction < FactionType.shadow ? `-${SKILL_FILES[classType]}` : ''}.ts`;

/** Returns an error message for each missing skill, name, fusion or reward. The message names the file to change. */
export function findDataErrors() {
  const errors = [];
  const { cfgs, keys: heroIds } = new HeroBaseTable();
  const fusions = new HeroFuseConfig();
  const skillCounts = new Map();
  // Skip training dummies, which have a worth of -1. Some of them have no skills of their own, which isn't an error.
  for (const cfg of cfgs.filter(({ worth }) => worth >= 0)) {
    const { id, maxStar } = cfg;
    if (!(cfg.faction <= FactionType.light && cfg.classType in SKILL_FILES)) {
      errors.push(
        `src/hero/tables/hero-base.ts: the first two digits of hero ${id} must be a faction and a class`,
      );
      continue;
    }
    if (maxStar >= 6 && !fusions.contains(id * 100 + 6))
      errors.push(`src/hero/tables/hero-fuse.ts: no fusion to 6 stars for hero ${id}`);
    const [, ...counts] = HERO_SKILL_ROWS[id] ?? [];
    if (!counts.length) errors.push(`src/hero/tables/hero-skill-rows.ts: no row for hero ${id}`);
    skillCounts.set(id, Math.max(0, ...counts));
    const [, ...skills] = HERO_SKILLS[id] ?? [];
    if (skills.length !== skillCounts.get(id))
      errors.push(
        `${skillFileOf(cfg)}: ${skills.length} instead of ${skillCounts.get(id)} skills for hero ${id}`,
      );
  }
  const loot = lootIds();
  for (const id of Object.keys({ ...FACTION_SHARDS, ...TRINKET_SHARDS }))
    if (!loot.includes(Number(id))) errors.push(`src/inventory/loot/loot-table.ts: no row for item ${id}`);
  // Stop here: if a skill or loot is missing, the next lines throw an error.
  if (errors.length) return errors;

  for (const { baseId, star, skills, activeLevels } of new HeroConfigService().cfgs)
    if (skills.length !== activeLevels.length)
      errors.push(
        `src/hero/tables/hero-skill-rows.ts: ${skills.length} instead of ${activeLevels.length} skills for hero ${baseId} with ${star} stars`,
      );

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
      for (const id of names ? ids : []) if (!names[id]) errors.push(`${file.slice(1)}: no name for ${id}`);
    for (const [id, count] of skillNames ? skillCounts : []) {
      const names = skillNames.heroes[id]?.split('|') ?? [];
      if (names.filter(Boolean).length !== count)
        errors.push(`${file.slice(1)}: ${names.length} instead of ${count} skill names for hero ${id}`);
    }
  }
  return errors;
}
