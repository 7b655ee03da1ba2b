/*
 * Russian texts for player profiles, the menu of actions on another player, and naming a
 * character.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * The text of deleted must stay a single bracketed word with nothing beside it: deadTags in
 * tables.test.ts exempts a bracketed text from the tag check when it is the whole text. The name
 * limits are passed in as {1}, so the numbers are not repeated here.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Аватар',
    description: 'Нажмите на аватар, чтобы сменить его',
  },
  crystal: {
    convert: 'Обменять на алмазы',
    convertTips: 'Алмазы нельзя обменять обратно на кристаллы',
  },
  deleted: '[Удалён]',
  identifier: 'ID',
  leaderboardTips: 'В рейтинге только игроки, заходившие в последние 3 дня.',
  lineup: {
    tips: 'Нажмите на героя, чтобы узнать подробности',
  },
  me: 'Я',
  menu: {
    add: 'В друзья',
    block: 'Блокировать',
    chat: 'Чат',
    mail: 'Письмо',
    report: 'Пожаловаться',
    view: 'Профиль',
  },
  name: {
    change: 'Сменить имя',
    create: {
      cardTitle: 'Создание персонажа',
      submit: 'Создать',
    },
    invalid: 'Спецсимволы запрещены. Допускается один пробел посередине.',
    label: 'Имя персонажа',
    maxWidth: createTemplate('Имя персонажа не может превышать {1} символов'),
    minWidth: createTemplate('Имя персонажа должно содержать не менее {1} символов'),
    random: 'Случайно',
  },
  status: {
    offline: 'Не в сети',
    online: 'В сети',
  },
};
