export * from './gear/messages';
export * from './identified-gear/messages';
export * from './item/messages';
export * from './mount/messages';
export * from './trinket/messages';
