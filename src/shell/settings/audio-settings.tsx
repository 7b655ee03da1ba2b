/*
 * Shows one row per volume, each with a mute button and a slider from 0 to 10. Both controls write
 * to the local config, and the row redraws from the value stored there, so button, slider and
 * number agree.
 */
import { Music, Volume2 } from 'lucide-react';
import { DEFAULT_LOCAL_CONFIG, type VolumeConfig, useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { Slider } from '@/kit/slider';

/**
 * The rows appear in this order.
 */
const KEYS: (keyof VolumeConfig)[] = ['bgmGame', 'effectGame', 'bgmBattle', 'effectBattle'];
/**
 * One level serves all four rows when they are unmuted, including the effects and the battle
 * volumes.
 */
const UNMUTED = DEFAULT_LOCAL_CONFIG.volume.bgmGame;

export function useResetVolumes() {
  const { setConfig } = useConfig();
  return () => setConfig({ volume: DEFAULT_LOCAL_CONFIG.volume });
}

const CrossOut = () => (
  <span className="absolute top-1/2 left-1/2 h-7 w-0.5 -translate-1/2 -rotate-45 rounded-full bg-danger" />
);

function AudioVolumeRow({ volumeKey }: { volumeKey: keyof VolumeConfig }) {
  const { audio } = useTranslation().t.ui.settings;
  const { config, setConfig } = useConfig();
  const volume = config.volume[volumeKey];
  // Passes only the changed key and relies on `setConfig` to keep the other volumes.
  const setVolume = (next: number) => setConfig({ volume: { [volumeKey]: next } });
  const Sign = volumeKey.startsWith('bgm') ? Music : Volume2;
  // The mute button doesn't remember the level: a volume of 7 goes to 0 on the first tap and to
  // `UNMUTED` on the second. The slider works with arrays, so the single volume is wrapped and
  // unwrapped.
  return (
    <div className="flex flex-col">
      <span className="text-sm">{audio[volumeKey]}</span>
      <div className="flex items-center gap-2">
        <Button
          variant="ghost"
          size="icon"
          aria-label={audio[volumeKey]}
          aria-pressed={volume > 0}
          onClick={() => setVolume(volume ? 0 : UNMUTED)}
        >
          <Sign aria-hidden className="size-5" />
          {!volume && <CrossOut />}
        </Button>
        <Slider
          aria-label={audio[volumeKey]}
          min={0}
          max={10}
          step={1}
          value={[volume]}
          onValueChange={([next]) => setVolume(next!)}
        />
        <span className="w-6 shrink-0 text-end text-sm tabular-nums">{volume}</span>
      </div>
    </div>
  );
}

export const AudioSettings = () => KEYS.map((key) => <AudioVolumeRow key={key} volumeKey={key} />);
