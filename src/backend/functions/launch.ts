import type { LaunchFunctions } from '@/rules/launch/functions';

import { agreeToListeners, findListeners } from '../ai';
import type { FunctionArea } from './types';

export const launch: FunctionArea<LaunchFunctions> = {
  callable: {
    onCallReadAiListeners: async () => ({ isHosted: false, ...(await findListeners()) }),
    onCallAgreeToAiListeners({ isHosted: _isHosted, ...listeners }) {
      agreeToListeners(listeners);
      return null;
    },
  },
};
