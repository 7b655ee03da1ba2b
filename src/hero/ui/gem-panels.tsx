import { observer } from 'mobx-react-lite';
import { type ReactNode, useId, useState } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { GemConfig } from '@/inventory/gem/gem-table';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import { HelpTip } from '@/kit/help-tip';
import { Label } from '@/kit/label';
import { Separator } from '@/kit/separator';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { MultiCostLine, SingleCostLine } from '@/rules/ui/cost-lines';
import type { Hero } from '../hero';
import { gemAttrs, refineAttrs } from '../hero-attrs';
import { HeroService } from '../hero-service';
import { GemRefineConfig } from '../tables/gem-refine';
import { AttrDeltaList } from './attr-list';

interface PaidActionProps {
  cost: readonly Cmd[];
  help: string;
  text: string;
  outlined?: boolean;
  onClick: () => Promise<unknown>;
}

const PaidAction = observer(function PaidAction({ cost, help, text, outlined, onClick }: PaidActionProps) {
  const price = new AssetList(cost, true);
  return (
    <div className="flex items-center justify-end gap-3">
      <MultiCostLine assets={price.cost} className="me-auto" />
      <HelpTip texts={[help]} />
      <AsyncButton
        data-fast-taps="each"
        variant={outlined ? 'outline' : 'default'}
        disabled={!price.enough}
        onClick={onClick}
      >
        <SingleCostLine assets={price.cost} />
        {text}
      </AsyncButton>
    </div>
  );
});

const Limit = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <>
    <Separator>{heading}</Separator>
    <p className="text-center text-sm text-red-400">{children}</p>
  </>
);

/** Gets new attributes for the gem. The player can then replace the old ones or keep them. */
export const GemConvertPanel = observer(function GemConvertPanel({ hero }: { hero: Hero }) {
  const { t } = useTranslation();
  const [rolled, setRolled] = useState<number | null>(null);
  const texts = t.ui.hero.gem;
  const cfg = resolve(GemConfig).tryCfg(hero.gem);
  if (!cfg) return null;
  if (rolled === null)
    return (
      <>
        <Separator>{texts.convert}</Separator>
        <PaidAction
          cost={cfg.convertCost}
          help={texts.convertTips}
          text={texts.convert}
          onClick={async () => setRolled(await HeroService.gemConvert(hero))}
        />
      </>
    );
  return (
    <>
      <Separator>{texts.convert}</Separator>
      <AttrDeltaList deltas={gemAttrs(hero.gem, rolled)} columns="responsive" />
      <div className="flex justify-end gap-3">
        <AsyncButton variant="outline" onClick={() => setRolled(null)}>
          {t.ui.word.cancel}
        </AsyncButton>
        <AsyncButton
          onClick={async () => {
            if (await HeroService.gemReplace(hero)) setRolled(null);
          }}
        >
          {texts.replace}
        </AsyncButton>
      </div>
    </>
  );
});

export const GemUpgradePanel = observer(function GemUpgradePanel({ hero }: { hero: Hero }) {
  const { t } = useTranslation();
  const id = useId();
  const [lock, setLock] = useState(false);
  const texts = t.ui.hero.gem;
  const gems = resolve(GemConfig);
  const cfg = gems.tryCfg(hero.gem);
  return (
    <>
      {cfg && cfg.id < gems.maxKey ? (
        <>
          <Separator>{t.ui.word.upgrade}</Separator>
          <PaidAction
            cost={lock ? [...cfg.upgradeCost, ...cfg.lockCost] : cfg.upgradeCost}
            help={texts.upgradeTips}
            text={t.ui.word.upgrade}
            onClick={() => HeroService.gemUpgrade(hero, lock)}
          />
          {/* Without this padding, the invisible touch area around the checkbox would make the dialog scrollable. */}
          <div className="flex items-center justify-end gap-2 pb-3">
            <Checkbox id={id} checked={lock} onCheckedChange={(checked) => setLock(checked === true)} />
            <Label htmlFor={id}>{texts.lock}</Label>
          </div>
        </>
      ) : (
        <Limit heading={t.ui.word.upgrade}>{texts.upgradeLimit}</Limit>
      )}
      {/* The attributes without refining. The top of the dialog shows the total. */}
      {hero.gemRefine > 0 && <AttrDeltaList deltas={gemAttrs(hero.gem, hero.gemAttr)} columns="responsive" />}
    </>
  );
});

/** Only gems of the highest level can be refined. */
export const GemRefinePanel = observer(function GemRefinePanel({ hero }: { hero: Hero }) {
  const { t } = useTranslation();
  const { gem, gemAttr, gemRefine } = hero;
  const texts = t.ui.hero.gem;
  const refines = resolve(GemRefineConfig);
  if (gem < resolve(GemConfig).maxKey) return null;
  const deltas = refineAttrs(gemRefine, gemAttr);
  return (
    <>
      {gemAttr && gemRefine < refines.maxRefine ? (
        <>
          <Separator>{texts.refine}</Separator>
          <PaidAction
            outlined
            cost={refines.of(gemAttr, gemRefine).cost}
            help={texts.refineTips}
            text={texts.refine}
            onClick={() => HeroService.gemRefine(hero)}
          />
        </>
      ) : (
        <Limit heading={texts.refine}>{texts.refineLimit}</Limit>
      )}
      {deltas.length > 0 && <AttrDeltaList deltas={deltas} columns="responsive" />}
    </>
  );
});
