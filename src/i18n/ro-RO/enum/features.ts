/*
 * Labels features, rankings, privileges, difficulties, events, claim states and menu actions in
 * Romanian. Two helpers divide the work: enumNames takes arrays with a name and an optional second
 * text, enumTexts takes one string per key. Each call receives the enum itself next to its table,
 * so the property names must be that enum's keys and must not be translated.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  ClaimStatus,
  Difficulty,
  EventCategory,
  FeatureType,
  LeaderboardType,
  MenuType,
  PrivilegeType,
} from '@/proto-enums';

/**
 * These keys are the ones the quest and condition texts use in tags such as [feat:campaign]. The
 * names land in the middle of sentences, as in "din [feat:campaign]", so they should stay short
 * and read well after a preposition.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arenă'],
  artifact: ['Artefact'],
  dailyQuest: ['Misiuni zilnice'],
  event: ['Eveniment'],
  expedition: ['Expediție'],
  treasure: ['Comoară'],
  guild: ['Breaslă'],
  heroManagement: ['Gestionare eroi'],
  leaderBoard: ['Clasament'],
  lineup: ['Formație'],
  achievement: ['Realizări'],
  diamondStore: ['Magazin de diamante', ''],
  store: ['Magazin'],
  summonHero: ['Invocare eroi'],
  bounty: ['Recompensă'],
  tower: ['Turnul Uitat'],
  trial: ['Încercări'],
  travel: ['Călătorie'],
  wheel: ['Roata norocului'],
  solitary: ['Temnița singurătății'],
  battlePass: ['Permis de luptă'],
  adventure: ['Aventură'],
  campaign: ['Campanie'],
  auction: ['Casă de licitații'],
  teamArena: ['Arena de echipă'],
  worldBoss: ['Șef mondial'],
  community: ['Comunitate'],
});

/**
 * Here the second element names what the ranking measures, such as "Etapă" or "Puncte", and is not
 * a description. Names like "Turnul Uitat" are repeated from featureType as separate strings, so a
 * rename has to touch both tables.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campanie', 'Etapă'],
  combatPower: ['Putere de luptă', 'Putere'],
  arena: ['Arenă', 'Puncte'],
  guild: ['Breaslă', 'Nivel'],
  tower: ['Turnul Uitat', 'Etaj'],
  heroCodex: ['Codex eroi', 'Activați'],
  achievement: ['Realizări', 'Realizări'],
  treasure: ['Vânătoare de comori', 'Puncte'],
  solitary: ['Temnița singurătății', 'Etaj'],
  teamArena: ['Arena de echipă', 'Puncte'],
  travel: ['Călătorie', 'Pași'],
});

/**
 * Labels name the allowance without its amount, so a number can stand beside them without plural
 * forms.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Limita suplimentară a inventarului de eroi',
  arenaFreeTimes: 'Încercări gratuite zilnice în arenă',
  fastLootTimes: 'Încercări gratuite de recompensă rapidă',
  bountyQuestExt: 'Limita numărului de misiuni de recompensă',
  buyGoldBonus: 'Bonus la cumpărarea de monede',
  buyHeroExpBonus: 'Bonus la cumpărarea de experiență erou',
  idleDurationExt: 'Durată offline',
  idleGoldBonus: 'Bonus aur offline',
  idleExpBonus: 'Bonus EXP offline',
  idleHeroExpBonus: 'Bonus EXP erou offline',
  trialBuyTimes: 'Încercări cumpărate',
  dawnBoxExt: 'Număr înregistrări Cutia Zorilor',
  gearBagExt: 'Sloturi suplimentare pentru geanta de echipament',
  travelRestoreExt: 'Restaurări de călătorie zilnice suplimentare',
});

/**
 * The expeditionStage condition puts one of these in parentheses after the stage, so each must
 * make sense as a single bare word.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Ușor',
  normal: 'Normal',
  hard: 'Dificil',
  crazy: 'Nebun',
  nightmare: 'Coșmar',
  despair: 'Disperare',
  death: 'Moarte',
  hell: 'Infern',
});

/**
 * "Limitate" is plural because it describes the events of a group, not one event; a new label
 * should agree in the same way.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'În curs',
  timed: 'Limitate',
  beginner: 'Începători',
});

/**
 * "De revendicat" and "Revendicat" differ by little but mean opposite things to a player: the
 * reward is waiting, or it has been taken.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Disponibil',
  active: 'În curs',
  claimable: 'De revendicat',
  failed: 'Eșuat',
  claimed: 'Revendicat',
});

/**
 * Labels are mostly verbs, since they name an action; attack and quest use nouns instead.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Atac',
  buy: 'Cumpără',
  interact: 'Interacționează',
  pick: 'Ridică',
  quest: 'Misiune',
  talk: 'Vorbește',
  travel: 'Călătorește',
});
