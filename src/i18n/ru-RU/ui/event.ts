/*
 * Holds the Russian texts for events: check-in, leveling fund, monthly pass, spending rewards,
 * invitations and timed exchange. Most are fixed strings, including ones that state game rules in
 * numbers; only the day label and invite code limits take an argument.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * expBonusTip says "more than 10" levels below the top: with a top level of 60, a player at 49
 * gets the 30% bonus and one at 50 does not. That rule and the 30 days of the monthly pass are
 * plain text, so update them along with the values they describe. The referee texts address the
 * invited player and the referrer texts the one who shares the code. dropTip keeps its
 * [feat:campaign] reference although it is not wrapped in createTemplate.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Заберите все награды, чтобы получить главную',
  },
  checkIn: {
    day: 'Текущий день',
  },
  go: 'Идти',
  levelingFund: {
    expBonusTip:
      'После активации вы получаете на 30% больше опыта, пока ваш уровень более чем на 10 ниже высшего уровня в рейтингах кампании и боевой силы. Высший уровень периодически обновляется.',
    totalBasic: 'Всего базовых наград',
    totalExtra: 'Всего доп. наград',
    totalRewards: 'Всего наград',
  },
  monthlyPass: {
    dailyGain: 'Каждый день',
    gain: 'Награда сразу',
    helpTip: 'Каждая покупка продлевает награды на 30 дней.',
    remainingDays: 'Ещё дней',
  },
  payDays: {
    days: 'Дней',
  },
  paySum: {
    amount: 'Всего потрачено',
  },
  remaining: 'Осталось',
  sevenDayQuest: {
    nthDay: createTemplate('День {1}'),
  },
  social: {
    discord: 'Награда Discord',
    discordTip: 'Вступайте на наш сервер в Discord и заберите награду!',
    inviteCode: {
      invalid: 'Неверный формат кода приглашения',
      max: createTemplate('Код приглашения не может превышать {1} символов'),
      min: createTemplate('Код приглашения должен содержать не менее {1} символов'),
      placeholder: 'Введите код приглашения',
    },
    link: 'Привязать',
    linked: 'Привязано',
    linkTip:
      'Введите код приглашения и нажмите «Привязать», чтобы получать награды за уровни (нужен вход через Apple или Google, каждый такой аккаунт участвует один раз).',
    referralEmpty: 'Приглашённых друзей пока нет',
    referralList: 'Список приглашённых',
    rewardsRefereeTip: 'Повышайте уровень, чтобы открывать награды',
    rewardsReferrerTip1:
      'Поделитесь этим кодом с друзьями. Пригласить можно нескольких (им нужен вход через Apple или Google, каждый такой аккаунт участвует один раз).',
    rewardsReferrerTip2: 'Когда друг повышает уровень, вы получаете сундук за эту ступень.',
    type: {
      referee: 'Приглашённому',
      referrer: 'Пригласившему',
    },
  },
  timedExchange: {
    dialog: 'Временный обмен',
    dropTip: 'Офлайн-награды режима «[feat:campaign]» могут содержать предметы обмена.',
    inactive: 'Сейчас этот обмен не проводится.',
    tips: 'Предметы можно сохранить и обменять в следующий раз',
  },
};
