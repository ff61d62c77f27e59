import { getMt5Domain } from './terminalAddress';

const terminals = [
  { name: 'BrimoraIntl-Live2', value: 'https://two.example' },
  { name: 'BrimoraGlobal-Live3', value: 'https://three.example' },
];

it.each([
  ['BrimoraGlobal-Live3', 'https://three.example'],
  ['BrimoraGlobal_Live3', 'https://three.example'],
  ['BrimoraGlobalLive3', 'https://three.example'],
  ['brimoraglobal-live3', 'https://two.example'],
  ['Elsewhere', 'https://two.example'],
])('the server "%s" has its terminal at %s', (server, domain) => {
  expect(getMt5Domain(server, terminals)).toBe(domain);
});
