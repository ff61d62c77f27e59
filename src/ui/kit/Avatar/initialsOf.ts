interface Name {
  fullName?: string;
  firstName?: string;
  lastName?: string;
}

const ANONYMOUS = 'US';

const initial = (word?: string) => (word ? (Array.from(word)[0] ?? '').toUpperCase() : '');

export const initialsOf = ({ fullName = '', firstName, lastName }: Name) => {
  const words = fullName.split(' ');
  const first = initial(firstName || words[0]);
  return first ? first + initial(lastName || (words.length > 1 ? words.at(-1) : '')) : ANONYMOUS;
};
