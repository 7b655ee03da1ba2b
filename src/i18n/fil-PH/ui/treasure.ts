import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Reward sa Pag-atake',
  bossGain: 'Reward ng Boss',
  empty: 'Walang Treasure Lord',
  helpTips: [
    'Makikita mo ang mga Treasure Lord na natuklasan ng mga kaibigan at ka-guild',
    'Nakakakuha ng points ang pag-atake sa mga Treasure Lord; ibinibigay ang lingguhang reward ayon sa ranking',
    'Gamitin ang [item:10017] para agad mag-summon ng Treasure Lord nang hindi gumagastos ng attempt',
  ],
  hunt: 'Manghuli',
  killGain: 'Reward sa Pagtalo',
  ownerGain: 'Reward sa Pagtuklas',
  ownerGainTip: 'Kapag natalo ang boss, ipapadala sa mail ng nakatuklas ang mga reward',
  regenTime: 'Pagbalik ng Attempt',
  skipBattle: 'Laktawan ang Laban',
  summon: 'I-summon',
  summonBossTip: 'Direktang nagsa-summon ng Treasure Lord ang [item:10017] nang hindi gumagamit ng attempt',
};
