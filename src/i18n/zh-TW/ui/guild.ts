/*
 * Guild texts covering membership, ranks, elections, the boss and guild skills. Limits passed
 * through {1} follow their caller, but several rules are written out as numbers and must be edited
 * here when they change.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * Written-out rules include free claiming of earlier boss rewards above 20000 contribution, and an
 * election that opens when there is no leader or the leader is offline over 3 days, then runs 3
 * days. In the member prompts {1} sits inside a reference: 42 gives [player:42]. promote and
 * demote also embed guildPosition keys, so renaming those keys would break the sentence.
 */
export const guild: typeof english.guild = {
  badge: {
    description: '點擊徽章即可更換',
    dialog: '選擇公會徽章',
  },
  boss: {
    battleGain: '戰鬥獎勵',
    challenge: '挑戰',
    challengeTimes: '挑戰次數',
    claimTips: ['領取入會前的Boss獎勵需花費鑽石。', '貢獻超過20000即可免費領取。'],
    damages: '傷害排行',
    helpTips: [
      '對公會首領造成傷害，依排名獲得獎勵。',
      '每天的挑戰次數有限。',
      '貢獻不足時，領取入會前的獎勵需花費鑽石。',
    ],
    label: '公會Boss',
    notParticipated: '未參與',
    skipBattle: '跳過戰鬥',
  },
  buff: {
    helpTips: ['公會技能僅對自己的英雄生效。', '即使換了公會，公會技能等級仍會保留。'],
    label: '公會技能',
    resetTips: '重置技能將返還消耗的全部金幣與材料。',
    upgrade1: '升1級',
    upgrade5: '升5級',
  },
  changeName: '修改公會名稱',
  configTitle: '公會設定',
  create: '建立公會',
  demote: {
    label: '降職',
    tips: createTemplate('確定將[player:{1}]降級為[enum:guildPosition.member]'),
  },
  donate: '捐贈',
  election: {
    helpTips: [
      '沒有會長，或會長離線超過3天時，成員可參加會長競選。',
      '競選為期3天，貢獻最高的候選人成為新會長。',
    ],
    label: '競選會長',
    tips: '確定參加會長競選',
  },
  helpTips: ['捐獻可獲得公會貢獻與公會幣。', '挑戰公會首領、提升公會技能，和夥伴一起變強。'],
  kickOut: {
    label: '踢出',
    tips: createTemplate('確定將[player:{1}]踢出公會'),
  },
  list: {
    empty: '找不到公會',
    label: '公會列表',
  },
  log: {
    empty: '暫無公會日誌',
    label: '公會日誌',
  },
  member: {
    badge: '公會',
    count: '成員數',
    empty: '暫無成員',
    label: '公會成員',
  },
  minCp: {
    description: '加入公會所需的最低戰力',
    label: '戰力要求',
    max: createTemplate('戰力限制最大為{1}'),
    min: createTemplate('戰力限制最小為{1}'),
  },
  minLevel: {
    description: '加入公會所需的最低等級',
    label: '等級要求',
    max: createTemplate('等級限制最大為{1}'),
    min: createTemplate('等級限制最小為{1}'),
  },
  name: {
    invalid: '公會名不得包含特殊字元，允許一個在中間的空格',
    label: '公會名稱',
    maxWidth: createTemplate('公會名稱不能超過{1}個字元。'),
    minWidth: createTemplate('公會名稱至少{1}個字元。'),
  },
  notice: {
    description: '公會公告，所有成員都看得到',
    empty: '暫無公告',
    label: '公告',
    max: createTemplate('公告最多{1}個字元'),
  },
  notJoined: '未加入公會',
  promote: {
    label: '提升',
    tips: createTemplate('確定將[player:{1}]提升為[enum:guildPosition.officer]'),
  },
  quit: {
    label: '退出公會',
    tips: '退出公會第二天才能再次加入公會',
  },
  settings: {
    badge: '更換徽章',
    config: '修改設定',
    name: '修改名稱',
  },
  transfer: {
    label: '轉讓',
    tips: createTemplate('確定將公會轉讓給[player:{1}]'),
  },
};
