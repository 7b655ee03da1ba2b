/*
 * Supplies Filipino text for the event screens, including check-in, the levelling fund, the
 * monthly pass, spending events, the seven-day quest, invitations and timed exchanges. Most
 * wording is fixed, and templates are used only for a day number and the invite code length
 * limits.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * Several rules are typed into the sentences and must follow the game's settings: the 30% EXP
 * bonus when more than 10 levels behind the top, and the 30 days added by a monthly pass purchase.
 * The referral text has two points of view: the referee levels up to unlock rewards, and the
 * referrer gets a matching chest when that friend levels. Both sides are told that an account can
 * join once. dropTip carries a [feat:campaign] tag, which must survive rewording.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Kunin ang lahat ng reward para makuha ang huling reward',
  },
  checkIn: {
    day: 'Kasalukuyang Araw',
  },
  go: 'Pumunta',
  levelingFund: {
    expBonusTip:
      'Pagka-activate, tataas ng 30% ang nakukuhang player EXP habang higit sa 10 ang baba ng level mo sa pinakamataas na level sa leaderboard ng Kampanya at Combat Power. Pana-panahong nire-refresh ang pinakamataas na level.',
    totalBasic: 'Kabuuang Basic na Reward',
    totalExtra: 'Kabuuang Dagdag na Reward',
    totalRewards: 'Kabuuang Reward',
  },
  monthlyPass: {
    dailyGain: 'Araw-araw na Reward',
    gain: 'Agarang Reward',
    helpTip: 'Bawat pagbili ay nagdaragdag ng 30 araw ng reward.',
    remainingDays: 'Natitirang Araw',
  },
  payDays: {
    days: 'Araw',
  },
  paySum: {
    amount: 'Kabuuang Nagastos',
  },
  remaining: 'Natitira',
  sevenDayQuest: {
    nthDay: createTemplate('Araw {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'Hindi wasto ang format ng invite code',
      max: createTemplate('Hindi maaaring lumampas sa {1} character ang invite code'),
      min: createTemplate('Dapat hindi bababa sa {1} character ang invite code'),
      placeholder: 'Ilagay ang invite code',
    },
    link: 'I-link',
    linked: 'Naka-link',
    linkTip:
      'Maglagay ng invite code at mag-link para makuha ang mga level reward (kailangan ng Apple o Google sign-in; isang beses lang makakasali ang bawat Apple o Google account).',
    referralEmpty: 'Wala pang naimbitahang kaibigan',
    referralList: 'Listahan ng Referral',
    rewardsRefereeTip: 'Mag-level up para i-unlock ang mga reward sa bawat tier',
    rewardsReferrerTip1:
      'I-share sa mga kaibigan ang ID sa ibaba para mag-link. Maaari kang mag-imbita ng marami (kailangan nila ng Apple o Google sign-in; isang beses lang makakasali ang bawat Apple o Google account).',
    rewardsReferrerTip2:
      'Kapag nag-level up ang bawat kaibigan, makukuha mo ang chest reward ng katumbas na tier.',
    type: {
      referee: 'Reward ng Inimbitahan',
      referrer: 'Referral Reward',
    },
  },
  timedExchange: {
    dialog: 'Limitadong Oras na Exchange',
    dropTip: 'Ang offline na gantimpala sa [feat:campaign] ay maaaring maghulog ng mga item para sa palitan.',
    inactive: 'Hindi aktibo ngayon ang palitang ito.',
    tips: 'Maaari mong itago ang mga item at ipalit sa susunod na round ng event',
  },
};
