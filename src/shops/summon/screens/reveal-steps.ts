interface Summoned {
  star: number;
}

interface RevealStep {
  /** Number of heroes that the row already shows. */
  placed: number;
  /** Index of the hero that is shown alone in the spotlight. */
  spotlit?: number;
  /** A tap ends the step earlier. */
  ms: number;
}

const FIRST_MS = 350;
const PLACED_MS = 260;
const SPOTLIT_MS = 2000;
const GREAT_STAR = 5;

/** Heroes appear in the row one after another. Those with 5 stars are first shown alone. */
export const revealSteps = (heroes: readonly Summoned[]): RevealStep[] => [
  { placed: 0, ms: FIRST_MS },
  ...heroes.flatMap(({ star }, index): RevealStep[] => [
    ...(star >= GREAT_STAR ? [{ placed: index, spotlit: index, ms: SPOTLIT_MS }] : []),
    { placed: index + 1, ms: PLACED_MS },
  ]),
];
