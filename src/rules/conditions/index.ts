/** What tables need to say when something is allowed. Asking whether it is: `condition-store`. */
export type { Cond } from './cond';
export * from './compare';
export * from './counted';
export * from './states';
export * from './times';
export * from './value-id';
