/** The functions with which skills are defined. */
export * from './add-buff';
export * from './harmful-buffs';
export * from './amounts';
export * from './attribute-buffs';
export * from './attributes';
export * from './helpful-buffs';
export * from './conditions';
export * from './general';
export * from './selectors';
export * from './state-buffs';
export * from './triggers';
export * from './values';
export * from './shorthand';
