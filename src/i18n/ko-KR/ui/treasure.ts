import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: '공격 보상',
  bossGain: '영주 보상',
  empty: '나타난 영주가 없어요',
  helpTips: [
    '친구와 길드원이 발견한 영주도 볼 수 있어요',
    '영주를 공격하면 포인트를 얻어요. 매주 포인트 순위에 따라 보상이 지급돼요',
    '[item:10017]을 사용하면 사냥 횟수를 소모하지 않고 보물 탐사 영주를 즉시 소환할 수 있어요',
  ],
  hunt: '탐사',
  killGain: '처치 보상',
  ownerGain: '발견 보상',
  ownerGainTip: '영주가 처치되면 발견한 플레이어에게 보상이 메일로 지급돼요',
  regenTime: '횟수 회복',
  skipBattle: '전투 건너뛰기',
  summon: '소환',
  summonBossTip: '[item:10017]을 소모해 보물 탐사 횟수를 소모하지 않고 보물 탐사 영주를 바로 소환합니다',
};
