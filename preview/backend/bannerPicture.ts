const banners = [
  ['Welcome bonus', '30 % on your first deposit', '#0C4530', '#22C38A'],
  ['Trade gold', 'Spreads from 0.1', '#5E2C01', '#FECB9F'],
  ['Invite a friend', 'Earn with every trade', '#0A1B41', '#9CB7EC'],
] as const;

/** Returns a banner as SVG. */
export function bannerPicture(id: number): string {
  const [title, line, dark, light] = banners[id % banners.length] ?? banners[0];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 392 260" font-family="sans-serif" fill="#fff">
<rect width="392" height="260" fill="${dark}"/>
<circle cx="330" cy="40" r="120" fill="${light}" opacity=".25"/>
<path d="M-10 240L80 180L140 205L230 110L290 140L410 40" fill="none" stroke="${light}" stroke-width="5"/>
<text x="28" y="62" font-size="36" font-weight="700">${title}</text>
<text x="28" y="98" font-size="22" fill="${light}">${line}</text>
</svg>`;
}
