/*
 * Russian texts for world bosses: the fight, its history, and the bonus to idle rewards after a
 * victory.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The plus sign before {1} belongs to the idle bonus texts, so the value must come without one.
 * idleBonusDesc takes the duration as {3}. The limit of 10 records is written out in both helpTips
 * and historyHint, so both must change together.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Награды за бой',
  challenge: 'Вызов',
  challengeTimes: 'Попытки вызова',
  damages: 'Рейтинг урона',
  detailHint: 'Нажмите, чтобы узнать больше',
  helpTips: [
    'Мировые боссы приходят по расписанию. Сразитесь с ними, пока они не сбежали.',
    'Хранятся только последние 10 записей, вовремя забирайте награды.',
    'Победа над мировым боссом на время увеличивает награды простоя кампании.',
  ],
  history: 'Последние бои',
  historyEmpty: 'Записей пока нет',
  historyHint: 'Хранятся только последние 10 записей о мировых боссах. Вовремя забирайте награды.',
  idleBonus: 'Дар победы',
  idleBonusActive: createTemplate('+{1} к наградам простоя: {2}'),
  idleBonusClaimHint:
    'Считается по дару, который действует, когда вы забираете награды простоя. Побег босса дара не даёт.',
  idleBonusDesc: createTemplate(
    'Победа над этим мировым боссом даёт +{1} к наградам простоя кампании ({2}) на {3}.',
  ),
  killGain: 'Награда за победу',
  killNotice: createTemplate('Мировой босс побеждён игроком {1}'),
  myDamage: 'Мой урон',
  notParticipated: 'Без участия',
  outcomeEscaped: 'Сбежал',
  outcomeKilled: 'Побеждён',
  rankGainPct: createTemplate('Награды {1}'),
  skipBattle: 'Пропуск боя',
};
