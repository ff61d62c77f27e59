import { useState } from 'react';
import { api, type RecipientFilter, type RecipientOption } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, QueryView, RadioGroupFormItem, type Read, Select, Text } from '@/ui/kit';
import { LevelsLine, type PartnerLevels } from './messageFacts';
import { encodeChoice, filterOf, type MessageForm, withLevelChoice } from './messageForm';

const KINDS = ['countries', 'clients', 'partners'] as const;
const DEEPEST_LEVELS = 5;
const COLUMN = { gap: 24 };

const TEXTS = { countries: 'recepientsCountry', clients: 'recepientsClients' } as const;

const PICKER = {
  isMulti: true,
  searchable: true,
  showSelectAll: true,
  getOptionLabel: ({ name }: RecipientOption) => name,
  getOptionValue: ({ id }: RecipientOption) => id,
} as const;

const idsOf = (options: readonly RecipientOption[]) => options.map(({ id }) => id);

function among(options: readonly RecipientOption[], ids: readonly number[]) {
  const chosen = new Set(ids);
  return options.filter(({ id }) => chosen.has(id));
}

const withCount = (label: string, count: number | string) => (count ? `${label} (${count})` : label);

interface RecipientsOptionsProps {
  form: MessageForm;
  onChange: (change: Partial<MessageForm>) => void;
  editable: boolean;
  /**
   * The number of recipients at each level of a stored message. `undefined` once the registration range has been
   * changed, because that clears the choice of partners.
   */
  partnerLevels?: PartnerLevels;
}

/**
 * Selects the recipients of a message. The form holds the ids of all chosen recipients, and the fetched lists only
 * provide their names.
 */
export function RecipientsOptions({ form, onChange, editable, partnerLevels }: RecipientsOptionsProps) {
  const { t } = useTranslation('voiceMessages');
  const { recipientsType: kind, partners, partnersLevels } = form;
  const filter = filterOf(form.registrationDateRange);

  const lists = {
    countries: api.guest.country.useGetSnapshotQuery({ query: { select: ({ countries }) => countries } }),
    clients: api.user.voice.recipients.useGetAvailableClientsQuery(filter, {
      query: { queryKey: [filter], enabled: kind === 'clients' },
    }),
  };
  const tree = api.user.voice.recipients.useGetAvailablePartnersTreeQuery(filter, {
    query: {
      queryKey: [filter],
      enabled: kind === 'partners',
      select: (sizes) =>
        Object.entries(sizes)
          .map(([level, size]) => ({ level: Number(level), size }))
          .sort((a, b) => a.level - b.level)
          .slice(0, DEEPEST_LEVELS),
    },
  });

  const countOfChosen = () => {
    if (kind !== 'partners') return form[kind]?.length === 0 ? t('filter.all') : (form[kind]?.length ?? 0);
    // A message that can no longer be edited shows the number of its stored recipients, not the number of partners
    // that exist now.
    if (!editable && partnerLevels?.length)
      return partnerLevels.reduce((sum, { count }) => sum + (count ?? 0), 0);
    if (!tree.data) return 0;
    const whole = tree.data.filter(({ level }) => partnersLevels.includes(level));
    if (whole.length > 0 && whole.length === tree.data.length) return t('filter.all');
    return whole.reduce((sum, { size }) => sum + size, partners.length);
  };

  const renderChoice = () => {
    if (kind !== 'partners') {
      return (
        <ListChoice
          key={kind}
          kind={kind}
          list={lists[kind]}
          ids={form[kind]}
          editable={editable}
          onChange={(ids) => onChange({ [kind]: ids })}
        />
      );
    }
    if (!editable) return <LevelsLine partnerLevels={partnerLevels} />;
    return (
      <Box gap="s8">
        <Text variant="secondary14-400">{t('addMessagesForm.recepientsPartnersPlaceholder')}</Text>
        <QueryView
          query={tree}
          empty={
            <Text variant="secondary16-400" color="grayTitles">
              {t('recipientsType.none')}
            </Text>
          }
        >
          {(levels) =>
            levels.map((entry) => (
              <PartnersLevel
                key={entry.level}
                {...entry}
                filter={filter}
                form={form}
                storedCount={partnerLevels?.find(({ level }) => level === entry.level)?.count}
                onChange={onChange}
              />
            ))
          }
        </QueryView>
      </Box>
    );
  };

  return (
    <Box gap="s24">
      <Box>
        <RadioGroupFormItem
          title={t('addMessagesForm.recepients')}
          radioButtons={KINDS.map((id) => ({
            id,
            label: withCount(t(`recipientKinds.${id}`), id === kind ? countOfChosen() : 0),
          }))}
          selectedId={kind}
          disabled={!editable}
          style={COLUMN}
          onPress={(recipientsType) => onChange({ recipientsType })}
        />
      </Box>
      {renderChoice()}
    </Box>
  );
}

interface ListChoiceProps {
  kind: keyof typeof TEXTS;
  list: Read<readonly RecipientOption[]>;
  ids: number[] | null;
  editable: boolean;
  onChange: (ids: number[] | null) => void;
}

function ListChoice({ kind, list, ids, editable, onChange }: ListChoiceProps) {
  const { t } = useTranslation('voiceMessages');
  const options = list.data ?? [];
  const isAll = ids?.length === 0;
  const count = isAll ? options.length : (ids?.length ?? 0);
  const label = t(`addMessagesForm.${TEXTS[kind]}`);
  return (
    <Select
      {...PICKER}
      label={label}
      bottomSheetLabel={label}
      placeholder={t(`addMessagesForm.${TEXTS[kind]}Placeholder`)}
      inputValue={
        count > 0 ? t(`addMessagesForm.${TEXTS[kind]}Selected`, { count }) : isAll ? t('filter.all') : ''
      }
      disabled={!editable}
      query={list}
      data={options}
      value={isAll ? options : among(options, ids ?? [])}
      onChange={(chosen: RecipientOption[]) => onChange(encodeChoice(idsOf(chosen), options.length))}
    />
  );
}

interface PartnersLevelProps extends Pick<RecipientsOptionsProps, 'form' | 'onChange'> {
  level: number;
  size: number;
  filter: RecipientFilter;
  storedCount?: number;
}

/** The picker for the partners of one level. They are fetched when the picker is first opened. */
function PartnersLevel({ level, size, filter, form, storedCount = 0, onChange }: PartnersLevelProps) {
  const { t } = useTranslation('voiceMessages');
  const [wasOpened, setOpened] = useState(false);
  const list = api.user.voice.recipients.useGetAvailablePartnersLevelQuery(level, 0, size, filter, {
    query: { queryKey: [level, size, filter], enabled: wasOpened },
  });
  const members = list.data ?? [];
  const isWhole = form.partnersLevels.includes(level);
  const chosen = isWhole ? members : among(members, form.partners);
  const countOfPart = list.data ? chosen.length : storedCount;
  const name = t('voiceDetails.level', { number: level });

  return (
    <Select
      {...PICKER}
      bottomSheetLabel={name}
      customComponent={
        <Box flex={1} flexDirection="row" justifyContent="space-between" paddingVertical="s10">
          <Text variant="secondary16-400">{name}</Text>
          <Text variant="secondary16-500" color="greenTextButton">
            {withCount(t('common:select'), isWhole ? size : countOfPart)}
          </Text>
        </Box>
      }
      query={list}
      data={members}
      value={chosen}
      onOpen={() => setOpened(true)}
      onChange={(picked: RecipientOption[]) =>
        onChange(withLevelChoice(form, { level, size, members: idsOf(members) }, idsOf(picked)))
      }
    />
  );
}
