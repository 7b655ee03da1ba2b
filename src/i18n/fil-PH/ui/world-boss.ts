import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Mga Reward sa Laban',
  challenge: 'Hamunin',
  challengeTimes: 'Attempts sa Challenge',
  damages: 'Ranking ng Pinsala',
  detailHint: 'I-tap para sa detalye',
  helpTips: [
    'Lumalabas ang mga world boss ayon sa iskedyul. Hamunin sila bago sila makatakas.',
    'Pinakabagong 10 tala lang ang itinatago; kunin agad ang mga reward.',
    'Ang pagtalo sa world boss ay may idle bonus sa kampanya sa limitadong oras.',
  ],
  history: 'Mga Huling Tala',
  historyEmpty: 'Walang huling tala',
  historyHint: 'Pinakabagong 10 tala lang ng world boss ang itinatago. Kunin agad ang mga reward.',
  idleBonus: 'Basbas ng Tagumpay',
  idleBonusActive: createTemplate('+{1} idle na {2}'),
  idleBonusClaimHint:
    'Inilalapat ayon sa basbas kapag kinuha mo ang mga idle reward. Walang basbas kapag nakatakas ang boss.',
  idleBonusDesc: createTemplate(
    'Ang pagtalo sa world boss na ito ay nagbibigay ng +{1} idle na {2} sa kampanya sa loob ng {3}.',
  ),
  killGain: 'Reward sa Pagtalo',
  killNotice: createTemplate('Natalo ni {1} ang World Boss'),
  myDamage: 'Pinsala Ko',
  notParticipated: 'Hindi sumali',
  outcomeEscaped: 'Nakatakas',
  outcomeKilled: 'Natalo',
  rankGainPct: createTemplate('Mga Reward {1}'),
  skipBattle: 'Laktawan ang Laban',
};
