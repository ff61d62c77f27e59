const twoDigits = (value: number) => String(value).padStart(2, '0');

interface ShownParts {
  showHours?: boolean;
  showMinutes?: boolean;
  showSeconds?: boolean;
}

/** A hidden part is left out and not carried into the others. */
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

/** Minutes and seconds; an hour is sixty minutes. */
export const formatTime = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

export const formatDurationMs = (ms: number) => formatTime(Math.floor(Math.max(ms, 0) / 1000));
