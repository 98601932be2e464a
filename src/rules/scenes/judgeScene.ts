import { judgePicture } from '@/rules/safety/ageRule';
import { showsCloseness } from '@/rules/safety/romanceSigns';

interface SceneText {
  direction?: string;
  place?: string;
  lines: readonly { text: string }[];
}

export const textsOfScene = ({ direction = '', place = '', lines }: SceneText): string[] => [
  direction,
  place,
  ...lines.map(({ text }) => text),
];

/**
 * What a scene shows of a talk. What was said is judged text by text: "My son is five" and "I love you" are no such thing
 * when they are said apart. What the user wishes to see has to fit everybody who is spoken of. It throws what is refused.
 */
export function judgeScene(scene: SceneText, profileAge: unknown): { isOfFriends: boolean } {
  const verdicts = textsOfScene(scene).map((text) => judgePicture({ text }, profileAge));
  const others = scene.lines.filter(({ text }) => !showsCloseness(text));
  if (scene.direction) judgePicture([scene.direction, ...others], profileAge);
  return { isOfFriends: verdicts.some(({ isOfFriends }) => isOfFriends) };
}
