import '../../services/analytics/settings';

import { Observe } from 'expo-observe';

import { MarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { MeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import { FlowMeasurementRecorder } from '@/services/analytics/flowRecorder';

jest.mock('expo-observe', () => ({
  Observe: { configure: jest.fn(), logEvent: jest.fn(), markInteractive: jest.fn() },
}));
const service = jest.mocked(Observe);

beforeEach(() => jest.clearAllMocks());

test('the app is interactive once its shell and its first landing are ready, in either order', () => {
  const recorder = new FlowMeasurementRecorder();
  const readiness = new MarkRuntimeReadinessUseCase(new MeasureLocalFlowUseCase(recorder, true));
  readiness.beginLaunch();
  readiness.beginLaunch();
  readiness.landingReady('home');
  readiness.landingReady('onboarding');
  expect(service.markInteractive).not.toHaveBeenCalled();
  readiness.shellReady();
  readiness.shellReady();
  readiness.landingReady('onboarding');

  expect(service.logEvent.mock.calls).toEqual([
    ['app_shell_ready', { attributes: { readiness: 'app-shell' } }],
  ]);
  expect(service.markInteractive.mock.calls).toEqual([
    [{ routeName: 'home', params: { readiness: 'landing-data' } }],
  ]);
  expect(recorder.report().records).toMatchObject([{ flow: 'cold_launch', status: 'completed' }]);
});

test('a service that fails does not disturb the start; the app measures nothing by itself', () => {
  service.logEvent.mockImplementationOnce(() => {
    throw new Error('no service');
  });
  const recorder = new FlowMeasurementRecorder();
  const readiness = new MarkRuntimeReadinessUseCase(new MeasureLocalFlowUseCase(recorder));
  readiness.beginLaunch();
  readiness.shellReady();
  readiness.landingReady('home');
  expect(service.markInteractive).toHaveBeenCalledTimes(1);
  expect(recorder.report().records).toEqual([]);
});
