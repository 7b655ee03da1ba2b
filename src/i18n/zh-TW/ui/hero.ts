/*
 * Hero texts for the codex, growth, gems, fusion and exchange. The exchange actions differ by
 * star: fuse takes 4 and 5 stars, replace rerolls the same range, and convert needs 6 or more.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * hero.generic drops a part on a marker value: -1 hides the stars and 100 hides the faction. So 5
 * and 3 give 5星[enum:factionType.3.name]英雄, while -1 and 100 leave just 英雄. rarity holds two
 * wordings per number, as 6000 is 史詩 but txt_6000 is 超稀有. Cancelling a gem convert does not return
 * materials.
 */
export const hero: typeof english.hero = {
  capacitySubject: '英雄容量',
  codex: {
    empty: '沒有符合條件的英雄',
    label: '圖鑑',
  },
  convert: {
    desc: '將6星及以上英雄置換為指定英雄。',
    label: '轉換',
  },
  disassemble: {
    confirm: '確認分解4星及以上英雄',
    label: '分解',
  },
  faction: {
    counter: '陣營剋制',
  },
  fuse: {
    desc: '將4星英雄合成5星，5星合成6星。',
    label: '合成',
    refundLabel: '將返回資源',
  },
  gem: {
    convert: '轉換',
    convertTips: '隨機生成屬性類型，確認後才會替換當前屬性，取消不返還材料。',
    lock: '鎖定屬性',
    refine: '精煉',
    refineLimit: '精煉已達上限',
    refineTips: '提升寶石屬性。不會改變屬性種類。',
    replace: '替換',
    upgradeLimit: '強化已達上限',
    upgradeTips: '提升寶石屬性。勾選鎖定屬性，可以保持屬性種類不變。',
  },
  hero: {
    empty: '沒有英雄',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}星}}{2, plural, =100 {} other {[enum:factionType.{2}.name]}}英雄',
    ),
    label: '英雄',
  },
  level: {
    upgrade: createTemplate('等級+{1}'),
    upTitle: '升級',
  },
  material: {
    factions: '適用陣營',
  },
  materialTips: ['分解英雄會返還穿戴中的裝備，以及升級、升星、寶石強化與精煉所消耗的材料。'],
  next: '下一位英雄',
  previous: '上一位英雄',
  rarity: {
    2000: '普通',
    4000: '稀有',
    6000: '史詩',
    8000: '傳說',
    10000: '神話',
    12000: '永恆',
    label: '稀有度',
    tip: '稀有度越高，召喚商店兌換英雄所需先知遺物越多',
    txt_2000: '普通',
    txt_4000: '稀有',
    txt_6000: '超稀有',
    txt_8000: '極高稀有',
    txt_10000: '終極稀有',
    txt_12000: '永恆',
  },
  replace: {
    desc: '將4星和5星英雄隨機置換。',
    empty: '沒有可置換的英雄',
    label: '替換',
  },
  revert: {
    desc: '英雄回退到原始狀態。',
    label: '回退',
  },
  select: {
    label: '選擇',
    unlockTip: '確認解鎖英雄？',
  },
  shard: '碎片',
  skill: {
    label: '技能',
    level: createTemplate('{1}級解鎖'),
    levels: '技能升級預覽',
  },
  star: {
    label: '星級',
    level: createTemplate('{1}星'),
    preview: '升星預覽',
  },
  tier: {
    ascend: '升階',
  },
};
