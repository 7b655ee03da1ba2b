import { CmdChangePlayerResultPb, CmdResultMessage, CmdResultsPb } from '@/alias/cmd-results';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { CmdType } from '@/proto-enums';
import { push } from '../../wire/main-channel';
import { onPlayerResponse } from '../../wire/routes';
import type { Player } from '../../world/world';
import { playerSide } from './player-side';

/** Works out what the attacking team is worth, and answers by how much that has changed. */
export function refreshCombatPower(player: Player) {
  const strengths = playerSide(player).fighters.map(({ attrs }) => calcCombatPower(attrs));
  const power = Math.round(strengths.reduce((sum, strength) => sum + strength, 0));
  const change = power - player.profile.combatPower;
  player.profile.combatPower = power;
  return change;
}

/** Whatever makes the team stronger answers with results; a change goes along with them. */
onPlayerResponse((player, response: { results?: CmdResultsPb | null }) => {
  if (response.results) response.results.results = [...(response.results.results ?? []), ...changeOf(player)];
});

/** Pushes a change of the combat power, for answers that hold no results. */
export function tellCombatPower(player: Player) {
  const results = changeOf(player);
  if (results.length) push(player, CmdResultMessage.create({ results: CmdResultsPb.create({ results }) }));
}

function changeOf(player: Player) {
  const combatPower = refreshCombatPower(player);
  return combatPower ? [CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, combatPower })] : [];
}
