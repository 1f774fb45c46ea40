/*
 * Renders payout links that each lack some details, and checks that the address and status still
 * show and that no broken value reaches the screen.
 */
import { render, screen } from '@testing-library/react-native';
import type { PayoutLink } from '@/core/services/records/money';
import { PayoutLinkRow } from './PayoutLinkRow';

test.each([
  { status: 'active', amount: 5000 },
  { status: 'completed', contactInfo: { name: 'Asha' }, createdAt: 'soon' },
  // Of which the app has never heard.
  { status: 'processing' },
])('a payout link shows what the service has told of it: %j', (told) => {
  const link = { _id: 'l', link: 'https://pay/l', ...told } as PayoutLink;
  render(<PayoutLinkRow link={link} onCancel={async () => undefined} />);
  expect(screen.getByText('https://pay/l')).toBeOnTheScreen();
  // Statuses stand in capitals, so the unknown 'processing' is expected as PROCESSING.
  expect(screen.getByText(told.status.toUpperCase())).toBeOnTheScreen();
  expect(screen.queryByText(/NaN|undefined|Invalid/)).toBeNull();
});
