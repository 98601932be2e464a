// How people look of whom nothing is said, by the language in which somebody asks.
export const PEOPLE = {
  ar: {
    skins: ['light', 'warm', 'warm', 'olive', 'olive', 'tan', 'brown'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#4A2E24', '#6B4028'],
    irises: ['#4A2F20', '#5A3A28', '#5E8272', '#7A5A30'],
  },
  de: {
    skins: ['fair', 'fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown'],
    hairs: ['#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#D9B270', '#B5562F'],
    irises: ['#4E7FA8', '#5E8272', '#5A3A28', '#7A8A9A'],
  },
  en: {
    skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
    hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#B5562F', '#D9B270'],
    irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
  },
  es: {
    skins: ['light', 'warm', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep'],
    hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
    irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
  },
  fr: {
    skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
    hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262', '#A85030'],
    irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
  },
  id: {
    skins: ['warm', 'olive', 'olive', 'tan', 'tan', 'brown', 'brown', 'light'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822', '#4A2E24'],
    irises: ['#4A2F20', '#3A2418', '#5A3A28'],
  },
  ja: {
    skins: ['fair', 'fair', 'light', 'light', 'warm'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#4A2E24'],
    irises: ['#4A2F20', '#5A3A28', '#3A2418', '#6B4526'],
  },
  ko: {
    skins: ['fair', 'fair', 'light', 'light', 'warm'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#4A2E24'],
    irises: ['#4A2F20', '#5A3A28', '#3A2418'],
  },
  pt: {
    skins: ['light', 'warm', 'olive', 'tan', 'tan', 'brown', 'deep', 'dark'],
    hairs: ['#241B22', '#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#C9A262'],
    irises: ['#5A3A28', '#4A2F20', '#5E8272', '#7A5A30'],
  },
  vi: {
    skins: ['light', 'light', 'warm', 'warm', 'olive', 'tan'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822', '#4A2E24'],
    irises: ['#4A2F20', '#3A2418', '#5A3A28'],
  },
  zh: {
    skins: ['fair', 'fair', 'light', 'light', 'warm'],
    hairs: ['#1E171B', '#241B22', '#2B2024', '#4A2E24'],
    irises: ['#4A2F20', '#5A3A28', '#3A2418'],
  },
};
PEOPLE['zh-TW'] = PEOPLE.zh;
