import { Check, ChevronDown } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { Quality } from '@/proto-enums';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';

const { common, uncommon, rare, epic, legendary } = Quality;
const CHOICES = [null, common, uncommon, rare, epic, legendary];

const QualityIcon = ({ quality }: { quality: Quality }) => (
  <Icon icon={`quality-${1000 + quality}`} className="w-5 shrink-0" />
);

const AutoSellDialog = observer(function AutoSellDialog({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { travel } = t.ui;
  function choose(quality: Quality | null) {
    dismiss(true);
    void TravelService.setAutoSellQuality(quality);
  }
  return (
    <Dialog>
      <DialogContent data-testid="travel-auto-sell">
        <DialogHeader>
          <DialogTitle>{travel.autoSellTitle}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="text-center text-primary">
          {travel.autoSellDescription}
        </DialogDescription>
        <div className="pt-1">
          {CHOICES.map((quality, index) => {
            const chosen = quality === travelStore.autoSellQuality;
            return (
              <button
                key={index}
                type="button"
                aria-pressed={chosen}
                className={mergeClassNames(
                  'flex min-h-11 w-full items-center gap-3 rounded-md px-3',
                  index > 0 && 'fading-border-top',
                  quality === null ? 'text-muted-foreground' : QualityStyle.text(quality),
                  chosen && 'bg-white/10 font-bold',
                )}
                onClick={() => choose(quality)}
              >
                {quality !== null && <QualityIcon quality={quality} />}
                {quality === null ? travel.autoSellOff : QualityStyle.getName(t, quality)}
                {chosen && <Check aria-hidden className="ms-auto size-5" />}
              </button>
            );
          })}
        </div>
      </DialogContent>
    </Dialog>
  );
});

/** Lets the player choose the highest quality of gear that is sold automatically. */
export const TravelAutoSellPanel = observer(function TravelAutoSellPanel() {
  const { travel } = useTranslation().t.ui;
  const { autoSellQuality } = travelStore;
  return (
    <Button
      size="sm"
      variant="outline"
      className={mergeClassNames(
        'h-auto min-h-9 min-w-0 shrink leading-tight whitespace-normal',
        QualityStyle.text(autoSellQuality),
      )}
      onClick={() => void openDialog(({ dismiss }) => <AutoSellDialog dismiss={dismiss} />)}
    >
      {autoSellQuality !== null && <QualityIcon quality={autoSellQuality} />}
      <HyphenatedName text={travel.autoSell} />
      <ChevronDown aria-hidden className="size-4" />
    </Button>
  );
});
