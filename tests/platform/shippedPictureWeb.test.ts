import { isShippedAddress } from '@/platform/shippedPicture.web';

test.each([
  ['/assets/src/assets/characters/en-1.0a1b.webp', true],
  ['//pictures.example/one.webp', false],
  ['https://pictures.example/one.webp', false],
])('whether a browser has %s from the app itself: %s', (address, isShipped) =>
  expect(isShippedAddress(address)).toBe(isShipped),
);
