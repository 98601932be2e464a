import { expect, openBrowser, test } from './helpers/test';

const PICTURE = `<svg xmlns="http://www.w3.org/2000/svg"><script>document.title = 'ran'</script></svg>`;

// In a browser of its own: it reports the script that it stops as an error.
test('a kept file is given whole and in parts, and no script in it runs', async ({ browser, baseURL }) => {
  const page = await (await openBrowser(browser, { baseURL })).newPage();
  await page.goto('/worker.js');
  const answers = await page.evaluate(async (picture) => {
    await navigator.serviceWorker.register('/worker.js');
    const { active } = await navigator.serviceWorker.ready;
    const taken = new Promise((resolve) => (navigator.serviceWorker.oncontrollerchange = resolve));
    active!.postMessage('take over');
    await taken;
    // The worker makes the store at its first answer.
    const missing = await fetch('/kept-files/a.svg');
    await new Promise((resolve) => {
      const opening = indexedDB.open('kovani-files');
      opening.onsuccess = () => {
        const change = opening.result.transaction('files', 'readwrite');
        change.objectStore('files').put(new Blob([picture], { type: 'image/svg+xml' }), 'a.svg');
        change.oncomplete = resolve;
      };
    });
    const whole = await fetch('/kept-files/a.svg');
    const part = await fetch('/kept-files/a.svg', { headers: { Range: 'bytes=1-3' } });
    return [missing.status, whole.status, await whole.text(), part.status, await part.text()];
  }, PICTURE);
  expect(answers).toEqual([404, 200, PICTURE, 206, 'svg']);

  await page.goto('/kept-files/a.svg');
  expect(await page.title()).toBe('');
});
