/** How the player's character gets to another one on the map. */
interface NpcNavigation {
  canWalkTo(npcId: number): boolean;
  goTo(npcId: number): Promise<boolean>;
}

let way: NpcNavigation = { canWalkTo: () => false, goTo: async () => false };

/** The map registers it. */
export const registerNpcNavigation = (entered: NpcNavigation) => {
  way = entered;
};
export const getNpcNavigation = () => way;
