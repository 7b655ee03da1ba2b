import { Howler } from 'howler';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { DEFAULT_LOCAL_CONFIG } from '@/core/local-config';
import { SoundPlayer } from './sound-player';
import { SoundId } from './sound-table';

/** Replaces all sounds with fakes that log the calls of their methods. */
function setup() {
  const made = new Map<string, { volume: number; playing: boolean; log: string[] }>();
  const player = new SoundPlayer(DEFAULT_LOCAL_CONFIG.volume, ({ key }, volume) => {
    const state = { volume, playing: false, log: [] as string[] };
    made.set(key, state);
    const act = (name: string, playing: boolean) => () => {
      state.log.push(name);
      state.playing = playing;
      return 0;
    };
    return {
      play: act('play', true),
      pause: act('pause', false),
      stop: act('stop', false),
      playing: () => state.playing,
      volume: (value: number) => (state.volume = value),
    } as never;
  });
  const setVolume = (volume: Partial<typeof DEFAULT_LOCAL_CONFIG.volume>) =>
    player.setConfig({ ...DEFAULT_LOCAL_CONFIG.volume, ...volume });
  return { player, made, setVolume };
}

describe('SoundPlayer', () => {
  it('ignores unknown sounds', () => {
    const { player, made } = setup();
    player.play('skill/51.mp3');
    player.resumeCurrentMusic();
    expect(made.size).toBe(0);
  });

  it("doesn't load sounds at volume 0", () => {
    const { player, made, setVolume } = setup();
    setVolume({ effectGame: 0, bgmGame: 0 });
    player.play(SoundId.effToast);
    expect(made.size).toBe(0);
    setVolume({ effectGame: 5, bgmGame: 0 });
    player.play(SoundId.effToast);
    player.play(SoundId.effToast);
    expect(made.get(SoundId.effToast)).toMatchObject({ volume: 0.5, log: ['stop', 'play', 'stop', 'play'] });
  });

  it('resumes music after other music has interrupted it', () => {
    const { player, made } = setup();
    player.play(SoundId.bgmGame);
    player.play(SoundId.bgmGame);
    player.play(SoundId.bgmBattle, true);
    player.play(SoundId.bgmGame);
    expect(made.get(SoundId.bgmGame)!.log).toEqual(['play', 'pause', 'play']);
    expect(made.get(SoundId.bgmBattle)!.log).toEqual(['stop', 'play', 'pause']);
  });

  it('pauses muted music and resumes it at the new volume', () => {
    const { player, made, setVolume } = setup();
    player.play(SoundId.bgmGame);
    setVolume({ bgmGame: 0 });
    player.resumeCurrentMusic();
    expect(made.get(SoundId.bgmGame)!.log).toEqual(['play', 'pause']);
    setVolume({ bgmGame: 3 });
    expect(made.get(SoundId.bgmGame)).toMatchObject({ volume: 0.3, log: ['play', 'pause', 'play'] });
  });

  it('resumes the audio after a tap if the device has suspended it, but not if Howler has', () => {
    const page = new EventTarget();
    vi.stubGlobal('document', page);
    const resume = vi.fn(() => Promise.resolve());
    const before = { ...Howler };
    onTestFinished(() => {
      vi.unstubAllGlobals();
      Object.assign(Howler, before);
    });
    setup();
    for (const state of ['suspended', 'running']) {
      Object.assign(Howler, { ctx: { state: 'suspended', resume }, state });
      page.dispatchEvent(new Event('click'));
    }
    expect(resume).toHaveBeenCalledOnce();
  });
});
