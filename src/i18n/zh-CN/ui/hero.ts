/*
 * Provides the Simplified Chinese texts for viewing, upgrading, exchanging and dismantling heroes.
 * Most groups pair a label with a description or a confirmation, and star counts or levels enter
 * through templates. Rarity names are keyed by number in two parallel sets.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * In hero.generic, -1 for {1} drops the star part and 100 for {2} drops the faction part: 5 and
 * 100 give 5星英雄, while -1 and 100 leave just 英雄. Rarity wording differs between the two sets, as
 * 6000 is 史诗 but txt_6000 is 超稀有, so a new rarity needs both keys.
 */
export const hero: typeof english.hero = {
  capacitySubject: '英雄容量',
  codex: {
    empty: '没有符合条件的英雄',
    label: '图鉴',
  },
  convert: {
    desc: '将6星及以上英雄置换为指定英雄。',
    label: '转换',
  },
  disassemble: {
    confirm: '确认分解4星及以上英雄',
    label: '分解',
  },
  faction: {
    counter: '阵营克制',
  },
  fuse: {
    desc: '将4星英雄合成5星，5星合成6星。',
    label: '合成',
    refundLabel: '将返回资源',
  },
  gem: {
    convert: '转换',
    convertTips: '随机生成属性类型，确认后才会替换当前属性，取消不返还材料。',
    lock: '锁定属性',
    refine: '精炼',
    refineLimit: '精炼已达上限',
    refineTips: '提升宝石属性。不会改变属性种类。',
    replace: '替换',
    upgradeLimit: '强化已达上限',
    upgradeTips: '提升宝石属性。勾选锁定属性，可以保持属性种类不变。',
  },
  hero: {
    empty: '没有英雄',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}星}}{2, plural, =100 {} other {[enum:factionType.{2}.name]}}英雄',
    ),
    label: '英雄',
  },
  level: {
    upgrade: createTemplate('等级+{1}'),
    upTitle: '升级',
  },
  material: {
    factions: '适用阵营',
  },
  materialTips: ['分解英雄会返还其穿戴的装备，以及升级、升星、宝石强化和精炼消耗的材料。'],
  next: '下一位英雄',
  previous: '上一位英雄',
  rarity: {
    2000: '普通',
    4000: '稀有',
    6000: '史诗',
    8000: '传说',
    10000: '神话',
    12000: '永恒',
    label: '稀有度',
    tip: '稀有度越高，召唤商店兑换英雄所需先知遗物越多',
    txt_2000: '普通',
    txt_4000: '稀有',
    txt_6000: '超稀有',
    txt_8000: '极高稀有',
    txt_10000: '终极稀有',
    txt_12000: '永恒',
  },
  replace: {
    desc: '将4星和5星英雄随机置换。',
    empty: '没有可置换的英雄',
    label: '置换',
  },
  revert: {
    desc: '英雄回退到原始状态。',
    label: '回退',
  },
  select: {
    label: '选择',
    unlockTip: '确认解锁英雄？',
  },
  shard: '碎片',
  skill: {
    label: '技能',
    level: createTemplate('{1}级解锁'),
    levels: '技能升级预览',
  },
  star: {
    label: '星级',
    level: createTemplate('{1}星'),
    preview: '升星预览',
  },
  tier: {
    ascend: '升阶',
  },
};
