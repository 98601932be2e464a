import { TextField } from '@/components/shared/TextField';
import { readNumber } from '@/rules/rpg/setUp';

interface NumberFieldProps {
  label: string;
  /** Stands in the empty field, and the label above it then. */
  placeholder?: string;
  value: number | undefined;
  onChange: (value: number) => void;
  least?: number;
  isWhole?: boolean;
  disabled: boolean;
}

/** Shows the number that is kept; what is none changes nothing. */
export function NumberField({
  label,
  placeholder,
  value,
  onChange,
  least,
  isWhole = true,
  disabled,
}: NumberFieldProps) {
  return (
    <TextField
      label={label}
      placeholder={placeholder}
      value={value === undefined ? '' : String(value)}
      keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
      editable={!disabled}
      onChangeText={(text) => {
        const number = readNumber(text, { least, isWhole });
        if (number !== undefined) onChange(number);
      }}
    />
  );
}
