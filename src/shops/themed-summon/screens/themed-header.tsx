/*
 * Presents the season's hero at the top of the themed summon, as a dark overlay and a band with
 * the name and the portrait. Both parts observe `heroCfg` in the shared store and draw nothing
 * while it is missing, so they appear together.
 */
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { openHeroCfgDetails } from '@/hero/open-hero';
import { HeroPortraitCard } from '@/hero/ui/hero-portrait-card';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { QualityStyle } from '@/kit/quality-style';
import { themedSummonStore } from '../themed-summon-store';

/** A dark gradient behind the season's hero. It is horizontal on low screens, where the header is at the side. */
export const ThemedSummonHeaderOverlay = observer(
  () =>
    themedSummonStore.heroCfg && (
      <div
        aria-hidden
        className="absolute inset-0 bg-linear-to-b from-black/55 from-60% to-transparent low:bg-linear-to-r rtl:low:bg-linear-to-l"
      />
    ),
);

/**
 * The name belongs to the base hero and is found by `baseId`, while the details need the full
 * `id`, which also depends on the star.
 */
export const ThemedSummonHeroBand = observer(function ThemedSummonHeroBand() {
  const { t } = useTranslation();
  const { heroCfg } = themedSummonStore;
  if (!heroCfg) return null;
  return (
    <div className="flex flex-col items-center gap-2 pb-3">
      <span
        className={mergeClassNames(
          'font-display text-xl font-semibold text-outline',
          QualityStyle.text(heroCfg.quality),
        )}
      >
        {HeroRules.getName(t, heroCfg.baseId)}
      </span>
      <HeroPortraitCard cfg={heroCfg} onClick={() => openHeroCfgDetails(heroCfg.id)} />
    </div>
  );
});
