import { IntimacyAxesSection } from '@/components/relationship/IntimacyAxesSection';
import { IntimacyBehaviorsSection } from '@/components/relationship/IntimacyBehaviorsSection';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

type Settings = Pick<SessionSettings, 'customIntimacyBehaviors' | 'intimacyAxes'>;

interface IntimacySectionsProps extends Settings {
  onChange: (change: Settings | ((now: Settings) => Settings)) => void;
  verdict: ContentVerdict;
  disabled?: boolean;
}

/** How a character behaves the closer it gets, and what its closeness is measured by. */
export function IntimacySections({
  customIntimacyBehaviors,
  intimacyAxes,
  onChange,
  verdict,
  disabled,
}: IntimacySectionsProps) {
  return (
    <>
      <IntimacyBehaviorsSection
        customIntimacyBehaviors={customIntimacyBehaviors}
        onBehaviorsChange={(level, behaviors) =>
          onChange((now) => ({
            customIntimacyBehaviors: { ...now.customIntimacyBehaviors, [level]: behaviors },
          }))
        }
        verdict={verdict}
        disabled={disabled}
      />
      <IntimacyAxesSection
        intimacyAxes={intimacyAxes}
        onAxesChange={(axes) => onChange({ intimacyAxes: axes })}
        verdict={verdict}
        disabled={disabled}
      />
    </>
  );
}
