/*
 * Chinese texts for the adventure screen: quests, the dawn box, the wiki and the world map. Plain
 * strings are shown as they are, while createTemplate entries need values from the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * In recordSummary the values are positional: 3, 10, 8 and 2 give 记录 3/10（基础8 + VIP2）, so the
 * caller must keep that order.
 */
export const adventure: typeof english.adventure = {
  accept: '接受',
  autoWalkStoppedForAcceptableQuest: '有新任务可接，已停止自动移动。可在设置中更改。',
  claim: '领取',
  claimedTips: createTemplate('任务完成：{name}'),
  dawnBox: {
    available: '记录位置',
    desc: '黎明宝盒可以记录地图上的地点，点击已记录的地点即可快速传送回去。',
    label: '黎明宝盒',
    pin: '置顶',
    recordSummary: createTemplate('记录 {1}/{2}（基础{3} + VIP{4}）'),
  },
  focus: '显示当前位置',
  givenBy: '发布者',
  goals: '任务目标',
  guide: '任务指引',
  helpTips: [
    '向 NPC 接取任务，并在地图上完成目标。',
    '使用黎明宝盒记录地点，可快速传送返回。',
    '世界地图展示各区域之间的连接，需先抵达该区域才能探索。',
  ],
  nextStep: '下一步',
  npc: 'NPC',
  players: '其他玩家',
  prevStep: '上一步',
  quest: '任务',
  questsEmpty: '暂无进行中的任务',
  removeConfirm: '确定要放弃此任务',
  returnTo: '交还对象',
  rewards: '奖励',
  stopAutoWalk: '停止',
  unlockHint: createTemplate('{1}级开启冒险模式'),
  wiki: {
    empty: '未找到相关内容',
    label: '帮助',
    transfer: '传送',
    travel: '前往',
  },
  worldMap: {
    desc: '展示各大区域之间的连接关系；实际旅行请在区域内进行。',
    label: '世界地图',
    regionNotVisited: '尚未到达该区域，无法查看详细地图',
  },
};
