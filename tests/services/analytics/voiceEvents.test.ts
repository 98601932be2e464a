import { posthog } from '@/platform/productAnalytics';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { trackVoiceGenerated, trackVoiceGenerationFailed } from '@/services/analytics/voiceEvents';

import { signInAnew } from '../../helpers/account';

test('a voice that was made is told and counted, one that failed is told with its reason', async () => {
  const capture = jest.spyOn(posthog, 'capture');
  const account = await signInAnew();
  trackVoiceGenerated(account, 'server', { speakerId: 'mia', isTrial: false });
  trackVoiceGenerationFailed('client', { speakerId: 'mia', error: new Error('timeout') });
  trackVoiceGenerationFailed('client', { speakerId: 'mia' });
  expect(capture.mock.calls).toEqual([
    ['voice_generated', { speaker_id: 'mia', is_trial: false, path: 'server' }],
    ['voice_generation_failed', { speaker_id: 'mia', path: 'client', error_message: 'timeout' }],
    ['voice_generation_failed', { speaker_id: 'mia', path: 'client' }],
  ]);
  const engagement = await UserEngagementService.getInstance().getEngagementData(account);
  expect(engagement).toMatchObject({ totalVoiceGenerations: 1 });
});
