export const arena = {
  attack: 'Attack',
  buyTickets: 'Buy Tickets',
  dailyRewards: 'Daily',
  defend: 'Defend',
  freeTimes: 'Free',
  helpTips: [
    'Set a defense lineup before joining the season.',
    'Winning attacks earn rating points and rewards; daily and season rankings grant additional rewards.',
    'You get limited free challenges each day; extra attempts can be purchased with Diamonds.',
  ],
  hubHelpTips: [
    'Pick Free Arena for solo ranked fights, or Team Arena to battle with a three-player team.',
    'Both modes share the season cycle, challenge tickets, and honor shop.',
  ],
  replays: 'Replays',
  resultTitle: 'Results',
  score: 'Score',
  seasonRewards: 'Season',
  skipBattle: 'Skip Battle',
  soloName: 'Free Arena',
};
