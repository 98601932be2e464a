interface Manner {
  seconds?: number;
  /** A tone, which nobody speaks in. */
  isFlat?: boolean;
}

/** A voice of this height, as a recorder writes it. */
export function record(height: number, { seconds = 3, isFlat = false }: Manner = {}): Uint8Array {
  const rate = 16_000;
  const length = rate * seconds;
  const bytes = Buffer.alloc(44 + length * 2);
  bytes.write('RIFF', 0);
  bytes.write('WAVEfmt ', 8);
  bytes.writeUInt32LE(16, 16);
  bytes.writeUInt16LE(1, 20);
  bytes.writeUInt16LE(1, 22);
  bytes.writeUInt32LE(rate, 24);
  bytes.writeUInt16LE(16, 34);
  bytes.write('data', 36);
  bytes.writeUInt32LE(length * 2, 40);
  let phase = 0;
  for (let index = 0; index < length; index++) {
    const melody = isFlat ? 1 : 1 + Math.sin((2 * Math.PI * index) / rate) / 12;
    phase += (2 * Math.PI * height * melody) / rate;
    bytes.writeInt16LE(Math.round(8000 * (Math.sin(phase) + Math.sin(2 * phase) / 2)), 44 + index * 2);
  }
  return new Uint8Array(bytes);
}
