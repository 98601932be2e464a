const { clearTimeout: stop } = globalThis;
const timers: ReturnType<typeof setTimeout>[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name] as (...given: unknown[]) => ReturnType<typeof setTimeout>;
  const kept = (...given: unknown[]) => {
    const timer = start(...given);
    timers.push(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: Object.assign(kept, start) });
}

/** As when a page closes, whatever still waits does so in vain. */
export const stopTimers = () => timers.splice(0).forEach((timer) => stop(timer));
