/*
 * Renders one entry of the battle log as a line of translated text. The translation functions
 * receive React elements as arguments, so each language can place the names, links and amounts
 * where its grammar needs them. Skills and buffs become inline links with a popover, while
 * fighters are plain names colored by party.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';
import { pressProps } from '@/kit/press-props';
import { BattleParty } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import { SkillText } from '@/skills/skill-text';
import { SkillRow } from '@/skills/ui/skill-row';
import type { BattleLogEntry, LogRoleRef } from './battle-log';
import { buffNote } from './buff-note';

const BattleLogRoleName = ({ role: { id, name, party } }: { role: LogRoleRef }) => (
  <>
    <span className={party === BattleParty.ATK ? 'text-amber-400' : 'text-emerald-400'}>{name}</span>
    <span className="text-muted-foreground">[{id}]</span>
  </>
);

/**
 * Does nothing on purpose: the `PopoverTrigger` around the span opens the popover, and
 * `pressProps` only needs some handler.
 */
const handledByPopover = () => {};

/** A `span`, because a button can't wrap with the text around it. */
const InlineTrigger = ({ className, children }: { className: string; children: ReactNode }) => (
  <PopoverTrigger asChild>
    <span {...pressProps(handledByPopover)} className={className}>
      {children}
    </span>
  </PopoverTrigger>
);

function BattleLogSkillLink({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  return (
    <Popover>
      <InlineTrigger className="underline decoration-dotted underline-offset-4">
        {SkillText.getName(t, cfgId)}
      </InlineTrigger>
      <PanelPopoverContent align="start">
        <SkillRow cfgId={cfgId} />
      </PanelPopoverContent>
    </Popover>
  );
}

/**
 * Relies on the log writer, which creates `addBuff` entries only for ids that `tryFindBuff` knows.
 */
function BattleLogBuffLink({ effectCfgId }: { effectCfgId: number }) {
  const { t } = useTranslation();
  const { type } = resolve(SkillService).findBuff(effectCfgId);
  return (
    <Popover>
      <InlineTrigger className="text-primary hover:underline">{t.cfg.buff[type].name}</InlineTrigger>
      <PanelPopoverContent align="start">{buffNote(t, effectCfgId)}</PanelPopoverContent>
    </Popover>
  );
}

/**
 * Keyed by entry type. `addBuff` is absent because its line has no amount and returns before the
 * lookup.
 */
const AMOUNT_COLORS = {
  damage: 'text-red-400',
  heal: 'text-green-400',
  decHealth: 'text-red-400',
  energy: 'text-amber-400',
};

export function BattleLogEntryLine({ entry }: { entry: BattleLogEntry }) {
  const { log } = useTranslation().t.ui.battle;
  const { type } = entry;
  const target = <BattleLogRoleName role={entry.target} />;
  // Falsy unless the entry has both an actor and a skill. The `in` check comes first because
  // `decHealth` and `energy` entries don't declare these fields.
  const cast = 'actor' in entry &&
    entry.actor &&
    entry.skill && {
      actor: <BattleLogRoleName role={entry.actor} />,
      skill: <BattleLogSkillLink {...entry.skill} />,
    };
  const renderText = () => {
    if (type === 'addBuff') {
      const buff = <BattleLogBuffLink {...entry.buff} />;
      return cast ? log.castBuff({ ...cast, target, buff }) : log.addBuff({ target, buff });
    }
    // The sign is dropped because the wording expresses it: an energy change of -20 shows 20 in
    // the `loseEnergy` text.
    const value = (
      <b className={mergeClassNames('tabular-nums', AMOUNT_COLORS[type])}>{Math.abs(entry.value)}</b>
    );
    // The writer creates no entry for a change of 0, so a value that isn't positive is a loss.
    if (type === 'energy') return log[entry.value > 0 ? 'gainEnergy' : 'loseEnergy']({ target, value });
    // Spreading a falsy `cast` adds nothing, so `decHealth` passes only the target and the value.
    return log[type]({ ...cast, target, value });
  };
  return (
    <p className="border-b border-white/10 py-1.5 text-sm leading-5">
      <span className="text-muted-foreground">{log.round(entry.round)}</span> {renderText()}
    </p>
  );
}
