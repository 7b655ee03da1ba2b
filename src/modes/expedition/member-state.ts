import { expeditionStore } from './expedition-store';

/** What the last fights have left of a member: shares from 0 to 1. */
export interface MemberState {
  healthRatio: number;
  energyRatio: number;
}

const FRESH: MemberState = { healthRatio: 1, energyRatio: 0.5 };

/** Of a hero or the character. */
export const memberState = (memberId: string): MemberState => expeditionStore.findHero(memberId) ?? FRESH;
export const isDefeated = (memberId: string) => memberState(memberId).healthRatio === 0;
