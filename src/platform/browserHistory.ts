/** Where a page stands among those that Back and Forward lead through. The browser keeps it with the page. */
interface Place {
  position: number;
  /** It shows the same as the one before it, which was the app's first. */
  isTwin: boolean;
}

/** Gets a step that the user wants to make with Back or Forward. The page is where it was. */
type Holder = (goOn: () => void) => void;

let place: Place = { position: 0, isTwin: false };
let address = '';
/** Where a step of the app's own leads. */
let heading: number | undefined;
/** What follows once a held step is taken back. */
let afterReturn: (() => void) | undefined;

let closers: Holder[] = [];
let guards: Holder[] = [];

/** Call it before the router begins, which then never hears of a held step. */
export function followHistory(): void {
  const { pushState, replaceState, go } = history;
  arrive(history.state);
  history.pushState = (state, title, url) => {
    const next: Place = { position: place.position + 1, isTwin: !!state?.isTwin };
    pushState.call(history, { ...state, ...next }, title, url);
    arrive(next);
  };
  history.replaceState = (state, title, url) => {
    replaceState.call(history, { ...place, ...state }, title, url);
    arrive(place);
  };
  history.go = (steps = 0) => {
    heading = place.position + steps;
    go.call(history, steps);
  };
  window.addEventListener('popstate', follow, { capture: true });
}

function arrive(at: Place | null): void {
  place = { ...place, ...at };
  address = location.href;
}

function follow(event: PopStateEvent): void {
  const landed = event.state as Place | null;
  // Not one of the app's own.
  if (landed?.position === undefined) return;
  const steps = landed.position - place.position;
  const isOwn = landed.position === heading;
  heading = undefined;

  if (afterReturn) {
    event.stopImmediatePropagation();
    // Another press has come in between.
    if (steps) return history.go(-steps);
    const follows = afterReturn;
    afterReturn = undefined;
    return follows();
  }

  const leavesTwin = place.isTwin && steps === -1;
  const guard = steps < 0 && !leavesTwin ? guards.at(-1) : undefined;
  const holder = isOwn ? undefined : (closers.at(-1) ?? guard);
  if (holder) {
    event.stopImmediatePropagation();
    afterReturn = () => holder(() => history.go(steps));
    return history.go(-steps);
  }

  const shown = address;
  arrive(landed);
  if (!leavesTwin) return;
  // What comes before is not the app's. If nothing does, the page stays as it is.
  event.stopImmediatePropagation();
  history.replaceState(event.state, '', shown);
  history.go(-1);
}

/** While something is open, Back closes it, on the app's first page too. */
export function holdToClose(close: () => void): () => void {
  const holder = () => close();
  closers = [...closers, holder];
  if (place.position === 0) {
    // Before the router begins, the page doesn't know its place yet.
    history.replaceState(history.state, '');
    history.pushState({ ...history.state, isTwin: true }, '');
  }
  return () => {
    closers = closers.filter((other) => other !== holder);
  };
}

/** While a screen isn't to be left unasked. Who leaves the app is asked by the browser. */
export function holdToAsk(ask: Holder): () => void {
  guards = [...guards, ask];
  window.addEventListener('beforeunload', askByBrowser);
  return () => {
    guards = guards.filter((other) => other !== ask);
    if (!guards.length) window.removeEventListener('beforeunload', askByBrowser);
  };
}

const askByBrowser = (event: BeforeUnloadEvent) => event.preventDefault();
