export const welcome = {
  already_have_account: 'Already have an account?',
  login: 'Login',
  register: 'Register',
  carousel: {
    slide1: {
      subtitle: 'Perform deposits and withdrawals via trusted local methods.',
      title: 'Experience\n<green>Seamless and Local</green>\nPayment Providers',
    },
    slide2: {
      subtitle: 'Access a diverse range of top trading instruments.',
      title: "Trade the Market's <green>Most Popular</green> Instruments",
    },
    slide3: {
      subtitle: 'Select your preferred account type for your trading needs.',
      title: '<green>Tailored Account</green> Types for Your Trading Goals',
    },
    slide4: {
      subtitle: 'Maximise profits with high leverage and ultra-tight spreads.',
      title: 'Trade with <green>1:2000</green> Leverage and\n<green>0.0 Pip</green> Spreads',
    },
  },
  'carousel-alt': {
    slide1: {
      subtitle: 'Fast and easy payments using trusted local providers.',
      title: 'Deposit & Withdraw with <green>Local Methods</green>',
    },
    slide2: {
      subtitle: 'Connect to strategies and let your trades copy automatically in real time.',
      title: 'Trade Smarter with <green>Copy Trading</green>',
    },
    slide3: {
      subtitle: 'Earn coins for your activity and spend them on bonuses or real rewards.',
      title: 'Earn & Spend with <green>QJclusive</green>',
    },
    slide4: {
      subtitle: 'Maximise profits with high leverage and ultra-tight spreads.',
      title: 'Boost Your Trades with <green>1:2000 Leverage</green>',
    },
    slide5: {
      subtitle: 'Access global markets and trade your preferred instruments.',
      title: 'Trade Forex, Crypto, Gold <green>and More</green>',
    },
    slide6: {
      subtitle: 'Claim your bonuses and boost your trading journey today.',
      title: 'Start Strong with Trading <green>Bonuses</green>',
    },
  },
} as const;
