interface Summoned {
  star: number;
}

interface RevealStep {
  /** How many heroes stand in their places. */
  placed: number;
  /** The place of the hero that is shown alone in the light. */
  spotlit?: number;
  /** How long it lasts without a tap. */
  ms: number;
}

const FIRST_MS = 350;
const PLACED_MS = 260;
const SPOTLIT_MS = 2000;
const GREAT_STAR = 5;

/** Heroes come one after another; great ones have their moment first. The last step stays. */
export const revealSteps = (heroes: readonly Summoned[]): RevealStep[] => [
  { placed: 0, ms: FIRST_MS },
  ...heroes.flatMap(({ star }, index): RevealStep[] => [
    ...(star >= GREAT_STAR ? [{ placed: index, spotlit: index, ms: SPOTLIT_MS }] : []),
    { placed: index + 1, ms: PLACED_MS },
  ]),
];
