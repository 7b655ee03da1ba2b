import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

export const assetType = enumNames(AssetType, {
  achievementPoint: ['Achievement', 'Earned by completing achievements'],
  bountyPoint: ['Bounty Points', 'Used to accept bounty quests for substantial rewards'],
  gold: ['Gold', 'Basic in-game currency'],
  diamond: ['Diamond', 'Premium in-game currency'],
  gear: ['Gear', 'Gear and armaments'],
  exp: ['Experience', 'Increases player level and unlocks new content'],
  expeditionEnergy: ["Demon's Blood", "Fully restores a hero's energy"],
  expeditionHeal: ['Magic Bread', "Fully restores a hero's HP"],
  expeditionRevive: ['Revival Stone', 'Revives a fallen hero'],
  guildExp: ['Guild EXP', 'Reflects guild progression level'],
  hero: ['Hero', 'Playable characters'],
  heroExp: ['Hero EXP', 'Used to level up heroes'],
  item: ['Items', 'Consumables and materials'],
  summonShard: ['Summon Shards', 'Obtained from hero summons for shard-based summoning'],
  trinket: ['Trinkets', 'Accessories and charms'],
  vipExp: ['VIP EXP', 'Raises VIP level for exclusive benefits'],
  solitaryCoin: ['Solitary Coin', 'Increases the purchase limit of a random item in the Solitary Shop'],
  solitaryEnergy: ['Solitary Energy', "Fully restores the current hero's Energy"],
  solitaryHeal: ['Solitary Heal', "Fully restores the current hero's HP"],
  solitaryPoison: ['Solitary Poison', 'Poison the current boss.'],
  identifiedGear: ['Identified Gear', 'Gear that has been identified'],
  mount: ['Mount', 'Increases travel speed'],
  crystal: ['Crystal', 'Rare in-game currency'],
});

export const gearType = enumTexts(GearType, {
  weapon: 'Weapon',
  ring: 'Ring',
  helmet: 'Helmet',
  armor: 'Armor',
  belt: 'Belt',
  boots: 'Boots',
  cloak: 'Cloak',
  bracers: 'Bracers',
  gloves: 'Gloves',
  shield: 'Shield',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Use',
  assemble: 'Fuse',
  summon: 'Summon',
});

export const shopType = enumTexts(ShopType, {
  gold: 'Gold Shop',
  general: 'General Shop',
  daily: 'Daily Shop',
  arena: 'Arena Shop',
  expedition: 'Expedition Shop',
  guild: 'Guild Shop',
  hero: 'Hero Shop',
  wheel: 'Wheel Shop',
  summon: 'Summon Shop',
  battlePass: 'Battle Pass Shop',
});

export const summonType = enumNames(SummonType, {
  basic: ['Basic', 'Summons 1-5 star heroes'],
  basic10: ['Basic'],
  premium: ['Premium', 'Summons 3-5 star heroes. A 10× summon guarantees a 5-star hero.'],
  premium10: ['Premium'],
  point: ['Shard', 'Guaranteed 5-star hero'],
  seerUndead: ['Undead'],
  seerUndead10: ['Undead'],
  seerArcane: ['Arcane'],
  seerArcane10: ['Arcane'],
  seerDemon: ['Abyss'],
  seerDemon10: ['Abyss'],
  seerNature: ['Nature'],
  seerNature10: ['Nature'],
  seerLightAndShadow: ['Light/Shadow'],
  seerLightAndShadow10: ['Light/Shadow'],
});

export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Processing Payment',
  completed: 'Payment Successful',
  declined: 'Payment Failed',
  error: 'Payment Error',
});
