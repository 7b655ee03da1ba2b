/*
 * Texts for the player profile, its menu and character naming.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * Converting crystals to diamonds is one-way, which convertTips must keep saying. Name limits come
 * in through {1}: 12 gives 角色名不能超過12個字元. The leaderboard's 3-day activity window is fixed text.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: '玩家頭像',
    description: '點擊頭像可更換',
  },
  crystal: {
    convert: '轉換為鑽石',
    convertTips: '鑽石無法轉換回水晶',
  },
  deleted: '[已刪除]',
  identifier: 'ID',
  leaderboardTips: '排行榜僅顯示近3天活躍的玩家。',
  lineup: {
    tips: '點擊英雄切換詳情',
  },
  me: '自己',
  menu: {
    add: '加好友',
    block: '封鎖',
    chat: '聊天',
    mail: '郵件',
    report: '檢舉',
    view: '查看',
  },
  name: {
    change: '修改名字',
    create: {
      cardTitle: '建立角色',
      submit: '建立角色',
    },
    invalid: '角色名不得包含特殊字元，允許一個在中間的空格',
    label: '角色名',
    maxWidth: createTemplate('角色名不能超過{1}個字元'),
    minWidth: createTemplate('角色名至少{1}個字元'),
    random: '隨機',
  },
  status: {
    offline: '離線',
    online: '線上',
  },
};
