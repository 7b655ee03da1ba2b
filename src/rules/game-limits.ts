/** Above each limit named `Stage`, such as `levelStage1`, costs and attributes grow by another formula. */
export const GAME_LIMITS = {
  artifact: { levelStage1: 30, levelStage2: 100, maxLevel: 150, maxTier: 30, tierStage1: 6, tierStage2: 12 },
  campaign: { maxLevel: 640 },
  guild: { bossCount: 200, maxLevel: 50 },
  hero: { maxLevel: 300, maxStar: 15 },
  mob: {
    /** The `MobGroup` with the id `campaignBase` + 7 contains the enemies of campaign stage 7. */
    campaignBase: 10_000,
    /** Heroes with a higher `version` can't be enemies in the campaign. */
    campaignVersion: 0,
    towerBase: 20_000,
    towerVersion: 0,
    guildBossBase: 30_000,
    guildBossVersion: 0,
    solitaryBase: 40_000,
    solitaryVersion: 0,
    worldBossBase: 50_000,
    worldBossVersion: 0,
  },
  player: { expStage1: 20, expStage2: 100, maxLevel: 300 },
  solitary: { maxLevel: 2000 },
  tower: { maxLevel: 2000 },
  worldBoss: { bossCount: 2 },
} as const;
