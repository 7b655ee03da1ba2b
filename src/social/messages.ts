export * from './chat/messages';
export * from './contact/messages';
export * from './mail/messages';
export * from './report/messages';
export * from './share/messages';
