import { randomBytes } from 'node:crypto';
import type { GlobalNotification, MarketingMaterial } from '@/api';
import type { Person } from './people';
import { Refusal } from './refusal';
import { startingPeople } from './startingPeople';

const CAPTCHA_FROM = 3;
const BLOCKED_FROM = 6;
const BLOCK_MS = 30_000;

/** All that the backend knows, in memory: a restart of the preview begins anew. */
export class World {
  readonly people: Person[] = startingPeople();
  readonly sessions = new Map<string, Person>();
  /** The right answer to each captcha that was handed out. */
  readonly captchas = new Map<string, string>();
  readonly failedSignIns = new Map<string, { count: number; blockedUntil?: number }>();
  /** Links that were mailed to set a new password, by the person's id. */
  readonly recoveryLinks = new Map<string, { person: Person; secret: string }>();
  /** Called with each mail that the backend sends. */
  onMail: (to: string, text: string) => void = () => {};
  notices: GlobalNotification[] = [];
  /** The banners of the home screen. */
  materials: MarketingMaterial[] = [
    { id: 1, mobileAppDeepLink: { url: 'brimora://promotions' } },
    { id: 2, url: 'https://brimora.example/gold' },
    { id: 3 },
  ];
  maintenance = false;
  #lastId = 100_000;

  nextId() {
    this.#lastId += 1;
    return this.#lastId;
  }

  personBy(email: string) {
    return this.people.find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase());
  }

  /** Opens a session and gives its token. */
  signIn(person: Person) {
    const token = randomBytes(16).toString('hex');
    this.sessions.set(token, person);
    return token;
  }

  /** How sign-in stands for an address: a captcha after three wrong passwords, a pause after six. */
  signInState(email: string) {
    const { count = 0, blockedUntil = 0 } = this.failedSignIns.get(email.trim().toLowerCase()) ?? {};
    const blocked = blockedUntil > Date.now();
    return {
      captchaRequired: count >= CAPTCHA_FROM,
      blocked,
      ...(blocked && { blockedUntil: new Date(blockedUntil).toISOString() }),
    };
  }

  noteWrongPassword(email: string) {
    const key = email.trim().toLowerCase();
    const count = (this.failedSignIns.get(key)?.count ?? 0) + 1;
    const blockedUntil = count % BLOCKED_FROM === 0 ? Date.now() + BLOCK_MS : undefined;
    this.failedSignIns.set(key, { count, blockedUntil });
  }

  /** A captcha serves once. */
  checkCaptcha({ captchaId, captchaAnswer }: { captchaId: string; captchaAnswer: string }) {
    const right = this.captchas.get(captchaId);
    this.captchas.delete(captchaId);
    if (!right || right !== captchaAnswer.trim()) {
      throw new Refusal('InvalidCaptcha', 'The code from the picture is not right');
    }
  }
}
