/*
 * Building blocks for settings forms: a grid, a row that ties a label to its control, and two
 * ready-made rows, for a switch and for a percentage. They hold no state: the caller passes the
 * current value and stores the new one in `onChange`.
 */
import { type ReactNode, useId } from 'react';
import { SETTINGS_CONTROL_CLASS, SETTINGS_GRID_CLASS, SETTINGS_LABEL_CLASS } from '@/kit/panel-styles';
import { Slider } from '@/kit/slider';
import { Switch } from '@/kit/switch';

export const SettingsGrid = ({ children }: { children: ReactNode }) => (
  <div className={SETTINGS_GRID_CLASS}>{children}</div>
);

interface SettingRowProps {
  label: string;
  /** Renders the control. `labelId` is for its `aria-labelledby`. */
  children(labelId: string): ReactNode;
}

/**
 * Returns a fragment, so the label and the control are both direct children of the `SettingsGrid`
 * element. A wrapper element here would take them out of that grid.
 */
export function SettingRow({ label, children }: SettingRowProps) {
  // `useId` gives each row its own id, so several rows on one page can't share a label by mistake.
  const id = useId();
  return (
    <>
      <span id={id} className={SETTINGS_LABEL_CLASS}>
        {label}
      </span>
      {children(id)}
    </>
  );
}

interface SwitchSettingProps {
  label: string;
  on: boolean;
  onChange(on: boolean): void;
}

export const SwitchSetting = ({ label, on, onChange }: SwitchSettingProps) => (
  <SettingRow label={label}>
    {(labelId) => (
      <Switch
        aria-labelledby={labelId}
        checked={on}
        onCheckedChange={onChange}
        className={SETTINGS_CONTROL_CLASS}
      />
    )}
  </SettingRow>
);

interface PercentSettingProps {
  label: string;
  value: number;
  min: number;
  max: number;
  onChange(value: number): void;
}

/**
 * The slider works with a list of values, so one number is wrapped and unwrapped: 40 goes in as
 * `[40]`, and a move to `[45]` calls `onChange(45)`.
 */
export const PercentSetting = ({ label, value, onChange, ...range }: PercentSettingProps) => (
  <SettingRow label={label}>
    {(labelId) => (
      <div className="flex min-w-36 items-center gap-3">
        <Slider
          aria-labelledby={labelId}
          {...range}
          step={5}
          value={[value]}
          onValueChange={([next]) => onChange(next!)}
        />
        <span className="w-11 shrink-0 text-end text-sm tabular-nums">{value}%</span>
      </div>
    )}
  </SettingRow>
);
