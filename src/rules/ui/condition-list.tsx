/*
 * Shows how far the player is with a condition, one line for each part that
 * `CondHelper.targetConds` returns. `ConditionList` hands the parts to `ConditionLine`, which
 * picks a component by condition type and falls back to `CondProgressLine`. That one compares the
 * value from `conditionStore` with the target. The NPC line wraps it and adds a link, while the
 * play-time line draws its own row and rerenders every second. The components that read the store
 * are MobX observers, so they follow changes of the observable values they read.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { SECOND_MS, msToDays } from '@/core/time-units';
import { useTranslation } from '@/i18n-shared';
import { formatCompactGlobal } from '@/i18n-shared/numbers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { DialogEntryContext } from '@/kit/dialog-manager';
import { CondType, TimeType } from '@/proto-enums';
import { type CondValue, conditionStore } from '../condition-store';
import { compareNumber } from '../conditions/compare';
import type { Cond } from '../conditions/cond';
import { CondHelper } from '../conditions/cond-helper';
import { getNpcNavigation } from '../npc-navigation';
import { metClass } from './met-class';

interface CondListProps {
  cond?: Cond | null;
  /** Shows the condition as met without checking it. */
  achieved?: boolean;
  className?: string;
  /** Hides the progress. */
  hideValue?: boolean;
  /** Shows a link that lets the player walk to the NPC in the condition. */
  showGoto?: boolean;
  /** Counters to use instead of the server's, such as the enemies defeated since a quest began. */
  values?: readonly CondValue[];
}
/**
 * A line shows exactly one condition, so unlike in the list, `cond` can't be missing here.
 */
type LineProps = Omit<CondListProps, 'cond'> & { cond: Cond };

/**
 * Formats both the current value and the target, so that the two stay comparable. Joined days are
 * held in milliseconds: a target of one day gives 1 + 1 and reads "2".
 */
export function formatCondValue({ type, timeType }: Cond, value: number) {
  if (type === CondType.vipExp) return String(value);
  // Texts count the day of joining as day 1, conditions as day 0.
  if (type === CondType.time && timeType === TimeType.startOfJoinedDay) return String(msToDays(value) + 1);
  return formatCompactGlobal(value);
}

interface RowProps {
  cond: Cond;
  className?: string;
  progress?: { text: string; met: boolean };
  children?: ReactNode;
}

function Row({ cond, className, progress, children }: RowProps) {
  const { t } = useTranslation();
  return (
    <div className={mergeClassNames('flex flex-wrap items-center gap-x-1 text-sm', className)}>
      <span>{CondHelper.getName(t, cond)}</span>
      {progress && <span className={metClass(progress.met)}>({progress.text})</span>}
      {children}
    </div>
  );
}

const CondProgressLine = observer(function CondProgressLine({
  cond,
  achieved,
  className,
  hideValue,
  values,
  children,
}: LineProps & { children?: ReactNode }) {
  const target = cond.target ?? 0;
  // An achieved condition takes the target as its value without asking the store, so it shows full
  // progress such as 10/10. Otherwise negative values count as 0, in the comparison as well as in
  // the text.
  const current = achieved ? target : Math.max(conditionStore.getValue(cond, values), 0);
  const met = achieved || compareNumber(current, cond.op, target);
  // Don't show more than the target: "10/10", not "12/10".
  const value = met ? Math.min(current, target) : current;
  // Unmet values aren't capped: '<= 10' with 12 reads 12/10, which shows why the condition fails.
  // A met value below the target stays as it is, so '<= 10' with 3 reads 3/10.
  const text = `${formatCondValue(cond, value)}/${formatCondValue(cond, target)}`;
  return (
    <Row cond={cond} className={className} progress={hideValue ? undefined : { text, met }}>
      {children}
    </Row>
  );
});

/**
 * The link is shown by default: callers must pass `showGoto={false}` to remove it. It also
 * disappears once the condition counts as achieved or if the navigation can't reach the NPC.
 */
const CondNpcGotoLine = observer(function CondNpcGotoLine({ showGoto = true, ...props }: LineProps) {
  const { t } = useTranslation();
  const entry = useContext(DialogEntryContext);
  const npcId = props.cond.cfgId ?? 0;
  const reachable = showGoto && !props.achieved && getNpcNavigation().canWalkTo(npcId);
  return (
    <CondProgressLine {...props}>
      {reachable && (
        <Button
          variant="link"
          size="xs"
          onClick={(event) => {
            // Keeps the click from also reaching click handlers of the elements around the link.
            event.stopPropagation();
            // Closes the dialog that contains this line before the walk starts. Outside a dialog
            // there is no entry, and only the walk happens.
            entry?.dismiss();
            void getNpcNavigation().goTo(npcId);
          }}
        >
          {t.ui.word.goto}
        </Button>
      )}
    </CondProgressLine>
  );
});

const CondPlayTimeLine = observer(function CondPlayTimeLine({
  cond,
  achieved,
  className,
  hideValue,
  values,
}: LineProps) {
  const { t } = useTranslation();
  // The count itself is never read. Changing it forces a render, which reads the play time again.
  const [, tick] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => tick((count) => count + 1), SECOND_MS);
    // Without this, the interval would go on after the line is removed.
    return () => clearInterval(timer);
  }, []);
  const target = cond.target ?? 0;
  // Here the target is only a lower limit for an achieved condition, unlike in `CondProgressLine`:
  // with the target 60, a value of 40 is raised to 60, but 90 stays 90. The row shows this
  // duration alone, without the target.
  const value = Math.max(conditionStore.getValue(cond, values), achieved ? target : 0);
  const met = achieved || compareNumber(value, cond.op, target);
  const progress = hideValue ? undefined : { text: TimeFormat.formatDuration(t, value), met };
  return <Row cond={cond} className={className} progress={progress} />;
});

/**
 * Condition types without an entry use `CondProgressLine`. Each component listed here must accept
 * the same props, because `ConditionLine` passes them on unchanged.
 */
const LINES: { readonly [type in CondType]?: typeof CondNpcGotoLine } = {
  [CondType.killNpc]: CondNpcGotoLine,
  [CondType.interact]: CondNpcGotoLine,
  [CondType.playTime]: CondPlayTimeLine,
};

export function ConditionLine(props: LineProps) {
  // A condition without a type finds no entry either and gets the default line.
  const Line = LINES[props.cond.type!] ?? CondProgressLine;
  return <Line {...props} />;
}

/**
 * Shows the parts of a condition that players can work towards, one per line, such as "Reach level 30". Not for
 * `condOr`: players would think that they must meet all parts.
 */
export function ConditionList({ cond, className, ...props }: CondListProps) {
  const conds = CondHelper.targetConds(cond);
  // Without parts, nothing is rendered. A single part gets `className` itself, because it has no
  // wrapper. With several parts, the class goes to the wrapper instead and not to the lines.
  if (conds.length < 2)
    return conds[0] ? <ConditionLine cond={conds[0]} className={className} {...props} /> : null;
  return (
    <div className={mergeClassNames('flex flex-col gap-1 text-sm', className)}>
      {conds.map((part, index) => (
        <ConditionLine key={index} cond={part} {...props} />
      ))}
    </div>
  );
}
