/** Functions that create the gains, costs and loot in configuration tables. */
export * from './amounts';
export * from './chances';
export * from './cmd';
export * from './hero-pools';
export * from './revert';
export * from './collectibles';
export * from './sum';
