import MaskedView from '@react-native-masked-view/masked-view';
import type { Mask } from './types';

export const mask: Mask = { View: (props) => <MaskedView {...props} /> };
