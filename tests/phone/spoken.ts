// What Android's screen reader says. It gets the same props in another way than a browser does; the rules are those of
// React Native's BaseViewManager and ReactAccessibilityDelegate.
import BottomSheet, { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { FunctionComponent } from 'react';
import type { ReactTestInstance as View } from 'react-test-renderer';
import { type Box, isText, treeOf, wordsOf } from './layout';

const isField = ({ type }: View) => String(type) === 'TextInput';
const isControl = (view: View) =>
  Boolean(view.props.onClick ?? view.props.onPress) || isField(view) || String(view.type) === 'AndroidSwitch';

/** Whether the reader stops at a view, and there says in one go what is in it. */
const isStop = (view: View): boolean => view.props.accessible ?? isControl(view);

const isHidden = ({ props }: View): boolean =>
  props['aria-hidden'] || props.importantForAccessibility === 'no-hide-descendants';

const labelOf = ({ props }: View): string => props['aria-label'] ?? props.accessibilityLabel ?? '';

/** A view's label, or else the words in it that belong to no other stop. */
function nameOf({ view, children }: Box): string {
  if (isHidden(view)) return '';
  const own = labelOf(view) || (isText(view) && (wordsOf(view) || view.props.placeholder));
  return own || children.map((child) => (isStop(child.view) ? '' : nameOf(child))).join('');
}

/** A number may name a page, a day or a key, but no field. */
const isNamed = (box: Box) => (isField(box.view) ? /\p{L}/u : /[\p{L}\d]/u).test(nameOf(box));

/** The component whose code gives a view some of its props, past those that only hand them on. */
function giverOf(view: View, props: string[]): string {
  const passed = [view.props];
  for (let at = view.parent; at; at = at.parent) {
    // What a library draws with has a `displayName`.
    const { name, displayName } = at.type as FunctionComponent;
    const { children } = at.props;
    const handsOn =
      props.some((prop) => prop in at.props) ||
      typeof children === 'function' ||
      [children].flat(Infinity).some((child) => passed.includes(child?.props));
    if (name && !displayName && !handsOn) return name;
    passed.push(at.props);
  }
  return String(view.type);
}

const ROLES_AND_STATES = ['role', 'accessibilityRole', 'accessibilityState', 'accessibilityActions'];

function* faultsIn(box: Box, isInStop = false): Generator<string> {
  const { view, children } = box;
  const { props } = view;
  if (isHidden(view)) return;
  const blame = (fault: string, ...given: string[]) => `${giverOf(view, given)} ${fault}`;
  const label = labelOf(view);

  if (isControl(view) && isStop(view) && !isNamed(box))
    yield blame(
      'has a control whose name says nothing: let its accessibilityLabel tell what it is for',
      'accessibilityLabel',
      'onPress',
    );

  if (!isControl(view) && isStop(view) && !props.accessibilityActions) {
    if (isInStop)
      yield blame('is not read with the row that it stands in: take its "accessible" away', 'accessible');
    // So the sheet library draws its background and its handle.
    if (props.accessibilityRole === 'adjustable')
      yield blame('is called a slider, and nothing moves it: draw it without "accessible"', 'accessible');
  }

  // Android knows no groups: the label becomes a stop of its own, and so do the words that a role or a state gathers.
  const name = label || (ROLES_AND_STATES.some((prop) => props[prop]) && nameOf(box));
  if (name && !isStop(view) && !isInStop && !isText(view) && wordsOf(view).includes(name))
    yield blame(
      'is read twice, by itself and by the title in it: use screenReader.frame',
      ...ROLES_AND_STATES,
    );

  // The word is written into the label, and where there is no label, nothing takes it back.
  const busy = props['aria-busy'] ?? props.accessibilityState?.busy;
  if (busy !== undefined && !label && nameOf(box))
    yield blame(
      'stays "busy" once it has waited: it needs an accessibilityLabel, or no such state',
      'aria-busy',
    );

  if (String(view.type) === 'Text' && props['aria-live'])
    yield blame('changes unheard: a Text wants accessibilityLiveRegion, not aria-live', 'aria-live');

  for (const child of children) yield* faultsIn(child, isInStop || isStop(view));
}

const stopsIn = ({ view, children }: Box): View[] =>
  isHidden(view) ? [] : isStop(view) ? [view] : children.flatMap(stopsIn);

/** The topmost sheet. One that slides away after its owner no longer counts. */
function openSheetIn(root: View): View | undefined {
  const owners = root.findAllByType(BottomSheetModal).filter(({ children }) => children.length > 0);
  const backdrops = owners.map(({ props }) => props.backdropComponent);
  return root.findAllByType(BottomSheet).findLast(({ props }) => backdrops.includes(props.backdropComponent));
}

export function spokenFaults(root: View): string[] {
  const tree = treeOf(root);
  const faults = [...faultsIn(tree)];
  const sheet = openSheetIn(root);
  if (sheet && stopsIn(tree)[0] !== stopsIn(treeOf(sheet))[0])
    faults.push(
      `What lies below the sheet "${wordsOf(sheet).slice(0, 50)}" stays in reach: give it importantForAccessibility="no-hide-descendants"`,
    );
  return faults;
}
