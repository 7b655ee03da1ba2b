export * from './auction/messages';
export * from './payment/messages';
export * from './store/messages';
export * from './summon/messages';
export * from './themed-summon/messages';
