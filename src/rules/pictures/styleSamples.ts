export type PictureGender = 'female' | 'male' | 'other';

export interface CharacterStyleSample {
  id: string;
  labelKey: `character.avatar.samples.${string}`;
  storagePath: Readonly<Record<PictureGender, string>>;
  /** What whoever paints is told. Everybody in it is named an adult. */
  prompt: Readonly<Record<PictureGender, string>>;
}

const WHO: Readonly<Record<PictureGender, string>> = {
  female: 'an adult woman',
  male: 'an adult man',
  other: 'an androgynous adult',
};

type Looks = string | Readonly<Record<PictureGender, string>>;

function sample<Id extends string>(id: Id, looks: Looks) {
  const each = <T>(make: (gender: PictureGender) => T): Record<PictureGender, T> => ({
    female: make('female'),
    male: make('male'),
    other: make('other'),
  });
  return {
    id,
    labelKey: `character.avatar.samples.${id}` as const,
    storagePath: each((gender) => `content/character-style-samples/${id}-${gender}.jpg`),
    prompt: each((gender) => {
      const text = typeof looks === 'string' ? looks : looks[gender];
      return text.replace('{who}', WHO[gender]);
    }),
  };
}

export const CHARACTER_STYLE_SAMPLES = [
  sample('pastel-soft', {
    female:
      'a charming anime illustration of {who} in soft pastel colours, bright eyes with sparkling highlights, slightly flushed cheeks, soft light hair, a pop background strewn with stars',
    male: 'a charming anime illustration of {who} in soft pastel colours, bright eyes with sparkling highlights, a fresh expression, soft light hair, a pop background strewn with stars',
    other:
      'a charming anime illustration of {who} in soft pastel colours, bright eyes with sparkling highlights, soft light hair, a pop background strewn with stars',
  }),
  sample(
    'watercolor',
    'a delicate, translucent watercolour illustration of {who}, colours that bleed and blur softly, clear eyes in pale gradients, loosely brushed hair, a calm pastel background of one colour',
  ),
  sample(
    'pop-vivid',
    'an anime illustration of {who} in bright pop colours, crisp outlines, eyes that shine like jewels, a lively expression, strong shadows, a colourful background of geometric patterns and stars',
  ),
  sample(
    'anime-cinematic',
    'a detailed anime illustration of {who} in cinematic light, deep clear eyes, richly textured flowing hair, an atmospheric background out of focus',
  ),
  sample(
    'chibi',
    'a super-deformed cartoon of {who}, plainly grown up, large head on a small body, round eyes, simple pop colours, a bright background with floating sweets and stars',
  ),
  sample(
    'real-natural',
    'a photorealistic portrait of {who} in natural light, lifelike skin and eyes, a friendly unaffected expression, natural hair, everyday surroundings, as if by a professional photographer',
  ),
  sample(
    'real-studio',
    'a photorealistic studio portrait of {who}, even lighting, well-kept skin, clear highlights in the eyes, groomed hair, a plain studio background, high resolution',
  ),
  sample(
    'real-cinematic',
    'a cinematic photorealistic portrait of {who}, film colours and contrast, dramatic light and shadow, an expression that suggests a story, a night scene or a deep room out of focus',
  ),
  sample(
    'real-outdoor',
    'a photorealistic portrait of {who} outdoors, sunlight on hair and skin, hair in the wind, a relaxed natural smile, in a park, at a street corner or by the sea',
  ),
  sample(
    'fantasy-mage',
    "{who} in a wizard's hooded robe from a fantasy world, with a staff and glowing magic tools, mysterious deep purple and blue, ancient ruins or a starry sky behind",
  ),
  sample('maid', {
    female:
      '{who} in a classic black and white maid uniform with apron, frills and headband, a graceful friendly expression, neat hair, a warm Western-style room behind',
    male: "{who} in a butler's uniform with vest, tie and gloves, a dignified, polite expression, neat hair, a warm Western-style room behind",
    other:
      '{who} in a neat household uniform with an apron, a polite expression, neat hair, a warm Western-style room behind',
  }),
  sample('shrine-maiden', {
    female:
      '{who} as a shrine attendant in a white robe and scarlet trousers, long black hair, a calm dignified expression, a shrine gate in the morning mist behind',
    male: '{who} as a Shinto priest in a pale ceremonial robe and court cap, black hair, a solemn expression, a shrine gate in the morning mist behind',
    other:
      '{who} in a white kimono and pale hakama, black hair, a solemn expression, a shrine gate in the morning mist behind',
  }),
  sample('cyberpunk', {
    female:
      '{who} in near-future cyberpunk clothes of holographic fabric with LED accessories, mechanical ornaments, asymmetric hair, neon blue and magenta, a rainy city of neon signs at night behind',
    male: '{who} in near-future cyberpunk techwear with LED accessories, mechanical ornaments, short hair, neon blue and magenta, a rainy city of neon signs at night behind',
    other:
      '{who} in near-future cyberpunk clothes with LED accessories, mechanical ornaments, asymmetric hair, neon blue and magenta, a rainy city of neon signs at night behind',
  }),
  sample('cheongsam', {
    female:
      '{who} in an elegant cheongsam of shining silk, finely embroidered with flowers and birds, graceful colours, lanterns and a garden behind',
    male: '{who} in a long Chinese robe of shining silk, finely embroidered, calm colours, lanterns and a garden behind',
    other:
      '{who} in a long Chinese robe of shining silk, finely embroidered with flowers and birds, graceful colours, lanterns and a garden behind',
  }),
  sample('knight', {
    female:
      '{who} as a knight in light silver armour of gleaming metal, a cloak with a crest, a gallant, strong-willed expression, a stone castle or a misty field behind',
    male: '{who} as a knight in full silver plate armour, a cloak with a crest, a brave expression, a stone castle or a misty field behind',
    other:
      '{who} as a knight in light silver armour, a cloak with a crest, a strong-willed expression, a stone castle or a misty field behind',
  }),
  sample('magical-girl', {
    female:
      '{who} as a magical heroine in a festive costume with ribbons and a wand, pink and light blue pastels, sparkling eyes, a ponytail, a fantastic night sky full of stars behind',
    male: '{who} as a magical hero in a festive costume with a cape and a wand, blue and silver, short hair, stars and light behind',
    other:
      '{who} as a magician in a festive costume with a wand, purple and light blue pastels, a fantastic night sky full of stars behind',
  }),
  sample(
    'modern-casual',
    '{who} in modern casual clothes, hoodie, T-shirt and denim, natural friendly colours, natural hair, an unaffected expression, a café or a street corner behind',
  ),
] satisfies readonly CharacterStyleSample[];

export const findStyleSample = (id: string | null | undefined) =>
  CHARACTER_STYLE_SAMPLES.find((one) => one.id === id);
