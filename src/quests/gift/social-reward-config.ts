/*
 * Holds the rewards of the two gifts: both give 500 diamonds, and joining the Discord server adds
 * 5 summon scrolls and 1,000 courage badges.
 */
import { SingleConfig } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond } from '@/rules/commands';

const SUMMON_SCROLL = 10_011;
const COURAGE_BADGE = 10_005;

export class SocialRewardConfig extends SingleConfig<
  Record<'accountBindRewards' | 'discordJoinRewards', readonly Cmd[]>
> {
  protected createConfig() {
    return {
      accountBindRewards: [cmdDiamond(500)],
      discordJoinRewards: [cmdDiamond(500), cmdAddItem(SUMMON_SCROLL, 5), cmdAddItem(COURAGE_BADGE, 1000)],
    };
  }
}
