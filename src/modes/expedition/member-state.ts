/** What the last fights have left of a member: shares from 0 to 1. */
export interface MemberState {
  healthRatio: number;
  energyRatio: number;
}

const FRESH: MemberState = { healthRatio: 1, energyRatio: 0.5 };

let reader: (memberId: string) => MemberState | undefined = () => undefined;

/** The expedition's store enters the state of members who have fought; all others are fresh. */
export const registerMemberStates = (read: typeof reader) => void (reader = read);

/** Of a hero or the character. */
export const memberState = (memberId: string) => reader(memberId) ?? FRESH;
export const isDefeated = (memberId: string) => memberState(memberId).healthRatio === 0;
