import type { MemberState } from './expedition/member-state';

/** A hero or the player's character. Health and energy carry over between fights. */
export interface RunMember extends MemberState {
  heroId: string;
}

type MemberPb = { readonly [field in keyof RunMember]?: RunMember[field] | null };

export const toRunMember = ({ heroId, healthRatio, energyRatio }: MemberPb): RunMember => ({
  heroId: heroId ?? '',
  healthRatio: healthRatio ?? 0,
  energyRatio: energyRatio ?? 0,
});

/** Replaces changed members and appends new ones. */
export function mergeMembers(members: readonly RunMember[], changed: readonly RunMember[]): RunMember[] {
  const isKnown = ({ heroId }: RunMember) => members.some((member) => member.heroId === heroId);
  return [
    ...members.map((member) => changed.find(({ heroId }) => heroId === member.heroId) ?? member),
    ...changed.filter((member) => !isKnown(member)),
  ];
}
