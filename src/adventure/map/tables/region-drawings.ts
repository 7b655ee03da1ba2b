/**
 * The region maps as drawn: numbers are tiles, dashes and bars join them. A tile takes two letters, what joins it to
 * its neighbour the third. A point is empty ground at the edge of a map.
 */
export const REGION_DRAWINGS: Readonly<Record<number, string>> = {
  9: `
    1  4 10-11-12-13
    |  |  |  |  |  |
 5- 2- 6- 7- 8- 9 14
    |  |  |
    3 15-16-17-26-27
       |  |  |  |  |
      18-19-20-21 28
       |  |  |  |
      22-23-30-24
             |
            29`,
  10: `
       4
       |
 1- 2- 3
       |
       5`,
  14: `
    7
    |
    6
    |
    5
    |
    4
    |
    3
    |
    2
    |
 8- 1`,
};
