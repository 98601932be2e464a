export interface DiffSegment {
  type: 'same' | 'removed' | 'added';
  text: string;
}

/** In characters. Longer texts are shown whole, one after the other. */
const LONGEST = 400;

/** Space around a sentence is no mistake. */
export const hasCorrectionChanges = (original: string, corrected: string): boolean =>
  original.trim() !== corrected.trim();

/** What a correction takes away and brings in, character by character, with as much as can be left as it was. */
export function diffCorrection(original: string, corrected: string): DiffSegment[] {
  const segments: DiffSegment[] = [];
  function emit(type: DiffSegment['type'], text: string) {
    const last = segments.at(-1);
    if (last?.type === type) last.text += text;
    else if (text) segments.push({ type, text });
  }

  const [before, after] = [[...original], [...corrected]];
  if (original === corrected) emit('same', original);
  else if (Math.max(before.length, after.length) > LONGEST) {
    emit('removed', original);
    emit('added', corrected);
  } else {
    const width = after.length + 1;
    /** How much the rests of both texts have in common, by where they begin. */
    const common = new Int32Array((before.length + 1) * width);
    for (let i = before.length - 1; i >= 0; i--) {
      for (let j = after.length - 1; j >= 0; j--) {
        const at = i * width + j;
        common[at] =
          before[i] === after[j]
            ? common[at + width + 1]! + 1
            : Math.max(common[at + width]!, common[at + 1]!);
      }
    }
    let [i, j] = [0, 0];
    while (i < before.length && j < after.length) {
      const at = i * width + j;
      if (before[i] === after[j]) {
        emit('same', before[i]!);
        i++;
        j++;
      } else if (common[at + width]! >= common[at + 1]!) emit('removed', before[i++]!);
      else emit('added', after[j++]!);
    }
    emit('removed', before.slice(i).join(''));
    emit('added', after.slice(j).join(''));
  }
  return segments;
}
