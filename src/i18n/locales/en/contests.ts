export const contests = {
  absoluteProfit: 'Absolute profit',
  addImage: 'Add Image',
  accounts: 'Accounts',
  contest: 'Contest',
  contestEntryFee: 'Contest entry fee',
  contestName: 'Contest name',
  contestReward: 'Contest reward',
  contests: 'Contests',
  contestsConditions: 'Contests Conditions',
  currentLeaders: 'Current Leaders',
  growth: 'Growth',
  joinContest: 'Join Contest',
  leave: 'Leave',
  leaveContest: 'Leave Contest',
  nickname: 'Nickname',
  open: 'Open',
  openDetails: ' Open Details',
  place: 'Place',
  participants: 'Participants',
  result: 'Result',
  reward: 'Reward',
  rewards: 'Rewards',
  tradedLots: 'Traded lots',
  updating: 'Updating',
  winners: 'Winners',
  areYouSureYouWantToLeaveContest: 'Are you sure you want to leave the contest?',
  disqualificationNote:
    'You have been disqualified from the Contest at {{time}}. \nReasons for disqualification: {{disqualificationReasons}}',
  noResultsYet: 'No results yet',
  registrationComingSoon: 'Registration coming soon',
  youCannotJoinPreviouslyLeft: 'You cannot join the contest that you previously left',
  cannotJoinConnectionsLimitReached:
    'You can no longer participate in the contest because the limit on possible connections has been reached.',
  contestIsFull: 'You cannot join because the contest already has its maximum number of participants.',
  noContestsAvailable: 'No contests available',
  noContestsToDisplay: 'No contests to display',
  noRewardsToDisplay: 'No rewards to display',
  toJoinContestCompleteKycVerification: 'To join contest, <green>complete</green> KYC verification',
  youHaveSuccessfullyLeftContest: 'You have successfully left the contest.',
  youDontHaveSuitableAccountToParticipate:
    "You don't have a suitable account to participate in the contest. To join the contest, please open new account with the type: {{accountTypes}}",
  place_number: '{{place}} Place',
  place_numbers: '{{place}} Places',
  rewardInPrizePool: '{{percentage}}% of Prizes Pool',
  lotsToIncreasePrizePool:
    'Prize Pool grows by {{amount}} for each contest participant who trades {{lots}} lot',
  lotsToIncreasePrizePool_plural:
    'Prize Pool grows by {{amount}} for each contest participant who trades {{lots}} lots',
  totalPrizePool: 'total:',
  accountInfo: {
    account: 'Account',
    result: 'Result',
    place: 'Place',
  },
  accountsTable: {
    balance: 'Balance',
    details: 'Details',
    cannotJoinDisqualified: 'You cannot join this contest as you have been disqualified.',
    connectionsUsed: 'connection used',
    connectionsUsed_plural: 'connections used',
    openAccount: 'Open Account',
    registrationComingSoon: 'Registration coming soon',
    selectAccountParticipateContest: 'Select an account to participate in the contest',
    youCannotRejoinContestPreviouslyLeft: 'You cannot rejoin a contest that you previously left.',
  },
  availableContestsTabs: {
    active: 'Active',
    past: 'Past',
  },
  contestCard: {
    accountType: 'Account type',
    allowed: 'Allowed',
    contestEnds: 'Contest Ends',
    contestStarts: 'Contest Starts',
    connectionsLimit: 'Connections Limit',
    credit: 'Credit',
    deposit: 'Deposit',
    duration: 'Duration',
    entryFee: 'Entry Fee',
    forbidden: 'Forbidden',
    instruments: 'Instruments',
    maxBalance: 'Maximum Balance',
    minBalance: 'Minimum Balance',
    minParticipants: 'Min participants',
    minTradedLots: 'Min traded lots',
    minValueToAchieve: 'Min value to achieve',
    maxAllowedDrawdown: 'Max allowed drawdown',
    maxParticipants: 'Max participants',
    openTrades: 'Open Trades',
    registration: 'Registration',
    winningConditions: 'Winning conditions',
    winningSeats: 'Winning seats',
    withdrawal: 'Withdrawal',
    minTradingDaysTitle: 'Min trading days',
    minTradingDaysTooltip:
      'Minimum number of trading days required to qualify. Days do not have to be consecutive, but at least one trade must be closed on each day.',
    minimumNumberOfTrades: 'Minimum number of trades',
  },
  contestConditionsTooltips: {
    accountType: 'Types of accounts that can join the competition.',
    connectionsLimit: 'Maximum number of connections allowed to join this contest.',
    credit: 'Credit is allowed or forbidden on the account when joining the contest and at contest finish.',
    deposit: 'Deposit of funds to the account during the contest is allowed or forbidden.',
    instruments: 'Trading results will be calculated only for the specified instruments.',
    maxAllowedDrawdown: 'Maximum allowed drawdown required to qualify for winning.',
    maxBalance: 'Maximum account balance allowed to participate in the contest.',
    maxParticipants: 'The maximum number of participants required to start the contest.',
    minBalance: 'Minimum account balance required to participate in the contest.',
    minTradedLots: 'Minimum number of lots that must be closed to qualify for winning.',
    minValueToAchieve: 'Minimum value that must be achieved to qualify for winning.',
    minParticipants: 'The minimum number of participants required to start the contest.',
    openTrades:
      'Open trades may or may not be allowed on the account at the time of joining or when the contest starts.',
    winningConditions: 'Value by which rating will be calculated.',
    winningSeats: 'Number of winning places that will be rewarded.',
    withdrawal: 'Withdrawal of funds from the account during the contest is allowed or forbidden.',
    minimumNumberOfTrades: 'Minimum number of trades that must be achieved to qualify for winning.',
  },
  contestPersonalDataStatus: {
    approved: 'Approved',
    notVerified: 'In Review',
    rejected: 'Rejected',
  },
  duration: {
    days: '{{duration}} days',
    hours: '{{duration}} hours',
  },
  faq: {
    q1: {
      title: 'Who can join a contest?',
      description:
        'Any client who has completed full verification, including identity verification and KYC. Holders of both real and demo accounts can take part.',
    },
    q2: {
      title: 'How do I join a contest?',
      description:
        'Open the Contests section, choose a contest and join it. Some contests require a promo code.',
    },
    q3: {
      title: 'Can I register before the contest starts?',
      description:
        'Yes. Once you have registered, you will start taking part automatically as soon as the contest begins.',
    },
    q4: {
      title: 'Can I use a demo account, or do I need a real one?',
      description:
        'Contests are held on both demo and real accounts, depending on the contest type. Please check the requirements before you join.',
    },
    q5: {
      title: 'Do I have to pay to join a contest?',
      description:
        'Most contests are free for verified clients. Some have requirements, such as a minimum deposit, which are stated in the contest rules.',
    },
    q6: {
      title: 'Where can I find the contests?',
      description: 'You will find them in the Contests section of your Member Area or dashboard.',
    },
    q7: {
      title: 'What happens if I break the contest rules?',
      description:
        'You will be disqualified. This can happen before the start, during verification, or at any time during or after the contest.',
    },
    q8: {
      title: 'Can I take part in several contests at the same time?',
      description: 'It depends on the rules of each contest. Please check them before you join.',
    },
    q9: {
      title: 'What rewards can I win?',
      description:
        'Each contest has its own prizes: cash, bonus credit, merchandise or other rewards. They are listed in the contest description.',
    },
    q10: {
      title: 'How are the winners chosen?',
      description:
        'Participants are ranked by performance, such as profit, return or lots traded. The terms of each contest state which measure applies.',
    },
    q11: {
      title: 'Where can I see my ranking?',
      description: 'You can follow your ranking in the Contests section while the contest is running.',
    },
    q12: {
      title: 'What happens if I am disqualified during a contest?',
      description: 'You will be removed from the ranking and will not receive a reward.',
    },
    q13: {
      title: 'What if my account becomes inactive or no longer meets the requirements before the start?',
      description:
        'Your participation may be withdrawn. Please keep your account active and compliant until the contest begins.',
    },
    q14: {
      title: 'Can I use trading bonuses in a contest?',
      description: 'It depends on the rules of the contest. Please check them before you join.',
    },
    q15: {
      title: 'Who can I contact if I have questions?',
      description: 'Please contact our support team, in the app or by email.\n{{contactEmail}}',
    },
  },
  joinContestModal: {
    join: 'Join',
    byConnectingYouAgree: 'By connecting to the contest you agree with',
    newDemoAccountCreatedAutomatically: 'New Demo account will be created automatically',
    joined: 'Your account has been successfully joined to the contest.',
    joinedDemo: 'Your demo account has been successfully created and added to the contest.',
  },
  myContestParticipantStatuses: {
    disqualified: 'Disqualified',
    joined: 'Joined',
    left: 'Left',
    unknown: 'Unknown',
  },
  participantStatuses: {
    disqualified: 'Disqualified',
    winner: 'Winner',
    joined: 'Joined',
  },
  prizePoolMilestones: {
    title: 'Prizes Pool growth',
    description: 'Prizes Pool increases with each completed milestone.',
    milestones: 'Milestones',
    prizesPool: 'Prizes Pool',
  },
  promocode: {
    apply: 'Appy',
    enterCode: 'Enter Code',
    promocode: 'promocode',
    noFound: 'There are no сontests available with the entered code',
    alreadyApplied: 'Code has already been applied',
  },
  rewardStatus: {
    inReview: 'In review',
    rewarded: 'Rewarded',
    waitingForDelivery: 'Waiting for delivery',
  },
  shareContest: {
    contestLink: 'Contest link',
    copy: 'copy',
    description: 'Share the link of the contest and bring new clients to your network',
    title: 'Share Contest',
  },
  statuses: {
    cancelled: 'Cancelled',
    comingSoon: 'Coming soon',
    deleted: 'Deleted',
    finished: 'Finished',
    new: 'New',
    registrationOpen: 'Registration open',
    running: 'Running',
    upcoming: 'Upcoming',
  },
  steps: {
    step1: {
      name: 'Select a Contest to Join',
      description: "Look for active contest in the 'Available Contests' section",
    },
    step2: {
      name: 'Join and Begin Trading',
      description: 'Choose a contest, use promo code if needed, and meet all criteria to join',
    },
    step3: {
      name: 'Track your Ranking',
      description: 'Monitor your performance live, from the leaderboard',
    },
  },
  tabs: {
    availableContests: 'Available Contests',
    myContests: 'My Contests',
    myRewards: 'My Rewards',
  },
  userCard: {
    certificate: 'Certificate',
    endDate: 'End Date',
    maxReward: 'Max Reward',
    myReward: 'My reward',
    seriesBonus: 'Series bonus',
    shareLink: 'Share Link',
    startDate: 'Start Date',
    status: 'Status',
  },
  groupContests: {
    group: 'Group',
    partOfContestSeriesTitle: 'Part of Contest Series',
    partOfContestSeriesDescription:
      'This contest is part of a {{n}}-contest series. Qualify in this contest to unlock the next one.',
    partOfContestSeriesDescriptionReward:
      'To receive the final Series Reward, you must win every contest in the series.',
    seriesBonusTitle: 'Your Series Bonus',
    seriesBonusDescription:
      'Become a winner in each contest to increase your total reward up to <green>{{reward}}</green>',
    seriesBonusDescriptionX:
      'Become a winner in each contest to increase your total reward up to <green>{{reward}}x</green>',
    partOfGroupName: 'Part of {{groupName}} - {{part}}',
    overallRankingInSeriesTitle: 'Overall ranking in the series',
    overallRankingInSeriesDescription: '<dark>{{position}}</dark> out of {{count}} participants',
    overallRankingTooltipResult: 'Your overall position in the series based on total result.',
    overallRankingTooltipRejoin: 'Rejoin the contest to restore your ranking after disqualification.',
    lockedTooltip: 'Locked until you qualify in the previous contest',
  },
} as const;
