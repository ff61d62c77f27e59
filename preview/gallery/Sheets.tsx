import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import {
  BottomSheetCustom,
  BottomSheetCustomHeaderAsHandle,
  type BottomSheetRef,
  SheetContent,
} from '@/ui/kit/BottomSheetCustom';
import { CalendarBottomSheet } from '@/ui/kit/CalendarBottomSheet';
import { ConfirmQuestion, ConfirmSheet } from '@/ui/kit/ConfirmSheet';
import { Icon } from '@/ui/kit/Icon';
import { BottomSheetInput } from '@/ui/kit/Input';
import { BottomSheetOTPField } from '@/ui/kit/OTPField';
import { SelectOptionBottomSheet } from '@/ui/kit/SelectOptionBottomSheet';
import { Text } from '@/ui/kit/Text';
import { FullScreenBottomSheet } from '@/ui/sheets/FullScreenBottomSheet';
import { type MenuItem, MenuItemsBottomSheet } from '@/ui/sheets/MenuItemsBottomSheet';
import { Action } from './Action';

const paragraphs = Array.from({ length: 30 }, (_, index) => (
  // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is identified only by its position
  <Text key={index} padding="s16">{`Paragraph ${index + 1}`}</Text>
));

const ignore = () => {};

const leverages = [100, 500, 1000].map((value) => ({ value, title: `1:${value}` }));

const actions: MenuItem[] = [
  { icon: 'Transfer', label: 'Transfer', onPress: ignore },
  { icon: 'Settings', label: 'Hidden', isVisible: false, onPress: ignore },
  { icon: 'Delete', label: 'Delete account', destructive: true, onPress: ignore },
];

export function Sheets() {
  const plain = useRef<BottomSheetRef>(null);
  const long = useRef<BottomSheetRef>(null);
  const half = useRef<BottomSheetRef>(null);
  const fields = useRef<BottomSheetRef>(null);
  const question = useRef<BottomSheetRef>(null);
  const options = useRef<BottomSheetRef>(null);
  const menu = useRef<BottomSheetRef>(null);
  const full = useRef<BottomSheetRef>(null);

  return (
    <>
      <Action label="Plain" onPress={() => plain.current?.present()} />
      <Action label="Longer than its height" onPress={() => long.current?.present()} />
      <Action label="With its title in the handle" onPress={() => half.current?.present()} />
      <Action label="With fields" onPress={() => fields.current?.present()} />
      <Action label="Question" onPress={() => question.current?.present()} />
      <Action label="One of several" onPress={() => options.current?.present()} />
      <Action label="Menu" onPress={() => menu.current?.present()} />
      <Action label="Up to the full screen" onPress={() => full.current?.present()} />

      <CalendarBottomSheet component={<Text>Calendar</Text>} onChange={ignore} />

      <BottomSheetCustom ref={plain} header="Disconnect">
        <SheetContent gap="s16">
          <Text textAlign="center">Do you want to stop copying this strategy?</Text>
          <Action label="Done" onPress={() => plain.current?.dismiss()} />
        </SheetContent>
      </BottomSheetCustom>
      <BottomSheetCustom ref={long} header="Terms" maxDynamicContentSize={500}>
        <BottomSheetScrollView>{paragraphs}</BottomSheetScrollView>
      </BottomSheetCustom>
      <BottomSheetCustomHeaderAsHandle
        ref={half}
        header="Leverage"
        snapPoints={['50%']}
        enableDynamicSizing={false}
      >
        <BottomSheetView>
          <Text padding="s16">Half of the screen.</Text>
        </BottomSheetView>
      </BottomSheetCustomHeaderAsHandle>
      <BottomSheetCustom ref={fields} header="Confirm">
        <SheetContent gap="s16">
          <BottomSheetInput label="Partner code" placeholder="Code" />
          <BottomSheetOTPField length={6} focusOnMount={false} />
        </SheetContent>
      </BottomSheetCustom>
      <ConfirmSheet ref={question} action={{ run: async () => true, isBusy: false }}>
        <ConfirmQuestion
          picture={<Icon name="MessageCheckCircle" />}
          title="Close ticket"
          text="Has it been solved?"
        />
      </ConfirmSheet>
      <SelectOptionBottomSheet
        ref={options}
        header="Leverage"
        items={leverages}
        selectedOption={leverages[1]}
        onPressItem={() => options.current?.dismiss()}
      />
      <MenuItemsBottomSheet ref={menu} header="Your Account" items={actions} />
      <FullScreenBottomSheet ref={full} title="Payment History">
        {paragraphs}
      </FullScreenBottomSheet>
    </>
  );
}
