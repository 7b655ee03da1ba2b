/** Functions that create conditions for configuration tables. `conditionStore` checks whether they are met. */
export type { Cond } from './cond';
export * from './compare';
export * from './counted';
export * from './states';
export * from './times';
export * from './value-id';
