/*
 * Names hero attributes, where they come from, and the classes, factions, qualities and lineups
 * around them. Several words repeat between tables, so a renamed term must be changed in its
 * descriptions too.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * Each pair is a name and its effect. The four primary attributes list others by label: strength
 * mentions 破甲, so rewording defBreak alone would leave strength's text out of step.
 */
export const attribute = enumNames(Attribute, {
  attack: ['攻擊', '提升造成傷害'],
  defense: ['防禦', '提升防禦並減少所受直接傷害'],
  health: ['生命', '提升生命上限'],
  speed: ['速度', '影響戰鬥中的行動順序'],
  expertise: ['精準', '剋制目標格擋'],
  block: ['格擋', '有機率格擋直接傷害並減少所受傷害'],
  ctrl: ['控制命中', '提升控制技能命中機率'],
  ctrlImmunity: ['控制免疫', '降低被控制技能命中機率'],
  crit: ['暴擊', '提升暴擊機率'],
  critResist: ['抗暴', '降低被暴擊機率'],
  damage: ['傷害', '提升造成傷害'],
  dmgRed: ['減傷', '降低所受傷害'],
  dmgCrit: ['暴擊傷害', '提升暴擊傷害倍率'],
  defBreak: ['破甲', '降低目標防禦減傷效果'],
  heal: ['治療', '提升受到的治療量'],
  dmgAssassin: ['對刺客傷害', '提升對刺客英雄造成的傷害'],
  dmgMage: ['對法師傷害', '提升對法師英雄造成的傷害'],
  dmgPriest: ['對牧師傷害', '提升對牧師英雄造成的傷害'],
  dmgRanger: ['對遊俠傷害', '提升對遊俠英雄造成的傷害'],
  dmgWarrior: ['對戰士傷害', '提升對戰士英雄造成的傷害'],
  initEnergy: ['初始能量', '戰鬥開始時的能量'],
  moveSpeed: ['移動速度', '冒險地圖上的移動速度'],
  strength: ['力量', '每點提升攻擊、防禦、減傷和破甲'],
  agility: ['敏捷', '每點提升生命、速度、暴擊和精準'],
  intellect: ['智力', '每點提升攻擊、治療、暴擊傷害和技能傷害'],
  stamina: ['耐力', '每點提升生命、防禦、減傷和格擋'],
});

/**
 * The ten single-piece gear labels match gearType in items.ts word for word, so a breakdown and
 * the gear itself read alike.
 */
export const attrSource = enumTexts(AttrSource, {
  base: '基礎屬性',
  level: '英雄等級',
  star: '英雄星級',
  gem: '英雄寶石',
  gearSet: '套裝',
  gearArmor: '衣服',
  gearBelt: '腰帶',
  gearBoots: '靴子',
  gearCloak: '披風',
  gearBracers: '護腕',
  gearGloves: '手套',
  gearHelmet: '頭盔',
  gearRing: '戒指',
  gearShield: '盾牌',
  gearWeapon: '武器',
  gemRefine: '寶石精煉',
  guild: '公會加成',
  skill: '技能',
  trinket: '飾品',
  artifact: '神器',
  mob: '怪物',
  mount: '坐騎',
});

export const classType = enumTexts(ClassType, {
  warrior: '戰士',
  mage: '法師',
  priest: '牧師',
  assassin: '刺客',
  ranger: '遊俠',
});

/**
 * The last four entries are groups: basic covers undead, arcane, demon and nature, premium covers
 * shadow and light. The generic hero template in ui/hero.ts refers to the name part of this table.
 */
export const factionType = enumNames(FactionType, {
  undead: ['亡靈', '隕落者不安的靈魂'],
  arcane: ['奧術', '奧術魔法大師'],
  demon: ['深淵', '來自裂隙的惡魔'],
  nature: ['自然', '荒野守護者'],
  shadow: ['暗影', '黑暗使者'],
  light: ['光明', '光明聖戰士'],
  all: ['全部', '全部陣營'],
  mixed: ['混合', '包含基礎和高級陣營'],
  basic: ['基礎', '包含亡靈、奧術、深淵和自然'],
  premium: ['高級', '包含暗影和光明'],
});

/**
 * artifact is a quality grade here, 神話, not the 神器 item it names elsewhere.
 */
export const quality = enumTexts(Quality, {
  common: '普通',
  uncommon: '優秀',
  rare: '稀有',
  epic: '史詩',
  legendary: '傳說',
  artifact: '神話',
});

/**
 * The texts already end in 陣型, so sentences embedding them need no extra noun.
 */
export const lineupType = enumTexts(LineupType, {
  attack: '進攻陣型',
  arenaDefense: '競技場防守陣型',
  expedition: '遠征陣型',
});
