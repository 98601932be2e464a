import {
  BottomSheetFlatList,
  BottomSheetFooter,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type FunctionComponent,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, Text, View, type FlatListProps, type TextProps } from 'react-native';
import {
  ReducedMotionConfig,
  ReduceMotion,
  useReducedMotion as useMotionAtStart,
} from 'react-native-reanimated';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsScreenSeen } from '@/hooks/ui/screenSeen';
import { useBackButton } from '@/platform/backButton';
import { useReducedMotion } from '@/platform/motion';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useThemedStyles, type Theme } from '@/theme';

import { OverlayHandle, OverlayHeader } from './overlayParts';
import { PressableScale } from './PressableScale';
import { SheetBackdrop, SheetLayer, SheetSurface, usePart } from './sheetParts';

const DEFAULT_SNAP_POINTS = ['50%', '90%'];
/** For so long the platform may tell again that a sheet has gone. */
const TOLD_AGAIN_MS = 200;

export interface AppBottomSheetProps<Item = never> {
  isVisible: boolean;
  /** Called once when the user closes the sheet, however they do it; the owner then sets `isVisible` to false. */
  onClose: () => void;
  /** Resting heights, as shares of the screen's. */
  snapPoints?: string[];
  /** Whether the sheet also rests at the height of its content. */
  enableDynamicSizing?: boolean;
  title?: string;
  /** For a title in another language than the app's. */
  titleProps?: TextProps;
  subtitle?: string;
  showCloseButton?: boolean;
  /** Label of a text button under the content that closes the sheet. */
  closeButtonText?: string;
  /** Before the title. */
  icon?: ReactNode;
  children?: ReactNode;
  /** Stays at the sheet's bottom edge while the content scrolls. */
  footerComponent?: ReactNode;
  /** Makes the content a list, in place of `children`. */
  flatListProps?: FlatListProps<Item>;
  ref?: Ref<BottomSheetModal>;
}

/** What sheets are drawn in. */
export function SheetProvider({ children }: { children: ReactNode }) {
  return (
    <BottomSheetModalProvider>
      <FollowReducedMotion />
      {children}
    </BottomSheetModalProvider>
  );
}

/** Animations ask the toolkit, which reads the system's setting only when the app starts. */
function FollowReducedMotion() {
  const reduced = useReducedMotion();
  const atStart = useMotionAtStart();
  return reduced === atStart ? null : (
    <ReducedMotionConfig mode={reduced ? ReduceMotion.Always : ReduceMotion.Never} />
  );
}

/** The app's one bottom sheet. */
export function AppBottomSheet<Item = never>(props: AppBottomSheetProps<Item>) {
  const isSeen = useIsScreenSeen();
  const { isVisible: isWanted, onClose, ref } = props;
  const isVisible = isWanted && isSeen;
  // On its way down it shows what it last showed, which its owner may have let go of.
  const [shownLast, setShownLast] = useState(props);
  if (isVisible && props !== shownLast) setShownLast(props);
  const {
    snapPoints = DEFAULT_SNAP_POINTS,
    enableDynamicSizing = true,
    title,
    titleProps,
    subtitle,
    showCloseButton = true,
    closeButtonText,
    icon,
    children,
    footerComponent,
    flatListProps,
  } = isVisible ? props : shownLast;
  const styles = useThemedStyles(createStyles);
  const sheet = useRef<BottomSheetModal>(null);
  useImperativeHandle(ref, () => sheet.current!);

  // The keyboard can enlarge the inset; the sheet keeps to that of the start.
  const { bottom } = useSafeAreaInsets();
  const bottomInset = Math.min(bottom, initialWindowMetrics?.insets.bottom ?? bottom);

  // The platform reports every dismissal, also those that the owner asked for; the buttons report by themselves.
  const shown = useRef({ visible: false, reported: true, up: false, leaving: false, leftAt: -Infinity });

  const dismiss = () => {
    shown.current.leaving = true;
    sheet.current?.dismiss();
  };

  useEffect(() => {
    const state = shown.current;
    if (isVisible === state.visible) return;
    state.visible = isVisible;
    state.reported = !isVisible;
    if (isVisible) sheet.current?.present();
    // Dismissed before it rises, the platform's sheet would never rise again: `rise` sees to it.
    else if (state.up) dismiss();
  }, [isVisible]);

  const rise = (index: number) => {
    if (index < 0) return;
    Object.assign(shown.current, { up: true, leaving: false });
    if (!shown.current.visible) dismiss();
  };

  const close = () => {
    if (!shown.current.visible || shown.current.reported) return;
    shown.current.reported = true;
    onClose();
  };

  const leave = () => {
    const { visible, reported, up, leaving, leftAt } = shown.current;
    const now = performance.now();
    Object.assign(shown.current, { up: false, leaving: false, leftAt: now });
    const hasGoneBefore = !up || now - leftAt < TOLD_AGAIN_MS;
    // Its owner wants it again, which the platform doesn't heed while the sheet goes down.
    if (visible && !reported && (leaving || hasGoneBefore)) sheet.current?.present();
    else close();
  };

  useBackButton(isVisible, close);

  const header = (
    <OverlayHeader
      title={title}
      titleProps={titleProps}
      subtitle={subtitle}
      icon={icon}
      onClose={showCloseButton ? close : undefined}
    />
  );
  const cancelButton = closeButtonText ? (
    <PressableScale haptic="selection" onPress={close} style={styles.cancel}>
      <Text style={styles.cancelText}>{closeButtonText}</Text>
    </PressableScale>
  ) : null;
  const contentStyle = [
    styles.content,
    // A list spaces its rows by itself.
    flatListProps ? undefined : styles.spaced,
    { paddingBottom: SPACING.lg + (footerComponent ? 0 : bottomInset) },
    flatListProps?.contentContainerStyle,
  ];
  const pullUp = () => sheet.current?.expand();
  const scrolling = {
    // A finger pulls up the sheet before its content; a wheel and keys would never reach the content's end.
    onWheel: pullUp,
    onKeyDown: ({ key }: { key: string }) => /^(Tab|Arrow|Page|End)/.test(key) && pullUp(),
    enableFooterMarginAdjustment: !!footerComponent,
    keyboardShouldPersistTaps: 'handled',
    // Of several styles the library would take two.
    contentContainerStyle: StyleSheet.flatten(contentStyle),
  } as const;

  const Footer = usePart((place: BottomSheetFooterProps) => (
    <BottomSheetFooter {...place}>
      <View style={[styles.footer, { paddingBottom: Math.max(SPACING.md, bottomInset) }]}>
        {footerComponent}
      </View>
    </BottomSheetFooter>
  ));
  const Container = usePart(({ children: parts }: { children?: ReactNode }) => (
    <SheetLayer title={title} isUp={isVisible}>
      {parts}
    </SheetLayer>
  ));

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={enableDynamicSizing}
      enablePanDownToClose
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      containerComponent={Container}
      backdropComponent={SheetBackdrop}
      backgroundComponent={SheetSurface}
      backgroundStyle={styles.background}
      handleComponent={OverlayHandle}
      footerComponent={footerComponent ? Footer : undefined}
      onAnimate={(_from, to) => rise(to)}
      onChange={rise}
      onDismiss={leave}
    >
      {flatListProps ? (
        <BottomSheetFlatList
          {...flatListProps}
          {...scrolling}
          ListHeaderComponent={
            <>
              {header}
              {elementOf(flatListProps.ListHeaderComponent)}
            </>
          }
          ListFooterComponent={
            <>
              {elementOf(flatListProps.ListFooterComponent)}
              {cancelButton}
            </>
          }
        />
      ) : (
        // The title and the way out stay while one reads on.
        <BottomSheetScrollView {...scrolling} stickyHeaderIndices={title ? [0] : undefined}>
          <View style={styles.head}>{header}</View>
          {children}
          {cancelButton}
        </BottomSheetScrollView>
      )}
    </BottomSheetModal>
  );
}

function elementOf(part: FlatListProps<never>['ListHeaderComponent']): ReactElement | null {
  if (!part) return null;
  if (typeof part === 'object' && 'props' in part) return part;
  const Part = part as FunctionComponent;
  return <Part />;
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    background: {
      backgroundColor: colors.ui.background.default,
      borderTopStartRadius: BORDER_RADIUS.xxxl,
      borderTopEndRadius: BORDER_RADIUS.xxxl,
    },
    content: { paddingHorizontal: SPACING.md },
    head: { backgroundColor: colors.ui.background.default },
    spaced: { gap: SPACING.sm },
    cancel: {
      minHeight: MIN_TOUCH_SIZE,
      marginTop: SPACING.xs,
      alignItems: 'center',
      justifyContent: 'center',
    },
    cancelText: { ...typography.preset.bodyLarge, color: colors.ui.text.secondary },
    footer: {
      backgroundColor: colors.ui.background.default,
      paddingHorizontal: SPACING.md,
      paddingTop: SPACING.md,
    },
  });
