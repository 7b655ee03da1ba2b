export { AudioService, joinSound, playSound } from './audio-service';
export { SOUND_TABLE, SoundId } from './sound-table';
