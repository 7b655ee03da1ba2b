/*
 * Provides the Italian labels for game features and for the rankings, privileges, difficulties,
 * event groups, claim states and menu actions around them. Two helpers shape the tables: enumNames
 * takes arrays holding a name and sometimes a second text, while enumTexts takes one string per
 * member. Keys are enum member names, so they must follow the enum and are never translated.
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
 * Other texts embed these names after a fixed article or preposition, for example "alla
 * [feat:wheel]" in the conditions, so a new name should keep its gender and initial sound or those
 * sentences need changing too.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefatto'],
  dailyQuest: ['Missioni giornaliere'],
  event: ['Evento'],
  expedition: ['Spedizione'],
  treasure: ['Caccia al tesoro'],
  guild: ['Gilda'],
  heroManagement: ['Gestione eroi'],
  leaderBoard: ['Classifica'],
  lineup: ['Formazione'],
  achievement: ['Obiettivi'],
  diamondStore: ['Negozio di diamanti', ''],
  store: ['Negozio'],
  summonHero: ['Evocazione eroi'],
  bounty: ['Taglie'],
  tower: ['Torre Dimenticata'],
  trial: ['Prove'],
  travel: ['Viaggio'],
  wheel: ['Ruota della fortuna'],
  solitary: ['Dungeon Solitario'],
  battlePass: ['Pass battaglia'],
  adventure: ['Avventura'],
  campaign: ['Campagna'],
  auction: ["Casa d'aste"],
  teamArena: ['Arena a squadre'],
  worldBoss: ['Boss mondiale'],
  community: ['Comunità'],
});

/**
 * The second text is not a description here but the caption of the ranked figure: the tower is
 * ranked by "Piano", the guild by "Livello", and travel by "Passi".
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campagna', 'Fase'],
  combatPower: ['Potenza di combattimento', 'Potenza'],
  arena: ['Arena', 'Punteggio'],
  guild: ['Gilda', 'Livello'],
  tower: ['Torre Dimenticata', 'Piano'],
  heroCodex: ['Codex eroi', 'Attivati'],
  achievement: ['Obiettivi', 'Numero'],
  treasure: ['Tesoro', 'Punteggio'],
  solitary: ['Dungeon Solitario', 'Piano'],
  teamArena: ['Arena a squadre', 'Punteggio'],
  travel: ['Viaggio', 'Passi'],
});

/**
 * Labels name the benefit without its amount, so a number has to be shown beside them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Capacità borsa eroi',
  arenaFreeTimes: "Tentativi gratuiti giornalieri dell'Arena",
  fastLootTimes: 'Tentativi gratuiti di ricompensa rapida',
  bountyQuestExt: 'Capacità missioni taglia',
  buyGoldBonus: 'Bonus acquisto oro',
  buyHeroExpBonus: 'Bonus acquisto EXP eroe',
  idleDurationExt: 'Durata offline',
  idleGoldBonus: 'Bonus oro offline',
  idleExpBonus: 'Bonus EXP offline',
  idleHeroExpBonus: 'Bonus EXP eroe offline',
  trialBuyTimes: 'Acquisti prova',
  dawnBoxExt: "Registrazioni Cassetta dell'Alba",
  gearBagExt: 'Slot extra zaino equipaggiamento',
  travelRestoreExt: 'Ripristini di viaggio giornalieri extra',
});

/**
 * Also shown in brackets after an expedition goal: stage 12 on nightmare ends in "(Incubo)".
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Facile',
  normal: 'Normale',
  hard: 'Difficile',
  crazy: 'Folle',
  nightmare: 'Incubo',
  despair: 'Disperazione',
  death: 'Morte',
  hell: 'Inferno',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'In corso',
  timed: 'A tempo',
  beginner: 'Principianti',
});

/**
 * The masculine singular forms are fixed, since no value for gender or count is passed in.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Disponibile',
  active: 'In corso',
  claimable: 'Riscattabile',
  failed: 'Fallito',
  claimed: 'Riscattato',
});

/**
 * Mostly imperatives, as they name an action to tap: travel is "Viaggia" here but the noun
 * "Viaggio" as a feature.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Attacco',
  buy: 'Acquista',
  interact: 'Interagisci',
  pick: 'Raccogli',
  quest: 'Missione',
  talk: 'Parla',
  travel: 'Viaggia',
});
