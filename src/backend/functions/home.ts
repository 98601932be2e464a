import { rankHomeCandidates } from './homeCandidates';
import { recommend } from './homeRecommendations';
import { ageUsage } from './homeUsage';
import type { FunctionArea } from './types';

export const home: FunctionArea = {
  jobs: { ageUsage },
  workedOut: {
    homeCandidateFeeds: rankHomeCandidates,
    sessionCharacterRecommendations: recommend,
  },
};
