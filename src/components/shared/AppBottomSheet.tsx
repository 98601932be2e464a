export * from './GestureSheet';
