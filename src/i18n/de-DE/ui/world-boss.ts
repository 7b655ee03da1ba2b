/*
 * Holds the German world boss texts: plain strings for fixed labels, and templates where a name,
 * an amount or a duration is filled in.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * Numbered placeholders go by argument, not by place in the sentence: idleBonusDesc uses {3}, the
 * duration, before {1} and {2}. With 20%, Gold and "2 Stunden" it reads "bringt 2 Stunden lang
 * +20% Idle-Gold". The limit of 10 kept entries is written out in both helpTips and historyHint,
 * so change the two together.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Kampfbelohnungen',
  challenge: 'Herausfordern',
  challengeTimes: 'Herausforderungsversuche',
  damages: 'Schadensrangliste',
  detailHint: 'Tippen für Details',
  helpTips: [
    'Weltbosse erscheinen nach Zeitplan. Fordere sie heraus, bevor sie entkommen.',
    'Nur die letzten 10 Einträge bleiben erhalten. Hole Belohnungen rechtzeitig ab.',
    'Wird ein Weltboss besiegt, gibt es eine Zeit lang mehr Idle-Belohnungen in der Kampagne.',
  ],
  history: 'Letzte Kämpfe',
  historyEmpty: 'Keine letzten Kämpfe',
  historyHint: 'Nur die letzten 10 Weltbosse bleiben erhalten. Hole Belohnungen rechtzeitig ab.',
  idleBonus: 'Siegessegen',
  idleBonusActive: createTemplate('+{1} Idle-{2}'),
  idleBonusClaimHint:
    'Es zählt, ob der Segen beim Abholen der Idle-Belohnungen wirkt. Entkommt der Boss, gibt es keinen.',
  idleBonusDesc: createTemplate(
    'Ein Sieg über diesen Weltboss bringt {3} lang +{1} Idle-{2} in der Kampagne.',
  ),
  killGain: 'Tötungsbelohnung',
  killNotice: createTemplate('Der Weltlord wurde von {1} besiegt'),
  myDamage: 'Mein Schaden',
  notParticipated: 'Nicht dabei',
  outcomeEscaped: 'Entkommen',
  outcomeKilled: 'Besiegt',
  rankGainPct: createTemplate('Belohnung {1}'),
  skipBattle: 'Kampf überspringen',
};
