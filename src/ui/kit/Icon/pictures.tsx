/*
 * Composes larger illustrations from Lucide icons and simple shapes, using three builders that
 * each return a `lazily` drawing. `medallion` draws in a 24-unit grid and scales the whole group,
 * so its content, made by `sign` or `exclamation`, must use that grid too. `disc` instead computes
 * its coordinates from the requested size, and `emptiness` has a fixed 160 by 120 layout in which
 * only the two icons and the accent colour vary. The exported object pairs each picture with a
 * builder and its arguments, apart from two that are drawn directly.
 */
import type { LucideIconData } from 'lucide-react-native';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as chartCandlestick } from 'lucide-react-native/icons/chart-candlestick';
import { __iconData as chartLine } from 'lucide-react-native/icons/chart-line';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as coins } from 'lucide-react-native/icons/coins';
import { __iconData as fileText } from 'lucide-react-native/icons/file-text';
import { __iconData as gift } from 'lucide-react-native/icons/gift';
import { __iconData as glasses } from 'lucide-react-native/icons/glasses';
import { __iconData as globe } from 'lucide-react-native/icons/globe';
import { __iconData as imagePlus } from 'lucide-react-native/icons/image-plus';
import { __iconData as mail } from 'lucide-react-native/icons/mail';
import { __iconData as messagesSquare } from 'lucide-react-native/icons/messages-square';
import { __iconData as mic } from 'lucide-react-native/icons/mic';
import { __iconData as monitorSmartphone } from 'lucide-react-native/icons/monitor-smartphone';
import { __iconData as plus } from 'lucide-react-native/icons/plus';
import { __iconData as scale } from 'lucide-react-native/icons/scale';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as send } from 'lucide-react-native/icons/send';
import { __iconData as smartphone } from 'lucide-react-native/icons/smartphone';
import { __iconData as sun } from 'lucide-react-native/icons/sun';
import { __iconData as trophy } from 'lucide-react-native/icons/trophy';
import { __iconData as userRound } from 'lucide-react-native/icons/user-round';
import { __iconData as wallet } from 'lucide-react-native/icons/wallet';
import { __iconData as x } from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { COLORS } from '@/ui/theme';
import { lazily } from './drawing';
import { glyph } from './glyph';
import { SUMSUB } from './lettering';

/**
 * All pictures use the same few parts and colours, so that they look alike: a light background, the subject in dark
 * lines, and one accent colour.
 */
const GROUND = COLORS.gray100;
/**
 * Fills the tilted card at the back, and draws the outline and the two text-like bars of the card
 * in front. The back card turns about (74, 66), its own centre: 42 + 64 / 2 and 30 + 72 / 2. If
 * its position or size changes, the rotation centre must change as well, or the card swings out of
 * place.
 */
const EDGE = COLORS.gray200;
/**
 * Used for the main icon of an empty list, which sits on the white card. The badge's icon is white
 * instead, because it lies on the accent colour.
 */
const INK = COLORS.primaryText;

/**
 * The second part is a line just 0.1 long, so the size of the dot comes from the stroke and not
 * from the path. The width is in the 24-unit grid of `medallion` and grows with it: 1.4 at size 64
 * becomes 1.4 × 64 / 24, about 3.7, while 2 at size 24 stays 2. This is why the larger picture
 * passes the smaller number.
 */
const exclamation = (width: number) => (
  <Path d="M12 7v5.5M12 16.1v.1" stroke={COLORS.white} strokeWidth={width} />
);

/** Good or bad news: a filled disc with a halo of the same colour. */
const medallion = (tone: string, content: ReactNode, size: number) =>
  lazily(() => ({
    width: size,
    height: size,
    shapes: (
      <G transform={`scale(${size / 24})`}>
        <Circle cx="12" cy="12" r="12" fill={tone} fillOpacity={0.16} stroke="none" />
        <Circle cx="12" cy="12" r="9" fill={tone} stroke="none" />
        {content}
      </G>
    ),
  }));

/**
 * Centres an icon in a medallion: 7.2 + 9.6 / 2 = 12, the middle of the 24-unit grid. The corners
 * of the 9.6 box are about 6.8 from that middle, so the icon stays within the inner disc of radius
 * 9. The result belongs inside the scaled group only; at size 72 the scale is 3 and the box
 * becomes 28.8 wide.
 */
const sign = (icon: LucideIconData) =>
  glyph(icon, { x: 7.2, y: 7.2, size: 9.6, color: COLORS.white, width: 0.9 });

/** The subject of a card: a coloured icon on a light disc of the same colour. */
const disc = (icon: LucideIconData, tone: string = COLORS.mainGreen, size = 40) =>
  lazily(() => ({
    width: size,
    height: size,
    color: tone,
    // Every measure follows from `size`, so the proportions hold at each size. At 40 the disc has
    // radius 20, and the icon's box starts at 10 and is 20 wide, which puts its middle at 20; the
    // line width is 40 / 24, about 1.67. The fill uses the colour passed in rather than `tone`, so
    // the disc follows a different colour if one is supplied. The icon names no colour of its own.
    shapes: (color) => (
      <>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={color} fillOpacity={0.14} stroke="none" />
        {glyph(icon, { x: size / 4, y: size / 4, size: size / 2, width: size / 24 })}
      </>
    ),
  }));

/** An empty list: a card with an icon for what is missing, and a badge that hints at the reason. */
const emptiness = (icon: LucideIconData, badge: LucideIconData, tone: string = COLORS.mainGreen) =>
  lazily(() => ({
    width: 160,
    height: 120,
    shapes: (
      <>
        <Circle cx="80" cy="60" r="54" fill={GROUND} stroke="none" />
        <Rect
          x="42"
          y="30"
          width="64"
          height="72"
          rx="10"
          fill={EDGE}
          stroke="none"
          transform="rotate(-10 74 66)"
        />
        <Rect
          x="48"
          y="22"
          width="64"
          height="78"
          rx="10"
          fill={COLORS.white}
          stroke={EDGE}
          strokeWidth={1.5}
        />
        {glyph(icon, { x: 64, y: 34, size: 32, color: INK })}
        <Path d="M62 78h36M62 87h22" stroke={EDGE} strokeWidth={4} />
        <Circle cx="112" cy="94" r="15" fill={tone} stroke={COLORS.white} strokeWidth={3} />
        {glyph(badge, { x: 104, y: 86, size: 16, color: COLORS.white })}
        <Path d="M28 38v8M24 42h8M134 26v6M131 29h6" stroke={tone} />
        <Circle cx="24" cy="76" r="2.5" fill={tone} fillOpacity={0.4} stroke="none" />
        <Circle cx="139" cy="60" r="2.5" fill={tone} fillOpacity={0.4} stroke="none" />
      </>
    ),
  }));

/**
 * In the `disc` calls the tone comes before the size, so the 56-unit pictures name the green even
 * though it is the default. In the `emptiness` calls the first icon is the subject on the card and
 * the second is the badge. The badge's icon is centred on its circle, 104 + 8 = 112 and 86 + 8 =
 * 94, and the circle's white outline separates it from the card's corner.
 */
export const pictures = {
  BonusCircle: disc(gift),
  CoinsCircle: disc(coins),
  ContestCircle: disc(trophy),
  LeverageCircle: disc(scale),
  LineBarChartCircle: disc(chartLine),
  NoteCircle: disc(fileText),
  PlatformCircle: disc(monitorSmartphone),
  CreateStrategy: disc(imagePlus, COLORS.grayTitles, 63),
  Selfie1: disc(sun, COLORS.mainGreen, 56),
  Selfie2: disc(glasses, COLORS.mainGreen, 56),
  Selfie3: disc(camera, COLORS.mainGreen, 56),
  Telegram: disc(send, COLORS.blue),

  CheckCircleWhite: medallion(COLORS.mainGreen, sign(check), 72),
  EmailCheckSentCircle: medallion(COLORS.mainGreen, sign(mail), 144),
  ExclamationCircleError: medallion(COLORS.mainRed, exclamation(2), 24),
  ExclamationCircleInfo: medallion(COLORS.blue, exclamation(2), 24),
  Globxpay: medallion(COLORS.mainGreen, sign(smartphone), 96),
  InfoIconOrange: medallion(COLORS.warning, exclamation(1.4), 64),
  LeaveContestFunds: medallion(COLORS.mainRed, sign(trophy), 96),
  MessageCheckCircle: medallion(COLORS.mainGreen, sign(messagesSquare), 72),

  CopytradingEmpty: emptiness(chartCandlestick, search),
  EmptyInvestors: emptiness(userRound, plus),
  EmptyTickets: emptiness(messagesSquare, plus),
  EmptyVoiceMessagesList: emptiness(mic, plus),
  NoContests: emptiness(trophy, search),
  NoContestWinners: emptiness(trophy, userRound),
  NoCountriesFound: emptiness(globe, x, COLORS.grayTitles),
  NoRewards: emptiness(gift, trophy),
  NoShowAccountsForContest: emptiness(wallet, x, COLORS.mainRed),

  BrimoraCoins: lazily(() => ({
    width: 24,
    height: 24,
    shapes: (
      <>
        <Circle cx="12" cy="12" r="11" fill="#FFDD2F" stroke="#D2B526" strokeWidth={1} />
        <Circle cx="12" cy="12" r="8" stroke="#D2B526" strokeWidth={1} />
        <Path
          d="M9.5 7.5h3.300a2.2 2.2 0 0 1 0 4.400H9.5zM9.5 11.900h3.800a2.300 2.300 0 0 1 0 4.600H9.5z"
          stroke="#796613"
        />
      </>
    ),
  })),
  Sumsub: lazily(() => ({
    width: 70,
    height: 20,
    color: COLORS.grayTitles,
    // The lettering is a filled outline, so the colour goes to the fill and the stroke is switched
    // off to keep the letters from growing thicker.
    shapes: (color) => <Path d={SUMSUB} fill={color} stroke="none" />,
  })),
};
