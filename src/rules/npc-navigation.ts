/** Lets the player's character walk to other characters on the map. */
interface NpcNavigation {
  canWalkTo(npcId: number): boolean;
  goTo(npcId: number): Promise<boolean>;
}

let way: NpcNavigation = { canWalkTo: () => false, goTo: async () => false };

export const registerNpcNavigation = (entered: NpcNavigation) => {
  way = entered;
};
export const getNpcNavigation = () => way;
