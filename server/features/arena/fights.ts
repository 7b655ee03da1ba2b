import { BattleMetaPb, type BattlePb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { attackBonus, healthBonus } from '@/hero/attributes/attr-delta';
import { TeamArenaAttackSlots } from '@/modes/team-arena/attack-slots';
import type { TeamArenaReplayPb } from '@/modes/team-arena/messages';
import { TeamArenaConfig } from '@/modes/team-arena/tables/team-arena-config';
import { BattleParty, BattleType, ContactType } from '@/proto-enums';
import { toReplayText } from '../../fight/replay-data';
import { type Side, simulateBattle } from '../../fight/simulate-battle';
import { heroes } from '../../rules/owned';
import { type Complete, type Player, world, defineWorldData } from '../../world/world';
import { characterFighter, heroFighter, withArtifact } from '../battle/player-side';
import { artifacts } from '../hero/artifacts';
import { contactTypeOf } from '../social/contact';
import { scoreChange, seasonId } from './season';
import { type Slot, type Team, hasHumans, playersOf } from './teams';

interface Formation {
  slots: readonly Slot[];
  artifactId: string;
}

interface Replay {
  record: Complete<TeamArenaReplayPb>;
  /** Compressed battle; see `toReplayText`. */
  data: string;
}

/** The newest replay is first. */
export const replays = defineWorldData<Replay[]>('teamArenaReplays', () => []);
const KEPT_REPLAYS = 100;

/** Bonus to attack and health, as a fraction. Each friend and guild member in the team increases it. */
function memberBonus(player: Player, team: Team) {
  const { friendBuffPct, guildBuffPct } = resolve(TeamArenaConfig).cfg;
  const { guildId } = player.profile;
  const shares = playersOf(team)
    .filter((other) => other !== player)
    .map((other) => {
      const friend = contactTypeOf(player, other) === ContactType.FRIEND ? friendBuffPct : 0;
      return friend + (guildId !== '0' && guildId === other.profile.guildId ? guildBuffPct : 0);
    });
  return shares.reduce((sum, share) => sum + share, 0) / 100;
}

const artifactOf = (team: Team, id: string) =>
  playersOf(team)
    .flatMap((player) => artifacts(player).artifacts)
    .find((artifact) => artifact.id === id);

/** Keeps the fighters in their saved slots and puts the rest of the team into the free slots. */
export const fillSlots = (team: Team, saved: readonly Slot[] = []): Slot[] =>
  TeamArenaAttackSlots.fromPb(saved)
    .complete(team)
    .units.flatMap((unit, pos) => (unit ? { ...unit, pos } : []));

function sideOf(team: Team, { slots, artifactId }: Formation): Side {
  const fighters = slots.flatMap(({ playerId, character, pos }) => {
    const player = world().players[playerId]!;
    const { heroId } = team.members.find((member) => member.playerId === playerId)!;
    const hero = heroes(player)[heroId];
    if (!character && !hero) return [];
    const fighter = character ? characterFighter(player, pos) : heroFighter(player, hero!, pos);
    const share = memberBonus(player, team);
    if (share) fighter.attrs.addTraced([attackBonus(share), healthBonus(share)]);
    return [fighter];
  });
  return withArtifact(fighters, artifactOf(team, artifactId));
}

/**
 * The slots and the artifact with which the team defends. The default artifact is the first one that a member has
 * brought.
 */
function defenseOf(team: Team): Formation {
  const artifactIds = team.members.map(({ artifactId }) => artifactId);
  const { defenseSlots, defenseArtifactId } = team;
  return {
    slots: fillSlots(team, defenseSlots),
    artifactId: artifactIds.includes(defenseArtifactId)
      ? defenseArtifactId
      : (artifactIds.find((id) => id !== '0') ?? '0'),
  };
}

function saveReplay(attacker: Team, defender: Team, change: number, battle: BattlePb) {
  const record = {
    id: world().nextId(),
    seasonId: seasonId(),
    attackerTeamId: attacker.id,
    defenderTeamId: defender.id,
    attackerScore: change,
    defenderScore: -change,
    createdAt: Date.now(),
  };
  replays().unshift({ record, data: toReplayText(battle) });
  replays().splice(KEPT_REPLAYS);
}

/** Returns the change of the attacker's score. */
export function updateScores(attacker: Team, defender: Team, won: boolean) {
  const change = won
    ? scoreChange(attacker.score, defender.score)
    : -scoreChange(defender.score, attacker.score);
  attacker.score += change;
  defender.score -= change;
  return change;
}

/** Updates both scores, and saves a replay if real players take part. */
export function fightTeam(attacker: Team, defender: Team, formation: Formation): BattlePb {
  const meta = BattleMetaPb.create({ type: BattleType.teamArena });
  const battle = simulateBattle(meta, sideOf(attacker, formation), sideOf(defender, defenseOf(defender)));
  const change = updateScores(attacker, defender, battle.winner === BattleParty.ATK);
  if (hasHumans(attacker) || hasHumans(defender)) saveReplay(attacker, defender, change, battle);
  return battle;
}

const OPPONENT_CANDIDATES = 5;

/** Picks one of the five teams with the most similar scores. */
export function findOpponent(team: Team, among: readonly Team[]) {
  const distance = ({ score }: Team) => Math.abs(score - team.score);
  const others = among.filter((other) => other !== team).sort((a, b) => distance(a) - distance(b));
  return others.length ? world().random.pick(others.slice(0, OPPONENT_CANDIDATES)) : undefined;
}
