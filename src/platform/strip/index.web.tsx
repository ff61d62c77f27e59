import { View } from 'react-native';
import { FlatStrip } from './FlatStrip';
import type { Strip } from './types';

/**
 * Browsers report the scroll offset of a right-to-left list in negative numbers, which the `FlatList` of
 * react-native-web 0.21 does not support. So the list runs from left to right and is `inverted` as a whole.
 */
export const strip: Strip = {
  View: ({ renderItem, ...props }) => {
    if (document.documentElement.dir !== 'rtl') return <FlatStrip {...props} renderItem={renderItem} />;
    return (
      <View style={{ direction: 'ltr' }}>
        <FlatStrip
          {...props}
          inverted
          renderItem={(item, index) => <View style={{ direction: 'rtl' }}>{renderItem(item, index)}</View>}
        />
      </View>
    );
  },
};
