/**
 * Labels the controls that expand, collapse and hide labels under fab.
 */
export const home = {
  fab: {
    collapse: 'Collapse',
    expand: 'Expand',
    hideLabels: 'Hide labels',
  },
};
