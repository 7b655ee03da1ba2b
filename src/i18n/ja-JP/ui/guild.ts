import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'エンブレムをタップすると変更できます。',
    dialog: 'ギルドエンブレムを選択',
  },
  boss: {
    battleGain: '戦闘報酬',
    challenge: '挑戦',
    challengeTimes: '挑戦回数',
    claimTips: [
      '加入前のボス報酬は、ダイヤを使って受け取れます。',
      '貢献が20,000を超えると、無料で受け取れます。',
    ],
    damages: 'ダメージ順位',
    helpTips: [
      'ギルドボスにダメージを与えると、順位に応じて報酬がもらえます。',
      '毎日の挑戦回数には限りがあります。',
      '加入前の報酬は、貢献が足りない場合、受け取りにダイヤが必要です。',
    ],
    label: 'ギルドボス',
    notParticipated: '不参加',
    skipBattle: '戦闘スキップ',
  },
  buff: {
    helpTips: [
      'ギルドスキルの効果は、自分の英雄にのみ発揮されます。',
      'ギルドを移っても、ギルドスキルは引き継がれます。',
    ],
    label: 'ギルドスキル',
    resetTips: 'スキルをリセットすると、消費したコインと素材がすべて戻ります。',
    upgrade1: '1回強化',
    upgrade5: '5回強化',
  },
  changeName: 'ギルド名を変更',
  configTitle: 'ギルド設定',
  create: '設立',
  demote: {
    label: '降格',
    tips: createTemplate('[player:{1}]を[enum:guildPosition.member]に降格しますか？'),
  },
  donate: '寄付',
  election: {
    helpTips: [
      'ギルドマスターが不在、または3日以上オフラインの場合、メンバーはギルドマスターに立候補できます。',
      '選挙は3日間続き、貢献が最も高い候補者が新しいギルドマスターになります。',
    ],
    label: 'マスターに立候補',
    tips: 'ギルドマスター選挙に立候補しますか？',
  },
  helpTips: [
    '寄付をすると、ギルド貢献とギルドコインを獲得できます。',
    'ギルドボスやギルドスキルで、仲間と共に強くなりましょう。',
  ],
  kickOut: {
    label: '追放',
    tips: createTemplate('[player:{1}]をギルドから追放しますか？'),
  },
  list: {
    empty: 'ギルドが見つかりません',
    label: 'ギルド一覧',
  },
  log: {
    empty: 'ギルドの記録はありません',
    label: 'ギルドの記録',
  },
  member: {
    badge: 'ギルド',
    count: 'メンバー数',
    empty: 'メンバーはいません',
    label: 'ギルドメンバー',
  },
  minCp: {
    description: '加入に必要な最低戦力',
    label: '必要戦力',
    max: createTemplate('戦力上限は{1}です'),
    min: createTemplate('戦力下限は{1}です'),
  },
  minLevel: {
    description: '加入に必要な最低レベル',
    label: '必要レベル',
    max: createTemplate('レベル上限は{1}です'),
    min: createTemplate('レベル下限は{1}です'),
  },
  name: {
    invalid: 'ギルド名に特殊文字は使えません。途中の空白は1つまでです。',
    label: 'ギルド名',
    maxWidth: createTemplate('ギルド名は{1}文字以内にしてください。'),
    minWidth: createTemplate('ギルド名は{1}文字以上必要です。'),
  },
  notice: {
    description: 'ギルドの公告。メンバー全員に表示されます',
    empty: '公告はありません',
    label: '公告',
    max: createTemplate('公告は{1}文字以内にしてください。'),
  },
  notJoined: 'ギルド未加入',
  promote: {
    label: '昇格',
    tips: createTemplate('[player:{1}]を[enum:guildPosition.officer]に昇格しますか？'),
  },
  quit: {
    label: 'ギルドを脱退',
    tips: '脱退した場合、別のギルドに加入できるのは翌日からです。',
  },
  settings: {
    badge: 'エンブレムを変更',
    config: '設定を変更',
    name: '名前を変更',
  },
  transfer: {
    label: '譲渡',
    tips: createTemplate('ギルドを[player:{1}]に譲渡しますか？'),
  },
};
