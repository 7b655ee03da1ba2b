/*
 * Supplies the Japanese texts for adventure mode: quests, automatic walking, saved places, help
 * and the world map.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * Most entries are plain strings; those with slots go through createTemplate. claimedTips takes
 * its quest by name, while recordSummary counts its arguments: 3, 8, 5 and 3 give "記録 3/8（基本5 +
 * VIP3）".
 */
export const adventure: typeof english.adventure = {
  accept: '受注',
  autoWalkStoppedForAcceptableQuest: '新しいクエストがあるため、自動移動を停止しました。設定で変更できます。',
  claim: '受け取る',
  claimedTips: createTemplate('クエスト完了：{name}'),
  dawnBox: {
    available: '場所を記録',
    desc: 'ドーンボックスには地図上の場所を記録できます。記録した場所をタップすると、すぐに転送で戻れます。',
    label: 'ドーンボックス',
    pin: '固定',
    recordSummary: createTemplate('記録 {1}/{2}（基本{3} + VIP{4}）'),
  },
  focus: '現在地を表示',
  givenBy: '依頼人',
  goals: 'クエスト目標',
  guide: 'クエスト案内',
  helpTips: [
    'NPCからクエストを受け、地図上で目標を達成しましょう。',
    'ドーンボックスに場所を記録すると、すぐに転送で戻れます。',
    '世界地図では地域のつながりがわかります。探索できるのは、訪れた地域だけです。',
  ],
  nextStep: '次へ',
  npc: 'NPC',
  players: '他のプレイヤー',
  prevStep: '前へ',
  quest: 'クエスト',
  questsEmpty: '進行中のクエストはありません',
  removeConfirm: 'このクエストを破棄しますか？',
  returnTo: '報告先',
  rewards: '報酬',
  stopAutoWalk: '停止',
  unlockHint: createTemplate('Lv.{1}で冒険モードが開放されます'),
  wiki: {
    empty: '該当する項目はありません',
    label: 'ヘルプ',
    transfer: '転送',
    travel: '移動',
  },
  worldMap: {
    desc: '主要な地域のつながりを表示します。移動は各地域の地図で行います。',
    label: '世界地図',
    regionNotVisited: 'この地域にはまだ到達していないため、詳しい地図を見られません。',
  },
};
