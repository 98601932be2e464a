export { SectionCharactersScreen as default } from '@/components/shell/laterScreens';
