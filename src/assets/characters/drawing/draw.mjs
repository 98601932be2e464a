import { figure } from './figure.mjs';
import { dice, scene } from './scene.mjs';

export const WIDTH = 768;
export const HEIGHT = 1024;

/** A portrait as SVG. The face is where both a round cut and a tall screen show it. */
export function draw({ behind, near = 1.2, shift = 0, turned, ...look }, seed) {
  const random = dice(seed);
  const features = Array.from({ length: 7 }, () => random());
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
    <defs>
      <filter id="distance" x="-5%" y="-5%" width="110%" height="110%"><feGaussianBlur stdDeviation="5"/></filter>
      <filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="9"/></filter>
      <filter id="glow" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="22"/></filter>
      <linearGradient id="bodyShade" x1="0" x2="1" y1="0" y2=".4"><stop stop-color="#FFF3DA" stop-opacity=".26"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#2A1440" stop-opacity=".34"/></linearGradient>
      <linearGradient id="hairLight" x1="0" x2="1" y1="0" y2=".7"><stop stop-color="#FFEBC8" stop-opacity=".34"/><stop offset=".4" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#1A0C2A" stop-opacity=".3"/></linearGradient>
      <radialGradient id="halo" cx=".5" cy=".44" r=".62"><stop stop-color="#FFF3D8" stop-opacity=".32"/><stop offset=".6" stop-color="#FFF3D8" stop-opacity=".08"/><stop offset="1" stop-color="#1E1236" stop-opacity=".26"/></radialGradient>
      <linearGradient id="evening" x1="0" x2="1" y1="0" y2="1"><stop stop-color="#FFD9A0" stop-opacity=".16"/><stop offset="1" stop-color="#5B3A8C" stop-opacity=".14"/></linearGradient>
    </defs>
    ${scene({ ...behind, seed })}
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#halo)"/>
    <g transform="translate(${384 + shift} ${456 - 450 * near}) scale(${turned ? -near : near} ${near})">${figure({ features, ...look })}</g>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#evening)"/>
  </svg>`;
}
