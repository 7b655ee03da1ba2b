/** Functions that create commands for configuration tables: gains, costs and loot. */
export * from './amounts';
export * from './chances';
export * from './cmd';
export * from './hero-pools';
export * from './revert';
export * from './collectibles';
export * from './sum';
