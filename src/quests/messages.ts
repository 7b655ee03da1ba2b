export * from './achievement/messages';
export * from './battle-pass/messages';
export * from './bounty/messages';
export * from './daily/messages';
export * from './event/messages';
export * from './gift/messages';
export * from './referral/messages';
export * from './wheel/messages';
