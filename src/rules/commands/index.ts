/** What tables need to write gains, costs and loot. */
export * from './amounts';
export * from './chances';
export * from './cmd';
export * from './hero-pools';
export * from './revert';
export * from './collectibles';
export * from './sum';
