// Each gift, on a square of 400 by 400.
import {
  around,
  at,
  bow,
  box,
  circle,
  ground,
  leaf,
  line,
  mix,
  oval,
  path,
  shade,
  shine,
  sparkle,
  times,
} from './brush.mjs';

const rose = (colour = '#E2475C') => {
  const petal = (r, tone) =>
    path(
      `M0 ${r * 0.25}C${r * 0.75} ${r * 0.1} ${r * 0.72} ${-r * 0.72} 0 ${-r * 0.66}C${-r * 0.72} ${-r * 0.72} ${-r * 0.75} ${r * 0.1} 0 ${r * 0.25}Z`,
      shade(tone),
    );
  return (
    around(6, petal(40, mix(colour, '#3A1040', 0.12)), { radius: 20 }) +
    around(5, petal(33, colour), { radius: 13, from: 30 }) +
    around(4, petal(25, mix(colour, '#FFFFFF', 0.1)), { radius: 6, from: 12 }) +
    circle(0, 0, 13, shade(mix(colour, '#3A1040', 0.1))) +
    line('M-7 2C-6 -8 8 -9 8 0C8 7 -2 8 -2 2', mix(colour, '#3A1040', 0.45), 3.2) +
    line('M-24 -14C-20 -26 -8 -32 4 -31', mix(colour, '#FFFFFF', 0.55), 4, 'opacity=".7"')
  );
};

const lily = () => {
  const petal =
    path('M0 6C24 -8 26 -50 0 -78C-26 -50 -24 -8 0 6Z', shade('#FFF6EF', 0.6)) +
    line('M0 -6V-58', '#F3C6CF', 4, 'opacity=".8"');
  return (
    around(3, petal, { from: 60 }) +
    around(3, petal) +
    circle(0, 0, 13, '#CFE3A6') +
    around(6, line('M0 0V-26', '#B7CF84', 3) + oval(0, -30, 3.6, 7, '#D9782F'), { from: 30 })
  );
};

/** Paper around stems; the flowers stand above it. */
const wrapped = (paper, ribbon, flowers) =>
  ground(362, 70) +
  path('M176 250L158 352H242L224 250Z', shade('#6FAE7C')) +
  line('M180 270L170 350M200 270V350M220 270L230 350', '#4F8E62', 5) +
  path('M86 176C120 196 280 196 314 176L234 318H166Z', shade(mix(paper, '#3A2160', 0.08))) +
  flowers +
  path('M78 196C110 236 160 250 200 254L176 322C166 318 160 312 156 306Z', shade(paper)) +
  path(
    'M322 196C290 236 240 250 200 254L224 322C234 318 240 312 244 306Z',
    shade(mix(paper, '#FFFFFF', 0.2)),
  ) +
  at(200, 300, bow(ribbon, 0.72));

const gem = (x, y, size, colour) =>
  at(
    x,
    y,
    path('M-44 -18L-24 -42H24L44 -18L0 40Z', shade(colour)) +
      path('M-44 -18H44L0 40Z', mix(colour, '#FFFFFF', 0.18), 'opacity=".75"') +
      path('M-16 -18L0 40L16 -18Z', '#FFFFFF', 'opacity=".55"') +
      path('M-24 -42L-16 -18L0 -42L16 -18L24 -42Z', '#FFFFFF', 'opacity=".6"') +
      line('M-44 -18L-24 -42H24L44 -18L0 40Z', mix(colour, '#3A5FB0', 0.35), 2.4),
    { size },
  );

const star = (r) =>
  `M${Array.from({ length: 10 }, (_, index) => {
    const [angle, far] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? r * 0.5 : r];
    return `${(Math.cos(angle) * far).toFixed(1)} ${(Math.sin(angle) * far).toFixed(1)}`;
  }).join('L')}Z`;

const blossom = (colour = '#FBC3D2') =>
  around(5, path('M0 2C16 -4 18 -26 6 -34L0 -29L-6 -34C-18 -26 -16 -4 0 2Z', shade(colour, 0.7))) +
  circle(0, 0, 6, '#E8738F') +
  around(5, line('M0 0V-13', '#E8738F', 1.8) + circle(0, -15, 2.4, '#F6C85A'), { from: 36 });

export const THINGS = {
  red_roses: () =>
    wrapped(
      '#F7E3D6',
      '#C83A55',
      [
        [112, 150, -30],
        [288, 150, 30],
        [150, 106, -12],
        [250, 106, 12],
      ]
        .map(([x, y, turn]) => at(x, y, leaf(64), { turn }))
        .join('') +
        [
          [134, 168],
          [266, 168],
          [166, 116],
          [236, 116],
          [200, 176],
        ]
          .map(([x, y], index) =>
            at(x, y, rose(['#D93A54', '#E2475C', '#EC5A6B'][index % 3]), { size: 1.02, turn: index * 40 }),
          )
          .join(''),
    ),
  white_lilies: () =>
    wrapped(
      '#DDE6FF',
      '#8F9BEF',
      [
        [110, 142, -36],
        [290, 142, 36],
        [200, 92, 0],
        [150, 110, -16],
        [252, 110, 16],
      ]
        .map(([x, y, turn]) => at(x, y, leaf(76, '#6DB488'), { turn }))
        .join('') +
        at(134, 150, lily(), { turn: -22, size: 0.86 }) +
        at(268, 148, lily(), { turn: 18, size: 0.86 }) +
        at(200, 116, lily(), { turn: 6, size: 0.92 }) +
        at(202, 190, lily(), { turn: 40, size: 0.8 }),
    ),
  sunflower: () =>
    ground(364, 62) +
    line('M200 190C204 250 196 300 200 350', '#5E9E63', 15) +
    at(200, 290, leaf(92, '#68AE6E'), { turn: 62 }) +
    at(198, 316, leaf(84, '#5FA065'), { turn: -64 }) +
    at(
      200,
      146,
      around(16, path('M0 0C20 -14 18 -54 0 -74C-18 -54 -20 -14 0 0Z', shade('#F6B32E')), { radius: 38 }) +
        around(16, path('M0 0C17 -12 15 -46 0 -62C-15 -46 -17 -12 0 0Z', shade('#FFCF4A')), {
          radius: 38,
          from: 11,
        }) +
        circle(0, 0, 52, shade('#8A5433')) +
        times(34, (index) => {
          const [angle, far] = [index * 2.4, 7.6 * Math.sqrt(index)];
          return circle(
            (Math.cos(angle) * far).toFixed(1),
            (Math.sin(angle) * far).toFixed(1),
            3.6,
            index % 2 ? '#B97B45' : '#6B3E28',
          );
        }) +
        circle(-16, -4, 5, '#2F1A1E') +
        circle(16, -4, 5, '#2F1A1E') +
        line('M-9 11C-4 17 4 17 9 11', '#2F1A1E', 4.5),
    ),
  lavender_pot: () =>
    ground(360, 92) +
    [
      [-34, 118, -15],
      [-20, 96, -8],
      [-4, 78, -2],
      [14, 92, 5],
      [30, 112, 12],
      [-10, 128, -5],
      [10, 132, 4],
    ]
      .map(([x, top, turn]) =>
        at(
          200 + x,
          246,
          line(`M0 0V${top - 236}`, '#6FAE7C', 5) +
            times(8, (index) =>
              [-1, 1]
                .map((side) =>
                  oval(
                    side * 8,
                    top - 238 + index * 12,
                    9.5 - Math.abs(index - 4) * 0.5,
                    8,
                    shade(['#9C86E8', '#8570D6', '#B3A0F2'][(index + side + 3) % 3]),
                  ),
                )
                .join(''),
            ) +
            oval(0, top - 246, 7, 10, shade('#B3A0F2')),
          { turn },
        ),
      )
      .join('') +
    [-58, -30, 32, 60].map((turn) => at(200, 250, leaf(78, '#8CBF9A'), { turn, size: 0.8 })).join('') +
    path('M132 250H268L252 346C250 354 244 358 236 358H164C156 358 150 354 148 346Z', shade('#E99A6B')) +
    box(122, 234, 156, 30, 12, shade('#F2AE80')) +
    shine('M150 282L156 330') +
    path(
      'M200 326C176 310 178 288 190 288C197 288 200 296 200 296C200 296 203 288 210 288C222 288 224 310 200 326Z',
      '#FFF1E2',
      'opacity=".9"',
    ),

  chocolate_box: () =>
    ground(350, 140) +
    path('M64 140L106 56H336L336 140Z', shade('#B23F5A')) +
    path('M84 134L118 68H322V134Z', shade('#D8607A')) +
    at(226, 100, bow('#F6D79A', 0.5)) +
    box(56, 140, 288, 200, 24, shade('#A5374F')) +
    box(72, 154, 256, 172, 16, '#5C2433') +
    times(8, (index) => {
      const [x, y] = [106 + (index % 4) * 63, 198 + Math.floor(index / 4) * 82];
      const tone = ['#7A4630', '#F3E1CE', '#4E2A20', '#A86A44'][(index * 3 + (index > 3 ? 1 : 0)) % 4];
      const shape =
        index % 3 === 0
          ? path(
              'M0 26C-38 2 -30 -26 -12 -26C-3 -26 0 -16 0 -16C0 -16 3 -26 12 -26C30 -26 38 2 0 26Z',
              shade(tone),
            )
          : index % 3 === 1
            ? circle(0, 0, 25, shade(tone))
            : box(-23, -23, 46, 46, 11, shade(tone));
      return at(
        x,
        y,
        around(12, circle(0, -27, 6, '#F7E0C4')) +
          circle(0, 0, 29, '#F7E0C4') +
          shape +
          line('M-13 -5C-6 -13 4 3 13 -6', mix(tone, index % 2 ? '#7A4630' : '#FFFFFF', 0.6), 4),
      );
    }),
  strawberry_cake: () => {
    const berry = (size = 1) =>
      at(
        0,
        0,
        path('M0 40C-38 20 -34 -20 0 -20C34 -20 38 20 0 40Z', shade('#E9435A')) +
          [
            [-14, 0],
            [2, -6],
            [15, 2],
            [-6, 14],
            [9, 18],
          ]
            .map(([x, y]) => oval(x, y, 2.4, 3.8, '#FFD98A'))
            .join('') +
          around(5, path('M0 0L8 -15L0 -20L-8 -15Z', '#62B06F'), { from: 0 }),
        { size },
      );
    return (
      oval(200, 338, 152, 24, shade('#DDE5FF')) +
      oval(200, 330, 134, 17, '#F5F8FF') +
      path('M86 190H314V308C314 334 86 334 86 308Z', shade('#FFF4E6', 0.8)) +
      path('M86 226C150 250 250 250 314 226V250C250 274 150 274 86 250Z', '#F28AA0') +
      path('M86 268C150 292 250 292 314 268V282C250 306 150 306 86 282Z', '#F7C98F') +
      path(
        'M86 190C86 160 314 160 314 190C314 206 306 216 298 216C290 216 290 236 278 236C264 236 268 214 252 214C238 214 240 246 224 246C208 246 212 218 196 218C180 218 184 238 168 238C154 238 158 212 142 212C126 212 128 230 114 230C100 230 86 212 86 190Z',
        shade('#FFFFFF', 0.5),
      ) +
      oval(200, 186, 104, 20, '#FFFDF9') +
      [
        [124, 158],
        [276, 158],
        [162, 140],
        [238, 140],
      ]
        .map(([x, y]) => at(x, y + 8, oval(0, 26, 30, 12, shade('#FFFFFF', 0.4)) + berry(0.86)))
        .join('') +
      at(200, 152, oval(0, 34, 34, 13, shade('#FFFFFF', 0.4)) + berry(1.1)) +
      at(200, 122, around(5, leaf(24, '#62B06F'), { from: -72 }), { size: 0.9 })
    );
  },
  macarons: () => {
    const macaron = (x, y, colour, turn = 0) =>
      at(
        x,
        y,
        box(-52, -10, 104, 22, 10, shade('#FFF3E2')) +
          path('M-58 -8C-58 -48 58 -48 58 -8C58 0 -58 0 -58 -8Z', shade(colour)) +
          path('M-58 12C-58 40 58 40 58 12C58 4 -58 4 -58 12Z', shade(mix(colour, '#3A2160', 0.08))) +
          times(
            11,
            (index) =>
              circle(-51 + index * 10.2, -5, 5.4, mix(colour, '#FFFFFF', 0.22)) +
              circle(-51 + index * 10.2, 10, 5, mix(colour, '#FFFFFF', 0.12)),
          ) +
          shine('M-38 -22C-26 -32 -10 -34 2 -33', 6),
        { turn },
      );
    return (
      oval(200, 344, 148, 22, shade('#FFFFFF', 0.5)) +
      oval(200, 338, 128, 15, '#E7E3FF') +
      macaron(136, 302, '#F5A3B5') +
      macaron(264, 302, '#A8D8B9') +
      macaron(200, 236, '#C3B2F2', -3) +
      macaron(206, 172, '#FBD27A', 5) +
      macaron(198, 108, '#9CC9F5', -7)
    );
  },
  ice_cream: () =>
    ground(362, 70) +
    line('M258 132L300 44', shade('#C98B55'), 12) +
    circle(150, 142, 54, shade('#F7B4C4')) +
    circle(246, 144, 54, shade('#FFF0CE')) +
    circle(198, 98, 56, shade('#B98662')) +
    path(
      'M150 78C168 40 232 40 246 82C250 104 234 96 228 112C222 124 210 100 200 104C190 108 186 130 176 122C166 114 146 106 150 78Z',
      shade('#5A3024'),
    ) +
    circle(198, 42, 19, shade('#E2475C')) +
    line('M200 28C204 12 216 4 228 4', '#62A06A', 5) +
    shine('M188 36C190 32 194 30 198 30', 4.5) +
    [
      [136, 118, '#9CC9F5'],
      [120, 150, '#FBD27A'],
      [166, 156, '#8FD0A8'],
      [258, 122, '#F28AA0'],
      [274, 150, '#B3A0F2'],
      [236, 158, '#9CC9F5'],
    ]
      .map(([x, y, tone], index) => at(x, y, box(-8, -3, 16, 6, 3, tone), { turn: index * 50 }))
      .join('') +
    path(
      'M86 158C86 238 140 282 182 290V326L142 346C138 352 142 358 150 358H250C258 358 262 352 258 346L218 326V290C260 282 314 238 314 158Z',
      '#BFDFFF',
      'opacity=".72"',
    ) +
    path('M100 172C108 236 152 268 200 270C248 268 292 236 300 172Z', shade('#FFE3C4'), 'opacity=".85"') +
    path(
      'M103 190C112 228 150 250 200 252C250 250 288 228 297 190C260 206 140 206 103 190Z',
      '#F28AA0',
      'opacity=".55"',
    ) +
    oval(200, 160, 114, 13, '#FFFFFF', 'opacity=".5"') +
    shine('M116 186C122 216 136 236 154 250', 8, 0.8),

  silver_necklace: () =>
    ground(364, 128) +
    path(
      'M62 352C54 262 108 232 144 200C166 180 158 128 154 84H246C242 128 234 180 256 200C292 232 346 262 338 352C338 362 62 362 62 352Z',
      shade('#6676D8'),
    ) +
    oval(200, 84, 46, 13, '#8492EC') +
    shine('M90 318C92 284 116 258 138 238', 9, 0.35) +
    line('M152 156C128 216 164 264 200 276C236 264 272 216 248 156', '#F4F7FF', 8.5) +
    line(
      'M152 156C128 216 164 264 200 276C236 264 272 216 248 156',
      '#AEB9DA',
      8,
      'stroke-dasharray="1 13"',
    ) +
    circle(200, 280, 10, shade('#E8EDFA')) +
    path(
      'M200 346C146 310 152 266 178 266C193 266 200 282 200 282C200 282 207 266 222 266C248 266 254 310 200 346Z',
      shade('#DCE5F7'),
    ) +
    gem(200, 306, 0.42, '#9CC9F5') +
    sparkle(262, 262, 21) +
    sparkle(136, 296, 12),
  knitted_scarf: () => {
    const knit = (x, y, w, h, turn) =>
      at(
        x,
        y,
        box(-w / 2, 0, w, h, 14, shade('#E9746A')) +
          times(Math.floor(h / 44), (index) =>
            box(-w / 2, 24 + index * 44, w, 17, 0, '#FFF1DF', 'opacity=".92"'),
          ) +
          times(Math.floor(h / 11) - 1, (row) =>
            times(Math.floor(w / 13), (column) =>
              line(
                `M${-w / 2 + 7 + column * 13} ${9 + row * 11}l4.500 5l4.500 -5`,
                '#9E3F48',
                2.2,
                'opacity=".28"',
              ),
            ),
          ) +
          times(6, (index) => line(`M${-w / 2 + 8 + (index * (w - 16)) / 5} ${h - 2}v26`, '#E9746A', 6)),
        { turn },
      );
    return (
      ground(362, 100) +
      knit(152, 166, 82, 158, 8) +
      knit(244, 166, 82, 140, -9) +
      path('M72 132C72 66 328 66 328 132C328 204 72 204 72 132Z', shade('#E9746A')) +
      path('M122 126C130 98 270 98 278 126C270 150 130 150 122 126Z', '#A23F4B') +
      path(
        'M104 92C94 116 96 154 110 174L130 181C112 158 110 116 124 84ZM296 92C306 116 304 154 290 174L270 181C288 158 290 116 276 84ZM188 152V188H214V152Z',
        '#FFF1DF',
        'opacity=".92"',
      ) +
      times(17, (index) =>
        line(
          `M${92 + index * 13} ${160 + Math.sin((index / 16) * Math.PI) * 15}l4.500 5l4.500 -5`,
          '#9E3F48',
          2.2,
          'opacity=".3"',
        ),
      ) +
      shine('M92 116C98 98 116 88 136 82', 7, 0.4)
    );
  },
  wristwatch: () =>
    ground(372, 60) +
    path('M160 20H240L246 116H154Z', shade('#A9683F')) +
    path('M154 268H246L240 366C240 372 160 372 160 366Z', shade('#A9683F')) +
    line(
      'M170 30L165 104M230 30L235 104M165 282L170 358M235 282L230 358',
      '#F2CFA2',
      3,
      'stroke-dasharray="8 7"',
    ) +
    [310, 330, 350].map((y) => oval(200, y, 4.5, 5.5, '#6B3B24')).join('') +
    box(284, 178, 22, 28, 7, shade('#E2B252')) +
    circle(200, 192, 96, shade('#F0C262')) +
    circle(200, 192, 82, '#C88F35') +
    circle(200, 192, 78, shade('#FFFBF2', 0.4)) +
    at(
      200,
      192,
      around(12, (index) => box(-2.5, -68, 5, index % 3 ? 9 : 17, 2.5, '#3F4FB0')),
    ) +
    line('M200 192L166 158', '#12265B', 9) +
    line('M200 192L236 146', '#12265B', 6) +
    line('M200 204V242', '#E2475C', 3) +
    circle(200, 192, 8, '#E2475C') +
    shine('M138 178C144 154 162 138 184 132', 9, 0.9),
  umbrella: () =>
    ground(366, 54) +
    line('M200 66V326C200 362 246 362 246 328', shade('#A9683F'), 12) +
    line('M200 44V62', '#E2B252', 9) +
    path(
      'M40 196C48 98 124 58 200 58C276 58 352 98 360 196C340 176 306 176 286 196C262 174 224 174 200 196C176 174 138 174 114 196C94 176 60 176 40 196Z',
      shade('#6F84F0'),
    ) +
    path(
      'M114 196C118 134 154 78 200 58C246 78 282 134 286 196C262 174 224 174 200 196C176 174 138 174 114 196Z',
      shade('#93A4FF'),
    ) +
    path('M200 58C188 90 186 150 200 196C214 150 212 90 200 58Z', '#DCE2FF', 'opacity=".6"') +
    [
      [86, 144],
      [146, 126],
      [240, 112],
      [312, 146],
      [256, 158],
      [164, 82],
    ]
      .map(([x, y]) =>
        path(
          `M${x} ${y - 12}C${x + 12} ${y + 2} ${x + 8} ${y + 11} ${x} ${y + 11}C${x - 8} ${y + 11} ${x - 12} ${y + 2} ${x} ${y - 12}Z`,
          '#FFFFFF',
          'opacity=".75"',
        ),
      )
      .join('') +
    shine('M68 150C80 118 104 98 130 86', 7, 0.5),

  christmas_wreath: () =>
    at(
      200,
      192,
      around(26, leaf(74, '#3F8F63'), { radius: 84 }) +
        around(26, at(0, 0, leaf(58, '#5DAE7C'), { turn: 58 }), { radius: 104, from: 7 }) +
        around(26, at(0, 0, leaf(50, '#2F7A55'), { turn: -62 }), { radius: 104 }) +
        around(
          9,
          (index) =>
            circle(0, 0, 15, shade(['#E2475C', '#F6C85A', '#F3F6FF'][index % 3])) +
            shine('M-6 -5C-4 -8 0 -9 3 -8', 3.5, 0.9),
          { radius: 108, from: 20 },
        ) +
        around(9, circle(-8, 0, 7, shade('#D2334A')) + circle(7, 4, 7, shade('#D2334A')), {
          radius: 122,
          from: 40,
        }),
    ) + at(200, 306, bow('#D93A54', 1.02)),
  cherry_blossom: () =>
    line('M60 336C120 316 146 258 176 214C206 170 262 140 336 96', shade('#8A5A48'), 17) +
    line(
      'M172 222C160 176 128 142 92 124M232 164C256 176 296 186 338 180M134 276C168 292 216 292 250 280',
      '#8A5A48',
      9,
    ) +
    [
      [92, 118, 1.4],
      [146, 160, 1],
      [196, 188, 1.5],
      [290, 116, 1.5],
      [342, 88, 1.1],
      [334, 184, 1.3],
      [256, 276, 1.35],
      [198, 290, 0.95],
      [56, 88, 0.95],
      [238, 130, 0.9],
    ]
      .map(([x, y, size], index) =>
        at(x, y, blossom(index % 3 ? '#FBC3D2' : '#FFDCE4'), { size, turn: index * 31 }),
      )
      .join('') +
    [
      [70, 218, 20],
      [318, 262, 70],
      [282, 330, 130],
      [108, 50, 200],
    ]
      .map(([x, y, turn]) =>
        at(x, y, path('M0 0C12 -6 12 -22 4 -27L0 -23L-4 -27C-12 -22 -12 -6 0 0Z', '#FBC3D2'), { turn }),
      )
      .join(''),
  wind_chime: () =>
    line('M200 18V74', '#E2475C', 5) +
    circle(200, 22, 9, '#E2475C') +
    path(
      'M98 186C92 108 140 62 200 62C260 62 308 108 302 186C300 204 282 206 270 196H130C118 206 100 204 98 186Z',
      shade('#BFE3FF', 0.8),
      'opacity=".88"',
    ) +
    oval(200, 194, 80, 12, '#8FBFE8', 'opacity=".7"') +
    at(
      150,
      136,
      path('M-26 0C-16 -18 10 -18 20 0C10 14 -16 14 -26 0ZM16 0L38 -14V14Z', '#E9604F') +
        circle(-12, -3, 2.8, '#FFFFFF'),
      { turn: -14 },
    ) +
    at(
      250,
      158,
      path('M-26 0C-16 -18 10 -18 20 0C10 14 -16 14 -26 0ZM16 0L38 -14V14Z', '#F08A5A') +
        circle(-12, -3, 2.8, '#FFFFFF'),
      { turn: 168, size: 0.8 },
    ) +
    line('M178 104c8 -6 14 6 22 0M226 100c8 -6 14 6 22 0M176 172c8 -6 14 6 22 0', '#5FA0DC', 4) +
    shine('M118 152C118 122 134 98 158 86', 10, 0.85) +
    line('M200 194V258', '#8A96C8', 4) +
    circle(200, 222, 10, shade('#F6C85A')) +
    at(
      200,
      254,
      box(-30, 0, 60, 112, 6, shade('#FFF6E6', 0.6)) +
        box(-30, 0, 60, 16, 6, '#93A4FF') +
        line('M-14 40C-4 32 4 48 14 40M-14 60C-4 52 4 68 14 60M-14 80C-4 72 4 88 14 80', '#6F9FE0', 4.5),
      { turn: 5 },
    ),
  pumpkin_lantern: () =>
    circle(200, 220, 150, '#FFD98A', 'opacity=".28" filter="url(#soft)"') +
    ground(352, 128) +
    oval(110, 232, 62, 100, shade('#E98637')) +
    oval(290, 232, 62, 100, shade('#D97530')) +
    oval(154, 230, 64, 112, shade('#F39A43')) +
    oval(246, 230, 64, 112, shade('#EE8F3C')) +
    oval(200, 230, 58, 116, shade('#FBAE56')) +
    path('M184 126C186 92 170 78 176 62L206 56C204 80 216 96 218 126Z', shade('#6E9A5B')) +
    line('M216 108C246 96 262 108 260 126C258 140 242 138 246 126', '#7FAE6A', 6) +
    path(
      'M138 196C146 176 166 176 174 196C166 208 146 208 138 196ZM226 196C234 176 254 176 262 196C254 208 234 208 226 196Z',
      '#FFE9A8',
    ) +
    path('M132 248C160 268 240 268 268 248C262 300 138 300 132 248Z', '#FFE9A8') +
    path('M176 262V276H194V265ZM214 265V278H232V261Z', '#F39A43') +
    shine('M84 206C88 180 98 162 110 152', 8, 0.45),
  snow_globe: () =>
    ground(362, 118) +
    path('M112 282H288L308 344C310 354 304 360 294 360H106C96 360 90 354 92 344Z', shade('#A9683F')) +
    box(104, 270, 192, 26, 11, shade('#E2B252')) +
    box(150, 314, 100, 26, 8, '#F6D79A') +
    circle(200, 166, 132, shade('#CFE4FF', 0.8)) +
    path(
      'M72 196C110 170 150 186 200 178C250 170 294 180 328 198C316 256 264 298 200 298C136 298 84 256 72 196Z',
      shade('#FFFFFF', 0.4),
    ) +
    path('M138 206L176 120L214 206ZM146 170L176 96L206 170ZM154 136L176 76L198 136Z', shade('#4F9A72')) +
    box(169, 204, 14, 18, 2, '#8A5A48') +
    line('M150 168C166 176 186 176 202 168M142 204C164 212 188 212 210 204', '#FFFFFF', 6) +
    box(222, 168, 58, 48, 4, shade('#F3C9A0')) +
    path('M212 172L251 134L290 172Z', shade('#D9566B')) +
    path('M216 168L251 134L286 168', 'none', 'stroke="#FFFFFF" stroke-width="8" stroke-linecap="round"') +
    box(242, 188, 18, 28, 3, '#8A5A48') +
    box(228, 180, 10, 11, 2, '#FFE08A') +
    [
      [110, 120],
      [136, 78],
      [230, 66],
      [282, 108],
      [248, 110],
      [116, 158],
      [214, 94],
      [302, 148],
      [168, 54],
    ]
      .map(([x, y], index) => circle(x, y, 4 + (index % 3), '#FFFFFF'))
      .join('') +
    `<circle cx="200" cy="166" r="130" fill="none" stroke="#FFFFFF" stroke-width="5" opacity=".65"/>` +
    shine('M92 148C98 106 122 74 156 58', 11, 0.9),

  diamond_ring: () =>
    ground(366, 86) +
    `<circle cx="200" cy="250" r="92" fill="none" stroke="${shade('#F0C262')}" stroke-width="25"/>` +
    `<circle cx="200" cy="250" r="82" fill="none" stroke="#B77F2C" stroke-width="4" opacity=".45"/>` +
    line('M122 218C134 190 158 172 184 166', '#FFF3CF', 7, 'opacity=".9"') +
    path('M162 150L176 182H224L238 150L222 162H178Z', shade('#E2B252')) +
    gem(200, 112, 1.5, '#A9D6FF') +
    sparkle(292, 66, 24, '#FFFFFF') +
    sparkle(292, 66, 17, '#BFD8FF') +
    sparkle(108, 92, 17, '#BFD8FF') +
    sparkle(270, 146, 12, '#FFE3A0'),
  perfume: () =>
    ground(360, 106) +
    box(168, 60, 64, 62, 12, shade('#F0C262')) +
    shine('M180 72V108', 6, 0.7) +
    box(156, 116, 88, 22, 8, shade('#D9A544')) +
    path(
      'M126 138H274C300 138 312 156 312 180V312C312 340 296 356 268 356H132C104 356 88 340 88 312V180C88 156 100 138 126 138Z',
      shade('#E6DCFF', 0.8),
    ) +
    path(
      'M106 214C150 196 200 232 294 208V310C294 328 282 340 264 340H136C118 340 106 328 106 310Z',
      shade('#C7A6F2'),
      'opacity=".85"',
    ) +
    box(142, 228, 116, 76, 12, '#FFFDF6', 'opacity=".94"') +
    at(200, 264, blossom('#F5A3B5'), { size: 0.84 }) +
    shine('M108 184C108 166 116 158 130 158', 9, 0.95) +
    shine('M108 208V244', 9, 0.8) +
    at(262, 112, line('M0 0C18 10 26 24 26 40', '#D9A544', 5) + circle(26, 48, 12, shade('#C7A6F2'))),
  telescope: () =>
    ground(366, 116) +
    line('M200 232L126 358M200 232L274 358M200 232V352', shade('#A9683F'), 13) +
    circle(200, 232, 19, shade('#E2B252')) +
    at(
      200,
      196,
      box(-64, -30, 112, 60, 8, shade('#4757B8')) +
        path('M48 -38H142L148 44H48Z', shade('#5C70DC')) +
        box(138, -46, 22, 98, 9, shade('#F0C262')) +
        box(42, -40, 16, 86, 6, shade('#F0C262')) +
        box(-124, -20, 64, 40, 7, shade('#3A479A')) +
        box(-140, -24, 20, 48, 8, shade('#F0C262')) +
        shine('M-50 -18H34M66 -24H128', 7, 0.5),
      { turn: -32 },
    ) +
    sparkle(152, 52, 15, '#F6C85A') +
    sparkle(62, 176, 12, '#F6C85A') +
    sparkle(196, 92, 9, '#F6C85A') +
    at(
      84,
      96,
      path(
        'M14 38C-14 38 -36 18 -36 -8C-36 -26 -26 -42 -10 -50C-18 -14 8 14 44 4C40 24 30 38 14 38Z',
        shade('#F6C85A'),
      ),
    ),
  gramophone: () =>
    ground(362, 128) +
    box(92, 284, 216, 66, 14, shade('#A9683F')) +
    box(82, 342, 236, 18, 8, shade('#8A4F30')) +
    box(114, 302, 172, 30, 7, '#C98B55') +
    oval(194, 280, 96, 20, '#2B2E52') +
    oval(194, 277, 66, 13, 'none', 'stroke="#5A5F92" stroke-width="2"') +
    oval(194, 277, 28, 7, '#E2475C') +
    line('M266 276C306 262 306 210 274 190', shade('#E2B252'), 15) +
    path('M284 206C240 214 182 190 150 158L222 78C240 122 268 164 292 186Z', shade('#F0C262')) +
    at(
      182,
      116,
      oval(0, 0, 110, 62, shade('#F6CF74')) +
        oval(0, 2, 92, 49, shade('#C98A34')) +
        oval(8, 8, 44, 24, '#8A5722') +
        around(8, line('M0 -26V-44', '#F9DE9C', 3, 'opacity=".5"')),
      { turn: -48 },
    ) +
    line('M306 322H338V300', '#E2B252', 8) +
    circle(338, 296, 9, shade('#8A4F30')) +
    at(320, 96, oval(0, 0, 12, 9, '#6F84F0') + line('M10 -2V-46C22 -42 28 -32 24 -20', '#6F84F0', 5)) +
    at(68, 214, oval(0, 0, 10, 8, '#93A4FF') + line('M8 -2V-38', '#93A4FF', 4.5)),

  special_intimacy_boost_1000: () =>
    circle(200, 196, 140, '#FFC9D6', 'opacity=".55" filter="url(#soft)"') +
    at(200, 200, around(12, path('M-7 -128L0 -176L7 -128Z', '#FFD98A'), { from: 15 })) +
    path(
      'M200 326C64 246 66 112 142 100C182 94 200 134 200 134C200 134 218 94 258 100C334 112 336 246 200 326Z',
      shade('#EC5A7A'),
    ) +
    path(
      'M200 296C98 232 100 134 150 126C180 122 200 158 200 158C200 158 220 122 250 126C300 134 302 232 200 296Z',
      shade('#F98AA2'),
      'opacity=".8"',
    ) +
    shine('M112 172C112 148 124 130 144 124', 13, 0.85) +
    path(star(50), shade('#FFD35C'), 'transform="translate(200 212) rotate(6)"') +
    circle(188, 208, 4.5, '#7A4A1E') +
    circle(212, 208, 4.5, '#7A4A1E') +
    line('M192 221C196 226 204 226 208 221', '#7A4A1E', 3.6) +
    sparkle(316, 94, 22, '#FFD35C') +
    sparkle(80, 108, 15, '#FFD35C') +
    sparkle(316, 286, 13, '#FFD35C'),
  four_leaf_clover: () =>
    circle(200, 180, 128, '#CFF0D8', 'opacity=".6" filter="url(#soft)"') +
    line('M204 196C214 262 206 318 168 360', '#4F9A62', 13) +
    at(
      200,
      184,
      around(
        4,
        path(
          'M0 0C-64 -26 -82 -88 -48 -108C-22 -122 0 -90 0 -90C0 -90 22 -122 48 -108C82 -88 64 -26 0 0Z',
          shade('#63B97B'),
        ) +
          line('M0 -12V-66', '#B9E6C3', 5, 'opacity=".8"') +
          shine('M-46 -72C-48 -84 -44 -92 -36 -95', 6, 0.55),
        { from: 45 },
      ),
    ) +
    circle(286, 262, 11, '#DFF3FF', 'opacity=".95"') +
    circle(283, 258, 3.5, '#FFFFFF') +
    sparkle(338, 76, 17, '#F6C85A') +
    sparkle(66, 290, 13, '#F6C85A'),
  star_jar: () =>
    circle(200, 226, 132, '#FFE9A8', 'opacity=".5" filter="url(#soft)"') +
    ground(364, 96) +
    path(
      'M126 118C104 136 92 156 92 184V316C92 344 108 358 134 358H266C292 358 308 344 308 316V184C308 156 296 136 274 118Z',
      shade('#BFD8FF', 0.7),
      'opacity=".72"',
    ) +
    [
      [146, 318, 36, '#FFD35C'],
      [210, 326, 31, '#F98AA2'],
      [266, 312, 33, '#9CC9F5'],
      [172, 262, 35, '#B3A0F2'],
      [240, 258, 37, '#FFD35C'],
      [128, 226, 25, '#8FD0A8'],
      [204, 202, 31, '#FFB36B'],
      [272, 206, 24, '#F98AA2'],
      [162, 170, 20, '#FFD35C'],
    ]
      .map(([x, y, r, tone], index) =>
        at(
          x,
          y,
          path(
            star(r),
            shade(tone),
            `stroke="${mix(tone, '#FFFFFF', 0.25)}" stroke-width="7" stroke-linejoin="round"`,
          ),
          { turn: index * 23 },
        ),
      )
      .join('') +
    box(118, 72, 164, 50, 16, shade('#C98B55')) +
    line('M150 84V110M250 84V110M200 84V110', '#A9683F', 4, 'opacity=".5"') +
    line('M116 132H284', '#E2475C', 9) +
    at(200, 136, bow('#E2475C', 0.42)) +
    shine('M112 196C112 176 118 164 128 154', 10, 0.95) +
    shine('M112 222V262', 10, 0.8),
  handwritten_letter: () =>
    ground(346, 134) +
    at(
      200,
      206,
      box(-104, -156, 208, 170, 10, shade('#FFFBF2', 0.5)) +
        line(
          'M-78 -126H20M-78 -102H72M-78 -78H58M-78 -54H76',
          '#8FA0DA',
          6,
          'stroke-dasharray="34 8 18 8 46 8"',
        ) +
        path(
          'M52 -128C40 -136 42 -148 50 -148C54 -148 56 -143 56 -143C56 -143 58 -148 62 -148C70 -148 72 -136 60 -128L56 -125Z',
          '#EC5A7A',
        ) +
        path(
          'M-140 -52L0 34L140 -52V112C140 124 132 132 120 132H-120C-132 132 -140 124 -140 112Z',
          shade('#C9D4FF'),
        ) +
        path('M-140 -52L-12 46C-4 52 4 52 12 46L140 -52V-30L0 78L-140 -30Z', '#AFBEF8', 'opacity=".8"') +
        path(
          'M-134 126L-24 34M134 126L24 34',
          'none',
          'stroke="#9AACF0" stroke-width="4" stroke-linecap="round"',
        ) +
        circle(0, 62, 32, shade('#D93A54')) +
        at(0, 62, around(10, circle(0, -31, 6, shade('#D93A54')))) +
        path('M0 80C-22 66 -18 48 -9 48C-3 48 0 55 0 55C0 55 3 48 9 48C18 48 22 66 0 80Z', '#F7A0AE'),
      { turn: -6 },
    ),
};
