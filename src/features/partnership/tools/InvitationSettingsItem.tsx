import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { api } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { useLanguage, useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import {
  Box,
  Button,
  Disc,
  InputSelect,
  type LanguageOption,
  LanguagesListModal,
  Pressable,
  QueryView,
  Text,
  useLanguagesList,
  useSheet,
} from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { blockCode, modalCode } from '../links';
import { ScrollingSheet } from '../parts';
import { FormPicture, SamplePicture } from '../pictures';
import { CopyInput, ModalStep, PartnershipMenuItemWrapper } from './toolCard';

const WIDGETS = {
  block: {
    iconName: 'InvitationBlock',
    texts: 'invitation.invitationBlockSettingsItem',
    firstStep: 'invitation.setLanguageAndBackground',
    useSecret: api.user.partner.embedded.useGetBlockPartnerSecretQuery,
    codeOf: blockCode,
  },
  modal: {
    iconName: 'InvitationModal',
    texts: 'invitation.invitationModalSettingsItem',
    firstStep: 'invitation.setLanguage',
    useSecret: api.user.partner.embedded.useGetModalPartnerSecretQuery,
    codeOf: modalCode,
  },
} as const;

const BACKGROUNDS = [
  { id: 'default', text: 'default', color: COLORS.greenTag },
  { id: 'no-background', text: 'noBackground', color: undefined },
  { id: 'dark', text: 'dark', color: COLORS.darkBlue },
  { id: 'green', text: 'green', color: COLORS.mainGreen },
] as const;

type Background = (typeof BACKGROUNDS)[number]['id'];

/** Generates the code with which partners add the registration form to their own websites. */
export function InvitationSettingsItem({ kind }: { kind: keyof typeof WIDGETS }) {
  const { t } = useTranslation('settings');
  const { iconName, texts, firstStep, useSecret, codeOf } = WIDGETS[kind];
  const sheet = useSheet();
  const secret = useSecret({ query: { enabled: false } });
  const domain = useUserInfo((state) => state.user?.domain);

  const { languages } = useLanguagesList();
  const appLanguage = useLanguage().language;
  const [picked, setPicked] = useState<LanguageOption>();
  const language = picked ?? languages.find(({ code }) => code === appLanguage);
  const [background, setBackground] = useState<Background>('default');

  const open = () => {
    secret.refetch();
    sheet.current?.present();
  };

  return (
    <PartnershipMenuItemWrapper
      iconName={iconName}
      title={t(`${texts}.title`)}
      subTitle={t(`${texts}.subtitle`)}
      howItWorksText={t(`${texts}.howItWorks`)}
    >
      <Button variant="primary" size="md" onPress={open}>
        {t('invitation.getScript')}
      </Button>
      <ScrollingSheet ref={sheet} header={t(`${texts}.title`)}>
        <BottomSheetScrollView>
          <Box gap="s12" paddingHorizontal="s16" paddingBottom="s16">
            <ModalStep step={1} subTitle={t(firstStep)}>
              <LanguageSelect lang={language} onChange={setPicked} />
              {kind === 'block' ? (
                <BackgroundSelectItems background={background} onChange={setBackground} />
              ) : null}
            </ModalStep>
            <ModalStep step={2} subTitle={t('invitation.modalStep2')}>
              <QueryView query={secret}>
                {(issued) =>
                  domain && language ? (
                    <CopyInput
                      title={t('invitation.registrationScript')}
                      value={codeOf({ domain, secret: issued, language: language.code, background })}
                    />
                  ) : null
                }
              </QueryView>
            </ModalStep>
            {/* Not every platform breaks a line at the line separator (U+2028). */}
            <ModalStep step={3} subTitle={t('invitation.modalStep3').replaceAll('\u2028', '\n')}>
              <SamplePicture isModal={kind === 'modal'} />
            </ModalStep>
          </Box>
        </BottomSheetScrollView>
      </ScrollingSheet>
    </PartnershipMenuItemWrapper>
  );
}

function LanguageSelect({
  lang,
  onChange,
}: {
  lang?: LanguageOption;
  onChange: (lang: LanguageOption) => void;
}) {
  const { t } = useTranslation('settings');
  const list = useSheet();
  const languages = api.def.user.language.useGetLanguagesQuery();
  return (
    <>
      <QueryView query={languages}>
        {() => (
          <InputSelect
            label={t('language')}
            value={lang?.label}
            placeholder={t('common:languageSelection.title')}
            style={{ backgroundColor: COLORS.white }}
            onPress={() => list.current?.present()}
          />
        )}
      </QueryView>
      {/*
       * Stays mounted while the languages are loading. If it were remounted after each failure, it would fetch them
       * endlessly.
       */}
      <LanguagesListModal
        ref={list}
        handlePressLanguage={(language) => {
          onChange(language);
          list.current?.dismiss();
        }}
      />
    </>
  );
}

function BackgroundSelectItems({
  background,
  onChange,
}: {
  background: Background;
  onChange: (id: Background) => void;
}) {
  const { t } = useTranslation('settings');
  const title = t('invitation.background.title');
  return (
    <Box gap="s8">
      <Text variant="secondary14-400">{title}</Text>
      <Box
        {...screenReader.frame({ role: 'radiogroup', 'aria-label': title })}
        flexDirection="row"
        flexWrap="wrap"
        gap="s12"
      >
        {BACKGROUNDS.map(({ id, text, color }) => {
          const isChosen = id === background;
          const borderColor = isChosen ? 'green' : 'gray300';
          return (
            <Pressable
              key={id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              flexGrow={1}
              flexBasis="40%"
              gap="s8"
              onPress={() => onChange(id)}
            >
              <Box height={RV(88)} padding="sz2" borderWidth={2} borderRadius={12} borderColor={borderColor}>
                <Box flex={1} borderRadius={8} style={{ backgroundColor: color }}>
                  {color ? <FormPicture /> : null}
                </Box>
              </Box>
              <Box flexDirection="row" alignItems="center" gap="s8">
                <Disc size={20} borderWidth={2} borderColor={borderColor}>
                  {isChosen ? <Disc size={10} backgroundColor="green" /> : null}
                </Disc>
                <Text variant="secondary14-400" color="textPrimary" flexShrink={1}>
                  {t(`invitation.background.${text}`)}
                </Text>
              </Box>
            </Pressable>
          );
        })}
      </Box>
    </Box>
  );
}
