/*
 * Checks that a card whose start date is missing, unreadable or valid keeps its title as the
 * button's name and never shows `Invalid`, `NaN` or `undefined`.
 */
import { render, screen } from '@testing-library/react-native';
import { QuizathonCard } from './QuizathonCard';

test.each([{}, { startDate: 'soon' }, { startDate: '2027-01-02T10:00:00Z' }])(
  'an event of which only %j is known has its card',
  (known) => {
    render(
      <QuizathonCard
        item={{ _id: 'event', title: 'Bright Sparks', ...known }}
        onPress={jest.fn()}
      />,
    );
    expect(screen.getByRole('button', { name: 'Bright Sparks' })).toBeVisible();
    expect(screen.queryByText(/Invalid|NaN|undefined/)).toBeNull();
  },
);
