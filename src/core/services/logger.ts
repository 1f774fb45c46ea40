import { appConfig } from '@/core/config/appConfig';
import { withoutSecrets } from '@/core/kit/withoutSecrets';

type Level = 'log' | 'warn' | 'error' | 'info';

function write(level: Level, lines: unknown[]) {
  // eslint-disable-next-line no-console -- the only place that writes there
  if (logger.isDev) console[level](...lines.map((line) => withoutSecrets(line)));
}

/** Diagnostic lines for developers. Players see a snackbar instead. */
export const logger = {
  /** Nothing is written unless this is true. */
  isDev: false,
  log: (...lines: unknown[]) => write('log', lines),
  warn: (...lines: unknown[]) => write('warn', lines),
  error: (...lines: unknown[]) => write('error', lines),
  info: (...lines: unknown[]) => write('info', lines),
  logAPI(...lines: unknown[]) {
    if (appConfig.isAPILogEnabled) write('log', lines);
  },
  logNotification(...lines: unknown[]) {
    if (appConfig.isNotificationLogEnabled) write('log', lines);
  },
};
