/** As long as it takes to be heard of. Else it could be read on every later screen. */
const STAYS_MS = 1000;

let region: HTMLElement | undefined;

/** Screen readers say what changes in a live region. */
export function announce(text: string): void {
  if (!region) {
    region = document.createElement('div');
    region.role = 'status';
    region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.append(region);
  }
  const said = document.createElement('p');
  said.textContent = text;
  // A new element, as the same text twice would be no change.
  region.replaceChildren(said);
  setTimeout(() => said.remove(), STAYS_MS);
}
