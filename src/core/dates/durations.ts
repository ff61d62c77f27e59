const twoDigits = (value: number) => String(value).padStart(2, '0');

interface ShownParts {
  showHours?: boolean;
  showMinutes?: boolean;
  showSeconds?: boolean;
}

/** Formats as "01:02:03". A hidden part is left out, and its value is not added to the others. */
export function secToTime(
  seconds: number,
  { showHours = true, showMinutes = true, showSeconds = true }: ShownParts = {},
): string {
  const parts = [
    showHours && twoDigits(Math.floor(seconds / 3600)),
    showMinutes && twoDigits(Math.floor((seconds % 3600) / 60)),
    showSeconds && twoDigits(seconds % 60),
  ];
  return parts.filter(Boolean).join(':');
}

/** Formats as minutes and seconds: an hour is "60:00". */
export const formatTime = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

export const formatDurationMs = (ms: number) => formatTime(Math.floor(Math.max(ms, 0) / 1000));
