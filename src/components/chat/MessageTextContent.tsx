import { Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import type { MessageSegment } from '@/rules/chat/messages';
import { getShownSegments } from '@/rules/chat/messageText';

export const descriptionStyle: TextStyle = { fontStyle: 'italic' };

interface MessageTextContentProps extends TextProps {
  content: string;
  messageSegments?: readonly MessageSegment[];
  textStyle?: StyleProp<TextStyle>;
  /** For what is thought or described between the words. */
  psychologicalStyle?: StyleProp<TextStyle>;
}

/** The text of a reply, with what it describes set apart. */
export function MessageTextContent({
  content,
  messageSegments,
  textStyle,
  psychologicalStyle = descriptionStyle,
  ...props
}: MessageTextContentProps) {
  const segments = getShownSegments(content, messageSegments);
  return (
    <Text {...props} style={textStyle}>
      {segments.length
        ? segments.map((segment, index) => {
            if (segment.type === 'text') return segment.content;
            const next = segments[index + 1];
            const isOwnLine = next?.type === 'text' && !/^\s/.test(next.content);
            return (
              <Text key={index} style={psychologicalStyle}>
                {segment.content}
                {isOwnLine ? '\n' : ''}
              </Text>
            );
          })
        : content}
    </Text>
  );
}
