// Rooms that people live in, and those they pass through.
import { lit } from './light.mjs';
import { mix, repeat } from './pen.mjs';
import {
  books,
  box,
  bulb,
  circle,
  crowd,
  dots,
  fairylights,
  glassIn,
  halo,
  inHour,
  interior,
  isDark,
  jars,
  lantern,
  n1,
  oval,
  pane,
  pick,
  pine,
  plant,
  rect,
  shape,
  skyline,
  stroke,
  table,
} from './scenery.mjs';

const NEON = ['#FF4FA0', '#3FE0F0', '#B46CFF', '#FFE14F', '#5FF08A'];
/** A room without daylight, where only the things themselves shine. */
const dimmed = (h, shadow = '#1A1040') => ({ ...h, dark: Math.max(h.dark, 0.5), shadow });

const framed = (c, x, y, w, high, frame, inside) =>
  rect(x, y, w, high, c(frame)) + rect(x + 9, y + 9, w - 18, high - 18, c('#FBF6EA')) + inside;

export const ROOMS = {
  // Seen from the dashboard: the street runs by behind the windows.
  carInside(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.6 });
    const glass =
      'M-40 190C60 160 150 150 196 150L222 470L-40 520ZM808 190C708 160 618 150 572 150L546 470L808 520ZM250 196H518L536 420H232Z';
    return (
      rect(-40, -40, 850, 1110, h.sky[1]) +
      repeat(12, (n) =>
        rect(
          n * 72 - 40,
          r(150, 330),
          64,
          420,
          lit(h, pick(r, ['#C8A088', '#A8B4BC', '#D8C4A0', '#94A8A0']), 0.3),
        ),
      ) +
      (h.dark > 0.2
        ? repeat(30, () => circle(r(0, 768), r(220, 480), 7, pick(r, ['#FFD58A', '#FF9A8A', '#FFF0C8'])))
        : '') +
      (h.outside ?? '') +
      `<path fill-rule="evenodd" fill="${c('#5A5E6E')}" d="M-60 -60H830V1100H-60Z${glass}"/>` +
      stroke(glass, c('#33363E'), 13) +
      rect(-60, -60, 890, 130, c('#8E929E')) +
      rect(300, 84, 168, 50, c('#2A2C36'), 'rx="18"') +
      rect(312, 92, 144, 34, c('#A8C0CC'), 'rx="12"') +
      rect(212, 360, 344, 760, c('#3E4250'), 'rx="90"') +
      rect(286, 270, 196, 140, c('#4A4E5E'), 'rx="46"') +
      stroke('M262 470C250 640 250 800 262 1080M506 470C518 640 518 800 506 1080', c('#2E313C'), 7) +
      stroke('M196 150L120 1080M572 150L650 1080', c('#474B5A'), 22)
    );
  },
  tatamiRoom(h, r) {
    const { c, drawn, light } = interior(h, r, {
      wall: '#E8DCC0',
      floor: '#C9C48E',
      window: [470, 170, 280, 330],
    });
    const paper = (x, w) =>
      rect(x, 150, w, 600, c('#8E5E3E')) +
      rect(x + 9, 160, w - 18, 580, isDark(h) ? '#FFE6B0' : c('#FFFDF4')) +
      stroke(
        repeat(2, (n) => `M${n1(x + (w * (n + 1)) / 3)} 160V640`) +
          repeat(5, (n) => `M${x + 9} ${250 + n * 98}H${x + w - 9}`),
        c('#8E5E3E'),
        5,
      ) +
      rect(x + 9, 640, w - 18, 100, c('#C49A6A'));
    return (
      drawn +
      paper(-40, 140) +
      paper(104, 140) +
      rect(-40, 126, 850, 20, c('#7A4E34')) +
      rect(-40, 96, 850, 9, c('#7A4E34')) +
      rect(-40, 762, 850, 330, c('#C9C48E')) +
      stroke('M-40 766H810M384 762V1080M150 762L-60 1080M618 762L830 1080M-40 880H810', c('#3E5A44'), 13) +
      shape('M530 700H810V726H530Z', c('#8A5236')) +
      stroke('M560 726V800M780 726V800', c('#7A4630'), 17) +
      `<g transform="translate(650 700)">${shape('M-34 -44H34C36 -16 20 0 0 0S-36 -16 -34 -44Z', c('#3E6A7A'))}${stroke('M34 -34L60 -50M-34 -46C-30 -84 30 -84 34 -46', c('#3E6A7A'), 8)}${oval(78, -10, 17, 11, c('#F4ECDC'))}${oval(-70, -10, 17, 11, c('#F4ECDC'))}</g>` +
      rect(20, 776, 140, 30, c('#B0443E'), 'rx="13"') +
      `<g transform="translate(384 60)">${stroke('M0 -60V20', c('#5E4634'), 4)}${shape('M-70 70L-50 20H50L70 70Z', isDark(h) ? '#FFEFC0' : c('#FFFBEA'))}</g>` +
      light
    );
  },
  majlis(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#E8D0A8', floor: '#A8342E', window: null, lamp: false });
    const niche = (x) =>
      shape(
        `M${x - 56} 440V260C${x - 56} 180 ${x - 20} 160 ${x} 140C${x + 20} 160 ${x + 56} 180 ${x + 56} 260V440Z`,
        c('#7A4A30'),
      ) +
      shape(
        `M${x - 44} 430V264C${x - 44} 196 ${x - 16} 178 ${x} 160C${x + 16} 178 ${x + 44} 196 ${x + 44} 264V430Z`,
        glassIn(h),
      ) +
      stroke(
        repeat(4, (n) => `M${x - 30 + n * 20} 200V430`) +
          repeat(6, (n) => `M${x - 44} ${230 + n * 36}H${x + 44}`),
        c('#7A4A30'),
        5,
      );
    const cushion = (x, color) =>
      rect(x, 560, 110, 110, c(color), 'rx="17"') +
      box(
        [
          [x + 55, 576],
          [x + 92, 615],
          [x + 55, 654],
          [x + 18, 615],
        ],
        c('#E8C05E'),
      ) +
      circle(x + 55, 615, 14, c(color));
    return (
      drawn +
      rect(-40, 470, 850, 24, c('#2E6A6E')) +
      repeat(18, (n) =>
        box(
          [
            [n * 48 - 30, 482],
            [n * 48 - 20, 473],
            [n * 48 - 10, 482],
            [n * 48 - 20, 491],
          ],
          c('#F2C85A'),
        ),
      ) +
      [50, 170, 600, 718].map(niche).join('') +
      [-30, 90, 566, 686]
        .map((x, n) => cushion(x, ['#8E2236', '#24527A', '#24527A', '#8E2236'][n]))
        .join('') +
      rect(-40, 660, 850, 90, c('#7A1E30'), 'rx="20"') +
      stroke(
        repeat(22, (n) => `M${n * 40 - 30} 690l20 17l20 -17`),
        c('#E8C05E'),
        6,
      ) +
      rect(-40, 750, 850, 340, c('#A8342E')) +
      rect(-10, 790, 790, 300, 'none', `stroke="${c('#F0D8A0')}" stroke-width="13"`) +
      repeat(9, (n) =>
        box(
          [
            [n * 100 - 20, 850],
            [n * 100 + 20, 816],
            [n * 100 + 60, 850],
            [n * 100 + 20, 884],
          ],
          c(n % 2 ? '#24527A' : '#F0D8A0'),
        ),
      ) +
      `<g transform="translate(666 770)">${oval(0, 0, 100, 22, c('#E0B04A'))}${oval(0, -5, 86, 16, c('#F2CE78'))}${shape('M-26 -10C-44 -50 -14 -70 -12 -100H12C14 -70 44 -50 26 -10Z', c('#E8B84E'))}${shape('M-14 -100L0 -140L14 -100Z', c('#E8B84E'))}${stroke('M24 -50C56 -50 50 -90 76 -94M-26 -40C-60 -50 -50 -100 -14 -92', c('#E8B84E'), 9)}${oval(52, -14, 13, 9, '#FFFFFF')}${oval(-58, -14, 13, 9, '#FFFFFF')}</g>` +
      [110, 658].map((x) => lantern(x, 130, 0.5, '#E8A84C', isDark(h))).join('') +
      (isDark(h) ? halo(384, 260, 420, '#FFC27E', 0.4) : '')
    );
  },
  ancestralRoom(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#D8C49A', floor: '#A8603E', window: null });
    const chair = (x) =>
      rect(x - 64, 480, 128, 160, c('#5E2A1E'), 'rx="9"') +
      rect(x - 48, 496, 96, 128, c('#8A4A2E')) +
      circle(x, 560, 34, 'none', `stroke="${c('#5E2A1E')}" stroke-width="9"`) +
      rect(x - 78, 640, 156, 24, c('#6E3422')) +
      stroke(
        `M${x - 66} 664V800M${x + 66} 664V800M${x - 76} 560V640M${x + 76} 560V640M${x - 76} 560H${x - 60}M${x + 60} 560H${x + 76}`,
        c('#5E2A1E'),
        13,
      );
    const scroll = (x) =>
      rect(x - 30, 130, 60, 310, c('#C8282A')) +
      rect(x - 36, 122, 72, 13, c('#E8B64C')) +
      rect(x - 36, 436, 72, 13, c('#E8B64C')) +
      stroke(
        repeat(
          4,
          (n) =>
            `M${x - 13} ${166 + n * 70}h26M${x} ${158 + n * 70}v40M${x - 14} ${198 + n * 70}l14 -13l14 13`,
        ),
        c('#F8D878'),
        6,
      );
    return (
      drawn +
      rect(180, 130, 408, 26, c('#5E2A1E')) +
      rect(200, 156, 368, 130, c('#8E2420')) +
      rect(220, 172, 328, 98, c('#E8B64C')) +
      rect(230, 182, 308, 78, c('#8E2420')) +
      rect(170, 400, 428, 26, c('#6E3422')) +
      [216, 552].map((x) => rect(x - 9, 340, 18, 60, c('#E8B64C')) + bulb(x, 326, 10)).join('') +
      scroll(130) +
      scroll(638) +
      chair(66) +
      chair(702) +
      rect(150, 690, 90, 17, c('#6E3422')) +
      stroke('M164 706V800M226 706V800', c('#5E2A1E'), 11) +
      shape('M176 690C170 660 220 660 214 690Z', c('#F4F0E6')) +
      stroke('M214 676l18 -9', c('#F4F0E6'), 6) +
      [30, 738].map((x) => lantern(x, 210, 0.66, '#E0342E', isDark(h))).join('') +
      light
    );
  },
  teaHouse(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#C8A070', floor: '#7A4E34', window: null });
    const lattice = (x) =>
      rect(x, 170, 170, 330, c('#5E2E20')) +
      rect(x + 11, 181, 148, 308, isDark(h) ? '#FFE0A0' : c('#FBF2D8')) +
      stroke(
        `M${x + 48} 181V489M${x + 122} 181V489M${x + 11} 236H${x + 159}M${x + 11} 434H${x + 159}M${x + 48} 290H${x + 122}M${x + 48} 380H${x + 122}M${x + 85} 236V290M${x + 85} 380V434M${x + 11} 335H${x + 48}M${x + 122} 335H${x + 159}`,
        c('#5E2E20'),
        7,
      );
    const cup = (x, y) =>
      oval(x, y, 34, 8, c('#FBF6EA')) +
      shape(
        `M${x - 25} ${y - 36}H${x + 25}C${x + 22} ${y - 8} ${x + 12} ${y - 2} ${x} ${y - 2}S${x - 22} ${y - 8} ${x - 25} ${y - 36}Z`,
        c('#FFFFFF'),
      ) +
      stroke(`M${x - 22} ${y - 24}H${x + 22}`, c('#3E78B8'), 5) +
      shape(
        `M${x - 28} ${y - 38}C${x - 20} ${y - 54} ${x + 20} ${y - 54} ${x + 28} ${y - 38}Z`,
        c('#F4F6FA'),
      );
    return (
      drawn +
      lattice(-10) +
      lattice(608) +
      rect(-40, 110, 850, 34, c('#5E2E20')) +
      [210, 558].map((x) => lantern(x, 230, 0.9, '#D8383C', isDark(h))).join('') +
      [200, 548].map((x) => rect(x, 144, 22, 620, c('#7A2E22'))).join('') +
      table(c, 670, '#7A4026') +
      cup(60, 668) +
      cup(700, 668) +
      `<g transform="translate(140 668)">${shape('M-34 -6C-46 -50 46 -50 34 -6Z', c('#8E4A34'))}${stroke('M34 -30L62 -48M-34 -34C-66 -40 -62 -6 -32 -10', c('#8E4A34'), 9)}${circle(0, -46, 7, c('#8E4A34'))}</g>` +
      `<g transform="translate(620 668)">${shape('M-40 0C-50 -60 -24 -84 0 -84S50 -60 40 0Z', c('#B8863E'))}${stroke('M36 -40C80 -50 90 -90 130 -100', c('#B8863E'), 9)}${stroke('M-26 -78C-30 -120 30 -120 26 -78', c('#8E6228'), 7)}</g>` +
      light
    );
  },
  christmasRoom(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.22) }, r, {
      wall: '#C8906E',
      floor: '#8A5A3C',
      window: [30, 150, 190, 260],
      lamp: false,
    });
    const [x, y] = [650, 800];
    const gift = (at, high, s, color, ribbon) =>
      rect(at - s / 2, high - s * 0.8, s, s * 0.8, c(color)) +
      rect(at - s * 0.08, high - s * 0.8, s * 0.16, s * 0.8, c(ribbon)) +
      stroke(
        `M${at} ${high - s * 0.8}q${-s * 0.3} ${-s * 0.3} ${-s * 0.06} ${-s * 0.3}t${s * 0.06} ${s * 0.3}q${s * 0.3} ${-s * 0.3} ${s * 0.06} ${-s * 0.3}`,
        c(ribbon),
        7,
      );
    return (
      drawn +
      halo(x, 470, 330, '#FFC878', 0.55) +
      rect(x - 17, 770, 34, 60, c('#5E3A2A')) +
      pine(x, y, 470, c('#2E7A4E')) +
      repeat(34, (n) => {
        const t = (n + 1) / 35;
        const [at, high] = [x + r(-1, 1) * t * 170, 190 + t * 560];
        return n % 2
          ? bulb(at, high, 6)
          : circle(at, high, 13, ['#E0342E', '#F2C24E', '#5EA8D8', '#F07AA0'][n % 4]) +
              circle(at - 4, high - 5, 4, '#FFF', 'opacity=".7"');
      }) +
      shape(
        'M650 60l11 27l29 2l-22 19l7 28l-25 -15l-25 15l7 -28l-22 -19l29 -2Z',
        '#FFE07A',
        'transform="translate(0 44)"',
      ) +
      halo(650, 140, 80, '#FFE9A0', 0.8) +
      fairylights(h, [-40, 110], [480, 100], 34, 10) +
      rect(-40, 560, 250, 24, c('#F4ECE0')) +
      [10, 80, 150]
        .map(
          (at, n) =>
            shape(
              `M${at} 584h38v70q30 6 30 24q-2 20 -40 18q-30 -4 -28 -40Z`,
              c(n % 2 ? '#2E7A4E' : '#C8282E'),
            ) + rect(at - 5, 580, 48, 21, '#FFFFFF', 'rx="8"'),
        )
        .join('') +
      gift(590, 850, 90, '#C8282E', '#F2C24E') +
      gift(724, 850, 110, '#2E6AA0', '#FFFFFF') +
      gift(60, 850, 100, '#2E7A4E', '#F2C24E') +
      gift(160, 860, 70, '#F2C24E', '#C8282E')
    );
  },
  gamingRoom(h, r) {
    const { c, drawn } = interior(dimmed(h), r, {
      wall: '#4A3E6E',
      floor: '#2E2848',
      window: null,
      lamp: false,
    });
    const screen = (x, y, w, high, color) =>
      halo(x + w / 2, y + high / 2, w * 0.8, color, 0.45) +
      rect(x, y, w, high, '#14121E', 'rx="9"') +
      rect(x + 8, y + 8, w - 16, high - 16, mix(color, '#14203E', 0.45)) +
      shape(
        `M${x + 8} ${y + high - 8}L${x + w * 0.35} ${y + high * 0.45}L${x + w * 0.6} ${y + high * 0.7}L${x + w * 0.8} ${y + high * 0.4}L${x + w - 8} ${y + high - 8}Z`,
        color,
        'opacity=".8"',
      ) +
      circle(x + w * 0.24, y + high * 0.3, 11, '#FFFFFF', 'opacity=".8"');
    return (
      drawn +
      stroke('M-40 130H810', '#FF4FA0', 11) +
      stroke('M-40 130H810', '#FF4FA0', 40, 'opacity=".3" filter="url(#drape)"') +
      [30, 690]
        .map((x) =>
          framed(
            c,
            x - 10,
            170,
            110,
            150,
            '#2A2440',
            rect(x + 10, 192, 68, 108, pick(r, NEON), 'opacity=".7"') +
              circle(x + 44, 240, 20, '#FFF', 'opacity=".8"'),
          ),
        )
        .join('') +
      repeat(6, (n) =>
        box(
          [
            [[40, 100, 70, 660, 720, 690][n], 350 + (n % 3 === 2 ? 50 : 0)],
            [[40, 100, 70, 660, 720, 690][n] + 30, 366 + (n % 3 === 2 ? 50 : 0)],
            [[40, 100, 70, 660, 720, 690][n], 398 + (n % 3 === 2 ? 50 : 0)],
            [[40, 100, 70, 660, 720, 690][n] - 30, 366 + (n % 3 === 2 ? 50 : 0)],
          ],
          NEON[n % 5],
          'opacity=".7"',
        ),
      ) +
      screen(-30, 470, 240, 170, '#3FE0F0') +
      screen(556, 470, 240, 170, '#B46CFF') +
      table(c, 680, '#5E4E8A') +
      rect(20, 664, 150, 16, '#14121E', 'rx="5"') +
      repeat(10, (n) => rect(26 + n * 14, 666, 10, 7, NEON[n % 5])) +
      rect(640, 560, 90, 120, '#14121E', 'rx="6"') +
      [600, 640]
        .map((y) => circle(685, y - 6, 17, 'none', `stroke="${pick(r, NEON)}" stroke-width="6"`))
        .join('')
    );
  },
  bathroom(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#D4E8E8', floor: '#A8C4C8', window: null });
    return (
      drawn +
      stroke(
        repeat(22, (n) => `M${n * 40 - 40} -40V742`) + repeat(20, (n) => `M-40 ${n * 40 - 20}H810`),
        c('#B4D0D2'),
        3,
      ) +
      circle(660, 290, 104, c('#C49A6A')) +
      circle(660, 290, 92, c('#EAF6F8')) +
      stroke('M610 320L690 230M640 350L726 254', '#FFFFFF', 13, 'opacity=".7"') +
      bulb(660, 150, 13) +
      rect(550, 590, 230, 26, c('#FFFFFF'), 'rx="9"') +
      shape('M566 610H764C760 680 730 700 665 700S570 680 566 610Z', c('#F4F8F8')) +
      stroke('M665 590V530C665 506 630 506 630 536', c('#A8B4BE'), 13) +
      jars(c, r, 716, 590, 50, ['#F0A8B8', '#8AC4D0']) +
      stroke('M40 560V190C40 150 130 150 130 190', c('#A8B4BE'), 11) +
      shape('M90 216H170L156 190H104Z', c('#A8B4BE')) +
      stroke(
        repeat(7, (n) => `M${96 + n * 11} 230l-3 ${90 + (n % 3) * 30}`),
        '#FFFFFF',
        4,
        'opacity=".7"',
      ) +
      shape('M-60 620H200C200 740 180 790 130 790H-60Z', c('#FFFFFF')) +
      rect(-60, 610, 276, 24, c('#F4F8F8'), 'rx="11"') +
      repeat(12, () => circle(r(-20, 180), r(580, 620), r(14, 30), '#FFFFFF', 'opacity=".9"')) +
      light
    );
  },
  farmKitchen(h, r) {
    const { c, drawn, light } = interior(h, r, {
      wall: '#F4E4C4',
      floor: '#B4704E',
      beam: '#7A4E34',
      window: [40, 170, 150, 190],
    });
    return (
      drawn +
      rect(540, 430, 280, 130, c('#FBF8F2')) +
      repeat(14, (n) => {
        const [x, y] = [560 + (n % 7) * 38, 452 + Math.floor(n / 7) * 56];
        return stroke(`M${x} ${y}l13 13l-13 13l-13 -13Z`, c('#3E6AA8'), 5);
      }) +
      rect(550, 560, 260, 230, c('#33343E'), 'rx="9"') +
      rect(536, 548, 290, 24, c('#4A4C58')) +
      rect(580, 620, 120, 100, c('#1E1E26'), 'rx="8"') +
      shape('M600 716C590 670 630 670 630 640C664 664 660 690 680 716Z', '#FF9A3E') +
      halo(640, 690, 130, '#FF9A3E', 0.6) +
      stroke('M780 550V-40', c('#4A4C58'), 40) +
      shape('M574 548V480H690V548Z', c('#C8603E')) +
      stroke('M562 500H574M690 500H704M590 470H676', c('#8E3E2A'), 11) +
      stroke(
        'M620 450c-20 -40 20 -60 0 -100M650 450c-20 -40 20 -60 0 -90',
        '#FFFFFF',
        13,
        'opacity=".4" filter="url(#blend)"',
      ) +
      repeat(
        4,
        (n) =>
          stroke(`M${560 + n * 50} 90V190`, c('#B8905E'), 5) +
          repeat(6, (k) =>
            n % 2
              ? oval(560 + n * 50 + (k % 2 ? 11 : -11), 200 + k * 17, 14, 11, c('#F6EEDC'))
              : shape(
                  `M${560 + n * 50} ${196 + k * 15}q${k % 2 ? 26 : -26} 8 ${k % 2 ? 20 : -20} 40q${k % 2 ? -17 : 17} -8 ${k % 2 ? -20 : 20} -40Z`,
                  c('#D0302A'),
                ),
          ),
      ) +
      rect(-40, 570, 250, 24, c('#A8744E')) +
      rect(-40, 594, 250, 200, c('#D8A878')) +
      jars(c, r, -20, 570, 110, ['#C8503E', '#E0B45C', '#7F9A62']) +
      shape('M110 570C104 530 190 530 184 570Z', c('#C98A4E')) +
      light
    );
  },
  stoneOven(h, r) {
    const { c, drawn, light } = interior({ ...h, dark: Math.max(h.dark, 0.14) }, r, {
      wall: '#E0B890',
      floor: '#9A6A4A',
      window: null,
    });
    return (
      drawn +
      shape('M430 780V420C430 250 560 170 690 170S830 230 830 300V780Z', c('#C88A64')) +
      stroke(
        repeat(
          9,
          (n) =>
            `M440 ${330 + n * 50}H820` +
            repeat(5, (k) => `M${460 + k * 80 + (n % 2) * 40} ${330 + n * 50}v50`),
        ),
        c('#A46A4A'),
        5,
      ) +
      shape('M548 600V470C548 370 780 370 780 470V600Z', c('#8E5A40')) +
      shape('M568 600V480C568 396 760 396 760 480V600Z', '#2A1418') +
      halo(664, 550, 240, '#FF8A2E', 0.8) +
      shape(
        'M590 600C580 530 630 530 636 470C680 500 670 540 690 560C704 530 700 510 700 500C744 540 746 570 736 600Z',
        '#FF8A2E',
      ) +
      shape('M626 600C620 560 656 550 660 516C690 546 700 570 690 600Z', '#FFDB6E') +
      rect(520, 600, 290, 30, c('#E8D0B0')) +
      rect(-40, 340, 250, 14, c('#7A4E34')) +
      rect(-40, 500, 250, 14, c('#7A4E34')) +
      repeat(8, (n) => {
        const [x, y] = [(n % 4) * 62 - 4, n < 4 ? 322 : 482];
        return oval(x, y, 36, 17, c('#D8984E')) + oval(x - 5, y - 6, 20, 6, '#FFF0D0', 'opacity=".5"');
      }) +
      stroke('M170 800L236 250', c('#B8865A'), 13) +
      oval(240, 210, 44, 54, c('#C8965E')) +
      repeat(
        9,
        (n) =>
          circle(20 + (n % 4) * 46 + (n > 3 ? 22 : 0), 780 - Math.floor(n / 4) * 40, 23, c('#8A5A3C')) +
          circle(20 + (n % 4) * 46 + (n > 3 ? 22 : 0), 780 - Math.floor(n / 4) * 40, 14, c('#D8A878')),
      ) +
      light
    );
  },
  restaurantKitchen(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#DCE2E6', floor: '#8A929C', window: null, lamp: false });
    return (
      drawn +
      stroke(
        repeat(22, (n) => `M${n * 40 - 40} 260V560`) + repeat(8, (n) => `M-40 ${270 + n * 40}H810`),
        c('#C4CCD2'),
        3,
      ) +
      shape('M-40 96H810V190L760 240H10L-40 190Z', c('#B4BEC8')) +
      rect(-40, 186, 850, 9, c('#8E98A4')) +
      repeat(5, (n) => rect(40 + n * 150, 206, 90, 13, '#FFF8DC')) +
      halo(384, 230, 420, '#FFF6DC', 0.4) +
      stroke('M-40 290H810', c('#8E98A4'), 9) +
      [10, 74, 140, 204, 566, 634, 700, 760]
        .map((x, n) =>
          n % 2
            ? stroke(`M${x} 292V400`, c('#A8B2BE'), 8) + oval(x, 418, 20, 17, c('#8E98A4'))
            : stroke(`M${x} 292V350`, c('#4A4E5A'), 11) +
              circle(x, 392, 40, c('#C87A4A')) +
              circle(x, 392, 31, c('#E09A66')),
        )
        .join('') +
      rect(-40, 590, 850, 24, c('#E8EEF2')) +
      rect(-40, 614, 850, 180, c('#A8B2BE')) +
      `<g transform="translate(660 590)">${shape('M-80 -26C-80 10 80 10 80 -26Z', c('#33343E'))}${stroke('M78 -26L150 -50', c('#33343E'), 13)}${shape('M-70 -26C-90 -90 -34 -90 -40 -150C10 -120 0 -90 20 -76C34 -90 34 -110 30 -126C74 -90 80 -60 66 -26Z', '#FF9A3E')}${shape('M-34 -26C-44 -70 0 -70 0 -104C34 -76 40 -50 30 -26Z', '#FFE07A')}${repeat(5, (n) => circle(n * 26 - 50, -110 - (n % 2) * 34, 9, c(['#E0443C', '#6FA84E', '#F2B83E'][n % 3])))}</g>` +
      `<g transform="translate(90 590)">${rect(-70, -90, 140, 90, c('#C4CCD4'), 'rx="8"')}${rect(-78, -98, 156, 13, c('#8E98A4'), 'rx="5"')}${stroke('M-20 -110c-26 -40 26 -60 0 -100M20 -110c-26 -40 26 -60 0 -110', '#FFFFFF', 14, 'opacity=".5" filter="url(#blend)"')}</g>`
    );
  },
  dressingRoom(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.24) }, r, {
      wall: '#A8626E',
      floor: '#6E4438',
      window: null,
      lamp: false,
    });
    const frame = [
      ...Array.from({ length: 7 }, (_, n) => [470 + n * 52, 136]),
      ...Array.from({ length: 7 }, (_, n) => [470, 196 + n * 60]),
      ...Array.from({ length: 7 }, (_, n) => [782, 196 + n * 60]),
    ];
    return (
      drawn +
      halo(626, 340, 360, '#FFE0A0', 0.6) +
      rect(446, 112, 360, 480, c('#5E3A34'), 'rx="14"') +
      rect(492, 158, 268, 400, c('#BCD4DC')) +
      shape('M492 430L640 158H720L492 558ZM560 558L760 220V290L610 558Z', '#FFFFFF', 'opacity=".4"') +
      frame.map(([x, y]) => bulb(x, y, 15)).join('') +
      stroke('M-20 170H220M-10 170V800M210 170V800', c('#D8DCE2'), 9) +
      ['#E8B64C', '#C8284A', '#5E4AA8', '#2E9A8A', '#F07AA8', '#F4F0E8']
        .map(
          (color, n) =>
            stroke(`M${10 + n * 36} 170v20`, c('#8E929C'), 4) +
            shape(`M${-6 + n * 36} 200q16 -14 32 0l12 ${270 + (n % 3) * 40}h-54Z`, c(color)) +
            dots(r, 6, [n * 36, 22 + n * 36], [250, 430], 6, '#FFF3C0'),
        )
        .join('') +
      table(c, 610, '#8A5A4A') +
      jars(c, r, 560, 610, 230, ['#F0A8B8', '#E8C46C', '#C8383E', '#FFFFFF']) +
      stroke('M-30 640C10 600 40 680 90 640S150 680 200 640', c('#F07AA8'), 26)
    );
  },
  cinema(h, r) {
    const { drawn } = interior(dimmed(h, '#140E24'), r, {
      wall: '#4E2A3A',
      floor: '#2E1A28',
      window: null,
      lamp: false,
    });
    return (
      drawn +
      rect(300, 130, 170, 60, '#1E1626') +
      circle(384, 160, 17, '#FFFBE8') +
      box(
        [
          [384, 160],
          [-120, 820],
          [-120, 380],
        ],
        '#E8F0FF',
        'opacity=".2"',
      ) +
      box(
        [
          [384, 160],
          [888, 820],
          [888, 380],
        ],
        '#E8F0FF',
        'opacity=".2"',
      ) +
      box(
        [
          [384, 160],
          [60, 1080],
          [708, 1080],
        ],
        '#E8F0FF',
        'opacity=".16"',
      ) +
      repeat(4, (n) => {
        const [y, w] = [330 + n * 110 + n * n * 7, 74 + n * 18];
        return repeat(Math.ceil(900 / w), (k) => {
          const x = k * w - 50 - (n % 2) * (w / 2);
          const head = r() < 0.34;
          return (
            (head
              ? circle(x + w / 2, y - 18, w * 0.2, mix('#C99470', '#1A1024', 0.45)) +
                shape(
                  `M${n1(x + w * 0.16)} ${y + 40}Q${n1(x + w / 2)} ${y - 30} ${n1(x + w * 0.84)} ${y + 40}Z`,
                  mix(pick(r, ['#5E8AB0', '#E0B45C', '#7AA87A']), '#1A1024', 0.5),
                )
              : '') +
            rect(x + 4, y, w - 8, 130, mix('#C8283A', '#1A0A1E', 0.34 - n * 0.07), 'rx="15"') +
            rect(x + 10, y + 7, w - 20, 13, '#FF8A8A', 'opacity=".3" rx="6"')
          );
        });
      }) +
      [60, 708].map((x) => bulb(x, 250, 11)).join('')
    );
  },
  museum(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#F0ECE6', floor: '#C49A70', window: null, lamp: false });
    const spot = (x) =>
      rect(x - 11, 96, 22, 26, '#3E404C') +
      box(
        [
          [x - 9, 122],
          [x + 9, 122],
          [x + 90, 470],
          [x - 90, 470],
        ],
        '#FFF3C8',
        'opacity=".3"',
      );
    const painting = (x, y, w, high, sky, land) =>
      rect(x - 13, y - 13, w + 26, high + 26, c('#C8963E')) +
      rect(x, y, w, high, c(sky)) +
      circle(x + w * 0.7, y + high * 0.3, w * 0.13, c('#FFE8A0')) +
      shape(
        `M${x} ${y + high * 0.7}Q${x + w * 0.3} ${y + high * 0.4} ${x + w * 0.6} ${y + high * 0.7}T${x + w} ${y + high * 0.56}V${y + high}H${x}Z`,
        c(land),
      );
    return (
      drawn +
      spot(100) +
      spot(660) +
      painting(24, 200, 160, 210, '#8AB4D8', '#5E7A4E') +
      painting(560, 180, 190, 150, '#E8A07A', '#5E4A7A') +
      rect(60, 440, 60, 24, c('#FFFFFF')) +
      `<g transform="translate(668 740)">${rect(-56, -170, 112, 190, c('#FFFFFF'))}${rect(-66, -180, 132, 17, c('#E4DED6'))}${shape('M-50 -180C-50 -210 -20 -214 -17 -236C-40 -260 -40 -320 0 -322S40 -260 17 -236C20 -214 50 -210 50 -180Z', c('#D8D4CC'))}${shape('M8 -322C44 -316 38 -260 17 -236C20 -214 50 -210 50 -180H20C22 -220 20 -280 8 -322Z', '#2A1840', 'opacity=".14"')}</g>` +
      [20, 200]
        .map(
          (x) =>
            rect(x - 5, 610, 11, 180, c('#D8A84A')) +
            circle(x, 604, 12, c('#E8BE62')) +
            oval(x, 792, 30, 8, c('#D8A84A')),
        )
        .join('') +
      stroke('M20 626Q110 710 200 626', c('#A8283A'), 13)
    );
  },
  courtroom(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#8A5A40', floor: '#6E4434', window: null, lamp: false });
    const panel = (x, w) =>
      rect(x, 150, w, 420, c('#7A4A34')) +
      rect(x + 12, 164, w - 24, 392, c('#9A6A4C')) +
      rect(x + 24, 178, w - 48, 364, c('#8A5A40'));
    return (
      drawn +
      panel(-30, 130) +
      panel(104, 120) +
      panel(544, 120) +
      panel(668, 130) +
      rect(-40, 110, 850, 26, c('#B8865E')) +
      [236, 512].map((x) => rect(x, 96, 20, 660, c('#D8B48A'))).join('') +
      `<g transform="translate(656 330)">${circle(0, 0, 108, c('#E8C46C'))}${circle(0, 0, 94, c('#5E2A2E'))}${stroke('M0 -64V54M-54 -40H54M-28 60H28M-54 -40L-74 6M-54 -40L-34 6M54 -40L34 6M54 -40L74 6', c('#F2D27A'), 8)}${shape('M-78 6H-30C-32 30 -76 30 -78 6ZM30 6H78C76 30 32 30 30 6Z', c('#F2D27A'))}</g>` +
      `<g transform="translate(110 240)">${stroke('M0 -90V520', c('#D8A84A'), 9)}${shape('M4 -80C60 -60 80 -30 74 60C84 130 60 180 66 250C40 240 20 250 4 240Z', c('#2E4A8A'))}${shape('M4 -80C30 -70 36 -30 34 60C38 130 28 190 30 246C20 244 12 244 4 240Z', c('#E8E4DC'))}${circle(0, -98, 12, c('#E8C46C'))}</g>` +
      rect(-40, 620, 850, 40, c('#A8744E')) +
      rect(-40, 660, 850, 160, c('#7A4A34')) +
      repeat(7, (n) => rect(n * 130 - 60, 680, 104, 120, c('#9A6A4C'))) +
      `<g transform="translate(660 614) rotate(-14)">${rect(-50, -34, 84, 44, c('#5E3222'), 'rx="9"')}${rect(-50, -34, 13, 44, c('#E8C46C'))}${rect(21, -34, 13, 44, c('#E8C46C'))}${stroke('M34 -12H120', c('#8A5236'), 13)}</g>` +
      books(c, r, 10, 620, 160)
    );
  },
  corridor(h) {
    const isNight = isDark(h);
    const tone = { ...h, dark: h.dark * 0.4 };
    const wall = (color) => mix(color, tone.shadow, tone.dark);
    const door = (side, from, to) =>
      pane(side, from, to, 250, 900, wall('#8FB8B8')) +
      pane(side, from + 0.015, to - 0.015, 275, 900, wall('#C4E0DC')) +
      pane(side, from + 0.05, to - 0.05, 320, 470, isNight ? '#FFF0C0' : wall('#F4FBFB'));
    return (
      rect(-40, -40, 850, 1110, wall('#F4F8F6')) +
      [-1, 1]
        .map(
          (side) =>
            pane(side, 0, 1, -100, 1100, wall('#E4F0EC')) +
            pane(side, 0, 1, 690, 1100, wall('#B4D4CE')) +
            door(side, 0.1, 0.36) +
            door(side, 0.46, 0.66) +
            door(side, 0.74, 0.88) +
            pane(side, 0, 1, 660, 690, wall('#C49A6A')),
        )
        .join('') +
      box(
        [
          [318, 601],
          [450, 601],
          [1000, 1100],
          [-240, 1100],
        ],
        wall('#C8D8DA'),
      ) +
      repeat(4, (n) => {
        const s = [1, 0.6, 0.36, 0.22][n];
        return (
          rect(384 - 110 * s, 520 - 430 * s, 220 * s, 34 * s, '#FFFFFF') +
          oval(384, 520 - 400 * s, 190 * s, 70 * s, '#FFFFFF', 'opacity=".3"')
        );
      }) +
      rect(320, 432, 128, 170, wall('#A8CCC8')) +
      rect(560, 150, 120, 54, '#2E9A62', 'rx="6"') +
      stroke('M590 177H640M626 162L642 177L626 192', '#FFFFFF', 9) +
      `<g transform="translate(630 790)">${rect(-30, -170, 210, 40, '#FFFFFF', 'rx="12"')}${rect(-30, -140, 210, 24, wall('#7FB4C4'))}${rect(-20, -196, 70, 34, '#F4FBFF', 'rx="12"')}${stroke('M-30 -230V0M180 -210V0M-30 -60H180', wall('#8E9CA8'), 9)}${circle(-30, 6, 14, '#33343E')}</g>` +
      rect(64, 190, 76, 76, '#FFFFFF', 'rx="8"') +
      shape('M94 204h16v16h16v16h-16v16h-16v-16h-16v-16h16Z', '#E0484A')
    );
  },
  // Of an old house.
  hallway(h) {
    const tone = { ...h, dark: h.dark * 0.62 };
    const wall = (color) => mix(color, tone.shadow, tone.dark);
    const door = (side, from, to) =>
      pane(side, from, to, 240, 900, wall('#4E3226')) +
      pane(side, from + 0.015, to - 0.015, 268, 900, wall('#7A5038')) +
      pane(side, from + 0.04, to - 0.04, 320, 520, wall('#5E3C2A')) +
      pane(side, from + 0.04, to - 0.04, 570, 800, wall('#5E3C2A'));
    const lamp = (x, y, s) =>
      `${isDark(h) ? halo(x, y, 190 * s, '#FFC27E', 0.55) : ''}${rect(x - 13 * s, y, 26 * s, 40 * s, wall('#C8963E'), 'rx="6"')}${circle(x, y - 12 * s, 22 * s, '#FFE7B0')}`;
    return (
      rect(-40, -40, 850, 1110, wall('#8A6A54')) +
      [-1, 1]
        .map(
          (side) =>
            pane(side, 0, 1, -100, 1100, wall('#A88468')) +
            pane(side, 0, 1, 640, 1100, wall('#6E4834')) +
            door(side, 0.1, 0.34) +
            pane(side, 0.39, 0.52, 330, 520, wall('#C8963E')) +
            pane(side, 0.405, 0.505, 346, 504, wall('#3E5A5E')) +
            door(side, 0.58, 0.76) +
            pane(side, 0, 1, 622, 644, wall('#4E3226')),
        )
        .join('') +
      box(
        [
          [318, 601],
          [450, 601],
          [1000, 1100],
          [-240, 1100],
        ],
        wall('#5E3C2A'),
      ) +
      box(
        [
          [352, 601],
          [416, 601],
          [690, 1100],
          [80, 1100],
        ],
        wall('#A03A3E'),
      ) +
      rect(330, 436, 108, 166, wall('#4E3226')) +
      rect(344, 450, 80, 152, isDark(h) ? wall('#3E4A78') : '#F4E8C8') +
      lamp(150, 330, 1) +
      lamp(620, 330, 1) +
      lamp(290, 440, 0.4) +
      lamp(478, 440, 0.4)
    );
  },
  bus(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#D8DEE4', floor: '#6E7480', window: null, lamp: false });
    const seat = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-62, 0, 124, 240, c('#2E5E9A'), 'rx="22"')}${rect(-50, 12, 100, 200, c('#3E78B8'), 'rx="16"')}${repeat(9, (n) => rect(-34 + (n % 3) * 26, 40 + Math.floor(n / 3) * 44, 14, 14, c('#F2C24E'), 'opacity=".7"'))}${stroke('M-44 0C-44 -20 44 -20 44 0', c('#F2C24E'), 9)}</g>`;
    return (
      drawn +
      `<clipPath id="view"><rect x="-40" y="200" width="850" height="290" rx="18"/></clipPath><g clip-path="url(#view)">${rect(-40, 200, 850, 290, h.sky[1])}${skyline(h, r, 230, 380)}${h.outside ?? ''}</g>` +
      stroke('M250 200V490M518 200V490M-40 200H810M-40 490H810', c('#8E98A4'), 17) +
      rect(-40, 96, 850, 60, c('#F4F6F8')) +
      repeat(5, (n) => rect(n * 180 - 20, 108, 120, 14, '#FFFFFF')) +
      stroke('M-40 174H810', c('#F2B82E'), 11) +
      [30, 112, 194, 574, 656, 738]
        .map(
          (x) =>
            stroke(`M${x} 176V230`, c('#3E4250'), 8) +
            stroke(`M${x - 21} 270L${x} 232L${x + 21} 270Z`, c('#F4F0E6'), 9, 'stroke-linejoin="round"'),
        )
        .join('') +
      stroke('M216 174V800M552 174V800', c('#F2B82E'), 13) +
      circle(216, 430, 20, c('#D8302A')) +
      circle(216, 430, 9, '#FFFFFF') +
      seat(40, 560, 1) +
      seat(150, 600, 1.05) +
      seat(640, 590, 1.05) +
      seat(752, 560, 1)
    );
  },
  planeCabin(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#E8ECF0', floor: '#5E6A80', window: null, lamp: false });
    const view = (x, y) =>
      `<clipPath id="pane${x}"><rect x="${x - 40}" y="${y}" width="80" height="120" rx="38"/></clipPath>${rect(x - 52, y - 12, 104, 144, c('#FFFFFF'), 'rx="48"')}<g clip-path="url(#pane${x})">${rect(x - 60, y - 20, 130, 160, h.sky[0])}${rect(x - 60, y + 40, 130, 60, h.sky[1])}${repeat(5, (n) => circle(x - 44 + n * 22, y + 116 + (n % 2) * 8, 26, mix('#FFFFFF', h.shadow, h.dark * 0.6)))}</g>${rect(x - 40, y, 80, 120, 'none', `rx="38" stroke="${c('#B8C2CC')}" stroke-width="5"`)}`;
    const seat = (x) =>
      rect(x - 64, 520, 128, 300, c('#2E4A7A'), 'rx="26"') +
      rect(x - 46, 508, 92, 74, c('#F4F6F8'), 'rx="14"') +
      rect(x - 48, 600, 96, 120, c('#24406E'), 'rx="9"') +
      rect(x - 36, 622, 72, 44, '#1A2034', 'rx="5"');
    return (
      drawn +
      shape('M-40 96H810V230C600 190 168 190 -40 230Z', c('#D4DAE2')) +
      stroke(
        'M-40 230C168 190 600 190 810 230M120 100V206M300 100V196M470 100V196M650 100V206',
        c('#A8B2BE'),
        6,
      ) +
      [
        [210, 168],
        [560, 168],
      ]
        .map(([x, y]) => rect(x - 22, y, 44, 9, c('#8E98A4'), 'rx="4"'))
        .join('') +
      [30, 160, 610, 740].map((x) => view(x, 290)).join('') +
      [16, 150, 618, 752].map(seat).join('') +
      rect(-40, 470, 850, 13, c('#C4CCD6')) +
      (isDark(h) ? bulb(160, 250, 7) + bulb(610, 250, 7) : '')
    );
  },
  cockpit(h, r) {
    const dial = (x, y, s, color) =>
      circle(x, y, s, '#10141E') +
      circle(x, y, s, 'none', 'stroke="#8E98A8" stroke-width="4"') +
      stroke(`M${x} ${y}L${n1(x + s * r(-0.7, 0.7))} ${n1(y - s * 0.6)}`, color, 4) +
      stroke(`M${x - s * 0.6} ${y + s * 0.4}H${x + s * 0.6}`, color, 3, 'opacity=".6"');
    return (
      rect(-40, -40, 850, 1110, '#343A4A') +
      `<clipPath id="view"><path d="M-40 180L90 120H360V470H-40ZM408 120H678L810 180V470H408Z"/></clipPath><g clip-path="url(#view)"><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${h.sky[0]}"/><stop offset=".5" stop-color="${h.sky[1]}"/></linearGradient>${rect(-40, -40, 850, 600, 'url(#sky)')}${isDark(h) ? dots(r, 40, [0, 768], [120, 360], 4, '#FFF9E4') : circle(640, 220, 40, '#FFFBE8') + halo(640, 220, 150, '#FFF6D2', 0.8)}${repeat(26, (n) => circle(n * 34 - 30, 440 + r(-24, 30), r(30, 60), mix('#FFFFFF', h.shadow, h.dark * 0.6)))}</g>` +
      stroke(
        'M-40 180L90 120H360V470H-40M810 180L678 120H408V470H810M384 100V480',
        '#1E2230',
        22,
        'stroke-linejoin="round"',
      ) +
      rect(-40, 480, 850, 40, '#1E2230') +
      rect(-40, 514, 850, 270, '#4A5266') +
      [30, 110, 190, 580, 660, 740]
        .map((x, n) => dial(x, 570, 33, ['#5FE08A', '#FFD05A', '#5FD6E8'][n % 3]))
        .join('') +
      [
        [0, 620],
        [590, 620],
      ]
        .map(
          ([x, y]) =>
            rect(x, y, 170, 110, '#10141E', 'rx="8"') +
            shape(`M${x + 8} ${y + 8}h154v44l-154 16Z`, '#3E8AD0') +
            shape(`M${x + 8} ${y + 68}l154 -16v50h-154Z`, '#A8703E') +
            stroke(`M${x + 50} ${y + 56}h24l11 11l11 -11h24`, '#FFE14F', 5),
        )
        .join('') +
      repeat(40, () =>
        circle(r(-20, 790), r(90, 108), 4, pick(r, ['#5FE08A', '#FFD05A', '#E8605E', '#FFFFFF'])),
      ) +
      [-1, 1]
        .map((side) =>
          stroke(
            `M${384 + side * 260} 900V790M${384 + side * 310} 740C${384 + side * 312} 800 ${384 + side * 208} 800 ${384 + side * 210} 740`,
            '#14161E',
            26,
          ),
        )
        .join('')
    );
  },
  laundry(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#F4E4D8', floor: '#B8C8CC', window: null });
    const machine = (x, y) =>
      rect(x, y, 138, 168, c('#FBFCFD'), 'rx="9"') +
      rect(x, y, 138, 34, c('#C4D0DA'), 'rx="9"') +
      circle(x + 112, y + 17, 8, c('#E0605E')) +
      rect(x + 14, y + 11, 44, 12, c('#5E8AA0'), 'rx="4"') +
      circle(x + 69, y + 98, 54, c('#A8B4C0')) +
      circle(x + 69, y + 98, 43, c('#6EA8C8')) +
      shape(
        `M${x + 28} ${y + 104}Q${x + 50} ${y + 80} ${x + 70} ${y + 104}T${x + 110} ${y + 100}A43 43 0 0 1 ${x + 28} ${y + 104}Z`,
        c(pick(r, ['#F07A8A', '#F2C24E', '#8A6AC0', '#FFFFFF', '#E8844E'])),
      ) +
      repeat(4, () => circle(x + r(40, 98), y + r(70, 96), r(4, 9), '#FFFFFF', 'opacity=".8"')) +
      stroke(`M${x + 44} ${y + 72}q12 -13 30 -12`, '#FFFFFF', 6, 'opacity=".8"');
    return (
      drawn +
      [226, 404, 582].map((y) => [-50, 94, 238, 392, 536, 680].map((x) => machine(x, y)).join('')).join('') +
      rect(-40, 120, 850, 70, c('#3E9AB4')) +
      repeat(12, (n) => circle(n * 74 - 20, 155, 17 + (n % 3) * 5, '#FFFFFF', 'opacity=".75"')) +
      shape('M570 800L592 900H740L762 800Z', c('#F2B84E')) +
      repeat(6, (n) => circle(600 + n * 27, 796, 26, c(['#FFFFFF', '#F07A8A', '#7FB0D0'][n % 3]))) +
      light
    );
  },
  nightclub(h, r) {
    const c = (color) => mix(color, '#140A30', 0.3);
    return (
      rect(-40, -40, 850, 1110, '#1A0E3A') +
      repeat(9, (n) =>
        box(
          [
            [620, 200],
            [r(-300, 900), 1080],
            [r(-300, 900), 1080],
          ],
          NEON[n % 5],
          'opacity=".3"',
        ),
      ) +
      repeat(7, (n) =>
        box(
          [
            [130 + n * 90, 80],
            [146 + n * 90, 80],
            [r(-100, 860), 900],
            [r(-100, 860), 900],
          ],
          NEON[(n + 2) % 5],
          'opacity=".26"',
        ),
      ) +
      stroke('M620 -40V130', '#8E98A8', 4) +
      circle(620, 210, 130, '#C8B8FF', 'opacity=".2"') +
      circle(620, 210, 80, '#A8B4D0') +
      repeat(46, (n) => {
        const [line, at] = [Math.floor(n / 8) - 2.5, (n % 8) - 3.5];
        const wide = Math.sqrt(Math.max(0, 1 - (line / 3.2) ** 2));
        return rect(
          620 + at * 19 * wide - 8 * wide,
          210 + line * 25 - 10,
          16 * wide,
          20,
          pick(r, ['#FFFFFF', '#E8DCFF', '#9CD8FF', '#FF9AD0', '#6E7AA0']),
        );
      }) +
      dots(r, 70, [0, 768], [110, 640], 8, '#FFFFFF', 'opacity=".5"') +
      crowd(c, r, 640, 11, 1.3) +
      repeat(8, (n) =>
        stroke(
          `M${[10, 70, 130, 200, 570, 640, 700, 760][n]} 720l${n % 2 ? 20 : -16} -130`,
          c('#C99470'),
          17,
        ),
      ) +
      [-40, 700]
        .map(
          (x) =>
            rect(x, 380, 110, 300, '#14101E', 'rx="9"') +
            circle(x + 55, 460, 36, '#33304A') +
            circle(x + 55, 460, 17, '#5E5A7A') +
            circle(x + 55, 580, 44, '#33304A') +
            circle(x + 55, 580, 20, '#5E5A7A'),
        )
        .join('')
    );
  },
  gameArcade(h, r) {
    const cabinet = (x, color, glow) =>
      shape(`M${x} 800V250L${x + 20} 210H${x + 150}L${x + 170} 250V800Z`, mix(color, '#140A30', 0.2)) +
      rect(x + 16, 226, 138, 50, glow, 'rx="8"') +
      stroke(`M${x + 34} 251H${x + 136}`, '#FFFFFF', 11) +
      halo(x + 85, 370, 150, glow, 0.5) +
      rect(x + 18, 300, 134, 150, '#0E0A1E', 'rx="9"') +
      repeat(12, (n) =>
        rect(x + 34 + (n % 4) * 28, 320 + Math.floor(n / 4) * 28, 17, 13, NEON[(n + Math.floor(n / 4)) % 5]),
      ) +
      shape(`M${x + 76} 436l9 -20l9 20Z`, '#FFFFFF') +
      shape(`M${x} 480H${x + 170}L${x + 182} 530H${x - 12}Z`, mix(color, '#FFFFFF', 0.2)) +
      stroke(`M${x + 46} 508V476`, '#33304A', 8) +
      circle(x + 46, 470, 13, '#FF4F5E') +
      [92, 120, 146].map((at, n) => circle(x + at, 506, 10, NEON[n + 1])).join('') +
      rect(x + 60, 640, 50, 70, '#0E0A1E', 'rx="5"') +
      rect(x + 82, 656, 6, 22, '#FFE14F');
    return (
      rect(-40, -40, 850, 1110, '#20123E') +
      repeat(
        12,
        (n) =>
          circle(n * 70, 120 + (n % 2) * 20, 13, NEON[n % 5]) +
          circle(n * 70, 120 + (n % 2) * 20, 34, NEON[n % 5], 'opacity=".25"'),
      ) +
      cabinet(226, '#3E3A6E', '#5FF08A') +
      cabinet(400, '#5E2E6E', '#FFE14F') +
      cabinet(-76, '#C8284A', '#3FE0F0') +
      cabinet(100, '#2E5EC8', '#FF4FA0') +
      cabinet(540, '#E8942E', '#B46CFF') +
      cabinet(716, '#2E9A7A', '#FF4FA0') +
      rect(-40, 790, 850, 290, '#2E1A52') +
      repeat(30, () =>
        box(
          [
            [r(-20, 780), 900],
            [r(-20, 780), 910],
            [r(-20, 780), 930],
          ],
          pick(r, NEON),
          'opacity=".2"',
        ),
      )
    );
  },
  controlRoom(h, r) {
    const view = (x, y, w, high, n) =>
      rect(x, y, w, high, '#0E141E', 'rx="6"') +
      rect(x + 6, y + 6, w - 12, high - 12, ['#2E4E5E', '#3E4A44', '#2E3E5E'][n % 3]) +
      (n % 3 === 0
        ? shape(
            `M${x + 6} ${y + high - 6}L${x + w * 0.42} ${y + high * 0.4}H${x + w * 0.58}L${x + w - 6} ${y + high - 6}Z`,
            '#6E8A94',
          )
        : n % 3 === 1
          ? rect(x + w * 0.2, y + high * 0.3, w * 0.26, high * 0.6, '#7A8E7A') +
            rect(x + w * 0.56, y + high * 0.46, w * 0.26, high * 0.44, '#94A88A')
          : stroke(
              `M${x + 12} ${y + high * 0.6}l${w * 0.16} -${high * 0.2}l${w * 0.16} ${high * 0.3}l${w * 0.2} -${high * 0.4}l${w * 0.24} ${high * 0.2}`,
              '#5FE0D0',
              5,
            )) +
      circle(x + w - 18, y + 18, 5, '#FF5E5E');
    return (
      rect(-40, -40, 850, 1110, '#28303E') +
      repeat(20, (n) =>
        view((n % 5) * 166 - 34, 110 + Math.floor(n / 5) * 124, 156, 114, n + Math.floor(n / 5)),
      ) +
      halo(384, 340, 460, '#7FD0E8', 0.3) +
      box(
        [
          [-40, 660],
          [810, 660],
          [810, 1080],
          [-40, 1080],
        ],
        '#3E485A',
      ) +
      rect(-40, 650, 850, 17, '#5E6A7E') +
      repeat(60, (n) =>
        rect(
          (n % 20) * 42 - 26,
          686 + Math.floor(n / 20) * 32,
          26,
          15,
          pick(r, ['#5FE08A', '#FFD05A', '#5E6A7E', '#5E6A7E', '#E8605E', '#8A96A8']),
          'rx="4"',
        ),
      )
    );
  },
  soundStudio(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.2) }, r, {
      wall: '#5E5470',
      floor: '#4A3A44',
      window: null,
      lamp: false,
    });
    return (
      drawn +
      repeat(42, (n) => {
        const [x, y] = [(n % 7) * 122 - 42, 100 + Math.floor(n / 7) * 82];
        return (
          rect(x, y, 116, 76, c('#4A4260')) +
          (n % 2
            ? stroke(
                `M${x + 16} ${y + 8}V${y + 68}M${x + 44} ${y + 8}V${y + 68}M${x + 72} ${y + 8}V${y + 68}M${x + 100} ${y + 8}V${y + 68}`,
                c('#6E6488'),
                11,
              )
            : stroke(
                `M${x + 8} ${y + 16}H${x + 108}M${x + 8} ${y + 38}H${x + 108}M${x + 8} ${y + 60}H${x + 108}`,
                c('#6E6488'),
                9,
              ))
        );
      }) +
      rect(46, 130, 150, 62, '#2A1420', 'rx="9" stroke="#FF4A4A" stroke-width="6"') +
      circle(74, 161, 11, '#FF4A4A') +
      stroke('M100 161H172', '#FF8A80', 12) +
      halo(120, 160, 130, '#FF5A50', 0.6) +
      stroke('M800 260L690 210L610 330', '#2A2A36', 13, 'stroke-linejoin="round"') +
      `<g transform="translate(606 400)">${rect(-36, -70, 72, 130, '#33343E', 'rx="34"')}${stroke('M-30 -40H30M-30 -18H30M-30 4H30M-16 -64V20M16 -64V20', '#8E98A8', 4)}${rect(-38, 16, 76, 12, '#E8B64C')}${circle(-70, -10, 44, '#14141C', 'opacity=".7"')}${circle(-70, -10, 44, 'none', 'stroke="#14141C" stroke-width="7"')}</g>` +
      table(c, 660, '#7A5A48') +
      rect(-30, 600, 240, 70, '#23242E', 'rx="8"') +
      repeat(
        9,
        (n) =>
          stroke(`M${-10 + n * 25} 612V656`, '#5E6474', 4) +
          rect(-18 + n * 25, 620 + ((n * 7) % 26), 17, 10, NEON[n % 5], 'rx="3"'),
      ) +
      rect(690, 540, 90, 120, '#23242E', 'rx="8"') +
      circle(735, 576, 20, '#5E6474') +
      circle(735, 620, 27, '#5E6474')
    );
  },
  windowSeat(h, r) {
    const { c, drawn, light } = interior(h, r, {
      wall: '#E4D0B4',
      floor: '#A8744E',
      window: [60, 130, 648, 470],
    });
    return (
      drawn +
      [274, 490].map((x) => rect(x - 6, 130, 12, 470, c('#FBF4E6'))).join('') +
      shape(
        'M20 96H150C150 300 110 480 40 620H-40V96ZM618 96H810V620H728C658 480 618 300 618 96Z',
        c('#C8705E'),
      ) +
      stroke(
        'M60 100C70 300 40 480 10 610M110 100C110 290 80 420 50 560M660 100C670 290 690 420 720 560M710 100C710 300 740 480 770 610',
        c('#A8564A'),
        6,
      ) +
      rect(-40, 604, 850, 30, c('#FBF4E6')) +
      rect(-40, 634, 850, 130, c('#D8B890')) +
      rect(10, 640, 150, 100, c('#4E7FA0'), 'rx="26"') +
      rect(600, 640, 160, 100, c('#E0B45C'), 'rx="26"') +
      plant(c, 700, 560, 0.7) +
      books(c, r, 30, 604, 110) +
      light
    );
  },
};
