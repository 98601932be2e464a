/** The longest frame of a page while it is scrolled, in milliseconds. */
export async function longestFrame(page, scroll) {
  const frames = page.evaluate(async () => {
    window.isScrolling = true;
    let longest = 0;
    for (let last = performance.now(); window.isScrolling;) {
      await new Promise(requestAnimationFrame);
      longest = Math.max(longest, performance.now() - last);
      last = performance.now();
    }
    return longest;
  });
  await scroll();
  await page.evaluate(() => (window.isScrolling = false));
  return frames;
}
