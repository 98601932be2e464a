// node tests/phone/tour.mjs android index.js     what somebody does in their first days, with this bundle
import { createRequire } from 'node:module';
import { setTimeout as wait } from 'node:timers/promises';

import { root } from '../../scripts/setup.mjs';
import { createHome } from './home.mjs';
import { startPhone } from './phone.mjs';

const [system, bundle] = process.argv.slice(2);
const { getConfig } = createRequire(`${root}/`)('expo/config');
const config = getConfig(root, { skipSDKVersionRequirement: true, isPublicConfig: true }).exp;

/** A busy machine is no failure. */
const LONGEST = 120_000;

const home = await createHome();
process.on('exit', home.remove);
let phone;
process.on('unhandledRejection', (error) => phone.report(error));

function stop(message) {
  console.error(`${message}\n\nOn the screen: ${phone.read()}`);
  process.exit(1);
}

/** The system may end the app at any time; then it starts anew, perhaps by a link. */
function open(address, options) {
  phone?.close();
  phone = startPhone({ system, bundle, home, config, address, ...options });
}

async function see(wanted) {
  for (const end = Date.now() + LONGEST; ; await wait(50)) {
    if (phone.problems.length) stop(`The app tells of an error:\n${phone.problems.join('\n\n')}`);
    const view = phone.find(wanted);
    if (view) return view;
    if (Date.now() > end) stop(`Nothing there is called ${wanted}.`);
  }
}

async function press(wanted) {
  await phone.tap(await see(wanted));
  await wait(300);
}

async function write(field, text) {
  phone.write(await see(field), text);
  await wait(100);
}

async function say(text) {
  await write('Type a message...', text);
  await press('Send message');
  await see(text);
  while (phone.find('Typing')) await wait(50);
}

// The introduction ends in a first chat, which goes on after a restart.
open();
await press('Skip');
await press('I am 18 years or older');
await press('Agree and Start');
await press(/^Chat with /);
await see('10 left');
await say('Hello! How was your day?');
await see('9 left');
open();
await see('9 left');
await see('Hello! How was your day?');

// A gift, and one that is too dear: the question and the sheet under it close together, and lead to more points.
const chat = 'kovani://chat/session_official_en-1';
open(chat);
await press('Send a gift');
await press('Accessories');
await press(/^Raindrop umbrella/);
await press('Send Gift');
await see('Sent Raindrop umbrella');
await press('Send a gift');
await press('Premium');
await press(/^Diamond ring/);
await press('Get More Credits');
await press(/Claim$/);
await press('Claim 800 Credits');

// One dialog follows another.
await press('Your own account on this device');
await write('Nickname', 'Ann');
await press('Create');
await see(/^[A-Z0-9]{8}$/);
await press('View History');
await see('VIP daily bonus');

// A moment of a talk becomes a picture.
open(chat);
for (const text of ['Hello!', 'What is for dinner?', 'I bring tomatoes.', 'Shall we cook together?'])
  await say(text);
await press(/^Draw this scene/);
await write('Extra instructions (optional)', 'us cooking together');
await press('Generate this scene');
await press('Expand');
await press('Save');
if (system === 'android') await see('Saved to your gallery');

// Without any voice, a drama is read.
open('kovani://voice-drama/lastFerry-en/play?sceneKey=1', { voices: [] });
await see(/^This device has no voice/);
while (phone.find('Tap for next')) await press('Tap for next');
await see(/stamped on Tuesday/);
process.exit();
