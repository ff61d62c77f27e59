import { I18nManager } from 'react-native';
import { FlatStrip } from './FlatStrip';
import type { Strip } from './types';

export const strip: Strip = {
  View: (props) => <FlatStrip {...props} countsFromEnd={I18nManager.isRTL} />,
};
