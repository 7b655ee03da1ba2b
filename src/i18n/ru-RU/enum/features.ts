/*
 * Names the game's features, leaderboards, privileges, difficulties, event groups, claim states
 * and map actions in Russian. Maps given to enumNames hold arrays of one or two strings, a name
 * and an optional second text; maps given to enumTexts hold one string per key. Other messages
 * refer to these names by key, for example [feat:arena] in the condition texts.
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
 * Names stay in the nominative because messages insert them unchanged, usually before a colon.
 * Only diamondStore has a second text here.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Арена'],
  artifact: ['Артефакт'],
  dailyQuest: ['Ежедневные задания'],
  event: ['События'],
  expedition: ['Экспедиция'],
  treasure: ['Охота за сокровищами'],
  guild: ['Гильдия'],
  heroManagement: ['Управление героями'],
  leaderBoard: ['Рейтинг'],
  lineup: ['Отряд'],
  achievement: ['Достижения'],
  diamondStore: ['Магазин алмазов', 'Покупка алмазов'],
  store: ['Магазин'],
  summonHero: ['Призыв героев'],
  bounty: ['Охота'],
  tower: ['Забытая башня'],
  trial: ['Испытание'],
  travel: ['Путешествие'],
  wheel: ['Колесо удачи'],
  solitary: ['Подземелье Одиночества'],
  battlePass: ['Боевой пропуск'],
  adventure: ['Приключение'],
  campaign: ['Кампания'],
  auction: ['Аукцион'],
  teamArena: ['Командная арена'],
  worldBoss: ['Мировой босс'],
  community: ['Сообщество'],
});

/**
 * The second string names the value being ranked, so the arena board counts "Очки" and the tower
 * board counts "Этаж".
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Кампания', 'Этап'],
  combatPower: ['Боевая сила', 'БС'],
  arena: ['Арена', 'Очки'],
  guild: ['Гильдия', 'Уровень'],
  tower: ['Забытая башня', 'Этаж'],
  heroCodex: ['Кодекс героев', 'Открыто'],
  achievement: ['Достижения', 'Всего'],
  treasure: ['Сокровища', 'Очки'],
  solitary: ['Подземелье Одиночества', 'Этаж'],
  teamArena: ['Командная арена', 'Очки'],
  travel: ['Путешествие', 'Шаги'],
});

/**
 * These are noun phrases without a number, so the amount of a privilege has to be shown beside the
 * label.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Лимит героев',
  arenaFreeTimes: 'Бесплатные попытки арены в день',
  fastLootTimes: 'Бесплатные быстрые награды',
  bountyQuestExt: 'Лимит заданий охоты',
  buyGoldBonus: 'Бонус к покупке золота',
  buyHeroExpBonus: 'Бонус к покупке опыта героя',
  idleDurationExt: 'Время офлайн-наград',
  idleGoldBonus: 'Бонус к офлайн-золоту',
  idleExpBonus: 'Бонус к офлайн-опыту',
  idleHeroExpBonus: 'Бонус к офлайн-опыту героя',
  trialBuyTimes: 'Покупки испытаний',
  dawnBoxExt: 'Места Рассветного сундука',
  gearBagExt: 'Доп. ячейки сумки экипировки',
  travelRestoreExt: 'Доп. восстановления в пути за день',
});

/**
 * The expedition condition puts one of these in parentheses through
 * [enum:difficulty.{difficulty}].
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Лёгкий',
  normal: 'Обычный',
  hard: 'Сложный',
  crazy: 'Безумие',
  nightmare: 'Кошмар',
  despair: 'Отчаяние',
  death: 'Смерть',
  hell: 'Ад',
});

/**
 * Plural adjectives and a dative ("for newcomers") that read as headings over a group of events.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'Постоянные',
  timed: 'Временные',
  beginner: 'Новичкам',
});

/**
 * "Забрать" for claimable is a call to act, while the other entries describe a state; keep it
 * distinct from claimed, "Забрано".
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Доступно',
  active: 'В процессе',
  claimable: 'Забрать',
  failed: 'Провал',
  claimed: 'Забрано',
});

/**
 * Mostly verbs for acting on something on the map; "Задание" and "В путь" are the exceptions.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Атаковать',
  buy: 'Купить',
  interact: 'Осмотреть',
  pick: 'Подобрать',
  quest: 'Задание',
  talk: 'Говорить',
  travel: 'В путь',
});
