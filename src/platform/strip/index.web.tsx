import { View } from 'react-native';
import { FlatStrip } from './FlatStrip';
import type { Strip } from './types';

/**
 * A page counts a list that runs from right to left in negative numbers, of which the list knows nothing: there
 * it runs from left to right and is turned round as a whole.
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
