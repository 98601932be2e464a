import type { Icon } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { AppText } from './AppText';
import { PressableScale } from './PressableScale';
import { Row, Rows } from './Row';

/** What a tile takes of the screen's width, times the size of the type, once that is enlarged. */
const LARGE_TILE = 100;

type Value = string | number | boolean | undefined;

export interface Choice<V extends Value> {
  value: V;
  label: string;
  icon?: Icon;
  /** In place of an icon, in tiles, cards and rows. */
  picture?: ReactNode;
  /** Under the label, but for chips. */
  caption?: string;
  /** Short words beside the label of cards and rows. */
  badges?: readonly string[];
  /** Further content of a card or row, without controls of its own. */
  details?: ReactNode;
  /** What can be set about it, below its card. */
  settings?: ReactNode;
  disabled?: boolean;
}

interface CommonProps<V extends Value> {
  /** What is chosen here, for screen readers. */
  label: string;
  choices: readonly Choice<V>[];
  /**
   * Tiles share a line, or as many as `columns` asks for. Cards and rows stand below one another; rows lie on one card
   * together.
   */
  look?: 'chips' | 'tiles' | 'cards' | 'rows';
  columns?: number;
  /** Chips and tiles go on sideways instead of in further lines. */
  scrolls?: boolean;
  disabled?: boolean;
}

interface One<V> {
  value: V | null | undefined;
  onChange: (value: V) => unknown;
  isOptional?: false;
  values?: undefined;
}

/** A second press takes the choice back. */
interface OneOrNone<V> {
  value: V | null | undefined;
  onChange: (value: V | undefined) => unknown;
  isOptional: true;
  values?: undefined;
}

interface Many<V> {
  values: readonly V[];
  onChange: (values: V[]) => unknown;
  isOptional?: undefined;
  value?: undefined;
}

/** One of several, or some of them. */
export function Choices<V extends Value>(props: CommonProps<V> & (One<V> | OneOrNone<V> | Many<V>)) {
  const { label, choices, look = 'chips', columns = choices.length, scrolls = false, values } = props;
  const { fontScale } = useWindowDimensions();
  const { width } = useFrameSize();
  const mostColumns = fontScale > 1 ? Math.max(1, Math.floor(width / (LARGE_TILE * fontScale))) : Infinity;
  const isChosen = (value: V) => (values ? values.includes(value) : value === props.value);
  // The keyboard reaches the group at what is chosen, and goes on with the arrows.
  const entry = Math.max(
    0,
    choices.findIndex(({ value }) => isChosen(value)),
  );

  function press(value: V): void {
    if (props.values) {
      const others = props.values.filter((other) => other !== value);
      props.onChange(isChosen(value) ? others : [...others, value]);
    } else if (props.isOptional) props.onChange(isChosen(value) ? undefined : value);
    else props.onChange(value);
  }

  const Item = ITEMS[look];
  const items = choices.map((choice, index) => (
    <Item
      key={String(choice.value)}
      choice={choice}
      isChosen={isChosen(choice.value)}
      control={values ? 'checkbox' : 'radio'}
      tabIndex={values || index === entry ? 0 : -1}
      disabled={props.disabled || choice.disabled}
      columns={scrolls ? undefined : Math.min(columns, mostColumns)}
      onPress={() => press(choice.value)}
    />
  ));

  const group = { role: values ? 'group' : 'radiogroup', 'aria-label': label } as const;
  return scrolls ? (
    <ScrollView
      horizontal
      {...group}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={[styles.line, styles.sides]}
    >
      {items}
    </ScrollView>
  ) : (
    <View {...group} style={look === 'cards' ? styles.column : look === 'rows' ? undefined : styles.lines}>
      {look === 'rows' ? <Rows>{items}</Rows> : items}
    </View>
  );
}

interface ItemProps {
  choice: Choice<Value>;
  isChosen: boolean;
  control: 'radio' | 'checkbox';
  tabIndex: 0 | -1;
  disabled?: boolean;
  /** Missing where the line goes on sideways. */
  columns?: number;
  onPress: () => void;
}

function Chip({
  choice: { label, icon: ChipIcon },
  isChosen,
  control,
  columns: _columns,
  ...props
}: ItemProps) {
  const { palette, nuvel, ui } = useTheme().colors;
  const color = isChosen ? palette.primary.contrast : ui.text.secondary;
  return (
    <PressableScale
      {...props}
      role={control}
      aria-checked={isChosen}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      style={[
        styles.chip,
        { backgroundColor: isChosen ? palette.primary.main : nuvel.lavender },
        props.disabled && styles.disabled,
      ]}
    >
      {ChipIcon ? <ChipIcon size={IconSizes.xs} color={color} /> : null}
      <AppText preset="bodySmallMedium" style={[styles.shrinking, { color }]}>
        {label}
      </AppText>
    </PressableScale>
  );
}

function Tile({ choice, isChosen, control, columns, ...props }: ItemProps) {
  const { palette, ui } = useTheme().colors;
  const frame = useFrame(isChosen);
  const { icon: TileIcon, picture, label, caption } = choice;
  const share = 100 / (columns ?? 1);
  return (
    <PressableScale
      {...props}
      role={control}
      aria-checked={isChosen}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      style={[
        styles.tile,
        frame,
        // A last line of fewer tiles keeps their width; the gaps take what is left.
        columns ? { flexGrow: 1, flexBasis: `${share - 4}%`, maxWidth: `${share - 1}%` } : styles.strip,
        props.disabled && styles.disabled,
      ]}
    >
      {picture ?? (TileIcon ? <TileIcon size={IconSizes.lg} color={palette.primary.text} /> : null)}
      <AppText
        preset={isChosen ? 'bodySmallBold' : 'bodySmallMedium'}
        style={[styles.centred, { color: isChosen ? palette.primary.text : ui.text.primary }]}
      >
        {label}
      </AppText>
      {caption ? (
        <AppText preset="caption" color="secondary" style={styles.centred}>
          {caption}
        </AppText>
      ) : null}
    </PressableScale>
  );
}

function Line({ choice, isChosen, columns: _columns, ...props }: ItemProps) {
  const { value: _value, label, details, settings: _settings, ...texts } = choice;
  return (
    <Row {...texts} {...props} title={label} isOn={isChosen}>
      {details}
    </Row>
  );
}

/** A single card, for a group whose cards differ in more than their content. */
export function CardChoice(props: ItemProps) {
  const { card } = useTheme().colors.ui.background;
  const { settings } = props.choice;
  return (
    <View
      style={[
        styles.card,
        useFrame(props.isChosen),
        // Its own chips and buttons wouldn't stand out from the colour of what is chosen.
        !!settings && { backgroundColor: card },
        props.disabled && styles.disabled,
      ]}
    >
      <Line {...props} />
      {settings}
    </View>
  );
}

const ITEMS = { chips: Chip, tiles: Tile, cards: CardChoice, rows: Line };

function useFrame(isChosen: boolean) {
  const { palette, nuvel, ui } = useTheme().colors;
  return isChosen
    ? { backgroundColor: nuvel.lavender, borderColor: palette.primary.main }
    : { backgroundColor: ui.background.card, borderColor: ui.border };
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  line: { flexDirection: 'row', gap: SPACING.sm },
  sides: { paddingHorizontal: SPACING.md, paddingVertical: SPACING.sm },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  column: { gap: SPACING.sm },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    maxWidth: '100%',
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
  shrinking: { flexShrink: 1, minWidth: 0 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
    padding: SPACING.sm,
    borderWidth: 1.5,
    borderRadius: BORDER_RADIUS.md,
  },
  centred: { textAlign: 'center' },
  card: { borderWidth: 1.5, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  disabled: { opacity: 0.5 },
});
