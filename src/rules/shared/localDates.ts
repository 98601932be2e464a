const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The device's own date as MM-DD. */
export function formatDateToMMDD(time: Date | number = Date.now()): string {
  const date = new Date(time);
  return `${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/** The device's own date as YYYY-MM-DD. */
export function getLocalDateString(time: Date | number = Date.now()): string {
  return `${new Date(time).getFullYear()}-${formatDateToMMDD(time)}`;
}
