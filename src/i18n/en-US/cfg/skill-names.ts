/** The active skill of each hero, then the passive ones. */
const ofHeroes: Readonly<Record<number, readonly string[]>> = {
  1100: ['Golem Strike', 'Golem Fury', 'Golem Frame', 'Golem Haste'],
};

const ofArtifacts = ['Sunder Strike', '', '', '', ''];

export const skillName = (id: number) => {
  if (id < 20_000) return ofArtifacts[(Math.floor(id / 100) % 100) - 1]!;
  if (id < 100_000) return 'Basic Attack';
  return ofHeroes[Math.floor(id / 100)]?.[Math.floor((id % 100) / 10) - 1] ?? '';
};
