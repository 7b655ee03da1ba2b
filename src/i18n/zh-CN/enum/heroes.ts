/*
 * Chinese labels for hero attributes, their sources, classes, factions, qualities and lineups. The
 * helper chosen for a table decides how other texts refer to it: names are reached as
 * [enum:attribute.{attr}.name], plain texts as [enum:classType.{1}]. Switching a table from one
 * helper to the other would therefore mean updating those tags as well.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The first text is the short name that gets built into sentences such as 攻击增加5点, so it must stay
 * a bare noun. The second is an explanation that stands alone.
 */
export const attribute = enumNames(Attribute, {
  attack: ['攻击', '提高造成的伤害'],
  defense: ['防御', '提高防御，降低受到的直接伤害'],
  health: ['生命', '提高生命上限'],
  speed: ['速度', '影响战斗中出手顺序'],
  expertise: ['精准', '克制目标格挡'],
  block: ['格挡', '有几率格挡直接伤害，降低所受伤害'],
  ctrl: ['控制概率', '提高控制技能命中概率'],
  ctrlImmunity: ['控制免疫', '降低被控制技能命中的概率'],
  crit: ['暴击', '提升暴击几率'],
  critResist: ['抗暴率', '降低被暴击的概率'],
  damage: ['伤害加成', '提高造成的伤害'],
  dmgRed: ['伤害减免', '降低受到的伤害'],
  dmgCrit: ['暴击伤害', '提高暴击时的伤害倍率'],
  defBreak: ['破防', '降低目标防御的减伤效果'],
  heal: ['治疗加成', '提高受到的治疗效果'],
  dmgAssassin: ['对刺客伤害', '对刺客英雄造成的伤害提高'],
  dmgMage: ['对法师伤害', '对法师英雄造成的伤害提高'],
  dmgPriest: ['对牧师伤害', '对牧师英雄造成的伤害提高'],
  dmgRanger: ['对游侠伤害', '对游侠英雄造成的伤害提高'],
  dmgWarrior: ['对战士伤害', '对战士英雄造成的伤害提高'],
  initEnergy: ['初始能量', '战斗开始时的能量'],
  moveSpeed: ['移动速度', '冒险地图中的移动速度'],
  strength: ['力量', '每点提升攻击、防御、减伤与破防'],
  agility: ['敏捷', '每点提升生命、速度、暴击和精准'],
  intellect: ['智力', '每点提升攻击、治疗、暴击伤害和技能伤害'],
  stamina: ['耐力', '每点提升生命、防御、减伤与格挡'],
});

/**
 * Labels for where an attribute bonus comes from. The gear entries repeat the gearType wording, so
 * change both together.
 */
export const attrSource = enumTexts(AttrSource, {
  base: '基础属性',
  level: '英雄等级',
  star: '英雄星级',
  gem: '英雄宝石',
  gearSet: '套装',
  gearArmor: '衣服',
  gearBelt: '腰带',
  gearBoots: '靴子',
  gearCloak: '披风',
  gearBracers: '护腕',
  gearGloves: '手套',
  gearHelmet: '头盔',
  gearRing: '戒指',
  gearShield: '盾牌',
  gearWeapon: '武器',
  gemRefine: '宝石精炼',
  guild: '公会加成',
  skill: '技能',
  trinket: '饰品',
  artifact: '神器',
  mob: '怪物',
  mount: '坐骑',
});

export const classType = enumTexts(ClassType, {
  warrior: '战士',
  mage: '法师',
  priest: '牧师',
  assassin: '刺客',
  ranger: '游侠',
});

/**
 * Besides the six single factions there are group entries: basic covers undead, arcane, demon and
 * nature, premium covers shadow and light, and mixed spans both groups.
 */
export const factionType = enumNames(FactionType, {
  undead: ['亡灵', '陨落者不安的灵魂'],
  arcane: ['奥术', '奥术魔法大师'],
  demon: ['深渊', '来自裂隙的恶魔'],
  nature: ['自然', '荒野守护者'],
  shadow: ['暗影', '黑暗使者'],
  light: ['光明', '光明圣战士'],
  all: ['全部', '全部阵营'],
  mixed: ['混合', '包含基础和高级阵营'],
  basic: ['基础', '包含亡灵、奥术、深渊和自然'],
  premium: ['高级', '包含暗影和光明'],
});

/**
 * As a quality, artifact reads 神话 (mythic), while the attribute source with the same key reads 神器.
 */
export const quality = enumTexts(Quality, {
  common: '普通',
  uncommon: '优秀',
  rare: '稀有',
  epic: '史诗',
  legendary: '传说',
  artifact: '神话',
});

export const lineupType = enumTexts(LineupType, {
  attack: '进攻阵型',
  arenaDefense: '竞技场防守阵型',
  expedition: '远征阵型',
});
