import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { COLORS, RV } from '@/ui/theme';

const { white, gray100, gray200, gray300, darkBlue, mainGreen, greenTag, orangeTag } = COLORS;

/** A browser window of 240 by 150 units. */
const Window = () => (
  <>
    <Rect x="1" y="1" width="238" height="148" rx="8" fill={white} stroke={gray300} />
    <Path d="M1 19h238" stroke={gray300} />
    {[12, 22, 32].map((x) => (
      <Circle key={x} cx={x} cy="10" r="3" fill={gray300} />
    ))}
  </>
);

/** The registration form, 90 by 80 units. */
const Form = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width="90" height="80" rx="6" fill={white} stroke={gray200} />
    <Rect x="25" y="11" width="40" height="6" rx="3" fill={darkBlue} />
    <Rect x="10" y="25" width="70" height="12" rx="3" fill={gray100} />
    <Rect x="10" y="41" width="70" height="12" rx="3" fill={gray100} />
    <Rect x="10" y="58" width="70" height="12" rx="3" fill={mainGreen} />
  </G>
);

/** The reports of the web area, beside the phone from which the user gets there. */
export const DiscoverPicture = () => (
  <Svg width="100%" height={RV(220)} viewBox="0 0 300 200">
    <Circle cx="150" cy="100" r="98" fill={greenTag} />
    <G transform="translate(16 20)">
      <Window />
      <Rect x="16" y="32" width="60" height="8" rx="4" fill={darkBlue} />
      <Rect x="16" y="46" width="36" height="6" rx="3" fill={gray200} />
      {[22, 38, 32, 56, 72, 92].map((height, index) => (
        <Rect
          key={height}
          x={18 + index * 31}
          y={136 - height}
          width="20"
          height={height}
          rx="4"
          fill={mainGreen}
        />
      ))}
    </G>
    <Rect x="226" y="76" width="60" height="112" rx="11" fill={darkBlue} />
    <Rect x="230" y="80" width="52" height="104" rx="8" fill={white} />
    <Circle cx="256" cy="116" r="10" fill={orangeTag} />
    <Path d="M239 146a17 17 0 0 1 34 0z" fill={orangeTag} />
    <Rect x="238" y="160" width="36" height="10" rx="4" fill={mainGreen} />
  </Svg>
);

/** A chat with a bot's token in the reply. */
export const BotTokenPicture = () => (
  <Svg width="100%" height={RV(110)} viewBox="0 0 300 110">
    <Rect width="300" height="110" rx="8" fill={white} />
    <Rect x="190" y="10" width="98" height="24" rx="10" fill={greenTag} />
    <Rect x="202" y="19" width="74" height="6" rx="3" fill={mainGreen} />
    <Circle cx="24" cy="88" r="12" fill={darkBlue} />
    <Rect x="44" y="42" width="196" height="58" rx="10" fill={gray100} />
    <Path d="M58 54h150M58 66h96" stroke={gray300} strokeWidth="6" strokeLinecap="round" />
    <Rect x="54" y="75" width="176" height="18" rx="5" fill={white} stroke={mainGreen} />
    <Path d="M64 84h158" stroke={darkBlue} strokeWidth="5" strokeLinecap="round" strokeDasharray="0.1 9.7" />
  </Svg>
);

/** A partner's website with the registration form as a part of the page or as a pop-up. */
export const SamplePicture = ({ isModal }: { isModal: boolean }) => (
  <Svg width="100%" height={RV(188)} viewBox="0 0 240 150">
    <Window />
    <Path
      d="M20 44h76M20 66h90M20 82h80M20 98h88M20 114h50"
      stroke={gray200}
      strokeWidth="7"
      strokeLinecap="round"
    />
    {isModal ? (
      <Path d="M1 19h238v122a8 8 0 0 1-8 8H9a8 8 0 0 1-8-8z" fill={darkBlue} opacity={0.45} />
    ) : (
      <Rect x="124" y="32" width="106" height="104" rx="6" fill={greenTag} />
    )}
    <Form x={isModal ? 75 : 132} y={44} />
  </Svg>
);

/** The registration form on a transparent background, so that the frame around it can show the colour to choose. */
export const FormPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 110 110">
    <Form x={10} y={15} />
  </Svg>
);
