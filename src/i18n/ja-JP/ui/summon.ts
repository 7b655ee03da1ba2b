import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {召喚×1} other {召喚×10}}'),
  diamondSummon: 'ダイヤ召喚',
  diamondSummonTip: '星5の英雄を1体召喚し、30ポイントを獲得しますか？',
  free: '無料',
  helpTips: [
    'ノーマル召喚は8時間ごと、高級召喚は1日1回無料です。',
    '召喚するたびに召喚の欠片も獲得できます。集めると星5の英雄を召喚できます。',
  ],
  normal: '召喚',
  point: {
    diamond: 'ダイヤ召喚',
    premium: '高級召喚',
    seer: '予言者召喚',
    total: 'ポイント',
  },
  seer: '予言者',
  seerHelpTips: [
    '予言者召喚では、選んだ陣営の英雄を召喚できます。',
    '予言者の遺物は、召喚ショップで英雄と交換できます。',
  ],
  skip: 'スキップ',
  themed: 'テーマ',
  themedClaimTips: '報酬を一度でも受け取ると、カウントダウン終了時にポイントが消えます。',
  themedHelpTips: [
    'ダイヤ召喚1回ごとに、星5の英雄と30ポイントを獲得できます。',
    '高級召喚1回ごとに、1ポイントを獲得できます。',
    '予言者召喚1回ごとに、2ポイントを獲得できます。',
    '英雄の交換に必要な数は、召喚ショップと同じです。',
    'ライトとシャドウの英雄は、この2陣営の間でのみ交換できます。その他の陣営の英雄も、その他の陣営どうしに限ります。',
  ],
  vote: '投票',
  voteHelpTips: [
    '毎日1回、無料で投票できます。',
    'ダイヤを使った投票は10票に数えられます。',
    '最も票を集めた英雄が、次回のテーマになります。',
  ],
  votes: '得票数',
};
