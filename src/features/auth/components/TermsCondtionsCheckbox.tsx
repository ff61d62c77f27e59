/*
 * Shows a checkbox for accepting the terms, with a link to the text that applies. The link comes
 * from one of two queries, depending on whether a country is known, and opens in the in-app
 * browser. Until an address is there, the link is grey and does not react to a press.
 */
import { api } from '@/api';
import { openInAppBrowser } from '@/core/utils';
import { Trans } from '@/i18n';
import { Checkbox, Text } from '@/ui/kit';

interface TermsCondtionsCheckboxProps {
  /** The country whose terms are linked. Without a country, the general terms are linked. */
  countryId?: number;
  onTermsConditonsPress: (accepted: boolean) => void;
}

export function TermsCondtionsCheckbox({ countryId, onTermsConditonsPress }: TermsCondtionsCheckboxProps) {
  // Compared with undefined, so an id of 0 would still count as a country.
  const isCountryKnown = countryId !== undefined;
  const { useGetDefaultRegulatorLegalLinksQuery, useGetRegulatorLegalLinksQuery } = api.user.regulator;
  // Hooks may not be called conditionally, so both queries are set up on every render and
  // `enabled` lets one of them load.
  const general = useGetDefaultRegulatorLegalLinksQuery({ query: { enabled: !isCountryKnown } });
  const ofCountry = useGetRegulatorLegalLinksQuery(countryId, {
    query: { queryKey: [countryId], enabled: isCountryKnown },
  });
  const address = (isCountryKnown ? ofCountry : general).data?.termsConditions;

  return (
    <Checkbox
      containerProps={{ gap: 's12' }}
      onPress={onTermsConditonsPress}
      textComponent={
        <Text variant="secondary15-400" flex={1}>
          <Trans
            i18nKey="signUp:termsCoditionsConfirmation"
            components={{
              1: (
                <Text
                  variant="secondary15-400"
                  color={address ? 'textPrimary' : 'grayTitles'}
                  textDecorationLine="underline"
                  accessibilityRole="link"
                  onPress={address ? () => openInAppBrowser(address) : undefined}
                />
              ),
            }}
          />
        </Text>
      }
    />
  );
}
