/*
 * Draws a fighter's card during a battle, with the buffs, portrait, badge or stars and bars in one
 * element and the effects in a second one beside it. The outer component connects both elements to
 * the role, so that battle code can move them, and handles presses. The body and the glow are
 * observers, which render again by themselves when the role or the turn changes. Display options
 * pass through the outer component untouched, and the body fills in their defaults.
 */
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { HeroBaseRules } from '@/hero/tables/hero-base';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { pressProps } from '@/kit/press-props';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { StarRow } from '@/kit/tiles';
import { battleStore } from '../battle-store';
import type { BattleRole } from '../model/battle-role';
import { VfxLayer } from '../vfx/vfx-layer';
import { BattleRoleBuffs } from './battle-role-buffs';
import { HealthEnergyBars } from './health-energy-bars';
import { HitFlash } from './hit-flash';
import { openBattleRoleDetails } from './role-details';
import { BattleRoleVisuals } from './role-visuals';
import { useBindCard } from './use-bind-card';

interface BattleRoleCardProps {
  role: BattleRole;
  bars?: 'full' | 'health';
  /**
   * Has no effect on characters, whose cards can't be pressed in either case.
   */
  interactive?: boolean;
  /**
   * Gets the pressed card element as well as the role.
   */
  onClick?(role: BattleRole, card: Element): void;
  /**
   * If this is false, a character falls through to the star row, so hiding both needs `showStars`
   * to be false too.
   */
  showCharacterBadge?: boolean;
  showStars?: boolean;
  className?: string;
  barsClassName?: string;
}

export function BattleRoleCard({
  role,
  interactive = true,
  onClick = openBattleRoleDetails,
  className,
  ...look
}: BattleRoleCardProps) {
  // The mover is created once per mounted card, so its ref callbacks stay the same and React
  // doesn't detach and attach the elements on each render.
  const card = useBindCard(role);
  const { t } = useTranslation();
  // Without a press handler, the hidden name is left out too, because it serves as the label of
  // the pressable card.
  const tappable = interactive && !role.isCharacter;
  // The effect layer is a sibling of the body, not a child. Inside the body it would inherit the
  // body's rotation.
  return (
    <div
      className={mergeClassNames('battle-card', className)}
      data-testid="battle-role-card"
      {...pressProps(tappable ? ({ currentTarget }) => onClick(role, currentTarget) : undefined)}
    >
      {tappable && (
        <ScreenReaderText>{HeroRules.getName(t, HeroBaseRules.toBaseId(role.cfgId))}</ScreenReaderText>
      )}
      <div ref={card.setBody} className="relative">
        <BattleRoleBody role={role} {...look} />
      </div>
      <div ref={card.setLayer} aria-hidden className="battle-vfx-layer force-ltr">
        <VfxLayer layer={role.anim} />
      </div>
    </div>
  );
}

type BodyProps = Pick<
  BattleRoleCardProps,
  'role' | 'bars' | 'showCharacterBadge' | 'showStars' | 'barsClassName'
>;

/** Scaling the portrait moves its upper edge. These styles keep the buffs directly above it. */
const buffsPlace = (scale: number) =>
  // In CSS, these percentages refer to the width, which is also the height of the square portrait.
  scale > 1
    ? { paddingBottom: `${(scale - 1) * 100}%` }
    : { paddingTop: `${(1 - scale) * 100}%`, marginBottom: `${(scale - 1) * 100}%` };

const BattleRoleBody = observer(function BattleRoleBody({
  role,
  bars = 'full',
  showCharacterBadge = true,
  showStars = true,
  barsClassName,
}: BodyProps) {
  // The portrait is scaled with a CSS transform, which leaves the layout alone, so the buffs need
  // the same number. At 0.5 they get 50% padding above and a margin of -50% below: they move down
  // by half the card's width while the total height stays the same.
  const scale = BattleRoleVisuals.battleScale(role);
  return (
    <div className={role.isDefeated ? 'grayscale' : undefined}>
      <div style={buffsPlace(scale)}>
        <BattleRoleBuffs role={role} />
      </div>
      <div className="relative aspect-square">
        <ActingGlow role={role} />
        <div
          className="battle-portrait"
          style={{ transform: scale === 1 ? undefined : `scale(${scale})` }}
          data-side={role.top ? 'top' : 'bottom'}
        >
          <Icon
            icon={BattleRoleVisuals.roleIcon(role)}
            className={role.flip ? '-scale-x-100 rtl:scale-x-100' : undefined}
          />
          <HitFlash role={role} />
        </div>
        <div className="absolute inset-x-0 -bottom-1 z-1 flex justify-center">
          {role.isCharacter && showCharacterBadge ? (
            <Icon icon="tab-character" className="w-1/4" />
          ) : (
            showStars && <StarRow star={role.cfgId % 100} className="w-full" />
          )}
        </div>
      </div>
      <HealthEnergyBars
        level={role.level}
        healthRatio={role.health / role.maxHealth}
        energyRatio={role.energy / role.maxEnergy}
        mode={bars}
        className={barsClassName}
      />
    </div>
  );
});

/** A separate observer, so that a new turn doesn't render all cards again. */
const ActingGlow = observer(function ActingGlow({ role }: { role: BattleRole }) {
  // Only this small component reads the highlighted id, so the comparison runs again per card
  // without touching the body.
  return battleStore.highlightRoleId === role.id ? <span className="battle-acting" /> : null;
});

/** Takes up the same space as a fighter's card. */
export const EmptyRoleSlot = () => (
  <div aria-hidden className="invisible">
    <div className="battle-buffs" />
    <div className="aspect-square" />
    <div className="battle-bars">
      <span className="battle-level">0</span>
    </div>
  </div>
);
