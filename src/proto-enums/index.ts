/** The enums that client and server share. Messages contain their numbers, so never change the number of a member. */
export * from './account';
export * from './adventure';
export * from './assets';
export * from './battle';
export * from './cmd-source';
export * from './community';
export * from './error-code';
export * from './features';
export * from './hero';
export * from './http-status';
export * from './members';
export * from './rules';
export * from './skills';
export * from './social';
