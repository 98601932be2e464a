import type { LaunchFunctions } from '@/rules/launch/functions';

import { findListeners } from '../ai';
import type { FunctionArea } from './types';

export const launch: FunctionArea<LaunchFunctions> = {
  callable: {
    onCallReadAiListeners: async () => ({ isHosted: false, ...(await findListeners()) }),
  },
};
