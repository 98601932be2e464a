import { fireEvent, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';

import { UserMessageView } from '@/components/chat/UserMessageView';

import { renderInApp } from '../../helpers/app';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const message = {
  id: 'u',
  role: 'user',
  content: 'How are you?',
  timestamp: 1,
  status: 'completed',
} as const;

test('a finger copies what one has said by staying, others by a press', () => {
  renderInApp(<UserMessageView message={message} />);
  const bubble = screen.getByRole('button');
  const copies = () => jest.mocked(setStringAsync).mock.calls.length;
  fireEvent.press(bubble, { nativeEvent: { locationX: 5, locationY: 5 } });
  expect(copies()).toBe(0);
  fireEvent(bubble, 'longPress', { nativeEvent: {} });
  expect(copies()).toBe(1);
  // A keyboard's press, or that of Android's screen reader, has no place; an iPhone's has an event of its own.
  fireEvent.press(bubble, { nativeEvent: {} });
  fireEvent(bubble, 'accessibilityTap');
  expect(copies()).toBe(3);
  expect(setStringAsync).toHaveBeenLastCalledWith(message.content);
});
