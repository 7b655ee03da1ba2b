/*
 * Mexican Spanish wording for the enums behind game features, rankings, privileges, difficulties,
 * event categories, claim states and menu actions. Each table is built once, when the module
 * loads, by handing an enum and an object of texts to a shared helper: enumNames takes an array
 * per entry, enumTexts a single string. No table reads another, so a name used in two of them,
 * such as Torre Olvidada, has to be changed in both.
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
 * The first element is the feature's name. Only diamondStore adds a second text, so code that
 * reads the second element can't count on it for other features.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefacto'],
  dailyQuest: ['Misiones diarias'],
  event: ['Evento'],
  expedition: ['Expedición'],
  treasure: ['Búsqueda del tesoro'],
  guild: ['Gremio'],
  heroManagement: ['Gestión de héroes'],
  leaderBoard: ['Ranking'],
  lineup: ['Alineación'],
  achievement: ['Logros'],
  diamondStore: ['Tienda de diamantes', 'Comprar diamantes'],
  store: ['Tienda'],
  summonHero: ['Invocar héroe'],
  bounty: ['Misiones de recompensa'],
  tower: ['Torre Olvidada'],
  trial: ['Pruebas'],
  travel: ['Viaje'],
  wheel: ['Ruleta de la suerte'],
  solitary: ['Mazmorra Solitaria'],
  battlePass: ['Pase de batalla'],
  adventure: ['Aventura'],
  campaign: ['Campaña'],
  auction: ['Casa de subastas'],
  teamArena: ['Arena de equipos'],
  worldBoss: ['Jefe mundial'],
  community: ['Comunidad'],
});

/**
 * The first text names the ranking and the second labels the figure shown for it: tower pairs
 * Torre Olvidada with Piso, travel pairs Viaje with Pasos. Both are filled in for every entry.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campaña', 'Etapa'],
  combatPower: ['Poder de combate', 'Poder'],
  arena: ['Arena', 'Puntos'],
  guild: ['Gremio', 'Nivel'],
  tower: ['Torre Olvidada', 'Piso'],
  heroCodex: ['Códice de héroes', 'Activados'],
  achievement: ['Logros', 'Cantidad'],
  treasure: ['Tesoro', 'Puntos'],
  solitary: ['Mazmorra Solitaria', 'Piso'],
  teamArena: ['Arena de equipos', 'Puntos'],
  travel: ['Viaje', 'Pasos'],
});

/**
 * The wording carries the scope of each benefit: arenaFreeTimes says "al día" for a daily
 * allowance, bountyQuestExt says "a la vez" for how many can run together. Shortening a label must
 * not lose that.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Capacidad de héroes',
  arenaFreeTimes: 'Desafíos de arena gratis al día',
  fastLootTimes: 'Recompensas rápidas gratis',
  bountyQuestExt: 'Misiones de recompensa a la vez',
  buyGoldBonus: 'Bono al comprar oro',
  buyHeroExpBonus: 'Bono al comprar EXP de héroe',
  idleDurationExt: 'Duración sin conexión',
  idleGoldBonus: 'Bono de oro sin conexión',
  idleExpBonus: 'Bono de EXP sin conexión',
  idleHeroExpBonus: 'Bono de EXP de héroe sin conexión',
  trialBuyTimes: 'Compras de pruebas',
  dawnBoxExt: 'Lugares de la Caja del alba',
  gearBagExt: 'Espacios extra de equipo',
  travelRestoreExt: 'Descansos de viaje extra al día',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'Fácil',
  normal: 'Normal',
  hard: 'Difícil',
  crazy: 'Locura',
  nightmare: 'Pesadilla',
  despair: 'Desesperación',
  death: 'Muerte',
  hell: 'Infierno',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'En curso',
  timed: 'Tiempo limitado',
  beginner: 'Principiante',
});

/**
 * Disponible is for something that can still be accepted, Reclamable for a reward waiting to be
 * collected, and Reclamado for one already taken, so the three words must stay distinct.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Disponible',
  active: 'En progreso',
  claimable: 'Reclamable',
  failed: 'Fallido',
  claimed: 'Reclamado',
});

/**
 * Labels are infinitives because they name an action, apart from quest, which is the noun Misión.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Atacar',
  buy: 'Comprar',
  interact: 'Interactuar',
  pick: 'Recoger',
  quest: 'Misión',
  talk: 'Hablar',
  travel: 'Viajar',
});
