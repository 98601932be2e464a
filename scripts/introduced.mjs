/** What the app keeps on a device whose user has seen the introduction and agreed to the built-in companion. */
const KNOWN = {
  hasLaunched: 'true',
  hasCompletedOnboarding: 'true',
  privacy_policy_shown_version: '2026-09-consent {}',
  // Asked often enough how they like the app.
  reviewRequestCount: '8',
};

/**
 * Lets the app take a new visitor for somebody who knows it: tests, measurements and pictures begin with the tabs, not
 * with the introduction. Gives the browser's context back.
 */
export async function introduce(context) {
  await context.addInitScript((known) => {
    try {
      for (const [key, value] of Object.entries(known)) localStorage[key] ??= value;
    } catch {
      // A page without storage, or one whose storage a test has filled.
    }
  }, KNOWN);
  return context;
}
