/**
 * Until `registerNpcNavigation` replaces the default, no NPC can be reached and `goTo` resolves to
 * false.
 */
interface NpcNavigation {
  canWalkTo(npcId: number): boolean;
  goTo(npcId: number): Promise<boolean>;
}

let navigation: NpcNavigation = { canWalkTo: () => false, goTo: async () => false };

export const registerNpcNavigation = (value: NpcNavigation) => {
  navigation = value;
};
export const getNpcNavigation = () => navigation;
