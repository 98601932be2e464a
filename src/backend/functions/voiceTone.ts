import { isAdultAgeGroup } from '@/rules/safety/contentPolicy';
import { fingerprintOf } from '@/rules/shared/fingerprint';
import type { SpeakerNode } from '@/rules/voices/speakerNode';
import { offeredStyles } from '@/rules/voices/styleNames';

/** How one of the device's voices speaks for a speaker. */
export interface Tone {
  pitch: number;
  pace: number;
}

type Range = [lowest: number, highest: number];

/** All of them are the voices of grown people. */
const PITCHES: Record<string, Range> = { female: [1, 1.36], male: [0.6, 0.92], other: [0.84, 1.16] };
const PACES: Range = [0.88, 1.14];
const OLDER: Tone = { pitch: 0.92, pace: 0.92 };

const round = (value: number) => Math.round(value * 100) / 100;
const within = ([lowest, highest]: Range, share: number) => lowest + (highest - lowest) * share;

/** The shares, from 0 to 1, say where in the range of such people this one is. */
function toneAt(gender: string | undefined, ageGroup: string | undefined, shares: [number, number]): Tone {
  const age = ageGroup === 'senior' ? OLDER : { pitch: 1, pace: 1 };
  return {
    pitch: round(within(PITCHES[gender ?? ''] ?? PITCHES.other!, shares[0]) * age.pitch),
    pace: round(within(PACES, shares[1]) * age.pace),
  };
}

/** Spreads the speakers of a list, so that each one is as unlike the others as can be. */
export const toneInTurn = (index: number, gender?: string, ageGroup?: string): Tone =>
  toneAt(gender, ageGroup, [(0.5 + index * 0.7549) % 1, (0.5 + index * 0.5698) % 1]);

/** For speakers of whom no more is known than their name. */
export function toneByName(id: string, gender?: string): Tone {
  const mark = parseInt(fingerprintOf(id).slice(0, 8), 16) || 0;
  return toneAt(gender, undefined, [(mark % 997) / 997, (mark % 991) / 991]);
}

/** About as high as the device's own voices are by themselves, in hertz. */
const USUAL_HEIGHT = 190;

/** The pitch at which the device comes near to a voice of this height, in hertz. */
export const pitchOfHeight = (height: number): number =>
  round(Math.min(Math.max(height / USUAL_HEIGHT, PITCHES.male![0]), PITCHES.female![1]));

/** Which of the device's own voices comes nearest to a voice of this height, in hertz. */
export const genderOfHeight = (height: number) => (height < 165 ? 'male' : 'female');

/** What the styles do to a speaker's own tone. */
const STYLES: Record<string, [pitch: number, pace: number]> = {
  喜び: [1.06, 1.06],
  ツンツン: [1.03, 1.08],
  なみだめ: [1.04, 0.88],
  たのしい: [1.05, 1.08],
  びっくり: [1.12, 1.12],
  恥ずかしい: [1.04, 0.93],
  熱血: [1.08, 1.14],
  しっとり: [0.96, 0.9],
  ささやき: [0.94, 0.86],
  わーい: [1.1, 1.12],
  びえーん: [1.1, 0.92],
  びくびく: [1.06, 0.9],
  ヘロヘロ: [0.94, 0.8],
  あまあま: [1.05, 0.92],
  セクシー: [0.93, 0.88],
  おどおど: [1.05, 0.9],
  '人間（怒り）ver.': [1.05, 1.14],
  '鬼ver.': [0.8, 0.95],
  アナウンス: [0.98, 0.97],
  読み聞かせ: [1, 0.88],
  のんびり: [0.98, 0.85],
  泣き: [1.07, 0.86],
  怒り: [1.06, 1.14],
  ヒソヒソ: [0.92, 0.9],
  ツンギレ: [1.08, 1.16],
  クイーン: [0.9, 0.94],
  第二形態: [0.85, 1.05],
  楽々: [1.03, 0.95],
  恐怖: [1.1, 1.05],
  内緒話: [0.94, 0.9],
  こわがり: [1.07, 0.94],
  へろへろ: [0.94, 0.82],
  低血圧: [0.92, 0.84],
  覚醒: [1.06, 1.1],
  実況風: [1.04, 1.2],
  絶望と敗北: [0.88, 0.85],
};

/** A style that the speaker doesn't have, or that is not offered to this user, gives way to the normal one. */
export function toneInStyle(
  tone: Tone,
  { styles, ageGroup }: SpeakerNode,
  styleId: unknown,
  isForAdult: boolean,
): Tone {
  const offered = offeredStyles(styles ?? [], isForAdult && isAdultAgeGroup(ageGroup));
  const style = offered.find(({ id }) => id === styleId);
  const [pitch, pace] = STYLES[style?.name ?? ''] ?? [1, 1];
  return { pitch: round(tone.pitch * pitch), pace: round(tone.pace * pace) };
}
