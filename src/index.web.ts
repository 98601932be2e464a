// In a step of its own: the first error that a library throws and catches makes the browser read all functions under
// way once more, and while this script runs, that is the whole app.
queueMicrotask(() => require('expo-router/entry'));
