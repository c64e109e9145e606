/** The local day so many days after a time: "2024-03-07". */
export function dayAfter(time: Date | number, days: number): string {
  const day = new Date(time);
  day.setDate(day.getDate() + days);
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()].map(twoDigits).join('-');
}
