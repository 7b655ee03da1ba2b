/**
 * Holds trinket wording; an action's label is the short form and its title the longer one, and
 * upgrade keeps star enhancement apart from tier upgrades.
 */
export const trinket = {
  codex: {
    empty: 'No trinkets match the criteria',
    label: 'Codex',
    title: 'Trinket Codex',
  },
  disassemble: {
    label: 'Disassemble',
    title: 'Disassemble Trinkets',
  },
  maxTier: 'Max tier reached',
  revert: {
    label: 'Revert',
    title: 'Revert Trinket',
  },
  select: 'Select',
  upgrade: {
    star: 'Enhance',
    starTitle: 'Trinket Enhancement',
    tierTitle: 'Trinket Upgrade',
  },
};
