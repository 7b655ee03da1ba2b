/*
 * Supplies the English wording for the world boss feature, mixing plain strings for fixed labels
 * with createTemplate values for sentences that need runtime data.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * Placeholders are positional, so their numbers are a contract with callers: in idleBonusDesc {1}
 * is the bonus size, {2} what is boosted and {3} the duration. A reworded sentence may reorder
 * them but must not renumber them. The limit of 10 records is spelled out in both helpTips and
 * historyHint, so change the two together.
 */
export const worldBoss = {
  battleGain: 'Battle Rewards',
  challenge: 'Challenge',
  challengeTimes: 'Challenge Attempts',
  damages: 'Damage Rankings',
  detailHint: 'Tap for details',
  helpTips: [
    'World bosses appear on a schedule. Challenge them before they escape.',
    'Only the latest 10 records are kept; claim rewards in time.',
    'Defeating a world boss grants a campaign idle bonus for a limited time.',
  ],
  history: 'Recent Records',
  historyEmpty: 'No recent records',
  historyHint: 'Only the latest 10 world boss records are kept. Claim rewards in time.',
  idleBonus: 'Kill Blessing',
  idleBonusActive: createTemplate('+{1} idle {2}'),
  idleBonusClaimHint:
    'Applied based on blessing status when you claim idle rewards. Escape does not grant this blessing.',
  idleBonusDesc: createTemplate('Defeating this world boss grants +{1} campaign idle {2} for {3}.'),
  killGain: 'Kill Reward',
  killNotice: createTemplate('World Lord has been defeated by {1}'),
  myDamage: 'My Damage',
  notParticipated: 'Absent',
  outcomeEscaped: 'Escaped',
  outcomeKilled: 'Defeated',
  rankGainPct: createTemplate('Rewards {1}'),
  skipBattle: 'Skip Battle',
};
