import { Stack } from 'expo-router';
import { useMemo, type ReactNode } from 'react';

import { Loaded, type Readable } from './Loaded';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';

interface ScreenProps<T> extends Omit<ScreenFrameProps, 'children'> {
  /** In the header and in a browser's tab, where the route's own title doesn't say it. */
  title?: string;
  /** What the screen shows. Until it is there, the screen says so. */
  from?: Readable<T>;
  /** Said in place of an empty list. */
  empty?: string;
  children: ReactNode | ((data: T) => ReactNode);
}

/** What every screen is made in. */
export function Screen<T>({ title, from, empty, children, ...frame }: ScreenProps<T>) {
  const { header = true } = frame;
  // The navigator takes new options whenever they are another object.
  const options = useMemo(
    () => ({ headerShown: header, ...(title === undefined ? {} : { title }) }),
    [title, header],
  );
  return (
    <>
      <Stack.Screen options={options} />
      {from && typeof children === 'function' ? (
        <Loaded from={from} empty={empty}>
          {(data) => <ScreenFrame {...frame}>{children(data)}</ScreenFrame>}
        </Loaded>
      ) : (
        <ScreenFrame {...frame}>{children as ReactNode}</ScreenFrame>
      )}
    </>
  );
}
