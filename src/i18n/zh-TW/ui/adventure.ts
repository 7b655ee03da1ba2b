/*
 * Texts for map quests, auto-walking, the 黎明寶盒 location recorder, the help search and the world
 * map.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * recordSummary takes used, total, base and member slots in that order: 3, 10, 8, 2 gives 記錄
 * 3/10（基礎8 + 會員2）. The auto-walk notice points to settings, where ignoreAutoWalkAcceptableQuest is
 * labelled.
 */
export const adventure: typeof english.adventure = {
  accept: '接受',
  autoWalkStoppedForAcceptableQuest: '有新任務可接，已停止自動移動。可在設定中更改。',
  claim: '領取',
  claimedTips: createTemplate('任務完成：{name}'),
  dawnBox: {
    available: '記錄位置',
    desc: '黎明寶盒可以記錄地圖上的地點，點擊已記錄的地點即可快速傳送回去。',
    label: '黎明寶盒',
    pin: '置頂',
    recordSummary: createTemplate('記錄 {1}/{2}（基礎{3} + 會員{4}）'),
  },
  focus: '顯示目前位置',
  givenBy: '發佈者',
  goals: '任務目標',
  guide: '任務指引',
  helpTips: [
    '向 NPC 接取任務，並在地圖上完成目標。',
    '黎明寶盒可記錄地點，方便快速傳送返回。',
    '世界地圖顯示各區域如何相連；抵達過的區域才能探索。',
  ],
  nextStep: '下一步',
  npc: 'NPC',
  players: '其他玩家',
  prevStep: '上一步',
  quest: '任務',
  questsEmpty: '暫無進行中的任務',
  removeConfirm: '確定要放棄此任務',
  returnTo: '交還對象',
  rewards: '獎勵',
  stopAutoWalk: '停止',
  unlockHint: createTemplate('{1}級開啟冒險模式'),
  wiki: {
    empty: '未找到相關內容',
    label: '幫助',
    transfer: '傳送',
    travel: '前往',
  },
  worldMap: {
    desc: '展示各大區域之間的連接關係；實際旅行請在區域內進行。',
    label: '世界地圖',
    regionNotVisited: '尚未到達該區域，無法查看詳細地圖',
  },
};
