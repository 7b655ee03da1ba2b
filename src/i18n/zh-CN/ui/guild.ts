/*
 * Gathers the Simplified Chinese wording for running a guild, from creation and joining limits to
 * ranks, skills and the guild boss. Fixed sentences are plain strings, while those that depend on
 * a player or a limit are templates with {1}. The type import is erased on compilation, so the
 * English table constrains the keys without being loaded from here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * In the member tips the argument goes inside a tag, so {1} = 7 leaves [player:7] in the text;
 * keep the brackets and prefix intact when rewording. The demote and promote tips name fixed
 * ranks, member and officer, rather than taking the target rank as an argument. Figures such as 3
 * days or 20000 contribution are literal text and do not follow a changed rule.
 */
export const guild: typeof english.guild = {
  badge: {
    description: '点击徽章即可更换',
    dialog: '选择公会徽章',
  },
  boss: {
    battleGain: '战斗奖励',
    challenge: '挑战',
    challengeTimes: '挑战次数',
    claimTips: ['领取加入公会之前的首领奖励，需要花费钻石。', '贡献超过20000后可免费领取。'],
    damages: '伤害排行',
    helpTips: [
      '对公会首领造成伤害，按排名获得奖励。',
      '每日挑战次数有限。',
      '加入公会之前的奖励，贡献不足时需花费钻石领取。',
    ],
    label: '公会首领',
    notParticipated: '未参与',
    skipBattle: '跳过战斗',
  },
  buff: {
    helpTips: ['公会技能只对自己的英雄生效。', '更换公会后，公会技能依然保留。'],
    label: '公会技能',
    resetTips: '重置技能将返还消耗的全部金币和材料。',
    upgrade1: '升1级',
    upgrade5: '升5级',
  },
  changeName: '修改公会名称',
  configTitle: '公会设置',
  create: '创建公会',
  demote: {
    label: '降职',
    tips: createTemplate('确定将[player:{1}]降级为[enum:guildPosition.member]'),
  },
  donate: '捐赠',
  election: {
    helpTips: ['会长空缺或离线超过3天时，成员可参加会长竞选。', '竞选持续3天，贡献最高的候选人成为新会长。'],
    label: '竞选会长',
    tips: '确定参加会长竞选',
  },
  helpTips: ['捐献可获得公会贡献和公会币。', '挑战公会首领、提升公会技能，与同伴一起变强。'],
  kickOut: {
    label: '踢出',
    tips: createTemplate('确定将[player:{1}]踢出公会'),
  },
  list: {
    empty: '没有找到公会',
    label: '公会列表',
  },
  log: {
    empty: '暂无公会日志',
    label: '公会日志',
  },
  member: {
    badge: '公会',
    count: '成员数',
    empty: '暂无成员',
    label: '公会成员',
  },
  minCp: {
    description: '加入公会所需的最低战力',
    label: '战力要求',
    max: createTemplate('战力限制最大为{1}'),
    min: createTemplate('战力限制最小为{1}'),
  },
  minLevel: {
    description: '加入公会所需的最低等级',
    label: '等级要求',
    max: createTemplate('等级限制最大为{1}'),
    min: createTemplate('等级限制最小为{1}'),
  },
  name: {
    invalid: '公会名不得包含特殊字符，允许一个在中间的空格',
    label: '公会名称',
    maxWidth: createTemplate('公会名称不能超过{1}个字符。'),
    minWidth: createTemplate('公会名称至少{1}个字符。'),
  },
  notice: {
    description: '公会公告，全体成员可见',
    empty: '暂无公告',
    label: '公告',
    max: createTemplate('公告最多{1}个字符'),
  },
  notJoined: '未加入公会',
  promote: {
    label: '提升',
    tips: createTemplate('确定将[player:{1}]提升为[enum:guildPosition.officer]'),
  },
  quit: {
    label: '退出公会',
    tips: '退出公会第二天才能再次加入公会',
  },
  settings: {
    badge: '更换徽章',
    config: '修改设置',
    name: '修改名称',
  },
  transfer: {
    label: '转让',
    tips: createTemplate('确定将公会转让给[player:{1}]'),
  },
};
