import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { api, type KycRecord, type ObjectOfProof, type UserInfo } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setUser } from '@/core/stores/userInfo';
import { lightTheme } from '@/ui/theme';
import { VerificationInfo } from './VerificationInfo';

const step = (kind: ObjectOfProof['kind'], status: ObjectOfProof['status'], more = {}) => ({
  id: kind,
  kind,
  status,
  name: kind === 'address' ? 'Address' : kind,
  displayName: { translations: { en: kind } },
  order: kind === 'identity' ? 1 : 2,
  ...more,
});

const passport = { name: 'Passport', pages: [{ uploaded: true }] };

interface Situation {
  user?: Partial<UserInfo>;
  record?: { objectsOfProof?: unknown[]; documentTypes?: unknown };
  settings?: object;
  bonus?: boolean;
}

function show({ user, record = {}, settings, bonus = false }: Situation) {
  const person = {
    status: 'verified',
    confirmation: { email: true, phone: true, profile: true },
    ...user,
  } as UserInfo;
  setUser(person);
  queryClient.setQueryData([api.def.user.user.getCurrentUserInfoUrl], person);
  const answers: Record<string, unknown> = {
    '/api.user.kyc.getSingle': { status: person.status, ...record } as KycRecord,
    '/api.user.kyc.getSettings': { processingKind: 'manual', currentKycFlowType: 'regular', ...settings },
    '/api.user.rights.get': { canUseKycForBonusFlowAsync: bonus },
    '/api.user.bonus.program.getBonusForKycProgramDetails': {
      type: 'metaAccount',
      currency: 'EUR',
      value: 20,
    },
  };
  const requests = scriptBackend(({ path }) => ({ body: answers[path] }));

  const { Navigator, Screen } = createNativeStackNavigator();
  render(
    <ThemeProvider theme={lightTheme}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigationRef}>
          <Navigator>
            <Screen name="HomeScreen">{() => <VerificationInfo />}</Screen>
            {[
              'PersonalDetailsVerification',
              'ProveIdentity',
              'ProveAddress',
              'ProveQuestions',
              'SumSubVerification',
              'AdditionalKYC',
            ].map((name) => (
              <Screen key={name} name={`${name}Screen`}>
                {() => null}
              </Screen>
            ))}
          </Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </ThemeProvider>,
  );
  return requests;
}

beforeEach(() => queryClient.clear());

const unverified = { status: 'notVerified' } as const;

it.each<[string, Situation, string[], string]>([
  [
    'an unconfirmed profile',
    { user: { confirmation: { email: true, phone: false, profile: false } } },
    ['Complete Verification'],
    'PersonalDetailsVerificationScreen',
  ],
  [
    'a verified identity',
    {
      user: unverified,
      record: { objectsOfProof: [step('identity', 'verified'), step('address', 'notVerified')] },
    },
    ['Complete KYC'],
    'ProveAddressScreen',
  ],
  [
    'an identity in review',
    {
      user: unverified,
      record: {
        documentTypes: { passport },
        objectsOfProof: [
          step('identity', 'inReview'),
          step('address', 'notVerified', { implicitDocumentTypes: ['Passport'] }),
          step('questions', 'notVerified'),
        ],
      },
    },
    ['Complete KYC'],
    'ProveQuestionsScreen',
  ],
  [
    'a record without an address step',
    {
      user: unverified,
      record: { objectsOfProof: [step('identity', 'verified'), step('questions', 'rejected')] },
    },
    ['Complete KYC'],
    'ProveQuestionsScreen',
  ],
  [
    'KYC with the external service',
    { user: unverified, settings: { processingKind: 'external' } },
    ['Complete KYC'],
    'SumSubVerificationScreen',
  ],
  [
    'KYC in another flow',
    { user: unverified, settings: { currentKycFlowType: 'kycForBonus' } },
    ['Complete KYC'],
    'ProveIdentityScreen',
  ],
  [
    'a review by the external service',
    { user: { status: 'inReview' }, settings: { processingKind: 'external' } },
    ['KYC verification: In review'],
    'SumSubVerificationScreen',
  ],
  [
    'a rejected step, with the steps in their order',
    {
      user: { status: 'rejected' },
      record: { objectsOfProof: [step('address', 'rejected'), step('identity', 'verified')] },
    },
    ['identity: Verified', 'address: Rejected'],
    'ProveIdentityScreen',
  ],
  [
    'a step with a status that is added later',
    { user: { status: 'rejected' }, record: { objectsOfProof: [step('identity', 'expired' as never)] } },
    ['identity: Please, upload your documents'],
    'ProveIdentityScreen',
  ],
  [
    'an address that the passport proves',
    {
      user: { status: 'inReview' },
      record: {
        documentTypes: { bill: { name: 'Bill', pages: null }, passport },
        objectsOfProof: [
          step('identity', 'inReview'),
          step('address', 'notVerified', { implicitDocumentTypes: ['Bill', 'Passport'] }),
        ],
      },
    },
    ['identity: In review'],
    'ProveIdentityScreen',
  ],
  [
    'additional KYC',
    { user: { additionalStatus: 'rejected' } },
    ['Complete Additional KYC'],
    'AdditionalKYCScreen',
  ],
])('shows the notice and opens the right screen for %s', async (_, situation, titles, route) => {
  show(situation);
  await waitFor(() => {
    const notices = screen.getAllByRole('button');
    expect(notices.map(({ textContent }) => textContent)).toEqual(
      titles.map((title) => expect.stringContaining(title)),
    );
    expect(notices[0]?.getAttribute('aria-disabled')).toBeNull();
  });
  fireEvent.click(screen.getAllByRole('button')[0] as HTMLElement);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
});

it('offers the KYC bonus with its amount', async () => {
  const requests = show({ user: unverified, bonus: true });
  fireEvent.click(await screen.findByText(/get a special 20\.00\s€ Welcome bonus/));
  await waitFor(() =>
    expect(requests.find(({ path }) => path.endsWith('switchKycSchema'))?.params).toEqual({
      flowType: 'kycForBonus',
    }),
  );
});

it('shows no notice to a verified user', async () => {
  const requests = show({});
  await waitFor(() => expect(requests).toHaveLength(3));
  expect(screen.queryByRole('button')).toBeNull();
});
