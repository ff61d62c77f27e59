const phone = document.querySelector('iframe');

// Some browsers refuse an `src` that repeats the address of the page around the frame.
phone.contentWindow.location.replace(location.href);
phone.addEventListener('load', () => phone.contentWindow.focus());

// The browser's console works in this window, but the virtual phone belongs to the window in the frame.
Object.defineProperty(window, 'device', { get: () => phone.contentWindow.device });

function showCopyButton(button, text) {
  button.textContent = text;
  // The focus stays in the app's field, so that the text can be pasted there at once.
  button.onmousedown = (event) => event.preventDefault();
  button.onclick = async () => {
    await navigator.clipboard.writeText(text);
    button.classList.add('copied');
    setTimeout(() => button.classList.remove('copied'), 1000);
  };
}

const copyOf = (template) => document.getElementById(template).content.firstElementChild.cloneNode(true);

function personItem({ email, password, situation }) {
  const item = copyOf('person');
  showCopyButton(item.querySelector('.email'), email);
  showCopyButton(item.querySelector('.password'), password);
  item.querySelector('.situation').textContent = situation;
  return item;
}

function mailItem({ to, text }) {
  const item = copyOf('mail');
  const [, words, code, link] = /^(.*?)(?:(\d+)|(\w+:\/\/\S+))?$/s.exec(text);
  item.querySelector('.to').textContent = to;
  item.querySelector('.text').textContent = words;
  if (code) showCopyButton(item.querySelector('.code'), code);
  if (link) item.querySelector('.link').onclick = () => globalThis.device.link(link);
  item.querySelector('.code').hidden = !code;
  item.querySelector('.link').hidden = !link;
  return item;
}

let events;

/** Hidden tabs close their connection, because a browser opens only six to one server. */
function listen() {
  events?.close();
  if (document.hidden) return;
  events = new EventSource('/device-frame/events');
  events.onmessage = ({ data }) => {
    const { people, mails } = JSON.parse(data);
    document.querySelector('#people ul').replaceChildren(...people.map(personItem));
    document.querySelector('#mails ul').replaceChildren(...mails.map(mailItem).reverse());
  };
}

document.addEventListener('visibilitychange', listen);
listen();
