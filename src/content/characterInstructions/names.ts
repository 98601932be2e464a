/** Names that most languages share. */
export const FANTASY_WOMEN =
  'Elowen Seraphina Lyra Isolde Thalia Ravenna Nerissa Ysolde Aurelia Morwen'.split(' ');
export const EASTERN_WOMEN = 'Haruka Misaki Shiori Ayane Kaoruko Chihiro Natsuki Yukino Reika Tomoe'.split(
  ' ',
);
export const FANTASY_MEN = 'Alaric Theron Kael Lucan Draven Evander Orion Cassian Fenris Valerian'.split(' ');
export const EASTERN_MEN = 'Haruto Ren Kaito Souma Takumi Hayate Kazuma Shinji Ryunosuke Masato'.split(' ');
export const NEUTRAL =
  'Avery Rowan Quinn Sage Ellis Marlowe Indigo Arden Wren Phoenix Sasha Remy Noor Akira Hikaru'.split(' ');

export const MODERN_WOMEN =
  'Maya Harper Zoe Nora Tessa Ivy Paige Camille Sloane Freya Naomi Jade Audrey Piper Leona Bianca'.split(' ');
export const CLASSIC_WOMEN =
  'Eleanor Beatrice Margaret Florence Josephine Harriet Adelaide Cordelia Vivian Rosalind'.split(' ');
export const MODERN_MEN = 'Liam Owen Miles Jonah Caleb Dominic Felix Wyatt Adrian Grant'.split(' ');
export const CLASSIC_MEN =
  'Arthur Walter Edmund Theodore Frederick Hugh Reginald Benedict Ambrose Conrad'.split(' ');

export const PORTUGUESE_MODERN_WOMEN =
  'Larissa Júlia Marina Letícia Bruna Camila Rafaela Isadora Lívia Manuela'.split(' ');
export const PORTUGUESE_CLASSIC_WOMEN =
  'Conceição Aparecida Antônia Helena Teresa Francisca Inês Beatriz Leonor Amélia'.split(' ');
export const PORTUGUESE_CLASSIC_MEN =
  'Joaquim Antônio Sebastião Tomás Duarte Henrique Afonso Bernardo Vicente Estêvão'.split(' ');
