import { logger } from '@/core/services/logger';
import { links } from '@/platform/links';

/** Opens the phone's mail app with a message that the player only has to send. */
export function openEmail(address: string, subject = '', body = ''): void {
  const link = `mailto:${address}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  links.open(link).catch((error) => logger.error('Error opening email app:', error));
}
