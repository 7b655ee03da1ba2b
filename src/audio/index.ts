export { AudioService, playSoundUnlessPlaying, playSound } from './audio-service';
export { SOUND_TABLE, SoundId } from './sound-table';
