import { useState } from 'react';
import { Box } from '@/ui/kit/Box';
import { ButtonIcon } from '@/ui/kit/ButtonIcon';
import { CollapsibleContent } from '@/ui/kit/CollapsibleContent';
import { DataTable } from '@/ui/kit/DataTable';
import { Disc } from '@/ui/kit/Disc';
import { EmptyList } from '@/ui/kit/EmptyList';
import { FAQ } from '@/ui/kit/FAQ';
import { Icon } from '@/ui/kit/Icon';
import { ListItemSwipeable, useSwipeableList } from '@/ui/kit/ListItemSwipeable';
import { MaintenanceAlert, MaintenanceBanner } from '@/ui/kit/Maintenance';
import { MediaDropzone } from '@/ui/kit/MediaDropzone';
import { NavigationBar } from '@/ui/kit/NavigationBar';
import { type PlatformTab, PlatformTabs } from '@/ui/kit/PlatformTabs';
import { RadioGroupFormItem } from '@/ui/kit/RadioGroupFormItem';
import { ShowMoreAndLessButton } from '@/ui/kit/ShowMoreAndLessButton';
import { Stub } from '@/ui/kit/Stub';
import { Tabs } from '@/ui/kit/Tabs';
import { Text } from '@/ui/kit/Text';

const headers = [
  { key: 'date', label: 'Date', width: 120 },
  { key: 'kind', label: 'Kind', width: 160 },
  { key: 'amount', label: 'Amount' },
];
const rows = [
  ['12 May 2026', 'Rebate', '$ 12.40'],
  ['13 May 2026', 'Withdrawal', '- $ 400.00'],
];
const tabs = ['Strategies', 'My investments', 'Money manager'].map((title, id) => ({ id, title }));
const documents = [
  { id: 'passport', label: 'Passport' },
  { id: 'card', label: 'Identity card' },
  { id: 'licence', label: 'Driving licence' },
];
const questions = [
  { question: 'What is copy trading?', answer: 'Your account repeats the trades of a manager.' },
  { question: 'What does it cost?', answer: 'A share of the profit.' },
];

const NO_ACCOUNTS = 'You have no accounts of this kind.';

export function Layout() {
  const [tab, setTab] = useState(0);
  const [platform, setPlatform] = useState<PlatformTab>('meta5');
  const [document, setDocument] = useState('passport');
  const [open, setOpen] = useState(true);
  const list = useSwipeableList();

  return (
    <>
      <NavigationBar title="Payment history" rightComponent={<Box flex={1} />} />
      <NavigationBar title="A title too long for the room that it has got" showBackButtonText={false} />
      <Tabs tabs={tabs} activeTab={tab} onChangeTab={setTab} />
      <PlatformTabs activeTab={platform} onPress={setPlatform} withInvestor />
      <RadioGroupFormItem
        title="Document"
        radioButtons={documents}
        selectedId={document}
        onPress={setDocument}
      />
      <RadioGroupFormItem radioButtons={documents} selectedId="card" disabled />
      <ShowMoreAndLessButton expanded={open} onPress={() => setOpen(!open)} />
      <CollapsibleContent expanded={open}>
        <Text>Only shown while it is open.</Text>
      </CollapsibleContent>
      {[1, 2].map((id) => (
        <ListItemSwipeable
          key={id}
          ref={(row) => list.setRef(id, row)}
          rightWidth={76}
          rightContent={
            <ButtonIcon flex={1} justifyContent="center" backgroundColor="red01" iconName="Delete" />
          }
          onSwipeBegin={() => list.onSwipeOpen(id)}
        >
          <Box padding="s16" backgroundColor="card">
            <Text>Swipe to the left</Text>
          </Box>
        </ListItemSwipeable>
      ))}
      <MaintenanceAlert translationKey="common:maintenanceAlerts.account" marginTop="0" />
      <MaintenanceBanner text="Creating ECN accounts is temporarily unavailable" marginTop="0" />
      <MediaDropzone
        label="Front"
        title="Add a photo"
        placeholder="Up to 5 MB"
        onOpenImagePicker={() => {}}
      />
      <MediaDropzone title="Add a photo" invalid onOpenImagePicker={() => {}} />
      <MediaDropzone title="Add a photo" disabled onOpenImagePicker={() => {}} />
      <DataTable
        tableTitle="Wallet history"
        headers={headers}
        data={rows}
        renderRow={(row) => (
          <Box flexDirection="row" justifyContent="space-between" paddingVertical="s12">
            {row.map((cell, index) => (
              <Text key={cell} variant="secondary14-500" width={headers[index]?.width ?? 100}>
                {cell}
              </Text>
            ))}
          </Box>
        )}
      />
      <FAQ title={<Text variant="primary21-600">Questions</Text>} questions={questions} />
      <Disc size={48} backgroundColor="card">
        <Icon name="Wallet" />
      </Disc>
      <EmptyList image={<Icon name="NoRewards" />} text="No orders yet" />
      <Stub image={<Icon name="NoShowAccountsForContest" />}>{NO_ACCOUNTS}</Stub>
    </>
  );
}
