// node tests/phone/projects.mjs     the projects that Android Studio and Xcode get, for each way to set up the app
import assert from 'node:assert/strict';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { run } from '../../scripts/run.mjs';
import { root } from '../../scripts/setup.mjs';

const NEEDED = [
  'app.json',
  'app.config.js',
  'package.json',
  'react-native.config.js',
  'src/assets/brand',
  'src/i18n',
];

/** As the Firebase console gives them, without what nobody reads here. */
const FILES = {
  GOOGLE_SERVICES_FILE: [
    'google-services.json',
    JSON.stringify({
      project_info: { project_number: '1', project_id: 'p', storage_bucket: 'b' },
      client: [
        {
          client_info: {
            mobilesdk_app_id: '1:1:android:1',
            android_client_info: { package_name: 'app.kovani' },
          },
          api_key: [{ current_key: 'k' }],
        },
      ],
    }),
  ],
  GOOGLE_SERVICE_INFO_PLIST: [
    'GoogleService-Info.plist',
    `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict><key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.1-a</string></dict></plist>`,
  ],
};

const folder = mkdtempSync(join(tmpdir(), 'kovani-projects-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

/** Makes both projects with these settings. */
async function build(name, settings) {
  const project = join(folder, name);
  for (const path of NEEDED) cpSync(join(root, path), join(project, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction');
  const env = { ...settings };
  for (const [setting, [file, text]] of Object.entries(FILES)) {
    if (!env[setting]) continue;
    env[setting] = `./${file}`;
    writeFileSync(join(project, file), text);
  }
  await run('expo', ['prebuild', '--no-install'], env, project);
  const read = (path) => readFileSync(join(project, path), 'utf8');
  const libraries = async (system) => {
    const args = ['react-native-config', '--json', '--platform', system];
    return Object.keys(JSON.parse(await run('expo-modules-autolinking', args, env, project)).dependencies);
  };
  return {
    project,
    read,
    manifest: read('android/app/src/main/AndroidManifest.xml'),
    info: read('ios/KOVANI/Info.plist'),
    entitlements: keysOf(read('ios/KOVANI/KOVANI.entitlements')),
    podfile: read('ios/Podfile'),
    pods: JSON.parse(read('ios/Podfile.properties.json')),
    libraries: { android: await libraries('android'), ios: await libraries('ios') },
  };
}

const keysOf = (plist) => [...plist.matchAll(/<key>(.*?)<\/key>/g)].map(([, key]) => key);
const hasFirebase = (libraries) => libraries.some((library) => library.startsWith('@react-native-firebase/'));

const ALL = { GOOGLE_SERVICES_FILE: true, GOOGLE_SERVICE_INFO_PLIST: true };
const PAID = ['aps-environment', 'com.apple.developer.applesignin'];
const ADS = 'react-native-google-mobile-ads';
const LINKS = 'react-native-appsflyer';

// Without a setting: what anybody can put on a phone, with a free account and no service.
const plain = await build('plain', {});
assert.deepEqual(plain.entitlements, []);
for (const libraries of Object.values(plain.libraries)) {
  assert(!hasFirebase(libraries) && !libraries.includes(ADS) && !libraries.includes(LINKS), libraries.join());
}
assert.match(plain.podfile, /use_expo_modules!\(exclude: \['@react-native-google-signin/);
assert.equal(plain.pods['ios.useFrameworks'], undefined);

assert.match(plain.read('android/app/build.gradle'), /applicationId 'app\.kovani'/);
assert.match(
  plain.read('ios/KOVANI.xcodeproj/project.pbxproj'),
  /PRODUCT_BUNDLE_IDENTIFIER = "?app\.kovani\b/,
);
const permissions = [
  ...plain.manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*remove)/g),
];
assert.deepEqual(permissions.map(([, name]) => name).sort(), [
  'INTERNET',
  'READ_EXTERNAL_STORAGE',
  'RECORD_AUDIO',
  'SYSTEM_ALERT_WINDOW',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
]);
assert.match(plain.read('android/gradle.properties'), /^AsyncStorage_db_size_in_MB=1024$/m);
assert.match(
  plain.read('android/app/src/main/java/app/kovani/MainApplication.kt'),
  /super\.onCreate\(\)\s+com\.facebook\.react\.modules\.i18nmanager\.I18nUtil\.instance\.forceRTL\(/,
);
// An iPhone ends an app that asks for something without saying why.
const questions = [
  'NSMicrophoneUsageDescription',
  'NSSpeechRecognitionUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
];
for (const question of questions)
  assert.match(plain.info, new RegExp(`<key>${question}</key>\\s*<string>\\w`));
const texts = 'ios/KOVANI/Supporting';
const languages = readdirSync(join(plain.project, texts)).filter((name) => name.endsWith('.lproj'));
assert.equal(
  languages.length,
  readdirSync(join(root, 'src/i18n'), { withFileTypes: true }).filter((entry) => entry.isDirectory()).length -
    1,
);
for (const language of languages) {
  const translated = plain.read(`${texts}/${language}/InfoPlist.strings`);
  for (const question of questions)
    assert(translated.includes(`${question} = "`), `${language}: ${question}`);
}

// The file of one system leaves the other one as it was.
const android = await build('android', { GOOGLE_SERVICES_FILE: true });
assert(hasFirebase(android.libraries.android) && !hasFirebase(android.libraries.ios));
assert(existsSync(join(android.project, 'android/app/google-services.json')));
assert.deepEqual(android.entitlements, []);
const ios = await build('ios', { GOOGLE_SERVICE_INFO_PLIST: true });
assert(hasFirebase(ios.libraries.ios) && !hasFirebase(ios.libraries.android));
assert.deepEqual(ios.entitlements, PAID);
assert.equal(ios.pods['ios.useFrameworks'], 'static');
assert.match(ios.read('ios/KOVANI/AppDelegate.swift'), /FirebaseApp\.configure\(\)/);
assert.match(ios.info, /com\.googleusercontent\.apps\.1-a/);

const whole = await build('whole', {
  ...ALL,
  ADMOB_ANDROID_APP_ID: 'ca-app-pub-1~1',
  ADMOB_IOS_APP_ID: 'ca-app-pub-1~2',
  EXPO_PUBLIC_APPSFLYER_KEY: 'key',
  EXPO_PUBLIC_APPSFLYER_LINK: 'https://links.example/abcd',
});
for (const libraries of Object.values(whole.libraries)) {
  assert(hasFirebase(libraries) && libraries.includes(ADS) && libraries.includes(LINKS), libraries.join());
}
assert.deepEqual(whole.entitlements, [...PAID, 'com.apple.developer.associated-domains']);
assert.match(whole.manifest, /android:value="ca-app-pub-1~1"/);
assert.match(whole.manifest, /android:host="links\.example" android:pathPrefix="\/abcd"/);
assert.match(whole.info, /<key>GADApplicationIdentifier<\/key>\s*<string>ca-app-pub-1~2</);
assert.match(whole.read('ios/KOVANI/AppDelegate.swift'), /AppsFlyerAttribution/);
