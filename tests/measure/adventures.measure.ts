// Plays every official adventure a thousand times in each style, two in a row, and prints one line of JSON:
// { "<character>, <style>": { "lost": …, "turns": …, "rolls": …, "returned": scenes that came in both playings } }
// Run it with: npx jest --testMatch '**/adventures.measure.ts'
import { adventurers, playThrough, STYLES, type Playing } from '../helpers/adventures';

const EVENINGS = 500;

const percent = (part: number, whole: number) => `${((100 * part) / whole).toFixed(1)} %`;

function judge(evenings: [Playing, Playing][]) {
  const playings = evenings.flat();
  const sum = (of: (playing: Playing) => number) => playings.reduce((total, each) => total + of(each), 0);
  const returned = evenings.reduce(
    (total, [first, next]) => total + next.scenes.filter((scene) => first.scenes.includes(scene)).length,
    0,
  );
  return {
    lost: percent(playings.filter(({ isLost }) => isLost).length, playings.length),
    turns: (sum(({ turns }) => turns) / playings.length).toFixed(1),
    rolls: (sum(({ rolls }) => rolls) / playings.length).toFixed(1),
    returned: percent(
      returned,
      sum(({ scenes }) => scenes.length),
    ),
  };
}

test('plays a thousand games of each adventure', async () => {
  const all: [Playing, Playing][] = [];
  const rows: Record<string, ReturnType<typeof judge>> = {};
  for (const adventurer of adventurers) {
    for (const [style, choose] of Object.entries(STYLES)) {
      const evenings: [Playing, Playing][] = [];
      for (let evening = 0; evening < EVENINGS; evening++) {
        const first = await playThrough(adventurer, choose);
        evenings.push([first, await playThrough(adventurer, choose, first.told)]);
      }
      rows[`${adventurer.guide.name}, ${style}`] = judge(evenings);
      all.push(...evenings);
    }
  }
  process.stdout.write(`${JSON.stringify({ ...rows, all: judge(all) })}\n`);
}, 600_000);
