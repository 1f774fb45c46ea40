/** The players of the world `everyday` that anybody may sign in as. `npm start` prints them. */
export const demoPlayers = [
  // Has played for a while: money, Zelks, a pass, a history.
  { name: 'Aarav', mobileNumber: '9000000001', password: 'quiz1234' },
  // Joined lately: a little money, no pass yet.
  { name: 'Diya', mobileNumber: '9000000002', password: 'quiz1234' },
];
