/** Spent attribute points. */
export interface CharacterPoints {
  /**
   * `mappedAttrs` looks up these fields by the names in `Attribute`, so both must match.
   */
  strength: number;
  agility: number;
  intellect: number;
  stamina: number;
}

/**
 * The store starts with this same object in `points` and `tempPoints`, so never change it in
 * place.
 */
export const NO_POINTS: CharacterPoints = { strength: 0, agility: 0, intellect: 0, stamina: 0 };

export const pointsOf = (record: { [name in keyof CharacterPoints]?: number | null }): CharacterPoints => ({
  strength: record.strength ?? 0,
  agility: record.agility ?? 0,
  intellect: record.intellect ?? 0,
  stamina: record.stamina ?? 0,
});

export const totalPoints = ({ strength, agility, intellect, stamina }: CharacterPoints) =>
  strength + agility + intellect + stamina;
