import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

export const worldBoss: typeof english.worldBoss = {
  battleGain: '戦闘報酬',
  challenge: '挑戦',
  challengeTimes: '挑戦回数',
  damages: 'ダメージ順位',
  detailHint: 'タップで詳細を表示',
  helpTips: [
    'ワールドボスは決まった時間に現れます。逃げられる前に挑みましょう。',
    '残るのは最新10件の記録だけです。報酬はお早めに受け取ってください。',
    'ワールドボスを討伐すると、一定時間キャンペーンの放置報酬が増えます。',
  ],
  history: '最近の記録',
  historyEmpty: '最近の記録はありません',
  historyHint: 'ワールドボスの記録は最新10件だけ残ります。報酬はお早めに受け取ってください。',
  idleBonus: '討伐の祝福',
  idleBonusActive: createTemplate('放置{2}+{1}'),
  idleBonusClaimHint: '放置報酬を受け取る時点の祝福が適用されます。逃走した場合は祝福を得られません。',
  idleBonusDesc: createTemplate('このワールドボスを討伐すると、キャンペーン放置の{2}が+{1}、{3}続きます。'),
  killGain: '討伐報酬',
  killNotice: createTemplate('世界の領主が {1} に討伐されました'),
  myDamage: '自分のダメージ',
  notParticipated: '不参加',
  outcomeEscaped: '逃走',
  outcomeKilled: '討伐済み',
  rankGainPct: createTemplate('報酬 {1}'),
  skipBattle: '戦闘スキップ',
};
