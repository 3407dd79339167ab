const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "1:30:00", or "12:34" below an hour. */
export const formatRuntimeToColonString = (seconds: number): string => {
  const total = Math.round(seconds);
  const hours = Math.floor(total / 3600);
  const minutesAndSeconds = `${twoDigits(Math.floor(total / 60) % 60)}:${twoDigits(total % 60)}`;
  return hours > 0 ? `${hours}:${minutesAndSeconds}` : minutesAndSeconds;
};

/** "1h 5m", or "45m" below an hour. */
export const getDisplayDurationFromRuntime = (seconds: number): string => {
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return hours > 0 ? `${hours}h ${minutes % 60}m` : `${minutes}m`;
};

/** A place in a film, given in milliseconds: "1:05", or "1:00:05" from an hour on. */
export const formatTime = (milliseconds: number): string => {
  const total = Math.max(Math.floor(milliseconds / 1000), 0) || 0;
  const hours = Math.floor(total / 3600);
  const minutes = Math.floor(total / 60) % 60;
  const seconds = twoDigits(total % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${seconds}` : `${minutes}:${seconds}`;
};
