import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

/* The classes and functions have the names of the libraries' native sources, which decide what the app gets to see of
them. What is missing here answers with nothing. */

const fail = (code, message) => {
  throw Object.assign(new Error(message), { code });
};

class FileSystemPath {
  constructor(address) {
    if (!/^file:/.test(address)) fail('ERR_INVALID_PATH', `Not a file: ${address}`);
    this.uri = address;
  }
  get path() {
    return fileURLToPath(this.uri);
  }
  get exists() {
    return existsSync(this.path);
  }
  validatePath() {}
  delete() {
    if (!this.exists) fail('ERR_UNABLE_TO_DELETE', `Nothing is there: ${this.uri}`);
    rmSync(this.path, { recursive: true });
  }
  /** Into the folder, if it is one. */
  placeIn(target) {
    return target instanceof FileSystemDirectory
      ? new URL(this.uri.replace(/\/$/, '').replace(/^.*\//, ''), target.uri).href
      : target.uri;
  }
  copy(target) {
    copyFileSync(this.path, fileURLToPath(this.placeIn(target)));
  }
  move(target) {
    const place = this.placeIn(target);
    renameSync(this.path, fileURLToPath(place));
    this.uri = place;
  }
}

class FileSystemFile extends FileSystemPath {
  get size() {
    return this.exists ? statSync(this.path).size : 0;
  }
  get modificationTime() {
    return this.exists ? Math.round(statSync(this.path).mtimeMs) : null;
  }
  create({ intermediates, overwrite } = {}) {
    if (this.exists && !overwrite) fail('ERR_UNABLE_TO_CREATE', 'The file exists already');
    if (intermediates) mkdirSync(dirname(this.path), { recursive: true });
    writeFileSync(this.path, '');
  }
  write(content) {
    writeFileSync(this.path, content);
  }
  text = () => readFileSync(this.path, 'utf8');
  base64 = () => readFileSync(this.path, 'base64');
  bytes = () => readFileSync(this.path);
}

class FileSystemDirectory extends FileSystemPath {
  constructor(address) {
    super(address.replace(/\/?$/, '/'));
  }
  create({ intermediates, idempotent } = {}) {
    if (this.exists && !idempotent) fail('ERR_UNABLE_TO_CREATE', 'The folder exists already');
    mkdirSync(this.path, { recursive: !!intermediates || !!idempotent });
  }
  listAsRecords() {
    return readdirSync(this.path, { withFileTypes: true }).map((entry) => ({
      isDirectory: entry.isDirectory(),
      uri: new URL(encodeURIComponent(entry.name), this.uri).href,
    }));
  }
}

/** The phone can do this while it shows a picture's name; nothing here draws. */
const SIZE = { width: 512, height: 512 };

class AudioPlayer {
  constructor(source) {
    this.source = source;
    this.playing = false;
    this.volume = 1;
  }
  get currentStatus() {
    return { isLoaded: true, playing: this.playing, didJustFinish: false, currentTime: 0, duration: 10 };
  }
  play() {
    this.playing = true;
    this.tell();
  }
  pause() {
    this.playing = false;
    this.tell();
  }
  replace(source) {
    this.source = source;
    this.tell();
  }
  tell = () => this.emit('playbackStatusUpdate', this.currentStatus);
}

const VOICES = [{ identifier: 'en', name: 'en', quality: 'Default', language: 'en-US' }];

/** What the phone's modules do, with what they keep at home. */
export function createExpoModules({ system, home, address, voices = VOICES, config, emit }) {
  const { sqlite, database, secrets } = home;

  class NativeDatabase {
    initAsync() {}
    closeAsync() {}
    isInTransactionAsync = () => !sqlite.get_autocommit(database);
    execAsync = async (source) => void (await sqlite.exec(database, source));
    async prepareAsync(statement, source) {
      statement.prepared = sqlite.statements(database, source, { unscoped: true });
      statement.pointer = (await statement.prepared.next()).value;
    }
  }
  class NativeStatement {
    async runAsync(_database, values) {
      await sqlite.reset(this.pointer);
      sqlite.bind_collection(this.pointer, Array.isArray(values) ? values : Object.values(values));
      const firstRowValues = (await this.stepAsync()) ?? [];
      return { lastInsertRowId: 0, changes: sqlite.changes(database), firstRowValues };
    }
    stepAsync = async () => ((await sqlite.step(this.pointer)) === 100 ? sqlite.row(this.pointer) : null);
    async getAllAsync() {
      const rows = [];
      for (let row; (row = await this.stepAsync());) rows.push(row);
      return rows;
    }
    resetAsync = async () => void (await sqlite.reset(this.pointer));
    getColumnNamesAsync = () => sqlite.column_names(this.pointer);
    finalizeAsync = async () => void (await sqlite.finalize(this.pointer));
  }

  const digest = (algorithm, text, { encoding }) =>
    createHash(algorithm.replace('-', '')).update(text).digest(encoding);

  return {
    ExponentConstants: {
      manifest: system === 'android' ? JSON.stringify(config) : config,
      executionEnvironment: 'bare',
      statusBarHeight: 47,
      platform: { [system]: {} },
    },
    ExpoApplication: {
      applicationName: 'KOVANI',
      applicationId: 'app.kovani',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: '0123456789abcdef',
      getIosIdForVendorAsync: () => '00000000-0000-4000-8000-000000000000',
    },
    ExpoLocalization: {
      getLocales: () => [
        { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'UTC', uses24hourClock: true, firstWeekday: 1 }],
    },
    ExpoLinking: { getLinkingURL: () => address },
    ExpoCrypto: {
      getRandomValues: (array) =>
        void randomFillSync(new Uint8Array(array.buffer, array.byteOffset, array.byteLength)),
      randomUUID,
      digestString: digest,
      digestStringAsync: digest,
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: (key) => secrets.get(key) ?? null,
      setValueWithKeyAsync: (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: (key) => void secrets.delete(key),
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: false,
      initialContext: { isStartupProcedureRunning: false },
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: () => ({ status: 'undetermined', granted: false, canAskAgain: true }),
    },
    ExpoSpeech: {
      getVoices: () => voices,
      speak(id) {
        emit('ExpoSpeech', 'Exponent.speakingStarted', { id });
        setTimeout(() => emit('ExpoSpeech', 'Exponent.speakingDone', { id }), 200);
      },
    },
    ExpoSpeechRecognition: { isRecognitionAvailable: () => true },
    ExpoSplashScreen: { preventAutoHideAsync: () => true, hideAsync: () => true },
    ExpoImageManipulator: {
      Image: class {
        width = SIZE.width;
        height = SIZE.height;
      },
    },
    FileSystem: {
      documentDirectory: home.documents,
      cacheDirectory: home.cache,
      bundleDirectory: 'file:///app/',
      totalDiskSpace: 1e11,
      availableDiskSpace: 5e10,
      FileSystemFile,
      FileSystemDirectory,
    },
    ExpoSQLite: {
      defaultDatabaseDirectory: '/documents/SQLite',
      bundledExtensions: {},
      NativeDatabase,
      NativeStatement,
    },
    ExpoAudio: { AudioPlayer },
  };
}
