import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The same functions at each drawing, which do what those of the latest one do: for the rows of a list, which needn't
 * be drawn again because a function is a new one.
 */
export function useSteady<Functions extends Record<string, (...args: never[]) => unknown>>(
  functions: Functions,
): Functions {
  const latest = useRef(functions);
  useLayoutEffect(() => {
    latest.current = functions;
  });
  const [steady] = useState(
    () =>
      Object.fromEntries(
        Object.keys(functions).map((name) => [name, (...args: never[]) => latest.current[name]!(...args)]),
      ) as Functions,
  );
  return steady;
}
