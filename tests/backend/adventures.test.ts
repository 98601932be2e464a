import { SCENES, type SceneId } from '@/backend/ai/gamemaster/plot';

import { adventurers, playThrough, STYLES, type Playing } from '../helpers/adventures';

const EVENINGS = 15;

/** The dice fall alike in every run. */
beforeAll(() => {
  let state = 7;
  jest.spyOn(Math, 'random').mockImplementation(() => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  });
});

test('few games are lost, none early, by a single roll or without a warning, and two playings have nothing in common', async () => {
  const lost: Record<string, Playing[]> = {};
  const returned: string[] = [];
  for (const [style, choose] of Object.entries(STYLES)) {
    lost[style] = [];
    for (const adventurer of adventurers) {
      for (let evening = 0; evening < EVENINGS; evening++) {
        const first = await playThrough(adventurer, choose);
        const second = await playThrough(adventurer, choose, first.told);
        lost[style].push(...[first, second].filter(({ isLost }) => isLost));
        returned.push(...second.scenes.filter((scene) => first.scenes.includes(scene)));
      }
    }
  }
  const all = Object.values(lost).flat();
  const playings = adventurers.length * EVENINGS * 2;
  for (const style of ['carefully', 'boldly']) {
    expect(lost[style]!.length / playings).toBeGreaterThan(0.03);
    expect(lost[style]!.length / playings).toBeLessThan(0.1);
  }
  expect(lost.carefully!.length).toBeLessThan(lost.boldly!.length);
  expect(Math.min(...all.map(({ turns }) => turns))).toBeGreaterThan(6);
  expect(all.filter(({ misses, wasTold }) => misses < 2 || !wasTold)).toEqual([]);
  expect(returned).toEqual([]);
});

test('out on the ice stands no doorman, and nobody plays with cups', async () => {
  const ice = adventurers.find(({ language }) => language === 'en')!;
  for (const choose of Object.values(STYLES)) {
    const { scenes } = await playThrough(ice, choose);
    expect(scenes.filter((scene) => SCENES[scene as SceneId].suits === 'people')).toEqual([]);
  }
});

test('who looks for a guest, an actress or a box at the theatre finds no fox and no campfire', async () => {
  const houses = adventurers.filter(({ guide }) => guide.mode === 'rpg' && guide.genre === 'mystery');
  expect(houses).toHaveLength(3);
  for (const house of houses) {
    const { scenes } = await playThrough(house, STYLES['by chance']!);
    expect(scenes.filter((scene) => SCENES[scene as SceneId].isOutside)).toEqual([]);
  }
});
