import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { GuidedBadge } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { GearService } from '@/inventory/gear/gear-service';
import { AsyncCircleButton } from '@/kit/circle-button';
import { Separator } from '@/kit/separator';
import { FeatureType, GearType, ShareType } from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { HeroSkillStrip } from '@/skills/ui/skill-strip';
import { ShareButton } from '@/social/share/share-button';
import type { AttributeSet } from '../attributes/attribute-set';
import { calcCombatPower } from '../attributes/combat-power';
import type { Hero } from '../hero';
import { HeroService } from '../hero-service';
import { lineupStore } from '../lineup/lineup-store';
import { AttrGrid } from './attr-grid';
import { HeroGearSlot, HeroGemSlot, HeroTrinketSlot } from './equipment-slots';
import { HeroPortraitCard } from './hero-portrait-card';
import { type HeroNavigation, NextHeroButton, PrevHeroButton } from './hero-switcher';

const START: readonly GearType[] = [
  GearType.helmet,
  GearType.ring,
  GearType.belt,
  GearType.armor,
  GearType.bracers,
];
const MIDDLE: readonly GearType[] = [GearType.weapon, GearType.shield];
const END: readonly GearType[] = [GearType.cloak, GearType.boots, GearType.gloves];

interface HeroEquipmentLayoutProps {
  /** The portrait in the center. */
  children: ReactNode;
  renderSlot: (slot: GearType) => ReactNode;
  /** Two more slots below the last column. */
  special: ReactNode;
}

/** Arranges ten gear slots around a portrait, for heroes and for the character. */
export function HeroEquipmentLayout({ children, renderSlot, special }: HeroEquipmentLayoutProps) {
  const slots = (list: readonly GearType[]) =>
    list.map((slot) => (
      <div key={slot} className="w-13 md:w-16">
        {renderSlot(slot)}
      </div>
    ));
  return (
    <div className="mx-auto flex w-full max-w-lg justify-between gap-3">
      <div className="flex flex-col gap-2">{slots(START)}</div>
      <div className="flex min-w-0 flex-1 flex-col items-center justify-between gap-3">
        {children}
        <div className="flex gap-4">{slots(MIDDLE)}</div>
      </div>
      <div className="flex flex-col gap-2 *:w-13 md:*:w-16">
        {slots(END)}
        {special}
      </div>
    </div>
  );
}

const grayUnless = (isActive: boolean) => (isActive ? '' : '[&_.sprite]:grayscale');

const EquipmentActionRow = observer(function EquipmentActionRow({
  hero,
  guided,
}: {
  hero: Hero;
  guided?: boolean;
}) {
  const { t } = useTranslation();
  const { equipAll, unequipAll } = t.ui.gear;
  return (
    <div className="flex flex-1 justify-center gap-2">
      <ShareButton variant="icon" target={{ refId: hero.id, type: ShareType.hero }} />
      <AsyncCircleButton
        size="sm"
        aria-label={t.enum.featureType[FeatureType.lineup].name}
        data-testid="hero-lineup-shortcut"
        packedIcon={resolve(FeatureTable).cfg(FeatureType.lineup).icon}
        className={grayUnless(lineupStore.isInLineup(hero.id))}
        onClick={() => navigateTo(ROUTES.TABS_LINEUP, { id: hero.id })}
      />
      <AsyncCircleButton
        size="sm"
        aria-label={t.ui.word.lock}
        aria-pressed={hero.locked}
        data-testid="hero-lock-toggle"
        packedIcon="icon-slot-lock"
        className={grayUnless(hero.locked)}
        onClick={() => HeroService.lock(hero, !hero.locked)}
      />
      <AsyncCircleButton
        size="sm"
        aria-label={unequipAll}
        data-testid="gear-unequip-all"
        packedIcon="icon-unequip-all"
        onClick={() => GearService.unequipAll(hero)}
      />
      <AsyncCircleButton
        size="sm"
        aria-label={equipAll}
        data-testid="gear-equip-all"
        packedIcon="icon-equip-all"
        onClick={() => GearService.equipAll(hero)}
      >
        <GuidedBadge value={guided} />
      </AsyncCircleButton>
    </div>
  );
});

interface HeroEquipmentPanelProps {
  hero: Hero;
  readonly?: boolean;
  /** Replaces the default portrait. */
  center?: ReactNode;
  /** Adds buttons for the previous and the next hero. */
  navigation?: HeroNavigation;
  /** Whether the onboarding guide highlights "equip all". */
  guided?: boolean;
}

export const HeroEquipmentPanel = observer(function HeroEquipmentPanel({
  hero,
  readonly = false,
  center,
  navigation,
  guided,
}: HeroEquipmentPanelProps) {
  return (
    <div className="flex flex-col gap-4">
      <HeroEquipmentLayout
        renderSlot={(slot) => <HeroGearSlot hero={hero} slot={slot} readonly={readonly} />}
        special={
          <>
            <div>
              <HeroTrinketSlot hero={hero} readonly={readonly} />
            </div>
            <div>
              <HeroGemSlot hero={hero} readonly={readonly} />
            </div>
          </>
        }
      >
        {center ?? (
          <HeroPortraitCard
            cfg={hero.cfg}
            layout="centered"
            level={hero.level}
            combatPower={hero.combatPower}
          />
        )}
      </HeroEquipmentLayout>
      {!readonly && (
        <div className="flex items-center">
          {navigation && <PrevHeroButton navigation={navigation} />}
          <EquipmentActionRow hero={hero} guided={guided} />
          {navigation && <NextHeroButton navigation={navigation} />}
        </div>
      )}
    </div>
  );
});

interface HeroDetailViewProps {
  hero: Hero;
  /** Required for another player's hero, because `hero.attrs` includes the signed-in player's guild buffs. */
  attrs?: AttributeSet;
}

export const HeroDetailView = observer(({ hero, attrs = hero.attrs }: HeroDetailViewProps) => (
  <div className="flex flex-col gap-4">
    <HeroEquipmentPanel
      hero={hero}
      readonly
      center={
        <HeroPortraitCard
          cfg={hero.cfg}
          layout="centered"
          level={hero.level}
          // Don't use `hero.combatPower`, which ignores `attrs`.
          combatPower={calcCombatPower(attrs)}
        />
      }
    />
    <HeroSkillStrip heroCfg={hero.cfg} level={hero.level} />
    <Separator />
    <AttrGrid attrs={attrs} />
  </div>
));
