/*
 * Holds the Russian interface texts for adventure mode: quests, walking, the place-recording
 * chest, the in-game reference and the world map. Most entries are plain strings; those that need
 * a value at run time go through createTemplate.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * claimedTips takes a named argument, {name}, while the other templates here use positions.
 * recordSummary does no arithmetic: the caller passes the total as {2} and its parts as {3} and
 * {4}, so 3, 8, 5, 3 gives "Записано 3/8 (база 5 + VIP 3)".
 */
export const adventure: typeof english.adventure = {
  accept: 'Принять',
  autoWalkStoppedForAcceptableQuest:
    'Доступно новое задание, автоход остановлен. Это можно изменить в настройках.',
  claim: 'Забрать',
  claimedTips: createTemplate('Задание выполнено: {name}'),
  dawnBox: {
    available: 'Записать место',
    desc: 'Рассветный сундук запоминает места на карте. Нажмите на записанное место, чтобы мгновенно вернуться туда.',
    label: 'Рассветный сундук',
    pin: 'Закрепить',
    recordSummary: createTemplate('Записано {1}/{2} (база {3} + VIP {4})'),
  },
  focus: 'Показать, где я',
  givenBy: 'Выдаёт',
  goals: 'Цели задания',
  guide: 'Куда идти',
  helpTips: [
    'Берите задания у персонажей и выполняйте их цели на карте.',
    'Записывайте места в Рассветный сундук, чтобы быстро возвращаться.',
    'Карта мира показывает, как связаны края. Чтобы исследовать край, его нужно посетить.',
  ],
  nextStep: 'Далее',
  npc: 'Персонажи',
  players: 'Другие игроки',
  prevStep: 'Назад',
  quest: 'Задание',
  questsEmpty: 'Нет активных заданий',
  removeConfirm: 'Отказаться от этого задания?',
  returnTo: 'Принимает',
  rewards: 'Награды',
  stopAutoWalk: 'Стоп',
  unlockHint: createTemplate('Режим приключений открывается на ур. {1}'),
  wiki: {
    empty: 'Ничего не найдено',
    label: 'Справка',
    transfer: 'Перенос',
    travel: 'Идти',
  },
  worldMap: {
    desc: 'Показывает, как связаны большие края. Путешествовать можно внутри каждого из них.',
    label: 'Карта мира',
    regionNotVisited: 'Вы ещё не были в этом краю и не можете открыть его подробную карту.',
  },
};
