/*
 * Gives German labels to the enums behind game features, rankings, privileges and progress states.
 * Each table is handed to a helper together with its enum: enumNames takes arrays with a name and
 * an optional second text, enumTexts takes one string per key. No English type is imported here,
 * so the tables rely on those helpers for any checking of their keys.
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
 * Many of these names recur in leaderboardType below, for instance "Turm der Vergessenheit" for
 * tower, so a renamed feature has to be changed in both tables.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefakt'],
  dailyQuest: ['Tägliche Quests'],
  event: ['Events'],
  expedition: ['Expedition'],
  treasure: ['Schatzsuche'],
  guild: ['Gilde'],
  heroManagement: ['Heldenverwaltung'],
  leaderBoard: ['Ranglisten'],
  lineup: ['Aufstellung'],
  achievement: ['Erfolge'],
  diamondStore: ['Diamanten-Shop', ''],
  store: ['Shop'],
  summonHero: ['Helden beschwören'],
  bounty: ['Kopfgeld'],
  tower: ['Turm der Vergessenheit'],
  trial: ['Prüfung'],
  travel: ['Reise'],
  wheel: ['Glücksrad'],
  solitary: ['Einsames Verlies'],
  battlePass: ['Battle-Pass'],
  adventure: ['Abenteuer'],
  campaign: ['Kampagne'],
  auction: ['Auktionshaus'],
  teamArena: ['Team-Arena'],
  worldBoss: ['Weltboss'],
  community: ['Community'],
});

/**
 * The second string names the measure being ranked, not a description: the campaign is ranked by
 * "Etappe", combat power by "KP".
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Kampagne', 'Etappe'],
  combatPower: ['Kampfkraft', 'KP'],
  arena: ['Arena', 'Punkte'],
  guild: ['Gilde', 'Stufe'],
  tower: ['Turm der Vergessenheit', 'Ebene'],
  heroCodex: ['Heldenkodex', 'Aktiviert'],
  achievement: ['Erfolge', 'Anzahl'],
  treasure: ['Schatzsuche', 'Punkte'],
  solitary: ['Einsames Verlies', 'Ebene'],
  teamArena: ['Team-Arena', 'Punkte'],
  travel: ['Reise', 'Schritte'],
});

/**
 * Labels carry no amounts, so the value of a privilege has to be shown beside them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Zusätzliche maximale Kapazität des Heldeninventars',
  arenaFreeTimes: 'Tägliche zusätzliche kostenlose Arena-Versuche',
  fastLootTimes: 'Kostenlose Schnellbelohnungen',
  bountyQuestExt: 'Maximale Anzahl an Kopfgeld-Quests',
  buyGoldBonus: 'Zusätzlicher Bonus beim Kauf von Goldmünzen',
  buyHeroExpBonus: 'Zusätzlicher Bonus beim Kauf von Helden-EP',
  idleDurationExt: 'Offline-Dauer',
  idleGoldBonus: 'Offline-Gold-Bonus',
  idleExpBonus: 'Offline-EP-Bonus',
  idleHeroExpBonus: 'Offline-Helden-EP-Bonus',
  trialBuyTimes: 'Prüfungs-Käufe',
  dawnBoxExt: 'Orte in der Morgenkiste',
  gearBagExt: 'Zusätzliche Ausrüstungstaschen-Plätze',
  travelRestoreExt: 'Zusätzliche tägliche Reise-Wiederherstellungen',
});

/**
 * Eight distinct words keep the steps apart, from "Einfach" to "Hölle".
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Einfach',
  normal: 'Normal',
  hard: 'Schwer',
  crazy: 'Verrückt',
  nightmare: 'Albtraum',
  despair: 'Verzweiflung',
  death: 'Tod',
  hell: 'Hölle',
});

/**
 * Adjectives and a noun stand alone here as short labels, without a following noun to agree with.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'Laufend',
  timed: 'Begrenzt',
  beginner: 'Anfänger',
});

/**
 * "Verfügbar" means a thing can be accepted, "Abholbar" that its reward can be collected; keep the
 * two distinct.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Verfügbar',
  active: 'Aktiv',
  claimable: 'Abholbar',
  failed: 'Fehlschlag',
  claimed: 'Abgeholt',
});

/**
 * Most entries are infinitives naming an action, so travel is "Reisen" here but the noun "Reise"
 * as a feature.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Angriff',
  buy: 'Kaufen',
  interact: 'Interagieren',
  pick: 'Aufheben',
  quest: 'Quest',
  talk: 'Sprechen',
  travel: 'Reisen',
});
