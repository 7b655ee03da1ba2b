/*
 * Polish texts for world boss fights, their history and the idle reward bonus that a kill brings.
 * Sentences with changing values are templates with numbered arguments, so callers depend on the
 * order of those arguments.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The plus sign before {1} is part of the idle bonus texts, so the value comes without one, while
 * a percent sign has to come with the value. In idleBonusDesc {3} is the duration. The limit of 10
 * entries is stated in both helpTips and historyHint.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Nagrody za walkę',
  challenge: 'Walcz',
  challengeTimes: 'Próby wyzwania',
  damages: 'Ranking obrażeń',
  detailHint: 'Dotknij, aby zobaczyć szczegóły',
  helpTips: [
    'Bossowie świata pojawiają się według planu. Wyzwij ich, zanim uciekną.',
    'Zachowujemy tylko 10 ostatnich wpisów, więc odbieraj nagrody na czas.',
    'Pokonanie bossa świata na pewien czas zwiększa nagrody bezczynności z kampanii.',
  ],
  history: 'Ostatnie wpisy',
  historyEmpty: 'Brak wpisów',
  historyHint: 'Zachowujemy tylko 10 ostatnich wpisów o bossach świata. Odbieraj nagrody na czas.',
  idleBonus: 'Błogosławieństwo',
  idleBonusActive: createTemplate('+{1} do nagród bezczynności: {2}'),
  idleBonusClaimHint:
    'Działa zależnie od stanu błogosławieństwa w chwili odbioru nagród bezczynności. Ucieczka bossa nie daje tego błogosławieństwa.',
  idleBonusDesc: createTemplate(
    'Pokonanie tego bossa świata daje +{1} do nagród bezczynności kampanii ({2}) na {3}.',
  ),
  killGain: 'Nagroda za zabicie',
  killNotice: createTemplate('Boss świata został pokonany przez gracza {1}'),
  myDamage: 'Moje obrażenia',
  notParticipated: 'Bez udziału',
  outcomeEscaped: 'Uciekł',
  outcomeKilled: 'Pokonany',
  rankGainPct: createTemplate('Nagrody {1}'),
  skipBattle: 'Pomiń walkę',
};
