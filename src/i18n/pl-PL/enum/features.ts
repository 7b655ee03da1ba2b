/*
 * Labels game features, rankings, privileges, difficulties, event groups, claim states and menu
 * actions in Polish. Tables built with enumNames hold arrays, with the name first and an optional
 * second text, while those built with enumTexts hold one plain string per member. Keys are the
 * camelCase member names of the imported enums.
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
 * Several names recur in leaderboardType below, such as "Zapomniana Wieża" and "Samotny loch", and
 * in inflected form in the error texts, so a rename has to reach those too.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefakt'],
  dailyQuest: ['Zadania dzienne'],
  event: ['Wydarzenie'],
  expedition: ['Wyprawa'],
  treasure: ['Poszukiwanie skarbów'],
  guild: ['Gildia'],
  heroManagement: ['Zarządzanie bohaterami'],
  leaderBoard: ['Ranking'],
  lineup: ['Skład'],
  achievement: ['Osiągnięcia'],
  diamondStore: ['Sklep z diamentami', ''],
  store: ['Sklep'],
  summonHero: ['Przyzwanie bohatera'],
  bounty: ['Zlecenia'],
  tower: ['Zapomniana Wieża'],
  trial: ['Próba'],
  travel: ['Podróż'],
  wheel: ['Koło fortuny'],
  solitary: ['Samotny loch'],
  battlePass: ['Karnet bojowy'],
  adventure: ['Przygoda'],
  campaign: ['Kampania'],
  auction: ['Dom aukcyjny'],
  teamArena: ['Arena drużynowa'],
  worldBoss: ['Boss świata'],
  community: ['Społeczność'],
});

/**
 * The second text names what the ranking counts, such as floors for tower and steps for travel.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Kampania', 'Etapy'],
  combatPower: ['Siła bojowa', 'Siła'],
  arena: ['Arena', 'Punkty'],
  guild: ['Gildia', 'Poziom'],
  tower: ['Zapomniana Wieża', 'Piętro'],
  heroCodex: ['Kodeks bohaterów', 'Aktywacja'],
  achievement: ['Osiągnięcia', 'Osiągnięcia'],
  treasure: ['Poszukiwanie skarbów', 'Punkty'],
  solitary: ['Samotny loch', 'Piętro'],
  teamArena: ['Arena drużynowa', 'Punkty'],
  travel: ['Podróż', 'Kroki'],
});

/**
 * dawnBoxExt uses the genitive "Skrzyni Świtu", as the condition and error texts do, so searching
 * for the nominative won't find them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Dodatkowy limit miejsca w plecaku bohaterów',
  arenaFreeTimes: 'Dodatkowe darmowe próby na arenie dziennie',
  fastLootTimes: 'Darmowe próby szybkiej nagrody',
  bountyQuestExt: 'Limit zleceń',
  buyGoldBonus: 'Dodatkowy bonus do zakupu monet',
  buyHeroExpBonus: 'Dodatkowy bonus do zakupu EXP bohatera',
  idleDurationExt: 'Czas offline',
  idleGoldBonus: 'Bonus złota offline',
  idleExpBonus: 'Bonus EXP offline',
  idleHeroExpBonus: 'Bonus EXP bohatera offline',
  trialBuyTimes: 'Zakupy prób',
  dawnBoxExt: 'Liczba zapisów Skrzyni Świtu',
  gearBagExt: 'Dodatkowe miejsca w torbie wyposażenia',
  travelRestoreExt: 'Dodatkowe codzienne przywrócenia podróży',
});

/**
 * Expedition conditions print these in brackets after the feature name, so they stand uninflected.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Łatwy',
  normal: 'Normalny',
  hard: 'Trudny',
  crazy: 'Szalony',
  nightmare: 'Koszmar',
  despair: 'Rozpacz',
  death: 'Śmierć',
  hell: 'Piekielny',
});

/**
 * "Trwające" and "Czasowe" are plural, since they describe events.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'Trwające',
  timed: 'Czasowe',
  beginner: 'Początkujący',
});

/**
 * claimable means the reward is waiting, claimed that it has been taken.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Dostępne',
  active: 'W toku',
  claimable: 'Do odebrania',
  failed: 'Porażka',
  claimed: 'Odebrano',
});

/**
 * Short action labels; some are commands, such as "Kup", others nouns, such as "Atak".
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Atak',
  buy: 'Kup',
  interact: 'Interakcja',
  pick: 'Podnieś',
  quest: 'Zadanie',
  talk: 'Rozmowa',
  travel: 'Podróż',
});
