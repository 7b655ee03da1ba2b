/** What the guide asks of features that keep their own stores. */
interface GuideFacts {
  /** A mail waits for the player. */
  mailAttention(): boolean;
  /** Whether each of the free summons can be had now; none while that is not known. */
  freeSummons(): { basic: boolean; premium: boolean } | null;
  towerStage(): number;
  towerQuestClaimable(): boolean;
}

const facts: GuideFacts = {
  mailAttention: () => false,
  freeSummons: () => null,
  towerStage: () => 0,
  towerQuestClaimable: () => false,
};

/** A feature enters its readers when its store's module loads. */
export const registerGuideFacts = (own: Partial<GuideFacts>) => void Object.assign(facts, own);

export const guideFacts: Readonly<GuideFacts> = facts;
