import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { api } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import { useAction } from '@/core/hooks';
import { resetList } from '@/core/stores/listResets';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Input, InputLock, Pill, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { getPromocodeResultText } from '../bonuses';
import { GREEN_GRADIENT } from '../components/chips';
import { bonusLists } from '../queries';

/** Takes a promo code or the code of a voucher. The backend recognises which of them it is. */
export function ApplyPromo() {
  const { t } = useTranslation('promotions');
  const [code, setCode] = useState('');
  const [buttonWidth, setButtonWidth] = useState(0);

  const apply = useAction({
    name: 'applyPromoCode',
    perform: (promoCode: string) => api.user.bonus.applyPromoCode(promoCode, true, undefined),
    advice: true,
    invalidates: bonusLists(),
    onSuccess: ({ result, resultType }) => {
      if (result) resetList(api.user.bonus.program.getRangeUrl);
      showToastMessage({
        type: resultType === 'success' || resultType === 'voucherSuccess' ? 'success' : 'error',
        title: t(result ? 'toastMessages.promocodeSuccess' : 'toastMessages.wrongPromocode'),
        subtitle: getPromocodeResultText(resultType),
      });
    },
  });

  const submit = () => {
    const promoCode = asSeen(code);
    if (!promoCode) {
      return showToastMessage({
        type: 'error',
        title: t('toastMessages.wrongPromocode'),
        subtitle: t('common:forms.errors.field_required', { field: t('your_promocode') }),
      });
    }
    Keyboard.dismiss();
    apply.run(promoCode);
    setCode('');
  };

  return (
    <Box borderRadius={12} overflow="hidden" backgroundColor="greyCards">
      <Tickets />
      <Box padding="s16" gap="s12">
        <Box flexDirection="row" alignItems="center" gap="s8">
          <Text variant="secondary17-600" flexShrink={1}>
            {t('promoTitle')}
          </Text>
          <Pill text={t('promoSubTitle')} color="mainBackground" gradient={GREEN_GRADIENT} flexShrink={0} />
        </Box>
        <Box justifyContent="center">
          <InputLock when={apply.isBusy}>
            <Input
              value={code}
              onChangeText={setCode}
              placeholder={t('promoInput')}
              autoCorrect={false}
              style={{ paddingEnd: buttonWidth + 16, backgroundColor: COLORS.white }}
            />
          </InputLock>
          <Button
            variant="primary"
            size="md"
            paddingHorizontal="s16"
            position="absolute"
            style={{ end: 6 }}
            loading={apply.isBusy}
            onLayout={({ nativeEvent }) => setButtonWidth(nativeEvent.layout.width)}
            onPress={submit}
          >
            {t('apply')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}

const TICKET = 'M-70-36h140v24a12 12 0 0 0 0 24v24H-70V12a12 12 0 0 0 0-24z';

const Tickets = () => (
  <Svg width="100%" height={RV(140)} viewBox="0 0 360 140" preserveAspectRatio="xMidYMid slice">
    <Rect width={360} height={140} fill={COLORS.darkBlue} />
    <G fill={COLORS.mainGreen} fillOpacity={0.18}>
      <Circle cx={330} cy={10} r={90} />
      <Circle cx={20} cy={140} r={70} />
    </G>
    <Path d={TICKET} transform="translate(196 66) rotate(12)" fill={COLORS.white} fillOpacity={0.3} />
    <G transform="translate(174 72) rotate(-8)" stroke={COLORS.white} strokeLinecap="round" fill="none">
      <Path d={TICKET} fill={COLORS.mainGreen} stroke="none" />
      <Path d="M34-28v56" strokeWidth={2} strokeDasharray="4 6" />
      <Path d="M2-17l-32 34" strokeWidth={4} />
      <Circle cx={-26} cy={-11} r={6} strokeWidth={4} />
      <Circle cx={-2} cy={11} r={6} strokeWidth={4} />
    </G>
  </Svg>
);
