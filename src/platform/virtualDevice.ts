/**
 * The phone that the preview simulates where a browser has no equivalent. Developers at the console and the journeys
 * control it as `globalThis.device`. Each capability's web file declares its own part of the interface and adds it
 * with `extendDevice`. Nothing that Android bundles may import this module.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the capabilities add their members by declaration merging
export interface VirtualDevice {}

declare global {
  var device: VirtualDevice;
}

globalThis.device ??= {} as VirtualDevice;

/** Adds a capability's members, including getters and setters. */
export function extendDevice(members: Partial<VirtualDevice>): void {
  Object.defineProperties(globalThis.device, Object.getOwnPropertyDescriptors(members));
}

// On a phone, a text field keeps the focus while a button is pressed. A browser would blur the field first, and an
// error message that then appears below it could move the button away from the pointer.
document.addEventListener('mousedown', (event) => {
  const pressed = event.target as Element;
  if (pressed.closest('[role]') && !pressed.closest('input, textarea')) event.preventDefault();
});
