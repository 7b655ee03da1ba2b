export const attr = {
  sources: 'Attribute Sources',
};
