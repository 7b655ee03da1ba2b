/*
 * Collects the wording of the hero screens, nested by action such as convert, fuse, revert and gem
 * work. Templates cover text that depends on a level, a star count or a faction, and the rarity
 * table is looked up by number or by a prefixed key.
 */
import { createTemplate } from '@/i18n-shared/template';
import { allowAnyKey } from '@/i18n-shared/text-tables';

/**
 * hero.generic builds a description from a star count and a faction number, and either part can
 * drop out: -1 as the first argument removes the star text and 100 as the second removes the
 * faction. So 5 and 100 give "5-star hero", -1 and 100 give just "hero", and 5 and 2 give "5-star
 * [enum:factionType.2.name] hero". The space sits inside each branch, so an omitted part leaves no
 * gap. In rarity, plain and txt_ keys carry separate wordings: 6000 is "Epic", txt_6000 is "Super
 * Rare".
 */
export const hero = {
  capacitySubject: 'Hero Capacity',
  codex: {
    empty: 'No matching heroes found',
    label: 'Codex',
  },
  convert: {
    desc: 'Convert 6-star and above heroes into a specified hero.',
    label: 'Convert',
  },
  disassemble: {
    confirm: 'Confirm disassembling 4-star and above heroes',
    label: 'Disassemble',
  },
  faction: {
    counter: 'Faction Counter',
  },
  fuse: {
    desc: 'Fuse 4-star heroes into 5-star, and 5-star into 6-star.',
    label: 'Fuse',
    refundLabel: 'Resources to be returned',
  },
  gem: {
    convert: 'Convert',
    convertTips:
      "Randomly generates attribute types. The current attribute will only be replaced after confirmation. Canceling won't refund materials.",
    lock: 'Lock Attribute',
    refine: 'Refine',
    refineLimit: 'Refinement limit reached',
    refineTips: 'Enhance gem attributes. Does not change the attribute type.',
    replace: 'Replace',
    upgradeLimit: 'Upgrade limit reached',
    upgradeTips: "Enhance gem attributes. Check 'Lock Attribute' to keep the attribute type unchanged.",
  },
  hero: {
    empty: 'No heroes',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}-star }}{2, plural, =100 {} other {[enum:factionType.{2}.name] }}hero',
    ),
    label: 'Hero',
  },
  level: {
    upgrade: createTemplate('Lv +{1}'),
    upTitle: 'Level Up',
  },
  material: {
    factions: 'Applicable Factions',
  },
  materialTips: [
    'Disassembled heroes will return equipped gear, as well as materials consumed for leveling, ascension, gem enhancement, and refinement.',
  ],
  next: 'Next',
  previous: 'Previous',
  rarity: allowAnyKey({
    2000: 'Common',
    4000: 'Rare',
    6000: 'Epic',
    8000: 'Legendary',
    10000: 'Mythic',
    12000: 'Eternal',
    label: 'Rarity',
    tip: 'The higher the rarity, the more Seer Relics are needed to exchange heroes in the Summon Shop',
    txt_2000: 'Common',
    txt_4000: 'Rare',
    txt_6000: 'Super Rare',
    txt_8000: 'Ultra Rare',
    txt_10000: 'Ultimate Rare',
    txt_12000: 'Eternal',
  }),
  replace: {
    desc: 'Randomly replace 4-star and 5-star heroes.',
    empty: 'No heroes available for replacement',
    label: 'Replace',
  },
  revert: {
    desc: 'Revert hero to its original state.',
    label: 'Revert',
  },
  select: {
    label: 'Select',
    unlockTip: 'Confirm unlocking the hero?',
  },
  shard: 'Shard',
  skill: {
    label: 'Skills',
    level: createTemplate('Unlocks at level {1}'),
    levels: 'Skill Upgrade Preview',
  },
  star: {
    label: 'Star',
    level: createTemplate('{1}-star'),
    preview: 'Ascend Preview',
  },
  tier: {
    ascend: 'Ascend',
  },
};
