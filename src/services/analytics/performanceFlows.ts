/** What users wait for, and how each is measured: runs, items on the screen, and what ends it. */
const PERFORMANCE_FLOW_FIXTURES = {
  cold_launch: { iterations: 1, items: 0, readiness: 'landing_data_ready' },
  home_return: { iterations: 5, items: 0, readiness: 'home_controls_ready' },
  tab_loop: { iterations: 10, items: 0, readiness: 'focused_tab_ready' },
  feed: { iterations: 1, items: 30, readiness: 'feed_window_ready' },
  chat: { iterations: 1, items: 25, readiness: 'seed_chat_ready' },
  account_switch: { iterations: 3, items: 0, readiness: 'current_owner_ready' },
  media_reuse: { iterations: 10, items: 1, readiness: 'fixture_media_ready' },
};

/** Rises when the fixtures change: measurements of different versions can't be compared. */
export const PERFORMANCE_FIXTURE_VERSION = 1;

export type PerformanceFlowName = keyof typeof PERFORMANCE_FLOW_FIXTURES;

const PERFORMANCE_FLOW_NAMES = Object.keys(PERFORMANCE_FLOW_FIXTURES) as PerformanceFlowName[];

export const isPerformanceFlowName = (value: unknown): value is PerformanceFlowName =>
  PERFORMANCE_FLOW_NAMES.includes(value as PerformanceFlowName);
