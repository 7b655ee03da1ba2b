/*
 * Collects Simplified Chinese texts about a player: avatar, name, online status and the actions
 * offered on another player. Only the name length messages are templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * The length limits come in as {1}, so 12 gives 不能超过12个字符; the leaderboard's 3-day window is fixed
 * in the sentence.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: '玩家头像',
    description: '点击头像可更换',
  },
  crystal: {
    convert: '转换为钻石',
    convertTips: '钻石无法转换回水晶',
  },
  deleted: '[已删除]',
  identifier: 'ID',
  leaderboardTips: '排行榜仅显示近3天活跃的玩家。',
  lineup: {
    tips: '点击英雄切换详情',
  },
  me: '自己',
  menu: {
    add: '加好友',
    block: '屏蔽',
    chat: '聊天',
    mail: '邮件',
    report: '举报',
    view: '查看',
  },
  name: {
    change: '修改名字',
    create: {
      cardTitle: '创建角色',
      submit: '创建角色',
    },
    invalid: '角色名不得包含特殊字符，允许一个在中间的空格',
    label: '角色名',
    maxWidth: createTemplate('角色名不能超过{1}个字符'),
    minWidth: createTemplate('角色名至少{1}个字符'),
    random: '随机',
  },
  status: {
    offline: '离线',
    online: '在线',
  },
};
