/*
 * Builds the Arabic labels for hero data: attributes, where an attribute value comes from,
 * classes, factions, qualities and lineups. Maps that need an explanation beside the name use
 * `enumNames` with pairs; the rest use `enumTexts` with one string. Several texts quote labels
 * from a sibling map, so renaming a faction or class means searching the other strings too.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The second string explains the effect. Some entries oppose each other and should keep matching
 * terms: `crit` with `critResist`, `ctrl` with `ctrlImmunity`, `block` with `expertise`, which
 * pierces block. `attack` and `damage` share one explanation, so only the name separates them. The
 * texts of `strength`, `agility`, `intellect` and `stamina` list the attributes each point raises;
 * the lists are fixed text and must be edited by hand if that mapping changes.
 */
export const attribute = enumNames(Attribute, {
  attack: ['الهجوم', 'يزيد الضرر المُلحق'],
  defense: ['الدفاع', 'يزيد الدفاع ويقلل الضرر المباشر المتلقى'],
  health: ['نقاط الصحة', 'يزيد الحد الأقصى للصحة'],
  speed: ['السرعة', 'تؤثر في ترتيب الأدوار في المعركة'],
  expertise: ['الدقة', 'يخترق صد الهدف'],
  block: ['الصد', 'فرصة صد الضرر المباشر وتقليل الضرر المتلقى'],
  ctrl: ['فرصة التحكم', 'يزيد فرصة إصابة مهارات التحكم'],
  ctrlImmunity: ['مناعة التحكم', 'يقلل فرصة التعرض لمهارات التحكم'],
  crit: ['الضربة الحرجة', 'يزيد فرصة الضربة الحرجة'],
  critResist: ['مقاومة الضربة الحرجة', 'يقلل فرصة التعرض لضربة حرجة'],
  damage: ['الضرر', 'يزيد الضرر المُلحق'],
  dmgRed: ['تخفيض الضرر', 'يقلل الضرر المتلقى'],
  dmgCrit: ['ضرر الضربة الحرجة', 'يزيد مضاعِف الضرر عند الضربة الحرجة'],
  defBreak: ['اختراق الدفاع', 'يقلل تخفيض الضرر الناتج عن دفاع الهدف'],
  heal: ['الشفاء', 'يزيد الشفاء المتلقى'],
  dmgAssassin: ['الضرر ضد القتلة', 'يزيد الضرر المُلحق بأبطال القتلة'],
  dmgMage: ['الضرر ضد السحرة', 'يزيد الضرر المُلحق بأبطال السحرة'],
  dmgPriest: ['الضرر ضد الكهنة', 'يزيد الضرر المُلحق بأبطال الكهنة'],
  dmgRanger: ['الضرر ضد الرماة', 'يزيد الضرر المُلحق بأبطال الرماة'],
  dmgWarrior: ['الضرر ضد المحاربين', 'يزيد الضرر المُلحق بأبطال المحاربين'],
  initEnergy: ['الطاقة الابتدائية', 'الطاقة المتوفرة عند بدء المعركة'],
  moveSpeed: ['سرعة الحركة', 'سرعة الحركة على خرائط المغامرة'],
  strength: ['القوة', 'كل نقطة تزيد الهجوم والدفاع وتخفيض الضرر واختراق الدفاع'],
  agility: ['الرشاقة', 'كل نقطة تزيد الصحة والسرعة والضربة الحرجة والدقة'],
  intellect: ['الذكاء', 'كل نقطة تزيد الهجوم والشفاء وضرر الضربة الحرجة وضرر المهارات'],
  stamina: ['التحمل', 'كل نقطة تزيد الصحة والدفاع وتخفيض الضرر والصد'],
});

/**
 * The `gear*` slot labels repeat the words of `gearType` (`gearRing` and `ring` are both خاتم), so
 * a slot renamed in one map needs the same change in the other.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'السمات الأساسية',
  level: 'مستوى البطل',
  star: 'نجوم البطل',
  gem: 'جوهرة البطل',
  gearSet: 'مكافأة الطقم',
  gearArmor: 'درع الجسد',
  gearBelt: 'حزام',
  gearBoots: 'حذاء',
  gearCloak: 'رداء',
  gearBracers: 'أساور',
  gearGloves: 'قفازات',
  gearHelmet: 'خوذة',
  gearRing: 'خاتم',
  gearShield: 'ترس',
  gearWeapon: 'سلاح',
  gemRefine: 'تكرير الجواهر',
  guild: 'مكافأة النقابة',
  skill: 'مهارة',
  trinket: 'زينة',
  artifact: 'قطعة أثرية',
  mob: 'وحش',
  mount: 'مطية',
});

/**
 * Singular nouns here, whereas the `dmg*` attributes use the plural of the same classes, such as
 * ساحر here and السحرة there.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'محارب',
  mage: 'ساحر',
  priest: 'كاهن',
  assassin: 'قاتل',
  ranger: 'رامٍ',
});

/**
 * The last four keys are groupings, not single factions. `basic` spells out undead, arcane, demon
 * and nature by their labels above, `premium` spells out shadow and light, and `mixed` covers both
 * groups. Note that `demon` is displayed as "the Abyss".
 */
export const factionType = enumNames(FactionType, {
  undead: ['الموتى الأحياء', 'أرواح الساقطين القلقة'],
  arcane: ['السحر', 'سادة السحر الغامض'],
  demon: ['الهاوية', 'شياطين من الصدع'],
  nature: ['الطبيعة', 'حماة البرية'],
  shadow: ['الظل', 'عملاء الظلام'],
  light: ['النور', 'محاربو النور المقدسون'],
  all: ['الكل', 'جميع الفصائل'],
  mixed: ['مختلط', 'تشمل الفصائل الأساسية والمميزة'],
  basic: ['أساسي', 'تشمل الموتى الأحياء والسحر والهاوية والطبيعة'],
  premium: ['مميز', 'تشمل الظل والنور'],
});

/**
 * `artifact` is a quality grade here, worded as "mythical"; it is not the artifact item, which has
 * its own word in `attrSource`.
 */
export const quality = enumTexts(Quality, {
  common: 'عادي',
  uncommon: 'غير شائع',
  rare: 'نادر',
  epic: 'ملحمي',
  legendary: 'أسطوري',
  artifact: 'خرافي',
});

/**
 * Read through markers such as `[enum:lineupType.{1}]` in the lineup texts. Those markers have no
 * `.name` part because each entry is a single string.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'تشكيلة الهجوم',
  arenaDefense: 'تشكيلة دفاع الحلبة',
  expedition: 'تشكيلة الحملة الاستكشافية',
});
