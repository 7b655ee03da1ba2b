/** How the player's character gets to another one on the map. */
interface NpcWay {
  canWalkTo(npcId: number): boolean;
  goTo(npcId: number): Promise<boolean>;
}

let way: NpcWay = { canWalkTo: () => false, goTo: async () => false };

/** The map registers it. */
export const registerNpcWay = (entered: NpcWay) => {
  way = entered;
};
export const npcWay = () => way;
