/*
 * Names hero attributes, their sources, classes, factions, qualities and lineups in Korean.
 * Attributes and factions carry a name plus an explanation, the other enums a single text. The
 * templates in utils.ts point at these entries, with ".name" for an attribute and without it for a
 * class, which matches the two forms.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The five bonus damage entries repeat the class names from classType. The last four attributes
 * raise several others per point, and their explanations list which ones.
 */
export const attribute = enumNames(Attribute, {
  attack: ['공격력', '입히는 피해가 증가'],
  defense: ['방어력', '방어력을 높여 받는 직접 피해를 감소'],
  health: ['생명력', '최대 생명력이 증가'],
  speed: ['속도', '전투의 행동 순서에 영향'],
  expertise: ['명중', '대상의 막기를 상쇄'],
  block: ['막기', '직접 피해를 막아 받는 피해를 줄일 확률'],
  ctrl: ['제어 확률', '제어 스킬의 적중 확률이 증가'],
  ctrlImmunity: ['제어 면역', '제어 스킬에 맞을 확률이 감소'],
  crit: ['치명타', '치명타 확률이 증가'],
  critResist: ['치명타 저항', '치명타를 맞을 확률이 감소'],
  damage: ['피해량', '입히는 피해가 증가'],
  dmgRed: ['피해 감면', '받는 피해가 감소'],
  dmgCrit: ['치명타 피해', '치명타의 피해 배율이 증가'],
  defBreak: ['방어력 무시', '대상의 방어력에 의한 피해 감소를 약화'],
  heal: ['치료량', '받는 치료량이 증가'],
  dmgAssassin: ['암살자 추가 피해', '암살자 영웅에게 입히는 피해가 증가'],
  dmgMage: ['마법사 추가 피해', '마법사 영웅에게 입히는 피해가 증가'],
  dmgPriest: ['사제 추가 피해', '사제 영웅에게 입히는 피해가 증가'],
  dmgRanger: ['레인저 추가 피해', '레인저 영웅에게 입히는 피해가 증가'],
  dmgWarrior: ['전사 추가 피해', '전사 영웅에게 입히는 피해가 증가'],
  initEnergy: ['시작 분노', '전투 시작 시 보유한 분노'],
  moveSpeed: ['이동 속도', '모험 지도에서의 이동 속도'],
  strength: ['힘', '포인트당 공격력, 방어력, 피해 감면, 방어력 무시가 증가'],
  agility: ['민첩', '포인트당 생명력, 속도, 치명타, 명중이 증가'],
  intellect: ['지능', '포인트당 공격력, 치료량, 치명타 피해, 스킬 피해가 증가'],
  stamina: ['스태미나', '포인트당 생명력, 방어력, 피해 감면, 막기가 증가'],
});

/**
 * The ten gear slots use the same words as gearType in items.ts, so a player sees one name for a
 * slot in both places.
 */
export const attrSource = enumTexts(AttrSource, {
  base: '기본 속성',
  level: '영웅 레벨',
  star: '영웅 성급',
  gem: '영웅 보석',
  gearSet: '세트 효과',
  gearArmor: '갑옷',
  gearBelt: '허리띠',
  gearBoots: '신발',
  gearCloak: '망토',
  gearBracers: '팔찌',
  gearGloves: '장갑',
  gearHelmet: '투구',
  gearRing: '반지',
  gearShield: '방패',
  gearWeapon: '무기',
  gemRefine: '보석 제련',
  guild: '길드 버프',
  skill: '스킬',
  trinket: '장신구',
  artifact: '신기',
  mob: '몬스터',
  mount: '탈것',
});

export const classType = enumTexts(ClassType, {
  warrior: '전사',
  mage: '마법사',
  priest: '사제',
  assassin: '암살자',
  ranger: '레인저',
});

/**
 * The explanations of basic and premium list their members by name: four factions in basic, two in
 * premium. Renaming a faction means editing those sentences as well. demon reads "심연" (abyss),
 * which the seer summons in items.ts repeat.
 */
export const factionType = enumNames(FactionType, {
  undead: ['언데드', '안식을 잃은 망자의 영혼'],
  arcane: ['비전', '비전 마법의 대가들'],
  demon: ['심연', '균열에서 온 악마들'],
  nature: ['자연', '야생의 수호자들'],
  shadow: ['어둠', '어둠의 하수인들'],
  light: ['빛', '빛의 성전사들'],
  all: ['전체', '모든 진영'],
  mixed: ['혼합', '기본 진영과 고급 진영을 포함'],
  basic: ['기본', '언데드, 비전, 심연, 자연을 포함'],
  premium: ['고급', '어둠과 빛을 포함'],
});

/**
 * epic is "영웅", also the word for a hero, and uncommon is "고급", also used for premium factions.
 */
export const quality = enumTexts(Quality, {
  common: '일반',
  uncommon: '고급',
  rare: '희귀',
  epic: '영웅',
  legendary: '전설',
  artifact: '신화',
});

export const lineupType = enumTexts(LineupType, {
  attack: '공격 진형',
  arenaDefense: '아레나 방어 진형',
  expedition: '원정 진형',
});
