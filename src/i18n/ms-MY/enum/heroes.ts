import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

export const attribute = enumNames(Attribute, {
  attack: ['Serangan', 'Meningkatkan kerosakan yang diberikan'],
  defense: ['Pertahanan', 'Meningkatkan Pertahanan dan mengurangkan kerosakan langsung diterima'],
  health: ['HP', 'Meningkatkan HP maks'],
  speed: ['Kelajuan', 'Mempengaruhi urutan giliran dalam pertempuran'],
  expertise: ['Ketepatan', 'Menentang Sekat sasaran'],
  block: ['Sekat', 'Peluang menyekat kerosakan langsung dan mengurangkan kerosakan diterima'],
  ctrl: ['Peluang Kawalan', 'Meningkatkan peluang kemahiran kawalan mengenai sasaran'],
  ctrlImmunity: ['Imuniti Kawalan', 'Mengurangkan peluang terkena kemahiran kawalan'],
  crit: ['Kritikal', 'Meningkatkan peluang kritikal'],
  critResist: ['Rintangan Crit', 'Mengurangkan peluang terkena serangan kritikal'],
  damage: ['Kerosakan', 'Meningkatkan kerosakan yang diberikan'],
  dmgRed: ['Pengurangan Kerosakan', 'Mengurangkan kerosakan diterima'],
  dmgCrit: ['Kerosakan Crit', 'Meningkatkan pengganda kerosakan semasa CRIT'],
  defBreak: ['Pecah Zirah', 'Mengurangkan pengurangan kerosakan Pertahanan sasaran'],
  heal: ['Penyembuhan', 'Meningkatkan penyembuhan diterima'],
  dmgAssassin: ['Kerosakan ke Pembunuh', 'Meningkatkan kerosakan ke wira Pembunuh'],
  dmgMage: ['Kerosakan ke Ahli Sihir', 'Meningkatkan kerosakan ke wira Ahli Sihir'],
  dmgPriest: ['Kerosakan ke Sokongan', 'Meningkatkan kerosakan ke wira Sokongan'],
  dmgRanger: ['Kerosakan ke Pemanah', 'Meningkatkan kerosakan ke wira Pemanah'],
  dmgWarrior: ['Kerosakan ke Pahlawan', 'Meningkatkan kerosakan ke wira Pahlawan'],
  initEnergy: ['Tenaga Awal', 'Tenaga semasa pertempuran bermula'],
  moveSpeed: ['Kelajuan Gerak', 'Kelajuan gerak di peta pengembaraan'],
  strength: [
    'Kekuatan',
    'Setiap mata meningkatkan Serangan, Pertahanan, Pengurangan Kerosakan, dan Pecah Zirah',
  ],
  agility: ['Kelincahan', 'Setiap mata meningkatkan HP, Kelajuan, CRIT, dan Ketepatan'],
  intellect: [
    'Kecerdasan',
    'Setiap mata meningkatkan Serangan, Penyembuhan, Kerosakan Crit, dan Kerosakan Kemahiran',
  ],
  stamina: ['Ketahanan', 'Setiap mata meningkatkan HP, Pertahanan, Pengurangan Kerosakan, dan Sekat'],
});

export const attrSource = enumTexts(AttrSource, {
  base: 'Stat Asas',
  level: 'Tahap Wira',
  star: 'Bintang Wira',
  gem: 'Permata Wira',
  gearSet: 'Bonus Set',
  gearArmor: 'Zirah',
  gearBelt: 'Tali Pinggang',
  gearBoots: 'Kasut',
  gearCloak: 'Jubah',
  gearBracers: 'Pelindung Lengan',
  gearGloves: 'Sarung Tangan',
  gearHelmet: 'Helmet',
  gearRing: 'Cincin',
  gearShield: 'Perisai',
  gearWeapon: 'Senjata',
  gemRefine: 'Penyempurnaan Permata',
  guild: 'Bonus Persatuan',
  skill: 'Kemahiran',
  trinket: 'Perhiasan',
  artifact: 'Artifak',
  mob: 'Raksasa',
  mount: 'Tunggangan',
});

export const classType = enumTexts(ClassType, {
  warrior: 'Pahlawan',
  mage: 'Ahli Sihir',
  priest: 'Sokongan',
  assassin: 'Pembunuh',
  ranger: 'Pemanah',
});

export const factionType = enumNames(FactionType, {
  undead: ['Mayat Hidup', 'Jiwa gelisah yang telah jatuh'],
  arcane: ['Arkana', 'Penguasa sihir arkana'],
  demon: ['Jurang', 'Iblis dari celah'],
  nature: ['Alam', 'Penjaga alam liar'],
  shadow: ['Bayangan', 'Ejen kegelapan'],
  light: ['Cahaya', 'Pahlawan suci Cahaya'],
  all: ['Semua', 'Semua faksi'],
  mixed: ['Campuran', 'Termasuk faksi asas dan premium'],
  basic: ['Asas', 'Termasuk Mayat Hidup, Arkana, Jurang, dan Alam'],
  premium: ['Eksklusif', 'Termasuk Bayangan dan Cahaya'],
});

export const quality = enumTexts(Quality, {
  common: 'Putih',
  uncommon: 'Hijau',
  rare: 'Biru',
  epic: 'Ungu',
  legendary: 'Jingga',
  artifact: 'Mitos',
});

export const lineupType = enumTexts(LineupType, {
  attack: 'Barisan Menyerang',
  arenaDefense: 'Barisan Pertahanan Arena',
  expedition: 'Barisan Ekspedisi',
});
