/** The name of each NPC, and what it says outside of quests. */
export const npc: Readonly<Record<number, readonly [name: string, lines: readonly string[]] | undefined>> = {
  100001: ['Waking from a Dream', []],
  100002: ['Villager', []],
  100003: ['Elder', []],
  100004: ['Fisherman', []],
  100005: ['Investigate the Cave', []],
  100006: ['Horse Dealer', []],
  100007: ['Captain', ["The sea is calm today, and I don't trust it. Step aboard when you are ready."]],
  100008: ['Lost Little Sea Turtle', []],
  100009: ['Tide Crab', []],
  100010: ['Cave Crab', []],
  100011: ['Glazed Giant Crab', []],
  100012: ['Pirate', []],
  100013: ['Pirate Captain', []],
  100014: [
    'Gilly',
    ['Have you seen a little turtle? She has a white spot on her shell, and she hates goodbyes.'],
  ],
  100015: ['Wanted Poster', []],
  100016: ['Gluttonous Hein', []],
  100020: ['Kane', ['Welcome to the Pride of Dawn! Beds upstairs, stew on the fire, news at every table.']],
};
