import { StyleSheet, View } from 'react-native';

import { PressableScale } from '@/components/shared/PressableScale';
import { isRightToLeft, leftToRight } from '@/platform/direction';
import type { JapaneseLearningToken } from '@/rules/learning/learningData';
import { isLookupToken, needsRuby } from '@/rules/learning/tokens';
import { SPACING, useTheme } from '@/theme';

import { JapaneseText } from './Japanese';

interface RubyTextProps {
  tokens: readonly JapaneseLearningToken[];
  /** Whether readings stand above the words that have kanji. */
  showFurigana: boolean;
  onTokenPress?: (token: JapaneseLearningToken) => void;
}

/** No line begins with one of these. */
const ENDING = /^[、。，．！？!?,.…‥」』）〉》】〕]+$/;

/** Words with the signs that belong to them. */
function keepTogether(tokens: readonly JapaneseLearningToken[]): JapaneseLearningToken[][] {
  const groups: JapaneseLearningToken[][] = [];
  for (const token of tokens) {
    if (groups.length && ENDING.test(token.surface)) groups.at(-1)!.push(token);
    else groups.push([token]);
  }
  return groups;
}

/** A sentence word by word. Those with a meaning can be looked up. */
export function RubyText({ tokens, ...props }: RubyTextProps) {
  return (
    <View {...leftToRight}>
      <View style={[styles.sentence, isRightToLeft() && styles.onTheRight]}>
        {keepTogether(tokens).map((group, index) => (
          <View key={index} style={styles.group}>
            {group.map((token, at) => (
              <Token key={at} token={token} {...props} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

interface TokenProps extends Omit<RubyTextProps, 'tokens'> {
  token: JapaneseLearningToken;
}

function Token({ token, showFurigana, onTokenPress }: TokenProps) {
  const { palette } = useTheme().colors;
  const { surface, reading } = token;
  const canLookUp = !!onTokenPress && isLookupToken(token);
  const word = (
    <>
      {showFurigana ? (
        <JapaneseText preset="caption" color="secondary" numberOfLines={1} style={styles.reading}>
          {needsRuby(token) ? reading : ' '}
        </JapaneseText>
      ) : null}
      <JapaneseText
        selectable={!canLookUp}
        style={canLookUp && [styles.link, { textDecorationColor: palette.primary.main }]}
      >
        {surface}
      </JapaneseText>
    </>
  );
  return canLookUp ? (
    <PressableScale
      accessibilityLabel={reading ? `${surface} (${reading})` : surface}
      onPress={() => onTokenPress(token)}
      style={styles.token}
    >
      {word}
    </PressableScale>
  ) : (
    <View style={styles.token}>{word}</View>
  );
}

const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 3 },
  onTheRight: { justifyContent: 'flex-end' },
  group: { flexDirection: 'row', alignItems: 'flex-end' },
  token: { alignItems: 'center', paddingVertical: SPACING.xs },
  reading: { fontSize: 10, lineHeight: 12 },
  link: { textDecorationLine: 'underline', textDecorationStyle: 'dotted' },
});
