/**
 * Fills the back end of a browser in which the app has been before with copies of its public characters, of whom every
 * two share a tag of their own: each pair is a row of Home's classic view.
 */
export async function bringCrowd(context, address, count) {
  const page = await context.newPage();
  // A page of the same place that doesn't start the app.
  await page.goto(new URL('/worker.js', address).href);
  await page.evaluate(async (count) => {
    const answer = (request) => new Promise((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await answer(indexedDB.open('kovani'));
    const transaction = database.transaction('rows', 'readwrite');
    const rows = transaction.objectStore('rows');
    const place = 'publicSessionCharacters/';
    const known = await answer(
      rows.getAll(IDBKeyRange.bound(['documents', place], ['documents', `${place}\uffff`])),
    );
    const models = known.map(({ value }) => JSON.parse(value)).filter(({ isPublic }) => isPublic);
    for (let index = 0; index < count; index++) {
      const model = models[index % models.length];
      const sessionId = `session_${index}_crowd`;
      const settings = {
        ...model.settings,
        speakerName: `${model.settings.speakerName} ${index}`,
        tags: [`Row ${Math.floor(index / 2)}`],
      };
      const value = { ...model, sessionId, settings, isOfficial: false, createdAt: Date.now() - index };
      rows.put({ area: 'documents', key: place + sessionId, value: JSON.stringify(value), at: 0 });
    }
    // The app then makes them anew, of these too.
    rows.delete(IDBKeyRange.bound(['outlines', ''], ['outlines', []]));
    await new Promise((resolve) => (transaction.oncomplete = resolve));
    database.close();
  }, count);
  await page.close();
}
