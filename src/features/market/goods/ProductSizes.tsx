import { ScrollView, StyleSheet } from 'react-native';
import { ProductSizeOptions } from '@/api';
import { Box, Button } from '@/ui/kit';

interface ProductSizesProps {
  /** The sizes in stock. The other sizes are shown struck through. */
  sizes: readonly ProductSizeOptions[];
  value?: ProductSizeOptions;
  onSizeChange: (size: ProductSizeOptions) => void;
}

export const ProductSizes = ({ sizes, value, onSizeChange }: ProductSizesProps) => (
  <ScrollView
    role="radiogroup"
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.row}
    contentContainerStyle={styles.sizes}
  >
    {Object.values(ProductSizeOptions).map((size) => (
      <Box key={size} justifyContent="center" alignItems="center">
        <Button
          accessibilityRole="radio"
          aria-checked={size === value}
          size="md"
          variant={size === value ? 'primary' : 'greyButton'}
          textProps={size === value ? undefined : { color: 'textPrimary' }}
          style={styles.size}
          disabled={!sizes.includes(size)}
          onPress={() => onSizeChange(size)}
        >
          {size.toUpperCase()}
        </Button>
        {!sizes.includes(size) && <Box pointerEvents="none" backgroundColor="icons" style={styles.stroke} />}
      </Box>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  sizes: { gap: 8 },
  size: { minWidth: 42, paddingHorizontal: 8, borderRadius: 40 },
  stroke: { position: 'absolute', width: '92%', height: 1, transform: [{ rotate: '45deg' }] },
});
