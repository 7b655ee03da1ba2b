import { SingleConfig } from '@/core/config-table';
import { type Cmd, cmdDiamond } from '@/rules/commands';

export enum TrialType {
  gold = 1,
  exp = 2,
  hero = 3,
}
export const TRIAL_TYPES = [TrialType.gold, TrialType.exp, TrialType.hero] as const;

interface TrialSettings {
  /** The price of one attempt. */
  buyCosts: Readonly<Record<TrialType, readonly Cmd[]>>;
  /** Free attempts per trial and day. */
  freeTimes: number;
  /** Attempts that players can buy per trial and day. VIP levels increase the number. */
  maxBuyTimes: number;
}

export class TrialConfig extends SingleConfig<TrialSettings> {
  protected createConfig() {
    const price = [cmdDiamond(-50)];
    return {
      buyCosts: { [TrialType.gold]: price, [TrialType.exp]: price, [TrialType.hero]: price },
      freeTimes: 2,
      maxBuyTimes: 2,
    };
  }
}
