import { readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';

// The package offers these files to itself alone.
const folder = '../node_modules/expo-sqlite/web/wa-sqlite';
const { Factory } = require(`${folder}/sqlite-api`);
const fileOf = (name: string) => readFileSync(require.resolve(`${folder}/${name}`));

/** The phone's database library over the real SQLite, which Expo ships for browsers, in memory. */
async function open() {
  // It needs the text decoder of Node, where the tests have the smaller one of phones.
  const load = runInThisContext(`(() => { ${fileOf('wa-sqlite.js')}; return Module; })()`);
  const sqlite = Factory(await load({ wasmBinary: fileOf('wa-sqlite.wasm') }));
  const database = await sqlite.open_v2(':memory:');

  async function getAllAsync(source: string, values: string[] = []): Promise<object[]> {
    const rows: object[] = [];
    for await (const statement of sqlite.statements(database, source)) {
      sqlite.bind_collection(statement, values);
      const names = sqlite.column_names(statement);
      while ((await sqlite.step(statement)) === 100) {
        rows.push(
          Object.fromEntries(
            sqlite.row(statement).map((value: unknown, index: number) => [names[index], value]),
          ),
        );
      }
    }
    return rows;
  }

  let last: Promise<void> = Promise.resolve();
  return {
    getAllAsync,
    runAsync: getAllAsync,
    execAsync: (source: string) => sqlite.exec(database, source),
    /** An app that was started anew waits until the old one has ended its last one. */
    withTransactionAsync(work: () => Promise<void>): Promise<void> {
      const transaction = last.then(async () => {
        await sqlite.exec(database, 'BEGIN');
        try {
          await work();
          await sqlite.exec(database, 'COMMIT');
        } catch (error) {
          await sqlite.exec(database, 'ROLLBACK');
          throw error;
        }
      });
      last = transaction.catch(() => undefined);
      return transaction;
    },
  };
}

let opened: ReturnType<typeof open> | undefined;
export const openDatabaseAsync = () => (opened ??= open());
