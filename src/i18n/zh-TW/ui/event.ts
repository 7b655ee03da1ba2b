/*
 * Texts for timed and permanent events, including funds, passes, invitations and exchanges.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * expBonusTip describes a 30% bonus that ends 10 levels below the top: with a highest level of 60
 * it stops at 50. A monthly pass purchase adds 30 days, so 12 remaining become 42. In social,
 * referee is the invited player and referrer the inviter. rewardsReferrerTip1 says the ID is below
 * it, so the layout must keep that order.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: '領取所有獎勵後，可獲得最終獎勵',
  },
  checkIn: {
    day: '當前天數',
  },
  go: '前往',
  levelingFund: {
    expBonusTip:
      '啟動後，玩家經驗獲取提升 30%，直至自身等級不低於關卡榜與戰力榜最高等級減 10。最高等級會定期刷新。',
    totalBasic: '基礎獎勵總數',
    totalExtra: '額外獎勵總數',
    totalRewards: '總獎勵',
  },
  monthlyPass: {
    dailyGain: '每日獎勵',
    gain: '立即獲得',
    helpTip: '每次購買可延長30天獎勵領取時間。',
    remainingDays: '剩餘天數',
  },
  payDays: {
    days: '天數',
  },
  paySum: {
    amount: '累計儲值',
  },
  remaining: '剩餘',
  sevenDayQuest: {
    nthDay: createTemplate('第{1}天'),
  },
  social: {
    discord: 'Discord 獎勵',
    discordTip: '加入我們的 Discord 伺服器領取獎勵！',
    inviteCode: {
      invalid: '邀請碼格式不正確',
      max: createTemplate('邀請碼不能超過 {1} 個字元'),
      min: createTemplate('邀請碼不能少於 {1} 個字元'),
      placeholder: '請輸入邀請碼',
    },
    link: '綁定',
    linked: '已綁定',
    linkTip:
      '輸入邀請碼並綁定以領取等級獎勵（需使用 Apple 或 Google 登入；同一 Apple 或 Google 帳號僅可參與一次）。',
    referralEmpty: '暫無邀請好友',
    referralList: '邀請列表',
    rewardsRefereeTip: '提升等級即可解鎖對應檔位獎勵',
    rewardsReferrerTip1:
      '將下方 ID 分享給好友進行綁定。可邀請多名好友（需使用 Apple 或 Google 登入；同一 Apple 或 Google 帳號僅可參與一次）。',
    rewardsReferrerTip2: '每位好友升級後，你可分別領取一份對應檔位的寶箱獎勵',
    type: {
      referee: '受邀獎勵',
      referrer: '邀請獎勵',
    },
  },
  timedExchange: {
    dialog: '限時兌換',
    dropTip: '[feat:campaign]離線收益可能掉落兌換道具。',
    inactive: '限時兌換活動目前未開啟。',
    tips: '您可以保留物品等待下一輪活動開啟再兌換',
  },
};
