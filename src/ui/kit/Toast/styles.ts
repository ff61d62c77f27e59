import { StyleSheet } from 'react-native';
import { COLORS, FONT_FAMILIES } from '@/ui/theme';

/** Toasts are rendered outside the theme's provider, so all colours are values instead of tokens. */
export const styles = StyleSheet.create({
  successToast: { borderColor: 'rgba(33, 182, 127, 0.15)', backgroundColor: '#E1F6EF' },
  errorToast: { borderColor: 'rgba(243, 76, 76, 0.15)', backgroundColor: '#FEECEC' },
  warningToast: { borderColor: 'rgba(243, 127, 43, 0.15)', backgroundColor: '#FFEADD' },
  infoToast: { borderColor: 'rgba(118, 127, 138, 0.15)', backgroundColor: '#D6EEF8' },
  card: {
    flexDirection: 'row',
    borderWidth: 2,
    borderRadius: 12,
    padding: 16,
  },
  message: { flex: 5, flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
  title: {
    fontFamily: FONT_FAMILIES.primary,
    fontSize: 16,
    fontWeight: '600',
    color: COLORS.primaryText,
    textAlign: 'left',
    textAlignVertical: 'top',
    includeFontPadding: false,
  },
  subtitle: {
    fontFamily: FONT_FAMILIES.primary,
    fontSize: 14,
    fontWeight: '400',
    color: COLORS.grayTitles,
    textAlign: 'left',
  },
  button: {
    alignSelf: 'flex-start',
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 40,
    backgroundColor: '#fff',
  },
  buttonText: {
    fontFamily: FONT_FAMILIES.secondary,
    fontSize: 15,
    fontWeight: '500',
    color: COLORS.primaryText,
  },
  close: { flex: 1, alignItems: 'flex-end' },
});
