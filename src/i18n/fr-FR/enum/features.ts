/*
 * Provides French labels for the enums behind game features, rankings, privileges, difficulty,
 * events, claims and menus. Each table hands the enum object and a record of texts to a shared
 * helper: enumTexts takes one string per key, enumNames an array whose first string is the name
 * and whose optional second adds a further text. Keys are identifiers and stay untranslated.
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
 * One string is enough here; diamondStore alone adds a second, "Acheter des diamants".
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arène'],
  artifact: ['Artefact'],
  dailyQuest: ['Quêtes du jour'],
  event: ['Événement'],
  expedition: ['Expédition'],
  treasure: ['Chasse au trésor'],
  guild: ['Guilde'],
  heroManagement: ['Gestion des héros'],
  leaderBoard: ['Classement'],
  lineup: ['Composition'],
  achievement: ['Succès'],
  diamondStore: ['Boutique de diamants', 'Acheter des diamants'],
  store: ['Boutique'],
  summonHero: ['Invocation'],
  bounty: ['Primes'],
  tower: ['Tour oubliée'],
  trial: ['Épreuves'],
  travel: ['Voyage'],
  wheel: ['Roue de la fortune'],
  solitary: ['Donjon solitaire'],
  battlePass: ['Passe de combat'],
  adventure: ['Aventure'],
  campaign: ['Campagne'],
  auction: ['Hôtel des ventes'],
  teamArena: ["Arène d'équipe"],
  worldBoss: ['Boss mondial'],
  community: ['Communauté'],
});

/**
 * The second string names what the ranking counts: "Étage" for tower, "Pas" for travel, "Points"
 * for arena.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campagne', 'Étape'],
  combatPower: ['Puissance de combat', 'Puissance'],
  arena: ['Arène', 'Points'],
  guild: ['Guilde', 'Niveau'],
  tower: ['Tour oubliée', 'Étage'],
  heroCodex: ['Codex des héros', 'Activés'],
  achievement: ['Succès', 'Nombre'],
  treasure: ['Trésor', 'Points'],
  solitary: ['Donjon solitaire', 'Étage'],
  teamArena: ["Arène d'équipe", 'Points'],
  travel: ['Voyage', 'Pas'],
});

/**
 * The labels carry no amounts, so the value of a privilege has to be shown beside them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Capacité de héros',
  arenaFreeTimes: "Défis d'arène gratuits par jour",
  fastLootTimes: 'Récompenses rapides gratuites',
  bountyQuestExt: 'Nombre de quêtes de prime',
  buyGoldBonus: "Bonus d'achat d'or",
  buyHeroExpBonus: "Bonus d'achat d'EXP de héros",
  idleDurationExt: 'Durée hors ligne',
  idleGoldBonus: "Bonus d'or hors ligne",
  idleExpBonus: "Bonus d'EXP hors ligne",
  idleHeroExpBonus: "Bonus d'EXP de héros hors ligne",
  trialBuyTimes: "Achats d'épreuves",
  dawnBoxExt: "Lieux de la Boîte de l'Aube",
  gearBagExt: "Places du sac d'équipement",
  travelRestoreExt: 'Repos de voyage par jour',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'Facile',
  normal: 'Normal',
  hard: 'Difficile',
  crazy: 'Fou',
  nightmare: 'Cauchemar',
  despair: 'Désespoir',
  death: 'Mort',
  hell: 'Enfer',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'En cours',
  timed: 'Durée limitée',
  beginner: 'Débutant',
});

/**
 * "En cours" for active is also the text of eventCategory.common, so compare keys and not labels.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Disponible',
  active: 'En cours',
  claimable: 'À réclamer',
  failed: 'Échoué',
  claimed: 'Réclamé',
});

/**
 * Labels are infinitives, except quest, which is a noun.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Attaquer',
  buy: 'Acheter',
  interact: 'Interagir',
  pick: 'Ramasser',
  quest: 'Quête',
  talk: 'Parler',
  travel: 'Voyager',
});
