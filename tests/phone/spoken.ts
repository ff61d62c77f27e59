// Finds faults in what Android's screen reader says. On Android the accessibility props do not work as in a browser.
// The rules here are those of `BaseViewManager` and `ReactAccessibilityDelegate` in React Native 0.86.
import BottomSheet, { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { FunctionComponent } from 'react';
import type { ReactTestInstance as View } from 'react-test-renderer';
import { type Box, isText, treeOf, wordsOf } from './layout';

const isField = ({ type }: View) => String(type) === 'TextInput';
const isControl = (view: View) =>
  Boolean(view.props.onClick ?? view.props.onPress) || isField(view) || String(view.type) === 'AndroidSwitch';

/** Whether the screen reader stops at a view and reads everything inside it at once. */
const isStop = (view: View): boolean => view.props.accessible ?? isControl(view);

const isHidden = ({ props }: View): boolean =>
  props['aria-hidden'] || props.importantForAccessibility === 'no-hide-descendants';

const labelOf = ({ props }: View): string => props['aria-label'] ?? props.accessibilityLabel ?? '';

/** Returns the label of a view, or else the texts inside it that do not belong to another stop. */
function nameOf({ view, children }: Box): string {
  if (isHidden(view)) return '';
  const own = labelOf(view) || (isText(view) && (wordsOf(view) || view.props.placeholder));
  return own || children.map((child) => (isStop(child.view) ? '' : nameOf(child))).join('');
}

/** A number is enough as the name of a page, a day or a key, but not of a text field. */
const isNamed = (box: Box) => (isField(box.view) ? /\p{L}/u : /[\p{L}\d]/u).test(nameOf(box));

/**
 * Returns the name of the component that sets these props of a view. Components that only pass them on are skipped.
 */
function giverOf(view: View, props: string[]): string {
  const passed = [view.props];
  for (let at = view.parent; at; at = at.parent) {
    // The components of libraries have a `displayName` and are skipped too.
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
      'has a control without a meaningful name: describe its purpose in accessibilityLabel',
      'accessibilityLabel',
      'onPress',
    );

  if (!isControl(view) && isStop(view) && !props.accessibilityActions) {
    if (isInStop) yield blame('is not read together with its row: remove "accessible"', 'accessible');
    // @gorhom/bottom-sheet 5.2 renders its background and its handle like this.
    if (props.accessibilityRole === 'adjustable')
      yield blame('is announced as a slider but cannot be moved: remove "accessible"', 'accessible');
  }

  // Android has no groups. A view with a label becomes a stop of its own, and so does a view whose role or state
  // makes React Native 0.86 collect the texts inside it.
  const name = label || (ROLES_AND_STATES.some((prop) => props[prop]) && nameOf(box));
  if (name && !isStop(view) && !isInStop && !isText(view) && wordsOf(view).includes(name))
    yield blame(
      'is read twice, once for itself and once for the title in it: use screenReader.frame',
      ...ROLES_AND_STATES,
    );

  // React Native 0.86 writes "busy" into the description of the view. If the view has no label, nothing overwrites
  // that description later.
  const busy = props['aria-busy'] ?? props.accessibilityState?.busy;
  if (busy !== undefined && !label && nameOf(box))
    yield blame(
      'is announced as "busy" even after it has loaded: add an accessibilityLabel or remove the state',
      'aria-busy',
    );

  if (String(view.type) === 'Text' && props['aria-live'])
    yield blame(
      'changes without an announcement: a Text needs accessibilityLiveRegion instead of aria-live',
      'aria-live',
    );

  for (const child of children) yield* faultsIn(child, isInStop || isStop(view));
}

const stopsIn = ({ view, children }: Box): View[] =>
  isHidden(view) ? [] : isStop(view) ? [view] : children.flatMap(stopsIn);

/**
 * Returns the topmost open sheet. A sheet that is still sliding away after its owner was unmounted does not count.
 */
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
      `The content below the sheet "${wordsOf(sheet).slice(0, 50)}" can still be reached: set importantForAccessibility="no-hide-descendants"`,
    );
  return faults;
}
