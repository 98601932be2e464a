import type { SliderProps } from './slider';

/** The browser's own, which the keyboard moves too. */
export function Slider({ value, step, onChange, label, spoken, color }: SliderProps) {
  return (
    <input
      type="range"
      min={0}
      max={1}
      step={step}
      value={value}
      aria-label={label}
      aria-valuetext={spoken}
      onChange={(event) => onChange(Number(event.target.value))}
      style={{ flex: 1, minWidth: 0, height: 44, margin: 0, accentColor: color }}
    />
  );
}
