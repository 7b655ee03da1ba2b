import { CmdChangePlayerResultPb, CmdResultMessage, CmdResultsPb } from '@/alias/cmd-results';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { CmdType } from '@/proto-enums';
import { push } from '../../wire/main-channel';
import { onPlayerResponse } from '../../wire/routes';
import type { Player } from '../../world/world';
import { playerSide } from './player-side';

export function refreshCombatPower(player: Player) {
  const powers = playerSide(player).fighters.map(({ attrs }) => calcCombatPower(attrs));
  const power = Math.round(powers.reduce((sum, value) => sum + value, 0));
  const change = power - player.profile.combatPower;
  player.profile.combatPower = power;
  return change;
}

/** Any action can change the combat power, so add the change to all results. */
onPlayerResponse((player, response: { results?: CmdResultsPb | null }) => {
  if (response.results)
    response.results.results = [...(response.results.results ?? []), ...combatPowerResults(player)];
});

/**
 * Sends the combat power to the player if it has changed. Call this in every route that can change the combat power and
 * whose response has no `results`: all other responses already contain it.
 */
export function pushCombatPower(player: Player) {
  const results = combatPowerResults(player);
  if (results.length) push(player, CmdResultMessage.create({ results: CmdResultsPb.create({ results }) }));
}

function combatPowerResults(player: Player) {
  const combatPower = refreshCombatPower(player);
  return combatPower ? [CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, combatPower })] : [];
}
