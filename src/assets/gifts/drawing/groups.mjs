// Pictures that stand for more than one gift, and the emblems of the bond: a plant that grows with it.
import {
  around,
  at,
  bow,
  box,
  circle,
  leaf,
  line,
  mix,
  oval,
  path,
  shade,
  shine,
  sparkle,
} from './brush.mjs';
import { THINGS } from './things.mjs';

/** Several gifts together: name, centre, size, turn. */
const still = (colour, things) =>
  path(
    'M42 214C30 118 92 46 196 42C304 38 374 110 364 216C354 318 288 356 196 354C104 352 54 312 42 214Z',
    colour,
  ) +
  things
    .map(([name, x, y, size, turn = 0]) => at(x, y, at(-200, -200, THINGS[name]()), { size, turn }))
    .join('');

const flower = (colour) =>
  around(7, path('M0 0C20 -10 20 -44 0 -50C-20 -44 -20 -10 0 0Z', shade(colour, 0.8)), { radius: 6 }) +
  circle(0, 0, 17, shade('#FFD35C')) +
  circle(-6, -2, 2.4, '#7A4A1E') +
  circle(6, -2, 2.4, '#7A4A1E') +
  line('M-4 5C-2 8 2 8 4 5', '#7A4A1E', 2.4);

const emblem = (colour, plant) =>
  circle(200, 200, 184, shade(mix(colour, '#FFFFFF', 0.1))) +
  circle(200, 200, 158, mix(colour, '#FFFFFF', 0.72)) +
  path('M54 258C96 228 304 228 346 258C322 320 268 358 200 358C132 358 78 320 54 258Z', shade('#B98662')) +
  plant +
  shine('M46 168C56 112 92 70 140 50', 12, 0.65);

const stem = (height, turn = 0) => at(200, 256, line(`M0 0V${-height}`, '#4F9A62', 13), { turn });
const leaves = (y, length) =>
  at(200, y, leaf(length, '#63B97B'), { turn: 58 }) + at(200, y, leaf(length, '#5FA777'), { turn: -58 });

export const GROUPS = {
  'category-flowers': () =>
    still('#FFE3EA', [
      ['lavender_pot', 112, 196, 0.62, -4],
      ['sunflower', 292, 184, 0.66, 8],
      ['red_roses', 204, 224, 0.74],
    ]),
  'category-sweets': () =>
    still('#FFF0D6', [
      ['ice_cream', 290, 166, 0.66, 8],
      ['macarons', 106, 196, 0.6],
      ['strawberry_cake', 206, 250, 0.74],
    ]),
  'category-accessories': () =>
    still('#DCE6FF', [
      ['umbrella', 254, 156, 0.72, 16],
      ['silver_necklace', 122, 226, 0.62],
      ['wristwatch', 276, 254, 0.56, 14],
    ]),
  'category-seasonal': () =>
    still('#DDF3E4', [
      ['cherry_blossom', 262, 130, 0.66],
      ['snow_globe', 126, 200, 0.62, -4],
      ['pumpkin_lantern', 258, 264, 0.58],
    ]),
  'category-premium': () =>
    still('#EEE6FF', [
      ['gramophone', 252, 160, 0.72],
      ['perfume', 112, 222, 0.58, -4],
      ['diamond_ring', 252, 270, 0.5, 10],
    ]),
  'category-limited': () =>
    still('#FFF3CC', [
      ['four_leaf_clover', 112, 146, 0.56, -12],
      ['star_jar', 264, 190, 0.72, 4],
      ['special_intimacy_boost_1000', 142, 262, 0.5, -6],
    ]),
  'gift-fallback': () =>
    oval(200, 360, 130, 13, '#3F4FB0', 'opacity=".16"') +
    box(74, 170, 252, 184, 18, shade('#93A4FF')) +
    box(172, 170, 56, 184, 0, shade('#FFD98A')) +
    box(56, 122, 288, 66, 16, shade('#AEBBFF')) +
    box(170, 122, 60, 66, 0, shade('#FFE3A6')) +
    at(200, 116, bow('#FFD35C', 1.2)) +
    shine('M96 206V300', 9, 0.5) +
    sparkle(330, 72, 20, '#F6C85A') +
    sparkle(72, 78, 13, '#F6C85A'),

  'level-stranger': () =>
    emblem(
      '#A9B6D3',
      stem(34) +
        at(200, 226, leaf(62, '#7CC48E'), { turn: 50 }) +
        at(200, 226, leaf(62, '#6DB680'), { turn: -50 }),
    ),
  'level-acquaintance': () =>
    emblem(
      '#8FC4F2',
      stem(104) +
        leaves(216, 84) +
        at(200, 164, leaf(66, '#7CC48E'), { turn: 32 }) +
        at(200, 164, leaf(66, '#6DB680'), { turn: -32 }),
    ),
  'level-friend': () =>
    emblem(
      '#86CBA0',
      stem(110) +
        leaves(226, 92) +
        at(
          200,
          152,
          path('M0 14C-44 4 -40 -54 0 -92C40 -54 44 4 0 14Z', shade('#F59BB0')) +
            path('M0 14C-22 -8 -18 -50 0 -92C18 -50 22 -8 0 14Z', shade('#FFC2CF')) +
            path(
              'M0 20C-30 18 -42 -2 -40 -24C-22 -18 -8 -6 0 8C8 -6 22 -18 40 -24C42 -2 30 18 0 20Z',
              shade('#5FA777'),
            ),
        ),
    ),
  'level-close-friend': () =>
    emblem('#F8BE94', stem(126) + leaves(230, 94) + at(200, 132, flower('#F98AA2'), { size: 1.5 })),
  'level-best-friend': () =>
    emblem(
      '#F29DB4',
      stem(118, -26) +
        stem(118, 26) +
        leaves(240, 82) +
        at(142, 142, flower('#F98AA2'), { size: 1.26, turn: -10 }) +
        at(258, 142, flower('#8C9BF5'), { size: 1.26, turn: 10 }),
    ),
  'level-soulmate': () =>
    emblem(
      '#F2C14E',
      path(
        'M200 178C112 126 122 48 168 48C192 48 200 74 200 74C200 74 208 48 232 48C278 48 288 126 200 178Z',
        shade('#EC5A7A'),
      ) +
        shine('M142 92C142 78 150 68 162 66', 8, 0.8) +
        line('M200 262C168 238 232 214 200 176', '#4F9A62', 13) +
        line('M200 262C232 238 168 214 200 176', '#5FA777', 13) +
        leaves(246, 88) +
        at(116, 172, flower('#F98AA2'), { size: 0.98, turn: -14 }) +
        at(284, 172, flower('#8C9BF5'), { size: 0.98, turn: 14 }) +
        sparkle(306, 92, 18) +
        sparkle(94, 96, 13),
    ),
};
