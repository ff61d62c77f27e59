/**
 * The phone that the preview plays where a browser has no such thing. People at the console and the journeys
 * drive it as `globalThis.device`. Each capability's web file declares its own part of the interface and adds it
 * with `extendDevice`; nothing that Android bundles may import this module.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the capabilities fill it by declaration merging
export interface VirtualDevice {}

declare global {
  var device: VirtualDevice;
}

globalThis.device ??= {} as VirtualDevice;

/** Adds a capability's members, getters and setters included. */
export function extendDevice(members: Partial<VirtualDevice>): void {
  Object.defineProperties(globalThis.device, Object.getOwnPropertyDescriptors(members));
}

// On a phone a field keeps the focus while a button is pressed; a browser would take it away first, and what a
// form then says of the field can move the button from under the pointer.
document.addEventListener('mousedown', (event) => {
  const pressed = event.target as Element;
  if (pressed.closest('[role]') && !pressed.closest('input, textarea')) event.preventDefault();
});
