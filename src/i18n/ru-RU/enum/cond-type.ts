/*
 * Describes quest goals and unlock conditions in Russian, with one message per condition kind. The
 * texts mix two notations: braces hold ICU-style arguments with plural and select branches, and
 * square brackets refer to other texts, such as feature, item or NPC names. An argument can sit
 * inside a reference, as in [cfg:map.{cfgId}.name], so its value decides which text is looked up.
 * Inserted names cannot be declined, which is why many messages put the name first, then a colon,
 * then the action.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Russian picks "one" for 1 or 21, "few" for 2 to 4, "many" for 5 to 20 and "other" for fractions,
 * so arenaScore ends in "21 очко", "3 очка" or "5 очков". Hero counts need only "one" and "other",
 * because the accusative is "героев" for both 2 and 5. Optional details vanish on a marker value:
 * quality or difficulty null, or star -1. With target 2 and star 5, heroFuse reads "Слить 2 героев
 * 5★"; with star -1 it stops after "героев". The space before the detail sits inside the branch,
 * so omitting it leaves no gap.
 */
export const condType = enumTemplates(CondType, {
  not: 'Не',
  and: 'И',
  or: 'Или',
  never: 'Никогда',
  always: 'Всегда',
  arenaScore:
    '[feat:arena]: набрать {target} {target, plural, one {очко} few {очка} many {очков} other {очка}}',
  arenaTimes: '[feat:arena]: провести {target} {target, plural, one {бой} few {боя} many {боёв} other {боя}}',
  arenaWinTimes:
    '[feat:arena]: победить {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  authed: 'Вход выполнен',
  bountyClaimed:
    '[feat:bounty]: выполнить {target} {target, plural, one {задание} few {задания} many {заданий} other {задания}}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: '[feat:campaign]: пройти этап {target}',
  gold: 'Получить {target} золота',
  combatPower: 'Достичь боевой силы {target}',
  costDiamond: 'Потратить {target} {target, plural, one {алмаз} few {алмаза} many {алмазов} other {алмаза}}',
  dailyQuest:
    'Выполнить {target} {target, plural, one {ежедневное задание} few {ежедневных задания} many {ежедневных заданий} other {ежедневного задания}}',
  diamond: 'Получить {target} {target, plural, one {алмаз} few {алмаза} many {алмазов} other {алмаза}}',
  gearForge: 'Сковать экипировку {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  gearTotal: 'Получить экипировку{quality, select, null {} other { ([enum:quality.{quality}])}}: {target}',
  expeditionStage:
    '[feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}: пройти этап {target}',
  expeditionTimes:
    '[feat:expedition]: провести {target} {target, plural, one {бой} few {боя} many {боёв} other {боя}}',
  fastLoot:
    'Использовать быструю награду {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  friendshipSent:
    'Отправить [item:10017] {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  guildBuff: 'Повысить навык «[cfg:guildBuff.{cfgId}]» до ур. {target}',
  guildDonate:
    '[feat:guild]: сделать {target} {target, plural, one {пожертвование} few {пожертвования} many {пожертвований} other {пожертвования}}',
  hasAuthority: 'Есть нужное разрешение',
  hasGuild: '[feat:guild]: вступить в любую',
  hasRole: 'Есть нужная роль',
  heroFuse:
    'Слить {target} {target, plural, one {героя} other {героев}}{star, plural, =-1 {} other { {star}★}}',
  heroAscend:
    'Возвысить {target} {target, plural, one {героя} other {героев}}{star, plural, =-1 {} other { {star}★}}',
  heroDisassemble: 'Разобрать {target} {target, plural, one {героя} other {героев}}',
  heroGem: 'Камни героев качества «[enum:quality.{quality}]»: {target}',
  heroLevel: 'Герои, достигшие [tpl:level:{level}]: {target}',
  heroSummon: '[enum:cmdSource.{source}]: получить {target} {target, plural, one {героя} other {героев}}',
  heroTotal:
    'Получить {target} {target, plural, one {героя} other {героев}}{star, plural, =-1 {} other { {star}★}}',
  item: '[item:{cfgId}]: собрать {target}',
  level: 'Достичь уровня {target}',
  lootTimes:
    '[feat:campaign]: получить офлайн-награды {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  vipExp: 'Получить {target} опыта VIP',
  paidId:
    'Купить «[cfg:payment.{cfgId}.name]» {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  playTime: 'В сети {target}',
  shopBuy:
    '[enum:shopType.{shopType}]: совершить {target} {target, plural, one {покупку} few {покупки} many {покупок} other {покупки}}',
  time: '{timeType, select, 2 {Играть [readable:{target}]} other {В определённое время}}',
  timeRange: 'Временной диапазон',
  towerLevel: '[feat:tower]: достичь этажа {target}',
  treasureBoss:
    '[feat:treasure]: поохотиться {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  trialTimes:
    'Пройти {target} {target, plural, one {испытание} few {испытания} many {испытаний} other {испытания}}',
  vipLevel: 'Достичь VIP {target}',
  wheelHero:
    '[feat:wheel]: получить {target} {target, plural, one {героя} other {героев}}{star, plural, =-1 {} other { {star}★}}',
  wheelTimes:
    '[feat:wheel]: прокрутить {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  solitaryStage: '[feat:solitary]: достичь этажа {target}{daily, select, true { (ежедн.)} other {}}',
  guildBossTimes:
    'Сразиться с боссом гильдии {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  dawnBoxRecord:
    'Записать {target} {target, plural, one {место} few {места} many {мест} other {места}} в Рассветный сундук',
  gearIdentified: 'Получить опознанную экипировку: {target}',
  goal: '',
  interact:
    '[npc:{cfgId}]: поговорить {target} {target, plural, one {раз} few {раза} many {раз} other {раза}}',
  killNpc: '[npc:{cfgId}]: победить {target}',
  killedAt: '[npc:{cfgId}] на перезарядке',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: 'Ещё не открыто: [cfg:map.{cfgId}.name]',
  teamArenaTimes:
    '[feat:teamArena]: провести {target} {target, plural, one {бой} few {боя} many {боёв} other {боя}}',
});
