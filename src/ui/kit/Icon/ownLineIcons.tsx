/*
 * Builds icons from hand-written SVG paths, each entry giving `lazily` a callback that returns a
 * size, the shapes and sometimes a colour. Shapes are a function where a part must name the icon's
 * colour itself, and plain elements where colours are fixed or left to the surrounding drawing.
 * Four helpers each make a pair of icons that differ in a single argument. `SendTop` and
 * `Whatsapp` also place a Lucide icon inside their own outline through `glyph`.
 */
import { __iconData as arrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { COLORS } from '@/ui/theme';
import { lazily } from './drawing';
import { glyph } from './glyph';
import { LETTER_I, LETTER_T, MT4 } from './lettering';

/**
 * The shackle and body set no stroke, so they take the surrounding one, while the letter is a
 * filled outline and switches the stroke off. The letter's path must already be placed for this
 * 24-unit grid, inside the body that spans 3 to 21 across and 11 to 22 down, because nothing here
 * moves or scales it.
 */
const lockWith = (letter: string) =>
  lazily(() => ({
    width: 24,
    height: 24,
    shapes: (color) => (
      <>
        <Path d="M7 11V7a5 5 0 0 1 10 0v4" />
        <Rect x="3" y="11" width="18" height="11" rx="2" />
        <Path d={letter} fill={color} stroke="none" />
      </>
    ),
  }));

/**
 * The frame is the same for both icons and narrows to a point at (12, 12), so the sand path alone
 * tells them apart. One passes a shape between y 15.5 and 20.5, in the lower half, and the other a
 * triangle between 5.5 and 9.8, in the upper half.
 */
const hourglass = (sand: string) =>
  lazily(() => ({
    width: 24,
    height: 24,
    shapes: (color) => (
      <>
        <Path d="M5 22h14M5 2h14" />
        <Path d="M17 22v-4.200a2 2 0 0 0-.6-1.400L12 12l-4.4 4.400a2 2 0 0 0-.6 1.400V22M7 2v4.200a2 2 0 0 0 .6 1.400L12 12l4.4-4.400a2 2 0 0 0 .6-1.400V2" />
        <Path d={sand} fill={color} stroke="none" />
      </>
    ),
  }));

/**
 * The shapes are elements rather than a function because both colours are fixed: the box takes the
 * argument and the tick is white. The box must come first, since later SVG elements paint over
 * earlier ones.
 */
const ticked = (box: string) =>
  lazily(() => ({
    width: 20,
    height: 20,
    shapes: (
      <>
        <Rect width="20" height="20" rx="4" fill={box} stroke="none" />
        <Path d="m5.5 10.3 3.1 3.1 6-6.5" stroke={COLORS.white} strokeWidth={2} />
      </>
    ),
  }));

/** The icon of an account that earns a rebate on its own trades: a currency sign between two circling arrows. */
const selfRebate = (color: string) =>
  lazily(() => ({
    width: 24,
    height: 24,
    shapes: (
      <G stroke={color}>
        <Path d="M3 12a9 9 0 0 1 15.4-6.300L21 8M21 3v5h-5M21 12a9 9 0 0 1-15.4 6.300L3 16M3 21v-5h5" />
        <Path d="M14.5 9.500h-3.600a1.250 1.250 0 0 0 0 2.500h2.200a1.250 1.250 0 0 1 0 2.500H9.500M12 8.300v1.200M12 14.500v1.2" />
      </G>
    ),
  }));

/** Icons that Lucide does not provide, drawn in the same style. */
export const ownLineIcons = {
  AnalysisStepDot: lazily(() => ({
    width: 16,
    height: 16,
    color: COLORS.mainGreen,
    // Both circles inherit the fill from the group, so the faint halo of radius 8 and the solid
    // dot of radius 4 keep the same hue whatever colour is given.
    shapes: (color) => (
      <G fill={color} stroke="none">
        <Circle cx="8" cy="8" r="8" fillOpacity={0.2} />
        <Circle cx="8" cy="8" r="4" />
      </G>
    ),
  })),
  BottomSheetClose: lazily(() => ({
    width: 28,
    height: 28,
    color: COLORS.gray500,
    shapes: (
      <>
        <Circle cx="14" cy="14" r="14" fill={COLORS.gray100} stroke="none" />
        <Path d="m10 10 8 8M18 10l-8 8" strokeWidth={2} />
      </>
    ),
  })),
  CheckboxActive: ticked(COLORS.mainGreen),
  CheckboxActiveBlack: ticked(COLORS.primaryText),
  CopyTradeIcon: lazily(() => ({
    width: 24,
    height: 24,
    shapes: (
      <>
        <Rect x="8" y="8" width="14" height="14" rx="2" />
        <Path d="M4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2" />
        <Path d="m11.5 17.5 2.5-2.5 2 2 2.8-3.5" />
      </>
    ),
  })),
  DashedArrow: lazily(() => ({
    width: 40,
    height: 12,
    color: COLORS.iconsLight,
    directed: true,
    shapes: (
      <>
        <Path d="M1 6h34" strokeDasharray="3 4" />
        <Path d="m34 1.5 4.5 4.5-4.5 4.5" />
      </>
    ),
  })),
  FilledClock: lazily(() => ({
    width: 24,
    height: 24,
    // The hands are drawn after the disc and in white, because in the disc's own colour they would
    // vanish into it.
    shapes: (color) => (
      <>
        <Circle cx="12" cy="12" r="10" fill={color} />
        <Path d="M12 6.500V12l3.5 2" stroke={COLORS.white} strokeWidth={2} />
      </>
    ),
  })),
  LockLetterI: lockWith(LETTER_I),
  LockLetterT: lockWith(LETTER_T),
  MT4Logo: lazily(() => ({
    width: 36,
    height: 24,
    color: COLORS.mainGreen,
    // The lettering is white on a plate in the icon's colour, so another colour changes only the
    // plate.
    shapes: (color) => (
      <>
        <Rect width="36" height="24" rx="6" fill={color} stroke="none" />
        <Path d={MT4} fill={COLORS.white} stroke="none" />
      </>
    ),
  })),
  Pause: lazily(() => ({
    width: 24,
    height: 24,
    // The bars cover 6 to 9.5 and 14.5 to 18, which leaves 6 units free on either side of the
    // 24-unit grid. Moving one bar means moving the other to keep the icon centred.
    shapes: (color) => (
      <G fill={color}>
        <Rect x="6" y="5" width="3.5" height="14" rx="1" />
        <Rect x="14.5" y="5" width="3.5" height="14" rx="1" />
      </G>
    ),
  })),
  Play: lazily(() => ({
    width: 24,
    height: 24,
    // The triangle runs from x 7 to 19, so its bounding box is centred on 13, one unit right of
    // the grid's middle. Its centre of mass is at (7 + 7 + 19) / 3 = 11.
    shapes: (color) => <Path d="M7 4.500v15L19 12z" fill={color} />,
  })),
  PlayCircle: lazily(() => ({
    width: 100,
    height: 100,
    shapes: (
      <G stroke="none">
        <Circle cx="50" cy="50" r="42" fill={COLORS.darkBlue} fillOpacity={0.25} />
        <Circle cx="50" cy="50" r="34" fill={COLORS.white} />
        <Path
          d="M44 36.500a2 2 0 0 1 3-1.700l21 13.500a2 2 0 0 1 0 3.400L47 65.200a2 2 0 0 1-3-1.700z"
          fill={COLORS.darkBlue}
        />
      </G>
    ),
  })),
  PrizePoolIndicator: lazily(() => ({
    width: 20,
    height: 24,
    color: COLORS.summerDark,
    // The middle of the pin is a white circle painted on top, not a hole, so it stays white on a
    // coloured background.
    shapes: (color) => (
      <G stroke="none">
        <Path d="M10 24 4.2 17.500a9 9 0 1 1 11.6 0z" fill={color} />
        <Circle cx="10" cy="10" r="4" fill={COLORS.white} />
      </G>
    ),
  })),
  SandClockDown: hourglass('M8.5 20.500v-1.700L12 15.500l3.5 3.300v1.700z'),
  SandClockUp: hourglass('M8.5 5.500h7L12 9.800z'),
  SelfRebate: selfRebate(COLORS.mainGreen),
  SelfRebateWhite: selfRebate(COLORS.white),
  SendTop: lazily(() => ({
    width: 32,
    height: 32,
    color: COLORS.mainGreen,
    // The arrow's box starts at 7 and is 18 wide, so its middle is 7 + 9 = 16, the centre of the
    // disc. A new `size` needs new `x` and `y` values to stay centred.
    shapes: (color) => (
      <>
        <Circle cx="16" cy="16" r="16" fill={color} stroke="none" />
        {glyph(arrowUp, { x: 7, y: 7, size: 18, color: COLORS.white })}
      </>
    ),
  })),
  SettingsHeart: lazily(() => ({
    width: 24,
    height: 24,
    color: COLORS.white,
    shapes: (
      <>
        <Path d="M9.7 4.100a2.3 2.3 0 0 1 4.6 0 2.3 2.3 0 0 0 3.4 1.9 2.3 2.3 0 0 1 2.3 4 2.3 2.3 0 0 0 0 4 2.3 2.3 0 0 1-2.3 4 2.3 2.3 0 0 0-3.4 1.9 2.3 2.3 0 0 1-4.6 0 2.3 2.3 0 0 0-3.4-1.9 2.3 2.3 0 0 1-2.3-4 2.3 2.3 0 0 0 0-4 2.3 2.3 0 0 1 2.3-4 2.3 2.3 0 0 0 3.4-1.9" />
        <Path d="M12 15.2 9.2 12.500a1.850 1.850 0 0 1 2.8-2.4 1.850 1.850 0 0 1 2.8 2.400z" />
      </>
    ),
  })),
  SocialLeaderboard: lazily(() => ({
    width: 24,
    height: 24,
    shapes: (
      <>
        <Path d="M9 21V11a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v10M9 14H4a1 1 0 0 0-1 1v5a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1h-5" />
        <Path d="m12 2.5.9 1.7 1.9.3-1.4 1.3.3 1.9-1.7-.9-1.7.9.3-1.9-1.4-1.3 1.9-.3z" />
      </>
    ),
  })),
  Whatsapp: lazily(() => ({
    width: 24,
    height: 24,
    shapes: (
      <>
        <Path d="M7.9 20A9 9 0 1 0 4 16.100L2 22z" />
        {glyph(phone, { x: 7.5, y: 7.2, size: 9.5, width: 1.5 })}
      </>
    ),
  })),
};
