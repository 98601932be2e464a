// The screens that a browser loads once the first one rests, or when somebody opens one sooner.
export { MyPageScreen } from '@/components/account/MyPageScreen';
export { ChatScreen } from '@/components/chat/ChatScreen';
export { UserProfileScreen } from '@/components/profile/UserProfileScreen';
export { SafeFilterScreen } from '@/components/safety/SafeFilterScreen';
export { SearchScreen } from '@/components/search/SearchScreen';
export { SectionCharactersScreen } from '@/components/sections/SectionCharactersScreen';
export { BlockedUsersScreen } from '@/components/talks/BlockedUsersScreen';
export { TalksScreen } from '@/components/talks/TalksScreen';
