/** Whether that long has passed since `time`. The clock may have been set back meanwhile. */
export const isOlder = (time: number, age: number): boolean => Math.abs(Date.now() - time) >= age;
