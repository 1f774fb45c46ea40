/** Friends brought in, and the lifelines that so many earn. */
const ladder = [
  { friends: 10, lifelines: 20 },
  { friends: 25, lifelines: 50 },
  { friends: 50, lifelines: 100 },
];

/** The steps a player has reached and not yet been paid for. */
export const unpaidSteps = (friendCount: number, isPaid: (friends: number) => boolean) =>
  ladder.filter(({ friends }) => friends <= friendCount && !isPaid(friends));
