import type { LaunchFunctions } from '@/rules/launch/functions';

import { agreeToListeners, findListeners, isModelExpected } from '../ai';
import type { FunctionArea } from './types';

export const launch: FunctionArea<LaunchFunctions> = {
  callable: {
    async onCallReadAiListeners() {
      const listeners = await findListeners();
      return { isHosted: false, ...listeners, ...((await isModelExpected()) && { isModelExpected: true }) };
    },
    onCallAgreeToAiListeners({ isHosted: _isHosted, ...listeners }) {
      agreeToListeners(listeners);
      return null;
    },
  },
};
