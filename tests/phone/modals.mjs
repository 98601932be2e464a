const MOVES_MS = 400;
const TYPE = 'RCTModalHostView';

/** By tag, with the modal that each stands in: UIKit shows a modal on top of that. */
function modalsIn(views, within = null, found = new Map()) {
  for (const view of views) {
    const isModal = view.type === TYPE;
    if (isModal) found.set(view.tag, { view, within });
    modalsIn(view.children, isModal ? view.tag : within, found);
  }
  return found;
}

/**
 * How modals come and go. An iPhone's are those of UIKit, which knows no queue: what it refuses or leaves behind is a
 * problem. After React Native's RCTModalHostViewComponentView.mm.
 */
export function createModals({ system, send, report, after }) {
  /** What UIKit shows: by tag, on top of which other one. */
  const shown = new Map();

  const above = (tag) => [...shown].find(([, { on }]) => on === tag)?.[0];

  function present(view, within) {
    if (above(within) !== undefined)
      report(new Error('An iPhone refuses a modal: another one is still there'));
    else shown.set(view.tag, { on: within });
    after(view.props.animationType === 'none' ? 0 : MOVES_MS, () => send(view, 'topShow'));
  }

  function dismiss(view) {
    // Whoever has something on top of itself gets rid of that instead.
    const gone = above(view.tag) ?? view.tag;
    if (gone !== view.tag) report(new Error('An iPhone keeps an empty modal that takes every touch'));
    const end = () => {
      shown.delete(gone);
      send(view, 'topDismiss');
    };
    if (view.props.animationType === 'none') end();
    else after(MOVES_MS, end);
  }

  let last = new Map();
  return function follow(views) {
    const next = modalsIn(views);
    const isOpen = (modal) => !!modal && modal.view.props.visible !== false;
    const [closed, opened] = [
      [...last].filter(([tag, modal]) => isOpen(modal) && !isOpen(next.get(tag))),
      [...next].filter(([tag, modal]) => isOpen(modal) && !isOpen(last.get(tag))),
    ];
    last = next;
    if (system !== 'ios') return opened.forEach(([, { view }]) => after(0, () => send(view, 'topShow')));
    // First those that are told to hide, then those that are taken away, then the new ones.
    const hidden = closed.filter(([tag]) => next.has(tag));
    const removed = closed.filter(([tag]) => !next.has(tag)).reverse();
    for (const [, { view }] of [...hidden, ...removed]) dismiss(view);
    for (const [, { view, within }] of opened) present(view, within);
  };
}
