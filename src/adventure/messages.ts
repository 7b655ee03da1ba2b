export * from './map/messages';
export * from './pinned-tiles/messages';
export * from './quest/messages';
export * from './travel/messages';
