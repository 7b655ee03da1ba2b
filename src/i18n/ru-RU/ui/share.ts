/*
 * Russian texts for sharing things with friends, for the kinds of things shared, and for the
 * reasons why a shared thing can no longer be opened or a guild cannot be joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * The top-level expired is a short label, while unavailable.expired is a full sentence about an
 * auction listing, so they are not interchangeable.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Приглашение в команду арены',
  },
  channelPicker: 'С кем поделиться',
  expired: 'Истекло',
  expiresAt: createTemplate('Истекает {1}'),
  friendSearch: 'Поиск друзей',
  friendsEmpty: 'Друзья не найдены',
  goView: 'Открыть',
  joinReason: {
    alreadyMember: 'Вы уже состоите в гильдии',
    conditionNotMet: 'Вы не отвечаете требованиям гильдии',
    full: 'Эта гильдия заполнена',
    notRecruiting: 'Эта гильдия не набирает участников',
  },
  label: 'Поделиться',
  success: 'Отправлено',
  type: {
    auctionListing: 'Лот аукциона',
    guildInvite: 'Приглашение в гильдию',
    hero: 'Герой',
    identifiedGear: 'Опознанная экипировка',
    mount: 'Скакун',
    teamArenaInvite: 'Приглашение в команду арены',
    trinket: 'Аксессуар',
  },
  unavailable: {
    delisted: 'Этот лот снят',
    destroyed: 'Этого предмета больше нет',
    expired: 'Срок этого лота истёк',
    notFound: 'Этого больше нет',
    sold: 'Уже продано',
  },
};
