import type { MemberState } from './expedition/member-state';

/** A hero of a run, or the character, with what the last fights have left. */
export interface RunMember extends MemberState {
  heroId: string;
}

type MemberPb = { readonly [field in keyof RunMember]?: RunMember[field] | null };

export const toRunMember = ({ heroId, healthRatio, energyRatio }: MemberPb): RunMember => ({
  heroId: heroId ?? '',
  healthRatio: healthRatio ?? 0,
  energyRatio: energyRatio ?? 0,
});

/** Puts new states in the place of old ones; members who have none yet follow at the end. */
export function mergeMembers(members: readonly RunMember[], changed: readonly RunMember[]): RunMember[] {
  const isKnown = ({ heroId }: RunMember) => members.some((member) => member.heroId === heroId);
  return [
    ...members.map((member) => changed.find(({ heroId }) => heroId === member.heroId) ?? member),
    ...changed.filter((member) => !isKnown(member)),
  ];
}
