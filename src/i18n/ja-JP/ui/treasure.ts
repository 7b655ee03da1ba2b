import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: '攻撃報酬',
  bossGain: 'ボス報酬',
  empty: '宝の領主はいません',
  helpTips: [
    'フレンドやギルドメンバーが見つけた宝の領主も表示されます',
    '宝の領主を攻撃するとポイントを獲得できます。毎週、ポイント順位に応じて報酬が配られます',
    '[item:10017]で宝の領主を即座に召喚でき、探索回数を消費しません',
  ],
  hunt: '探索',
  killGain: '討伐報酬',
  ownerGain: '発見報酬',
  ownerGainTip: '領主が倒されると、発見者に報酬がメールで届きます',
  regenTime: '回数の回復',
  skipBattle: '戦闘スキップ',
  summon: '召喚',
  summonBossTip: '[item:10017]を消費すると探索回数を使わず宝の領主を召喚できます',
};
