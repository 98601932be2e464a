// What a text names beside a place: it stands there as it would anywhere.
import { mix, repeat } from './pen.mjs';
import { car, circle, halo, inHour, isDark, rect, shape, stroke } from './scenery.mjs';

/** By the place that shows it when no other is named. */
export const BESIDE = {
  smallBoat: (h) => {
    const c = inHour(h);
    return (
      stroke('M720 330L560 860', c('#9A7450'), 12) +
      shape(
        'M-90 690C-10 790 130 800 384 800S740 780 840 640C850 720 820 900 740 1080H40C-30 900 -80 780 -90 690Z',
        c('#8A5C3C'),
      ) +
      stroke('M-86 694C-10 792 130 802 384 802S740 782 838 644', c('#D0A070'), 17) +
      stroke('M-50 800C60 870 180 876 384 876S700 866 800 780', c('#5E3A28'), 6)
    );
  },
  taxi: (h) => {
    const c = inHour(h);
    return car(
      c,
      510,
      830,
      2.3,
      '#F6BE2A',
      `${rect(-34, -162, 66, 24, isDark(h) ? '#FFF4C0' : '#FFFDF0', 'rx="5" stroke="#2A2630" stroke-width="4"')}${repeat(18, (n) => rect(-140 + n * 16, n % 2 ? -66 : -58, 16, 8, '#2A2630'))}`,
    );
  },
  carPark: (h) => {
    const c = inHour(h);
    return `<g transform="translate(640 720)">${rect(-190, -330, 190, 300, c('#F4F2EE'))}${rect(-190, -330, 190, 34, c('#3E78A8'))}${shape('M10 -30V-250C10 -266 20 -276 36 -276H120C140 -276 148 -262 152 -244L168 -140V-30Z', c('#3E78A8'))}${shape('M40 -250H116C128 -250 132 -240 134 -230L146 -160H40Z', c('#BFDCE8'))}${rect(140, -104, 28, 24, '#FFEDB0', 'rx="6"')}${rect(10, -50, 160, 22, c('#2E3448'))}${[-130, 60].map((x) => circle(x, -20, 42, '#2A2A36') + circle(x, -20, 19, '#C4CAD4')).join('')}</g>`;
  },
  policeCar: (h) => {
    const c = inHour(h);
    return (
      car(
        c,
        590,
        830,
        2.3,
        '#F4F6F8',
        `${shape('M-154 -62H156V-34H-154Z', c('#2457A8'))}${rect(-44, -160, 44, 22, '#FF4A44', 'rx="5"')}${rect(2, -160, 44, 22, '#3E8CFF', 'rx="5"')}`,
      ) +
      halo(540, 480, 150, '#FF6A5E', 0.6) +
      halo(646, 480, 170, '#5E9CFF', 0.8)
    );
  },
  parkBench: (h) => {
    const c = inHour(h);
    return (
      stroke('M70 560V860M698 560V860M60 760H120M650 760H708', c('#2E303C'), 17) +
      [560, 618, 676]
        .map(
          (y) =>
            rect(20, y, 728, 42, c('#A8683E'), 'rx="9"') +
            rect(20, y, 728, 11, '#FFF', 'opacity=".2" rx="5"'),
        )
        .join('') +
      rect(10, 764, 748, 36, c('#94582F'), 'rx="9"')
    );
  },
  camp: (h, color) => {
    const c = inHour(h);
    return (
      shape('M480 780L640 500L800 780Z', c(color ?? '#F08A3C')) +
      shape('M640 500L800 780L830 740L690 480Z', c(color ? mix(color, '#2A1430', 0.24) : '#C8642A')) +
      shape('M590 780L640 580L690 780Z', isDark(h) ? '#FFE09A' : c('#5E3A2E')) +
      stroke('M640 500L600 790M640 500L680 790', c('#FFD09A'), 5) +
      `<g transform="translate(110 790)">${isDark(h) ? halo(0, -50, 260, '#FF9A3E', 0.75) : ''}${stroke('M-64 0L50 -26M-50 -26L64 0', c('#6E4630'), 22)}${shape('M-44 -20C-64 -90 -8 -110 -14 -180C34 -140 30 -110 44 -90C54 -104 52 -118 50 -130C84 -90 70 -50 48 -20Z', '#FF8A2E')}${shape('M-20 -20C-30 -66 8 -76 6 -116C34 -84 40 -50 24 -20Z', '#FFD86A')}${repeat(8, (n) => circle(n * 24 - 84, 10, 15, c('#8E8A90')))}</g>`
    );
  },
  bonfire: (h) => {
    const c = inHour(h);
    return `<g transform="translate(640 800) scale(1.5)">${halo(0, -90, isDark(h) ? 330 : 200, '#FF9A3E', isDark(h) ? 0.8 : 0.4)}${shape('M-70 -10C-110 -130 -30 -160 -34 -270C20 -230 24 -180 30 -150C52 -176 50 -200 46 -216C100 -150 110 -70 70 -10Z', '#FF7A2A')}${shape('M-44 -10C-70 -90 -10 -110 -8 -190C34 -150 30 -110 44 -90C54 -104 54 -112 52 -122C80 -80 76 -40 46 -10Z', '#FFA83E')}${shape('M-22 -10C-32 -60 6 -76 6 -122C36 -84 44 -44 26 -10Z', '#FFE07A')}${stroke('M-84 6L60 -30M-60 -30L84 6M-90 -6H90', c('#6E4630'), 24)}${repeat(9, (n) => circle(n * 26 - 104, 18, 16, c('#8E8A90')))}${repeat(7, (n) => circle([-40, 30, -10, 56, -60, 14, 40][n], -220 - n * 26, 5, '#FFD08A'))}</g>`;
  },
  tram: (h, color = '#F2BE2A') => {
    const c = inHour(h);
    return (
      stroke('M-40 196H810', c('#3A3A48'), 5) +
      stroke('M330 300L384 198L438 300', c('#3A3A48'), 9) +
      rect(-60, 286, 900, 44, c('#E8E4DC'), 'rx="18"') +
      rect(-60, 322, 900, 470, c(color), 'rx="26"') +
      rect(-60, 590, 900, 34, c('#FFF8E8')) +
      [-34, 116, 266, 416, 566, 716]
        .map(
          (x) =>
            rect(x, 358, 124, 200, c('#5E3A2A'), 'rx="12"') +
            rect(x + 9, 367, 106, 182, isDark(h) ? '#FFE2A0' : c('#BFDCE8'), 'rx="8"'),
        )
        .join('') +
      rect(-60, 770, 900, 30, c('#3A3A48')) +
      [60, 180, 590, 710]
        .map((x) => circle(x, 806, 36, '#26242E') + circle(x, 806, 15, c('#B8BEC8')))
        .join('') +
      stroke('M-40 846H810M-40 900H810', c('#8E94A0'), 9)
    );
  },
  fireEngine: (h, color = '#D0302A') => {
    const c = inHour(h);
    return `<g transform="translate(384 800)">${rect(-390, -390, 530, 340, c(color))}${shape('M150 -50V-360C150 -384 166 -396 190 -396H318C340 -396 350 -384 354 -364L384 -220V-50Z', c(color))}${shape('M186 -360H312L334 -236H186Z', c('#BFDCE8'))}${rect(-390, -190, 774, 36, c('#FFFFFF'))}${repeat(24, (n) => shape(`M${-390 + n * 33} -154l16 -36h14l-16 36Z`, c('#F2C24E')))}${[-360, -250].map((x) => rect(x, -350, 92, 130, c('#D8DEE6')) + repeat(5, (n) => rect(x, -340 + n * 26, 92, 5, c('#A8B0BC')))).join('')}${stroke('M-400 -432H170M-400 -408H170', c('#E4E8EE'), 9)}${stroke(
      repeat(19, (n) => `M${-390 + n * 30} -432V-408`),
      c('#E4E8EE'),
      6,
    )}${rect(200, -424, 110, 26, '#3E8CF0', 'rx="10"')}${isDark(h) ? halo(256, -412, 120, '#6EA8FF', 0.9) : circle(230, -412, 9, '#DDEBFF')}${rect(350, -140, 34, 34, '#FFF0B8', 'rx="9"')}${[-250, 270].map((x) => circle(x, -50, 62, '#24242E') + circle(x, -50, 30, '#D0D6DE')).join('')}</g>`;
  },
  car: (h, color = '#C8342E') => car(inHour(h), 580, 830, 2.2, color),
  tukTuk: (h, color = '#2E8A5E') => {
    const c = inHour(h);
    return `<g transform="translate(620 830)">${shape('M-170 -50V-210C-170 -330 -140 -350 -100 -350H60C110 -350 130 -290 150 -190L176 -150V-50Z', c(color))}${shape('M-190 -330C-170 -390 90 -390 120 -330V-306H-190Z', c('#F2C22E'))}${shape('M-150 -300H-20V-170H-150ZM0 -300H84C100 -280 112 -230 120 -170H0Z', c('#BFDCE8'))}${rect(-176, -150, 350, 20, c('#F2C22E'))}${circle(160, -120, 17, '#FFF0B8')}${[-110, 120].map((x) => circle(x, -40, 46, '#24242E') + circle(x, -40, 20, '#C4CAD4')).join('')}</g>`;
  },
  tractor: (h, color = '#D0342E') => {
    const c = inHour(h);
    return `<g transform="translate(610 830)">${rect(-40, -250, 220, 130, c(color), 'rx="14"')}${rect(120, -340, 16, 100, c('#33363E'))}${shape('M-170 -200V-390H-30L-10 -200Z', c(color))}${shape('M-150 -220V-370H-46L-30 -220Z', c('#BFDCE8'))}${rect(-190, -406, 180, 22, c('#F4EEE4'), 'rx="8"')}${stroke('M70 -220H170M70 -195H170M70 -170H170', c('#8E1E1E'), 7)}${circle(-100, -110, 112, '#24242E')}${circle(-100, -110, 62, c('#F2C22E'))}${circle(-100, -110, 20, c('#33363E'))}${circle(130, -62, 64, '#24242E')}${circle(130, -62, 32, c('#F2C22E'))}</g>`;
  },
  excavator: (h) => {
    const c = inHour(h);
    return `<g transform="translate(620 830)">${rect(-170, -70, 330, 70, '#33363E', 'rx="34"')}${[-120, -50, 20, 90].map((x) => circle(x + 14, -35, 22, '#8E929C')).join('')}${shape('M-160 -80V-230H120V-80Z', c('#F2A82E'))}${rect(-60, -340, 130, 150, c('#F2A82E'), 'rx="10"')}${rect(-44, -322, 98, 100, c('#BFDCE8'))}${stroke('M-130 -200L-250 -470L-380 -400L-400 -250', c('#F2A82E'), 34, 'stroke-linejoin="round"')}${shape('M-450 -250H-360L-370 -170C-400 -150 -440 -170 -450 -250Z', c('#5E6474'))}</g>`;
  },
  helicopter: (h, color = '#D8383C') => {
    const c = inHour(h);
    return `<g transform="translate(590 400) scale(1.15)">${shape('M-90 30C-110 -40 -40 -70 20 -70C90 -70 110 -30 116 0C120 50 60 70 0 70C-50 70 -84 60 -90 30Z', c(color))}${shape('M30 -60C80 -56 100 -30 104 0L40 6Z', c('#BFDCE8'))}${shape('M-80 -6L-230 -44V-24L-84 30Z', c(color))}${shape('M-236 -90L-216 -90L-206 -20H-236Z', c('#F4F0E8'))}${stroke('M10 -70V-96M-190 -98H210', c('#33363E'), 9)}${stroke('M-50 70V96M60 66V96M-90 98H100', c('#33363E'), 8)}</g>`;
  },
  hotAirBalloon: (h) => {
    const c = inHour(h);
    const balloon = (x, y, s, colors) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${colors.map((color, n) => `<path d="M0 150C${-150 + n * 60} 60 ${-170 + n * 68} -130 0 -130C${-102 + n * 68} -130 ${-90 + n * 60} 60 0 150Z" fill="${c(color)}"/>`).join('')}${stroke('M-24 120L-16 180M24 120L16 180', c('#5E4634'), 4)}${rect(-22, 178, 44, 36, c('#A8683E'), 'rx="5"')}</g>`;
    return (
      balloon(640, 270, 1, ['#E0443C', '#F2C24E', '#3E9AC0', '#E0443C', '#F2C24E']) +
      balloon(110, 300, 0.6, ['#3E9AC0', '#FFFFFF', '#7A5CC0', '#3E9AC0', '#FFFFFF']) +
      balloon(190, 180, 0.3, ['#E8803C', '#FFE08A', '#D8487A', '#E8803C', '#FFE08A'])
    );
  },
  rocket: (h) => {
    const c = inHour(h);
    return `<g transform="translate(640 700)">${shape('M-60 0C-90 -160 -80 -380 0 -520C80 -380 90 -160 60 0Z', c('#F4F6FA'))}${shape('M-46 -400C-30 -460 -16 -496 0 -520C16 -496 30 -460 46 -400Z', c('#D8342E'))}${shape('M-66 -120L-130 20H-56ZM66 -120L130 20H56Z', c('#D8342E'))}${circle(0, -280, 34, c('#3E4A62'))}${circle(0, -280, 24, c('#9CD0E8'))}${rect(-40, 0, 80, 24, c('#5E6474'))}${shape('M-34 24C-50 90 0 100 0 160C0 100 50 90 34 24Z', '#FF9A3E')}${shape('M-16 24C-22 60 0 70 0 104C0 70 22 60 16 24Z', '#FFE07A')}</g>`;
  },
  ufo: (h) => {
    const c = inHour(h);
    return `<g transform="translate(610 250)">${shape('M-60 30L-150 460H150L60 30Z', '#B8FFD0', 'opacity=".34"')}${shape('M-70 -14C-66 -90 66 -90 70 -14Z', '#A8F0E0', 'opacity=".9"')}<ellipse rx="160" ry="44" fill="${c('#A8B4C8')}"/><ellipse cy="-10" rx="120" ry="22" fill="${c('#D4DCE8')}"/>${[-110, -60, 0, 60, 110].map((x, n) => circle(x, 12 + (n % 4 ? 8 : 0), 11, ['#FFE14F', '#FF6A8A', '#5FF0C0'][n % 3])).join('')}</g>`;
  },
  carriage: (h, color = '#7A1E3A') => {
    const c = inHour(h);
    return `<g transform="translate(630 830)">${shape('M-150 -130C-170 -300 -110 -340 0 -340S170 -300 150 -130C110 -100 -110 -100 -150 -130Z', c(color))}${rect(-70, -300, 140, 130, c('#F8E8C8'), 'rx="14"')}${rect(-58, -288, 116, 106, c('#BFDCE8'), 'rx="8"')}${stroke('M-150 -134C-110 -104 110 -104 150 -134M-120 -336C-60 -360 60 -360 120 -336', c('#E8B64C'), 11)}${[-120, 120].map((x) => circle(x, -70, 66, 'none', `stroke="${c('#E8B64C')}" stroke-width="13"`) + stroke(`M${x - 60} -70H${x + 60}M${x} -130V-10M${x - 42} -112L${x + 42} -28M${x + 42} -112L${x - 42} -28`, c('#E8B64C'), 7)).join('')}${circle(-160, -260, 14, '#FFE9A0')}</g>`;
  },
  camperVan: (h, color = '#3E9A9A') => {
    const c = inHour(h);
    return `<g transform="translate(560 830)">${shape('M-280 -50V-330C-280 -370 -260 -390 -220 -390H180C230 -390 250 -350 256 -310L270 -200V-50Z', c('#FBF6EA'))}${shape('M-280 -50V-210H268L270 -50Z', c(color))}${[-250, -130, -10].map((x) => rect(x, -350, 104, 100, c('#BFDCE8'), 'rx="12"')).join('')}${shape('M112 -350H190C212 -350 222 -330 226 -310L234 -250H112Z', c('#BFDCE8'))}${circle(240, -150, 22, '#FFF0B8')}${[-170, 150].map((x) => circle(x, -44, 54, '#24242E') + circle(x, -44, 28, '#E4E8EE')).join('')}${stroke('M-280 -212H268', '#FFFFFF', 9)}</g>`;
  },
  sleigh: (h, color = '#B8282E') => {
    const c = inHour(h);
    return `<g transform="translate(620 830)">${shape('M-190 -90C-200 -230 -150 -250 -130 -190C-110 -150 40 -150 90 -190C120 -240 190 -230 176 -160C160 -90 110 -70 60 -70H-140Z', c(color))}${stroke('M-188 -100C-196 -220 -150 -240 -130 -190C-110 -150 40 -150 90 -190', c('#E8B64C'), 9)}${stroke('M-200 -20H170C210 -20 220 -70 190 -84M-110 -70V-20M80 -70V-20', c('#E8B64C'), 13)}${rect(-60, -240, 80, 80, c('#2E7A4E'))}${rect(-26, -240, 14, 80, c('#F2C24E'))}${rect(20, -220, 60, 56, c('#F2C24E'))}</g>`;
  },
  snowman: (h) => {
    const c = inHour(h);
    const [x, y] = [660, 820];
    return (
      circle(x, y - 90, 100, c('#FFFFFF')) +
      circle(x, y - 230, 74, c('#FBFDFF')) +
      circle(x, y - 340, 54, c('#FFFFFF')) +
      [-18, 18].map((at) => circle(x + at, y - 352, 7, '#23262F')).join('') +
      shape(`M${x - 2} ${y - 344}L${x - 60} ${y - 330}L${x} ${y - 330}Z`, '#F2803C') +
      [260, 226, 192].map((at) => circle(x, y - at, 7, '#23262F')).join('') +
      stroke(
        `M${x - 66} ${y - 250}L${x - 130} ${y - 310}M${x - 104} ${y - 286}l-26 0M${x + 66} ${y - 250}L${x + 120} ${y - 300}`,
        c('#6E4630'),
        8,
      ) +
      stroke(
        `M${x - 50} ${y - 296}Q${x} ${y - 272} ${x + 50} ${y - 296}M${x + 36} ${y - 290}l14 70`,
        c('#D0302E'),
        20,
      ) +
      rect(x - 58, y - 396, 116, 13, '#23262F') +
      rect(x - 38, y - 460, 76, 66, '#23262F')
    );
  },
  scarecrow: (h) => {
    const c = inHour(h);
    return `<g transform="translate(660 800)">${stroke('M0 40V-330M-130 -230H130', c('#8A5A3C'), 17)}${shape('M-110 -256H110L96 -190H50L60 -40H-60L-50 -190H-96Z', c('#B8443C'))}${stroke('M-130 -230l-26 -20M-130 -230l-30 4M-130 -230l-22 22M130 -230l26 -20M130 -230l30 4M130 -230l22 22M-40 -40l-10 40M0 -40v44M40 -40l10 40', c('#E8C05E'), 8)}${circle(0, -306, 48, c('#E4C896'))}${[-16, 16].map((x) => circle(x, -314, 6, '#2A2026')).join('')}${stroke('M-18 -286Q0 -272 18 -286', '#2A2026', 5)}${shape('M-86 -334C-40 -350 40 -350 86 -334L40 -346L26 -410H-26L-40 -346Z', c('#C8924A'))}${rect(-80, -120, 50, 44, c('#E8B64C'))}</g>`;
  },
  mailbox: (h, color = '#D8302E') => {
    const c = inHour(h);
    return `<g transform="translate(670 800)">${rect(-12, -150, 24, 190, c('#5E6474'))}${rect(-70, -360, 140, 220, c(color), 'rx="24"')}${rect(-78, -372, 156, 34, c('#B82824'), 'rx="15"')}${rect(-46, -310, 92, 14, '#23262F', 'rx="6"')}${rect(-46, -270, 92, 90, '#FFFFFF', 'rx="6"')}${stroke('M-40 -262L0 -222L40 -262M-44 -186H44', c(color), 7)}</g>`;
  },
  vendingMachine: (h) => {
    const c = inHour({ ...h, dark: h.dark * 0.4 });
    const colors = ['#E0443C', '#3E9AC0', '#F2C24E', '#7FBF6A', '#FFFFFF', '#E8803C'];
    return `<g transform="translate(570 310)">${isDark(h) ? halo(100, 200, 330, '#E8F6FF', 0.6) : ''}${rect(0, 0, 210, 520, c('#D8343A'), 'rx="14"')}${rect(16, 20, 178, 260, '#F4FBFF', 'rx="6"')}${repeat(18, (n) => rect(24 + (n % 6) * 28, 36 + Math.floor(n / 6) * 82, 21, 52, colors[(n + Math.floor(n / 6)) % 6], 'rx="6"'))}${[94, 176, 258].map((y) => rect(16, y, 178, 7, '#B8C4CE')).join('')}${rect(130, 310, 56, 74, '#23262F', 'rx="6"')}${rect(20, 420, 170, 60, '#23262F', 'rx="8"')}</g>`;
  },
  television: (h) => {
    const c = inHour({ ...h, dark: h.dark * 0.4 });
    return `<g transform="translate(650 560)">${halo(0, 0, 260, '#9CD8FF', 0.5)}${rect(-120, -100, 240, 190, c('#8A5A3C'), 'rx="20"')}${rect(-100, -82, 160, 150, '#BFE8F8', 'rx="26"')}${shape('M-90 60L-50 0L-14 34L20 -10L50 60Z', '#5EB08A')}${circle(20, -44, 16, '#FFE9A0')}${circle(90, -50, 13, c('#E8C05E'))}${circle(90, -10, 13, c('#E8C05E'))}${stroke('M-20 -100L-70 -190M10 -100L70 -180M-80 90V130M80 90V130', c('#5E4634'), 9)}${rect(-150, 130, 300, 20, c('#6E4630'))}</g>`;
  },
  fridge: (h, color = '#BFE0DC') => {
    const c = inHour({ ...h, dark: h.dark * 0.5 });
    return `<g transform="translate(570 250)">${rect(0, 0, 200, 560, c(color), 'rx="26"')}${stroke('M4 180H196', c('#8EB8B4'), 8)}${rect(20, 100, 13, 60, c('#F4F6F8'), 'rx="6"')}${rect(20, 210, 13, 90, c('#F4F6F8'), 'rx="6"')}${rect(90, 220, 60, 50, '#FFF6C8')}${rect(110, 300, 50, 60, '#FFFFFF')}${circle(120, 218, 7, '#E0443C')}${circle(136, 298, 7, '#3E9AC0')}</g>`;
  },
  mirror: (h) => {
    const c = inHour({ ...h, dark: h.dark * 0.5 });
    return `<g transform="translate(660 420)"><ellipse rx="112" ry="190" fill="${c('#C8963E')}"/><ellipse rx="94" ry="170" fill="${c('#CFE6EC')}"/>${stroke('M-50 70L40 -90M-20 110L66 -40', '#FFFFFF', 15, 'opacity=".7"')}${circle(0, -196, 17, c('#E8BE62'))}</g>`;
  },
  swing: (h) => {
    const c = inHour(h);
    return (
      stroke('M120 -40V700M648 -40V700', c('#C8A878'), 11) + rect(90, 690, 588, 30, c('#9A5E38'), 'rx="8"')
    );
  },
  barrels: (h) => {
    const c = inHour({ ...h, dark: h.dark * 0.7 });
    const barrel = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-74 0C-100 -70 -100 -130 -74 -200H74C100 -130 100 -70 74 0Z', c('#A8683E'))}${stroke('M-84 -40H84M-84 -160H84', c('#4A4E5A'), 15)}${stroke('M-36 -196C-48 -130 -48 -70 -36 -4M0 -200V0M36 -196C48 -130 48 -70 36 -4', c('#7A4628'), 5)}</g>`;
    return barrel(60, 820, 1.1) + barrel(600, 820, 1) + barrel(730, 830, 1.15) + barrel(670, 610, 0.9);
  },
  satelliteDish: (h) => {
    const c = inHour(h);
    return `<g transform="translate(640 420)">${stroke('M0 40L-40 420M0 40L60 420M-30 260H40', c('#8E98A8'), 15)}${shape('M-150 -60C-130 80 30 150 130 80Z', c('#C4CCD8'))}${shape('M-150 -60C-60 -100 110 0 130 80C30 60 -90 10 -150 -60Z', c('#F4F6FA'))}${stroke('M-10 10L60 -110M-90 -40L60 -110M90 60L60 -110', c('#8E98A8'), 7)}${circle(62, -114, 15, c('#D8383C'))}</g>`;
  },
};

/** Where they stand when no place is named. */
export const USUALLY = {
  car: 'street',
  tram: 'street',
  fireEngine: 'street',
  tukTuk: 'street',
  tractor: 'field',
  excavator: 'buildingSite',
  helicopter: 'mountains',
  hotAirBalloon: 'meadow',
  rocket: 'desert',
  ufo: 'cornField',
  carriage: 'palace',
  camperVan: 'beach',
  sleigh: 'snow',
  snowman: 'snow',
  bonfire: 'forest',
  scarecrow: 'wheatField',
  mailbox: 'street',
  vendingMachine: 'street',
  television: 'room',
  fridge: 'kitchen',
  mirror: 'room',
  swing: 'garden',
  barrels: 'tavern',
  satelliteDish: 'desert',
};
/** They stand in rooms too. */
export const HOUSEHOLD = 'television fridge mirror vendingMachine barrels'.split(' ');
