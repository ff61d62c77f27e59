export const analysis = {
  analysis: 'Analysis',
  disclaimer: 'Disclaimer',
  disclaimerText:
    "The trading recommendations, ideas and analyses in the 'Analysis' tab are provided for information only and are neither investment advice nor a solicitation to trade. They come from Signal Center, an independent company that is regulated by the Financial Conduct Authority (FCA) and is not affiliated with Brimora.\n\nAlthough every effort is made to ensure accuracy, Brimora does not guarantee that this information is complete or accurate. Please be careful and do your own research before making any trading decisions.\n\nBy agreeing to these terms, you acknowledge the risks involved and understand that Brimora is not liable for any losses.",
  i_agree: 'I agree',
  analysisTabs: {
    analysisIq: 'AnalysisIQ',
    acuityAssetsOverview: 'Acuity Assets Overview',
    researchTerminal: 'Research Terminal',
    economicCalendar: 'Economic Calendar',
    about: {
      title: 'About',
      head1: 'Mastering Market Dynamics with\u00a0Exclusive Trading Strategies',
      description1:
        'Cut through the noise of streaming news with exclusive trading strategies from Signal Centre.',
      head2: 'Compliant-friendly Approach',
      description2:
        'Transparency matters at Brimora. That is why we have partnered with Signal Centre, which is authorised and regulated by the Financial Conduct Authority.',
      head3: 'Clear Calls to Action',
      description3: 'Get trade insights with defined target levels, confidence ratings and timely updates.',
      head4: 'Transparent Strategies',
      description4: 'Our trade ideas come from expert analysts, together with the strategies behind them.',
      head5: 'Performance Monitoring',
      description5:
        'The performance of every signal is monitored to improve the confidence ratings of future signals.',
      head6: 'Credentials',
    },
    telegramMT4: {
      title: 'TELEGRAM & MT4 EAs',
      tgChannel: 'Telegram channel',
      tgChannelDescription:
        'Join our premium Telegram channel using the button below and be the first to get trading ideas and notifications.',
      joinTgChannel: 'Join Telegram channel',
      analysisInsideMT4: 'Analysis inside your MT4',
      unlockPowerfulInsights: 'Unlock Powerful Insights with Signal Centre',
      unlockPowerfulInsightsDescription:
        'The Signal Centre Expert Advisor (EA) tool brings trading insights, analysis and calendars straight into your MT4 terminal. Download and install the plugin offered below.\u00a0',
      download: 'Download',
      step1: 'Step 1',
      step1Description: 'Press <0>here</0> to download MT4 EA plugin tool',
      step2: 'Step 2',
      step2Description: 'Install and follow setup instructions. Customise preferences under settings',
      step3: 'Step 3',
      step3Description:
        "After installation, restart MT4. Signal Centre EA will be listed under 'Expert Advisors’.",
    },
    telegramMT5: {
      mt4: 'MT4',
      mt5: 'MT5',
      title: 'Telegram & Signal Centre',
      analysisInsideMT5: 'Analysis inside your MT5',
      unlockPowerfulInsightsDescription:
        'The Signal Centre Expert Advisor (EA) tool brings trading insights, analysis and calendars straight into your MT5 terminal. Download and install the plugin offered below.\u00a0',
      step1Description: 'Press <0>here</0> to download MT5 EA plugin tool',
      step3Description:
        "After installation, restart MT5. Signal Centre EA will be listed under 'Expert Advisors’.",
    },
  },
} as const;
