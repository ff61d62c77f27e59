import type { BonusProgram, LpGood, LpOrder, LpProductImage, LpService } from '@/api';
import { type Area, pageOf, perPerson, perWorld } from '../../area';
import type { Person } from '../../people';
import { byId, Refusal } from '../../refusal';
import { english, inDays } from '../../seeding';
import { bonusesOf, handOver } from './bonuses';
import { book, coinsOf, LENA } from './loyalty';
import { type Motif, poster } from './pictures';
import { BOOST, NO_DEPOSIT } from './programmes';

/** A product without the two fields that depend on the person who wants to buy it. */
type Stocked<Product> = Omit<Product, 'canBuy' | 'buyAvailability'>;

type Ware = Pick<LpGood, 'displayName' | 'priceInPoints'> & { bonus?: BonusProgram };

/**
 * The motif of each product's pictures, by the product's id. The ids of a product's pictures start at ten times its
 * own id.
 */
const MOTIFS: Record<number, Motif> = { 1: 'gift', 2: 'percent', 3: 'shirt', 4: 'mug', 5: 'cap' };

const product = (id: number, name: string, priceInPoints: number, description: string) => ({
  id,
  displayName: english(name),
  description: english(description),
  priceInPoints,
  mainImageId: id * 10,
});

const SERVICES: (Stocked<LpService> & { bonus: BonusProgram })[] = [
  {
    ...product(1, 'No-deposit bonus', 400, 'A bonus account with 30 dollars of credit.'),
    bonus: { ...NO_DEPOSIT, requiredLots: 2.5 },
  },
  {
    ...product(2, 'Deposit boost', 5000, 'Up to 60 % on top of your next deposit.'),
    bonus: BOOST,
    tiers: BOOST.tiers,
  },
];

export const goodsOf = perWorld((): Stocked<LpGood>[] => [
  {
    ...product(3, 'Brimora T-shirt', 900, 'Organic cotton, with the logo stitched on the chest.'),
    showSizes: true,
    sizes: ['s', 'm', 'l'],
    deliveryTime: english('10 to 14 days'),
  },
  { ...product(4, 'Trader’s mug', 300, 'Holds enough for a whole London session.'), showSizes: false },
  { ...product(5, 'Brimora cap', 600, 'Back in stock soon.'), showSizes: true, sizes: [] },
]);

/** The person's orders, the newest first. */
export const ordersOf = perPerson((): LpOrder[] => []);

const mediaOf = (id: number): LpProductImage[] => [
  { id: id * 10 + 2, type: 'youtubeVideo', youtubeUrl: 'https://youtu.be/Brimora_001', position: 2 },
  { id: id * 10, type: 'image', position: 0 },
  { id: id * 10 + 1, type: 'image', position: 1 },
];

function availabilityOf(person: Person, { priceInPoints, bonus }: Ware) {
  if (!person.user.confirmation?.profile) return 'verificationRequired';
  if (person.user.status !== 'verified') return 'kycRequired';
  if (bonusesOf(person).some(({ bonusProgram }) => bonusProgram.id === bonus?.id))
    return 'limitAmountExceeded';
  return coinsOf(person) < priceInPoints ? 'notEnoughMoney' : 'available';
}

function offered<Product extends Ware>(person: Person, stocked: Product) {
  const buyAvailability = availabilityOf(person, stocked);
  return { ...stocked, buyAvailability, canBuy: buyAvailability === 'available' } as const;
}

function pay(person: Person, stocked: Ware, orderId?: number) {
  if (!offered(person, stocked).canBuy) throw new Refusal('NotAllowed', 'This cannot be bought now');
  const ruleName = orderId ? undefined : stocked.displayName;
  book(person, { type: 'spent', amount: stocked.priceInPoints, ruleName, orderId });
}

function order(person: Person, good: Stocked<LpGood>, { size, delivery }: Partial<LpOrder>): LpOrder {
  if (good.showSizes && !(size && good.sizes?.includes(size))) {
    throw new Refusal('WrongSize', 'This size is not in stock');
  }
  const id = person.world.nextId();
  pay(person, good, id);
  const { displayName, description: productDescription, mainImageId, priceInPoints } = good;
  const placed: LpOrder = {
    id,
    state: 'created',
    createdAt: inDays(0),
    displayName,
    productDescription,
    mainImageId,
    priceInPoints,
    size,
    delivery,
  };
  ordersOf(person).unshift(placed);
  return placed;
}

const ship = (placed: LpOrder) =>
  Object.assign(placed, { state: 'shipped', trackingNumber: `BR${placed.id}GB` });

/** Services and goods that people buy with coins. A parcel is shipped a short while after its order. */
export const market: Area = {
  seed(world) {
    const delivery = {
      countryId: 1,
      city: 'Leeds',
      address: '14 Kirkgate Market',
      postalCode: 'LS2 7HY',
      phoneNumber: '+447400123987',
    };
    ship(order(world.person(LENA), byId(goodsOf(world), '4'), { delivery }));
  },

  handlers: {
    'user.lp.services.getRange': ({ person, params }) =>
      pageOf(
        SERVICES.map((service) => offered(person, service)),
        params,
      ),
    'user.lp.services.getSingle': ({ person, params }) => offered(person, byId(SERVICES, params.id)),
    'user.lp.services.order': ({ person, params }) => {
      const service = byId(SERVICES, params.id);
      pay(person, service);
      handOver(person, service.bonus);
    },

    'user.lp.goods.getRange': ({ person, world, params }) =>
      pageOf(
        goodsOf(world).map((good) => offered(person, good)),
        params,
      ),
    'user.lp.goods.getSingle': ({ person, world, params }) =>
      offered(person, byId(goodsOf(world), params.id)),
    'user.lp.product.image.getProductImages': ({ params }) => mediaOf(Number(params.productId)),
    'user.lp.goods.order': ({ person, world, params, body: { size, ...delivery } }) => {
      const placed = order(person, byId(goodsOf(world), params.id), { size, delivery });
      world.later(() => ship(placed));
      return placed.id;
    },

    'user.lp.order.getRange': ({ person, params }) => pageOf(ordersOf(person), params),
    'user.lp.order.getSingle': ({ person, params }) => byId(ordersOf(person), params.id),
    'user.lp.order.submitDelivery': ({ person, params }) => {
      const placed = byId(ordersOf(person), params.id);
      if (placed.state !== 'shipped') throw new Refusal('NotAllowed', 'This order has not been shipped');
      placed.state = 'delivered';
    },
  },

  resources: {
    'user.lp.product.image.getContent': ({ params }) => {
      const id = Number(params.id);
      return poster(MOTIFS[Math.floor(id / 10)] ?? 'gift', Math.floor(id / 10) + (id % 10), 214);
    },
  },
  pages: { '/outside/video/*': () => poster('chart', 1, 202) },
  settings: { VIDEO_THUMBNAIL_HOST: (address) => `${address}/outside/video` },
};
