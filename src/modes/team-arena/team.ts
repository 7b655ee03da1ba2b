/*
 * Derives what the UI and rules need from team arena messages: heroes, artifacts, join conditions,
 * member order and captain. Hero and artifact ids pass through `idOrNull` before a store lookup.
 * Data from the player's own stores takes precedence, and the message values serve for what those
 * stores don't hold.
 */
import { resolve } from '@/core/container';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { heroStore } from '@/hero/hero-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import type { Translator } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import { FeatureType, Visibility } from '@/proto-enums';
import { condAnd, condCombatPower } from '@/rules/conditions';
import { FeatureGate } from '@/rules/features/feature-gate';
import type { TeamArenaMemberPb, TeamArenaRecruitPb, TeamArenaSummaryPb } from './messages';
import { teamArenaStore } from './team-arena-store';

type HasMembers = Pick<TeamArenaSummaryPb, 'members'>;

const NONE = '0';
/** Returns null for "0", which means no hero or no artifact. */
export const idOrNull = (id?: string | null) => (id && id !== NONE ? id : null);

export const findTeamMember = ({ members }: HasMembers, playerId: string) =>
  members?.find((member) => member.playerId === playerId) ?? null;

export const ownMember = () => teamArenaStore.team && findTeamMember(teamArenaStore.team, playerStore.id);

/**
 * Without a team or a chosen hero, the left side is null or undefined, so no hero id matches.
 */
export const isHeroInTeamArena = (heroId: string) => idOrNull(ownMember()?.heroId) === heroId;

export function teamMemberHeroView({ heroId, heroCfgId, heroLevel }: TeamArenaMemberPb) {
  const ownHero = heroStore.findById(idOrNull(heroId));
  // `heroLevel` can be outdated, so use the current level of the player's own hero.
  if (ownHero) return { cfg: ownHero.cfg, level: ownHero.level };
  // Another member's hero isn't in `heroStore`, so the view is built from the ids and level in the
  // message. An id without a config gives a falsy result instead of a view.
  const cfg = resolve(HeroConfigService).tryCfg(heroCfgId);
  return cfg && { cfg, level: heroLevel ?? 0 };
}

const ownArtifact = ({ artifactId }: TeamArenaMemberPb) => artifactStore.findById(idOrNull(artifactId));

export const teamMemberArtifactCfg = (member: TeamArenaMemberPb) =>
  resolve(ArtifactConfig).tryCfg(ownArtifact(member)?.cfgId ?? member.artifactCfgId);

/**
 * The artifacts that the members bring, strongest first. Only the player's own artifacts have a known level and tier.
 */
export const sortTeamArtifacts = ({ members }: HasMembers) =>
  (members ?? [])
    .flatMap((member) => {
      const artifactId = idOrNull(member.artifactId);
      if (!artifactId) return [];
      // Artifacts of other members count as level 0 and tier 0, so they sort behind the player's
      // own upgraded one. Equal entries keep the order of `members`, because the sort is stable.
      const { level, tier } = ownArtifact(member) ?? { level: 0, tier: 0 };
      return { artifactId, level, tier, member };
    })
    .sort((a, b) => b.tier - a.tier || b.level - a.level);

/**
 * A team that brings no artifacts gets "0", not null.
 */
export const defaultTeamArtifactId = (team: HasMembers) => sortTeamArtifacts(team)[0]?.artifactId ?? NONE;

/** Returns the artifact `id` if a member still brings it, otherwise the team's best one. */
export function resolveTeamArtifactId(team: HasMembers, id?: string | null) {
  const carried = idOrNull(id) && team.members?.some(({ artifactId }) => artifactId === id);
  return carried ? id! : defaultTeamArtifactId(team);
}

type Conditions = Pick<TeamArenaRecruitPb, 'minCombatPower' | 'recruitAccess'>;

/**
 * A minimum of 0 counts as no requirement, just like an absent one.
 */
export const teamRecruitCond = ({ minCombatPower }: Conditions) =>
  minCombatPower ? condCombatPower(minCombatPower) : null;

export function teamArenaJoinCond(team: Conditions) {
  const feature = FeatureGate.featureCond(FeatureType.teamArena);
  const combatPower = teamRecruitCond(team);
  return combatPower ? condAnd(feature, combatPower) : feature;
}

export function recruitAccessLabel(t: Translator, access?: Visibility | null) {
  const { recruitAccessAll, allowFriends, allowGuildMembers, recruitAccessFriendsOrGuild } = t.ui.teamArena;
  return {
    [Visibility.everyone]: recruitAccessAll,
    [Visibility.friendsOnly]: allowFriends,
    [Visibility.guildOnly]: allowGuildMembers,
    [Visibility.friendsOrGuild]: recruitAccessFriendsOrGuild,
  }[access ?? Visibility.everyone];
}

/**
 * `toSorted` copies, so the message's own array keeps its order. A missing `joinOrder` counts as
 * 0.
 */
export const membersInOrder = ({ members }: HasMembers) =>
  (members ?? []).toSorted((a, b) => (a.joinOrder ?? 0) - (b.joinOrder ?? 0));

/**
 * If no member matches `captainId`, the member with the lowest `joinOrder` stands in. The result
 * is undefined for a team without members.
 */
export const captainOf = (team: Pick<TeamArenaSummaryPb, 'members' | 'captainId'>) =>
  findTeamMember(team, team.captainId ?? '') ?? membersInOrder(team)[0];
