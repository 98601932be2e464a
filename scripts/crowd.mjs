/** Changes what the app keeps in a browser in which it has been before, while it isn't open. */
export async function changeRows(context, address, change, argument) {
  const page = await context.newPage();
  // A page of the same place that doesn't start the app.
  await page.goto(new URL('/worker.js', address).href);
  await page.evaluate(`(async () => {
    const answer = (request) => new Promise((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await answer(indexedDB.open('kovani'));
    const transaction = database.transaction('rows', 'readwrite');
    const rows = transaction.objectStore('rows');
    const put = (area, key, value) => rows.put({ area, key, value: JSON.stringify(value), at: 0 });
    const readCollection = async (name) => {
      // The app makes its outlines anew, of whoever is added too.
      rows.delete(IDBKeyRange.bound(['outlines', ''], ['outlines', []]));
      return answer(rows.getAll(IDBKeyRange.bound(['documents', name + '/'], ['documents', name + '0'])));
    };
    await (${change})({ rows, answer, put, readCollection }, ${argument});
    await new Promise((resolve) => (transaction.oncomplete = resolve));
    database.close();
  })()`);
  await page.close();
}

/**
 * Fills the back end of a browser with copies of its public characters, of whom every two share a tag of their own: each
 * pair is a row of Home's classic view.
 */
export function bringCrowd(context, address, count) {
  return changeRows(
    context,
    address,
    async ({ put, readCollection }, wanted) => {
      const known = await readCollection('publicSessionCharacters');
      const models = known.map(({ value }) => JSON.parse(value)).filter(({ isPublic }) => isPublic);
      for (let index = 0; index < wanted; index++) {
        const model = models[index % models.length];
        const sessionId = `session_${index}_crowd`;
        const settings = {
          ...model.settings,
          speakerName: `${model.settings.speakerName} ${index}`,
          tags: [`Row ${Math.floor(index / 2)}`],
          // Home offers nobody who can't be read.
          aiResponseLanguage: navigator.language.slice(0, 2),
        };
        const others = { sessionId, settings, isOfficial: false, createdAt: Date.now() - index };
        put('documents', `publicSessionCharacters/${sessionId}`, { ...model, ...others });
      }
    },
    count,
  );
}
