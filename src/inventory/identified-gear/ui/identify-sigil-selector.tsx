/*
 * Draws a row of toggle buttons, one for identifying without sigils and one for each sigil tier
 * that belongs to the gear's tier. The component keeps no state: the parent passes the current
 * choice and gets the whole new option through onChange, so minimum quality and sigil count change
 * together.
 */
import { toPlainText, useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { QualityStyle } from '@/kit/quality-style';
import type { GearCfg } from '../../gear/tables/gear-config';
import { sigilTiers } from '../identify-sigils';
import type { SigilChoice } from './identify-preview';

const RANDOM: SigilChoice = { minQuality: null, sigilCount: 0 };

interface IdentifySigilSelectorProps {
  cfg: GearCfg;
  choice: SigilChoice;
  onChange: (choice: SigilChoice) => void;
}

/** Sigils are items that guarantee a minimum gear quality. */
export function IdentifySigilSelector({ cfg, choice, onChange }: IdentifySigilSelectorProps) {
  const { t } = useTranslation();
  const { label, none, tier } = t.ui.gear.identifySigil;
  // Each tier's sigilCost becomes the sigilCount that SigilChoice uses. The counts also serve as
  // React keys, so they must differ between the tiers, and none of them may be the 0 of the random
  // option.
  const options = [
    RANDOM,
    ...sigilTiers(cfg.tier).map(({ minQuality, sigilCost }) => ({ minQuality, sigilCount: sigilCost })),
  ];
  return (
    <div className="flex flex-wrap items-center gap-2">
      {/* The row wraps only if the longest word doesn't fit beside the buttons. */}
      <span className="w-min grow text-sm">{label}</span>
      <div className="flex gap-1">
        {options.map((option) => {
          const { minQuality, sigilCount } = option;
          // Compared by quality and not by object, because the tier options are built anew on each
          // render and would never be identical to a choice stored earlier.
          const chosen = minQuality === choice.minQuality;
          return (
            <Button
              key={sigilCount}
              variant="ghost"
              size="icon"
              aria-pressed={chosen}
              aria-label={
                minQuality === null
                  ? none
                  : toPlainText(tier(QualityStyle.getName(t, minQuality), sigilCount))
              }
              className={mergeClassNames('relative size-11', chosen && 'ring-2 ring-gold')}
              onClick={() => onChange(option)}
            >
              <Icon icon={`quality-${minQuality === null ? 1100 : 1000 + minQuality}`} className="w-8" />
              {sigilCount > 0 && (
                <span className="absolute end-0.5 bottom-0 text-xs font-medium text-white text-outline">
                  {sigilCount}
                </span>
              )}
            </Button>
          );
        })}
      </div>
    </div>
  );
}
