import { act, waitFor } from '@testing-library/react-native';

import { useOptimisticLike } from '@/hooks/voices/useOptimisticLike';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { beOffline, onTheWayTo } from '../../helpers/backEnd';

const open = async () => {
  await signInAnew();
  const { result } = renderHookInApp(() =>
    useOptimisticLike({ type: 'speaker', id: 'no7', snapshotLikeCount: 7 }),
  );
  expect(result.current).toMatchObject({ isLiked: false, likeCount: 7, isLoading: true });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
};

test('a tap shows at once, counts once though it is made twice, and is taken back when it fails', async () => {
  const like = await open();
  const asked = jest.fn();
  onTheWayTo('onCallToggleLike', asked);
  expect(like.current).toMatchObject({ isLiked: false, likeCount: 0 });
  act(() => {
    like.current.toggle();
    like.current.toggle();
  });
  expect(like.current).toMatchObject({ isLiked: true, likeCount: 1, isPending: true });
  await waitFor(() => expect(like.current.isPending).toBe(false));
  expect(like.current).toMatchObject({ isLiked: true, likeCount: 1 });
  expect(asked).toHaveBeenCalledTimes(1);

  onTheWayTo('onCallToggleLike', beOffline);
  act(() => like.current.toggle());
  expect(like.current).toMatchObject({ isLiked: false, likeCount: 0 });
  await waitFor(() => expect(like.current).toMatchObject({ isLiked: true, likeCount: 1, isPending: false }));
});
