export { SectionCharactersScreen as default } from '@/components/sections/SectionCharactersScreen';
