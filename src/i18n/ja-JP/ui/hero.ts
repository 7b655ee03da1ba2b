import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: '英雄枠',
  codex: {
    empty: '条件に合う英雄はいません',
    label: '図鑑',
  },
  convert: {
    desc: '星6以上の英雄を、指定した英雄に変換します。',
    label: '変換',
  },
  disassemble: {
    confirm: '星4以上の英雄を分解しますか？',
    label: '分解',
  },
  faction: {
    counter: '陣営の相性',
  },
  fuse: {
    desc: '星4の英雄を星5に、星5の英雄を星6に合成します。',
    label: '合成',
    refundLabel: '返還される素材',
  },
  gem: {
    convert: '転換',
    convertTips:
      '属性の種類をランダムに生成します。確定するまで現在の属性は変わりません。取り消しても素材は戻りません。',
    lock: '属性をロック',
    refine: '精錬',
    refineLimit: '精錬の上限に達しました',
    refineTips: '宝石の属性を強化します。属性の種類は変わりません。',
    replace: '置き換え',
    upgradeLimit: '強化の上限に達しました',
    upgradeTips: '宝石の属性を強化します。「属性をロック」にチェックを入れると、属性の種類は変わりません。',
  },
  hero: {
    empty: '英雄がいません',
    generic: createTemplate(
      '{1, plural, =-1 {} other {星{1}の}}{2, plural, =100 {} other {[enum:factionType.{2}.name]}}英雄',
    ),
    label: '英雄',
  },
  level: {
    upgrade: createTemplate('Lv+{1}'),
    upTitle: 'レベルアップ',
  },
  material: {
    factions: '対象の陣営',
  },
  materialTips: [
    '英雄を分解すると、装備品のほか、レベルアップ、昇格、宝石の強化と精錬に使った素材が戻ります。',
  ],
  next: '次の英雄',
  previous: '前の英雄',
  rarity: {
    2000: 'コモン',
    4000: 'レア',
    6000: 'エピック',
    8000: 'レジェンダリー',
    10000: 'ミシック',
    12000: 'エターナル',
    label: 'レア度',
    tip: 'レア度が高いほど、召喚ショップでの英雄の交換に多くの予言者の遺物が必要です',
    txt_2000: 'コモン',
    txt_4000: 'レア',
    txt_6000: 'スーパーレア',
    txt_8000: 'ウルトラレア',
    txt_10000: 'アルティメットレア',
    txt_12000: 'エターナル',
  },
  replace: {
    desc: '星4と星5の英雄をランダムに置換します。',
    empty: '置換できる英雄がいません',
    label: '置換',
  },
  revert: {
    desc: '英雄を初期状態に戻します。',
    label: '初期化',
  },
  select: {
    label: '選択',
    unlockTip: '英雄のロックを解除しますか？',
  },
  shard: '欠片',
  skill: {
    label: 'スキル',
    level: createTemplate('Lv.{1}で解放'),
    levels: 'スキル強化プレビュー',
  },
  star: {
    label: '星',
    level: createTemplate('星{1}'),
    preview: '昇格プレビュー',
  },
  tier: {
    ascend: '昇格',
  },
};
