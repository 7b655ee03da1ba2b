/** Lowest and highest star of the heroes that don't span 5 to 15, and every id in use by faction and class. */
const CLASSES = {
  11: 12,
  12: 4,
  13: 5,
  14: 6,
  15: 5,
  21: 6,
  22: 9,
  23: 3,
  24: 4,
  25: 8,
  31: 10,
  32: 7,
  33: 4,
  34: 3,
  35: 5,
  41: 7,
  42: 2,
  43: 8,
  44: 6,
  45: 6,
  51: 2,
  52: 5,
  53: 2,
  54: 1,
  55: 3,
  61: 3,
  62: 2,
  63: 3,
  64: 2,
  65: 2,
};
const RANGES = [
  [1, 1, [1101, 2501, 3201, 4401]],
  [2, 2, [1301, 2201, 3101, 4301]],
  [
    3,
    3,
    [
      1102, 1103, 1201, 1302, 1401, 2301, 2302, 2401, 2502, 2503, 3102, 3103, 3202, 3501, 3502, 4101, 4102,
      4302, 4501, 4502, 5201, 6401,
    ],
  ],
  [
    4,
    5,
    [
      1104, 1105, 1106, 1501, 1502, 2101, 2102, 2202, 2504, 2505, 3104, 3105, 3106, 3301, 3401, 4103, 4104,
      4303, 4402, 4503, 5202, 5203, 6101, 6301,
    ],
  ],
  [4, 9, [1202, 1303, 1402, 2103, 2203, 2402, 3203, 3204, 3302, 4304, 4305, 4403, 5301, 6201]],
];

const rangeOf = (id) => RANGES.find(([, , ids]) => ids.includes(id)) ?? [5, 15];

export const heroIds = Object.entries(CLASSES).flatMap(([group, count]) =>
  Array.from({ length: count }, (_, i) => Number(group) * 100 + i + 1),
);

/** The picture steps of a hero: each star to 5, then 6, then 10. */
export function stepsOf(id) {
  const [lowest, highest] = rangeOf(id);
  return [1, 2, 3, 4, 5, 6, 10].filter((step) => step >= lowest && step <= highest);
}
