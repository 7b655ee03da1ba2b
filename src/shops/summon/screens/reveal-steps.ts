interface Summoned {
  star: number;
}

interface RevealStep {
  /** Number of heroes that the row already shows. */
  shownCount: number;
  /** Index of the hero that is shown alone in the spotlight. */
  spotlight?: number;
  /** Duration of the step. A tap ends it earlier. */
  ms: number;
}

const FIRST_MS = 350;
const HERO_MS = 260;
const SPOTLIGHT_MS = 2000;
const SPOTLIGHT_STAR = 5;

/** Heroes appear in the row one after another. Those with 5 stars are first shown alone. */
export const revealSteps = (heroes: readonly Summoned[]): RevealStep[] => [
  { shownCount: 0, ms: FIRST_MS },
  ...heroes.flatMap(({ star }, index): RevealStep[] => [
    ...(star >= SPOTLIGHT_STAR ? [{ shownCount: index, spotlight: index, ms: SPOTLIGHT_MS }] : []),
    { shownCount: index + 1, ms: HERO_MS },
  ]),
];
