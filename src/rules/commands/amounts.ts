/** Functions that create gains and costs. For example, `cmdGold(-5000)` is a price of 5,000 gold. */

import { CmdType } from '@/proto-enums';
import type { Cmd } from './cmd';

/**
 * The compiler checks that `field` exists in `Cmd`, but not that it belongs to `type`. `AssetList`
 * reads just the fields listed for a command type, so an amount in another field wouldn't be
 * shown.
 */
const change =
  (type: CmdType, field: keyof Cmd) =>
  (amount: number): Cmd => ({ type, [field]: amount });

export const cmdGold = change(CmdType.changePlayer, 'gold');
export const cmdDiamond = change(CmdType.changePlayer, 'diamond');
export const cmdCrystal = change(CmdType.changePlayer, 'crystal');
export const cmdExp = change(CmdType.changePlayer, 'exp');
/**
 * `level` and `vipLevel` aren't in `PLAYER_AMOUNTS`, so `AssetList` lists neither as a gain or
 * cost.
 */
export const cmdLevel = change(CmdType.changePlayer, 'level');
export const cmdVipExp = change(CmdType.changePlayer, 'vipExp');
export const cmdVipLevel = change(CmdType.changePlayer, 'vipLevel');
export const cmdBountyPoint = change(CmdType.changePlayer, 'bountyPoint');
export const cmdSummonShard = change(CmdType.changePlayer, 'summonShard');
export const cmdHeroExp = change(CmdType.changePlayer, 'heroExp');
/**
 * One command with two amounts. `AssetList` still creates an entry for each that isn't 0.
 */
export const cmdGoldExp = (gold: number, exp: number): Cmd => ({ type: CmdType.changePlayer, gold, exp });

export const cmdExpeditionEnergy = change(CmdType.changeExpedition, 'energy');
export const cmdExpeditionHeal = change(CmdType.changeExpedition, 'heal');
export const cmdExpeditionRevive = change(CmdType.changeExpedition, 'revive');
/**
 * `energy` and `heal` are also fields of `changeExpedition`; the command type decides which asset
 * they mean.
 */
export const cmdSolitaryCoin = change(CmdType.changeSolitary, 'solitaryCoin');
export const cmdSolitaryEnergy = change(CmdType.changeSolitary, 'energy');
export const cmdSolitaryHeal = change(CmdType.changeSolitary, 'heal');
export const cmdSolitaryPoison = change(CmdType.changeSolitary, 'poison');
export const cmdGuildExp = change(CmdType.changeGuild, 'exp');
