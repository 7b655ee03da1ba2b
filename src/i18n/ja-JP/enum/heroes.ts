/*
 * Supplies the Japanese names for attributes, their sources, classes, factions, qualities and
 * lineups. Other texts reach the attribute names through enum tags, as the templates in
 * cfg/utils.ts do. Several words occur in more than one table, so a renamed class or piece of gear
 * has to be changed in each of them.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * Each entry is a name and a description. Those with an empty description are the same ones that
 * check.ts lists in SELF_EVIDENT, so keep both in step.
 */
export const attribute = enumNames(Attribute, {
  attack: ['攻撃', ''],
  defense: ['防御', ''],
  health: ['HP', ''],
  speed: ['速度', ''],
  expertise: ['命中', '目標のガードを打ち消す'],
  block: ['ガード', ''],
  ctrl: ['制御確率', ''],
  ctrlImmunity: ['制御免疫', ''],
  crit: ['会心', '会心の発生率が上がる'],
  critResist: ['会心耐性', ''],
  damage: ['ダメージ', ''],
  dmgRed: ['ダメージ軽減', ''],
  dmgCrit: ['会心ダメージ', ''],
  defBreak: ['防御貫通', ''],
  heal: ['回復量', ''],
  dmgAssassin: ['アサシンへのダメージ', ''],
  dmgMage: ['メイジへのダメージ', ''],
  dmgPriest: ['プリーストへのダメージ', ''],
  dmgRanger: ['レンジャーへのダメージ', ''],
  dmgWarrior: ['ウォーリアへのダメージ', ''],
  initEnergy: ['初期怒気', '戦闘開始時に持っている怒気'],
  moveSpeed: ['移動速度', ''],
  strength: ['筋力', ''],
  agility: ['敏捷', '1ポイントごとにHP、速度、会心、命中が上昇'],
  intellect: ['知力', '1ポイントごとに攻撃、回復量、会心ダメージ、スキルダメージが上昇'],
  stamina: ['スタミナ', ''],
});

/**
 * The gear words match those of gearType in items.ts.
 */
export const attrSource = enumTexts(AttrSource, {
  base: '基本ステータス',
  level: '英雄レベル',
  star: '英雄の星',
  gem: '英雄の宝石',
  gearSet: 'セット効果',
  gearArmor: '鎧',
  gearBelt: 'ベルト',
  gearBoots: 'ブーツ',
  gearCloak: 'マント',
  gearBracers: '腕輪',
  gearGloves: '手袋',
  gearHelmet: '兜',
  gearRing: '指輪',
  gearShield: '盾',
  gearWeapon: '武器',
  gemRefine: '宝石精錬',
  guild: 'ギルドバフ',
  skill: 'スキル',
  trinket: 'アクセサリー',
  artifact: '神器',
  mob: 'モンスター',
  mount: '騎乗',
});

/**
 * The damage attributes above repeat these class names, as in "メイジへのダメージ".
 */
export const classType = enumTexts(ClassType, {
  warrior: 'ウォーリア',
  mage: 'メイジ',
  priest: 'プリースト',
  assassin: 'アサシン',
  ranger: 'レンジャー',
});

/**
 * The last four members are groups, not single factions: basic covers undead, arcane, demon and
 * nature, and premium covers shadow and light.
 */
export const factionType = enumNames(FactionType, {
  undead: ['アンデッド', '安らぎを失った死者の魂'],
  arcane: ['アルケイン', '秘術を極めし者たち'],
  demon: ['アビス', '裂け目より来たる悪魔'],
  nature: ['ネイチャー', '野生の守り手'],
  shadow: ['シャドウ', '闇に仕える者たち'],
  light: ['ライト', '光の聖戦士'],
  all: ['すべて', 'すべての陣営'],
  mixed: ['混合', '基本陣営と高級陣営を含む'],
  basic: ['基本', 'アンデッド、アルケイン、アビス、ネイチャーを含む'],
  premium: ['高級', 'シャドウとライトを含む'],
});

/**
 * The member artifact is a quality here, "ミシック", unlike the "神器" of attrSource.
 */
export const quality = enumTexts(Quality, {
  common: 'コモン',
  uncommon: 'アンコモン',
  rare: 'レア',
  epic: 'エピック',
  legendary: 'レジェンダリー',
  artifact: 'ミシック',
});

export const lineupType = enumTexts(LineupType, {
  attack: '攻撃陣形',
  arenaDefense: 'アリーナ防衛陣形',
  expedition: '遠征陣形',
});
