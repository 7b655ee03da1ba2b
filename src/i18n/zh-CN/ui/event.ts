/*
 * Chinese texts for the event pages: check-in, leveling fund, monthly pass, top-up, invitations
 * and timed exchange.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * Figures such as the 30% experience bonus, the 10-level gap and the 30-day pass are fixed text,
 * so a change in the rules needs an edit here. By the expBonusTip wording, with a highest
 * leaderboard level of 80, the bonus lasts until the player reaches 70. Invite code limits, by
 * contrast, arrive as {1}.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: '领取所有奖励后，可获得最终奖励',
  },
  checkIn: {
    day: '当前天数',
  },
  go: '前往',
  levelingFund: {
    expBonusTip:
      '激活后，玩家经验获取提升 30%，直至自身等级不低于关卡榜与战力榜最高等级减 10。最高等级会定期刷新。',
    totalBasic: '基础奖励总数',
    totalExtra: '额外奖励总数',
    totalRewards: '总奖励',
  },
  monthlyPass: {
    dailyGain: '每日奖励',
    gain: '立即获得',
    helpTip: '每次购买可延长30天奖励领取时间。',
    remainingDays: '剩余天数',
  },
  payDays: {
    days: '天数',
  },
  paySum: {
    amount: '累计充值',
  },
  remaining: '剩余',
  sevenDayQuest: {
    nthDay: createTemplate('第{1}天'),
  },
  social: {
    discord: 'Discord 奖励',
    discordTip: '加入我们的 Discord 服务器领取奖励！',
    inviteCode: {
      invalid: '邀请码格式不正确',
      max: createTemplate('邀请码不能超过 {1} 个字符'),
      min: createTemplate('邀请码不能少于 {1} 个字符'),
      placeholder: '请输入邀请码',
    },
    link: '绑定',
    linked: '已绑定',
    linkTip:
      '输入邀请码并绑定以领取等级奖励（需使用 Apple 或 Google 登录；同一 Apple 或 Google 账号仅可参与一次）。',
    referralEmpty: '暂无邀请好友',
    referralList: '邀请列表',
    rewardsRefereeTip: '提升等级即可解锁对应档位奖励',
    rewardsReferrerTip1:
      '将下方 ID 分享给好友进行绑定。可邀请多名好友（需使用 Apple 或 Google 登录；同一 Apple 或 Google 账号仅可参与一次）。',
    rewardsReferrerTip2: '每位好友升级后，你可分别领取一份对应档位的宝箱奖励',
    type: {
      referee: '受邀奖励',
      referrer: '邀请奖励',
    },
  },
  timedExchange: {
    dialog: '限时兑换',
    dropTip: '[feat:campaign]离线收益可能掉落兑换道具。',
    inactive: '限时兑换活动当前未开启。',
    tips: '您可以保留物品等待下一轮活动开启再兑换',
  },
};
