import type * as Phone from './film';
import type { FilmOrder, Still } from './film';

/** A script of its own, which comes with the first film. */
const load = () => import('mediabunny');

const FPS = 30;
const TURN = Math.PI * 2;
const SIZES = {
  '480p': { width: 854, height: 480, bitrate: 1_500_000 },
  '720p': { width: 1280, height: 720, bitrate: 3_000_000 },
};

const findCodec = async (resolution: FilmOrder['resolution']) =>
  typeof OffscreenCanvas === 'undefined'
    ? null
    : (await load()).getFirstEncodableVideoCodec(['avc', 'vp9', 'vp8'], SIZES[resolution]);

export const canFilm: typeof Phone.canFilm = async (resolution) => (await findCodec(resolution)) !== null;

const half = (t: number) => (1 - Math.cos(t * TURN)) / 2;

/** Where the camera stands at a moment from 0 to 1. Each path ends where it began. */
const CAMERAS: Record<FilmOrder['camera'], (t: number) => { near: number; x: number; y: number }> = {
  around: (t) => ({ near: 1.06 + 0.06 * half(t), x: 0.016 * Math.sin(t * TURN), y: 0 }),
  closer: (t) => ({ near: 1.04 + 0.36 * half(t), x: 0.08 * half(t), y: 0.1 * half(t) }),
  breeze: (t) => ({ near: 1.08, x: 0.012 * Math.sin(t * TURN), y: 0.006 * Math.sin(t * 2 * TURN) }),
};

/** How much of a still shows at a moment. */
const shownAt = (t: number, { from = 0, to = 1, soft = 0.02 }: Still) =>
  Math.max(0, Math.min(1, (t - from) / soft, (to - t) / soft));

/** Small things are drawn once, and then copied. */
function sprite(size: number, draw: (pen: OffscreenCanvasRenderingContext2D) => void): OffscreenCanvas {
  const canvas = new OffscreenCanvas(size, size);
  draw(canvas.getContext('2d')!);
  return canvas;
}

const glow = (size: number, color: string) =>
  sprite(size, (pen) => {
    const middle = size / 2;
    const light = pen.createRadialGradient(middle, middle, 0, middle, middle, middle);
    light.addColorStop(0, color);
    light.addColorStop(1, color.replace(/[\d.]+\)$/, '0)'));
    pen.fillStyle = light;
    pen.fillRect(0, 0, size, size);
  });

const petal = (color: string) =>
  sprite(32, (pen) => {
    pen.fillStyle = color;
    pen.beginPath();
    pen.moveTo(3, 16);
    pen.quadraticCurveTo(14, 4, 29, 16);
    pen.quadraticCurveTo(14, 26, 3, 16);
    pen.fill();
  });

/** The same numbers each time, so that what flies ends where it began. */
const rollsOf = (n: number) => (k: number) => Math.abs(Math.sin(n * 127.1 + k * 311.7) * 43758.5453) % 1;

type Pen = OffscreenCanvasRenderingContext2D;

/** What drifts up in the light. */
function makeDust(width: number, height: number) {
  const dot = glow(32, 'rgba(255,244,214,0.95)');
  const all = Array.from({ length: 40 }, (_, n) => {
    const roll = rollsOf(n);
    return {
      x: roll(1),
      y: roll(2),
      size: 0.6 + roll(3) * 2.2,
      laps: 1 + Math.round(roll(4)),
      phase: roll(5),
    };
  });
  return (pen: Pen, t: number) => {
    pen.globalCompositeOperation = 'screen';
    for (const { x, y, size, laps, phase } of all) {
      const way = (y - t * laps + 4) % 1;
      pen.globalAlpha = 0.6 * Math.sin(way * Math.PI) * (0.6 + 0.4 * Math.sin((t * 2 + phase) * TURN));
      const side = (size * height) / 90;
      pen.drawImage(dot, (x + 0.015 * Math.sin((t + phase) * TURN)) * width, way * height, side, side);
    }
  };
}

/** What the wind carries by. */
function makePetals(width: number, height: number) {
  const kinds = ['#F6C7D2', '#FBE3D0', '#E9B86A'].map(petal);
  const all = Array.from({ length: 26 }, (_, n) => {
    const roll = rollsOf(n + 50);
    return {
      x: roll(1),
      y: roll(2),
      size: 0.5 + roll(3),
      laps: 1 + Math.round(roll(4)),
      spin: 1 + Math.round(roll(5) * 2),
    };
  });
  return (pen: Pen, t: number) => {
    pen.globalCompositeOperation = 'source-over';
    all.forEach(({ x, y, size, laps, spin }, n) => {
      const way = (x + t * laps) % 1;
      const side = size * height * 0.045;
      pen.globalAlpha = 0.85;
      pen.translate(
        (way * 1.2 - 0.1) * width,
        (((y + 0.25 * way) % 1) + 0.02 * Math.sin((t * spin + y) * TURN)) * height,
      );
      pen.rotate((t * spin + x) * TURN);
      // It turns in the air.
      pen.scale(1, 0.45 + 0.55 * Math.abs(Math.cos((t * spin + y) * TURN)));
      pen.drawImage(kinds[n % kinds.length]!, -side / 2, -side / 2, side, side);
      pen.resetTransform();
    });
  };
}

interface Shown extends Still {
  image: ImageBitmap;
}

function painterOf([first, ...others]: Shown[], camera: FilmOrder['camera'], width: number, height: number) {
  const light = glow(64, 'rgba(255,214,150,0.5)');
  const flying = (camera === 'breeze' ? makePetals : makeDust)(width, height);
  return (pen: Pen, t: number) => {
    const { near, x, y } = CAMERAS[camera](t);
    const [w, h] = [width * near, height * near];
    const place = [(width - w) / 2 + x * width, (height - h) / 2 + y * height, w, h] as const;
    pen.globalCompositeOperation = 'source-over';
    pen.globalAlpha = 1;
    pen.drawImage(first!.image, ...place);
    for (const still of others) {
      pen.globalAlpha = shownAt(t, still);
      if (pen.globalAlpha) pen.drawImage(still.image, ...place);
    }
    pen.globalCompositeOperation = 'screen';
    pen.globalAlpha = 0.2 + 0.25 * half(t);
    pen.drawImage(
      light,
      width * (0.55 + 0.12 * Math.sin(t * TURN)),
      -height * 0.4,
      width * 0.9,
      height * 1.3,
    );
    flying(pen, t);
  };
}

/**
 * Whoever touches the screen has a turn between two frames. It takes no timer and no animation frame, so that a tab in the
 * background films as fast.
 */
const rest = () =>
  new Promise<void>((goOn) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      goOn();
    };
    port2.postMessage(null);
  });

export const film: typeof Phone.film = async ({ stills, camera, resolution, duration }) => {
  const { BufferTarget, CanvasSource, Mp4OutputFormat, Output } = await load();
  const { width, height, bitrate } = SIZES[resolution];
  const codec = await findCodec(resolution);
  if (!codec) throw new Error('This browser makes no films');
  const shown = await Promise.all(
    stills.map(async (still) => ({
      ...still,
      image: await createImageBitmap(new Blob([still.picture as BlobPart]), {
        resizeWidth: 1280,
        resizeHeight: 720,
        resizeQuality: 'high',
      }),
    })),
  );
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  const paint = painterOf(shown, camera, width, height);
  const target = new BufferTarget();
  const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
  const source = new CanvasSource(canvas, { codec, bitrate });
  output.addVideoTrack(source, { frameRate: FPS });
  try {
    await output.start();
    for (let frame = 0; frame < FPS * duration; frame++) {
      paint(pen, frame / (FPS * duration));
      await source.add(frame / FPS, 1 / FPS);
      await rest();
    }
    await output.finalize();
    return new Uint8Array(target.buffer!);
  } finally {
    shown.forEach(({ image }) => image.close());
  }
};
