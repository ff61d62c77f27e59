/**
 * Reports the address of every file that the page offers. The script runs twice in a page but installs itself only
 * once.
 */
export const FILE_INTERCEPTION_SCRIPT = `(function () {
  if (window.reportsFiles) return;
  window.reportsFiles = true;
  function report(url, source) {
    if (typeof url !== 'string' || !url) return;
    try {
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'SAVE_FILE_URL', payload: { url: url, source: source } }));
    } catch (error) {}
  }
  function reportResult(owner, name, source) {
    var make = owner[name];
    owner[name] = function () {
      var url = make.apply(this, arguments);
      report(url, source);
      return url;
    };
  }
  var open = window.open;
  window.open = function (url) {
    report(url, 'window.open');
    return open ? open.apply(window, arguments) : null;
  };
  reportResult(URL, 'createObjectURL', 'URL.createObjectURL');
  reportResult(HTMLCanvasElement.prototype, 'toDataURL', 'canvas.toDataURL');
  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a');
    if (!link) return;
    report(link.href, 'anchor-click');
    if (/^(blob|data):/.test(link.href)) event.preventDefault();
  }, true);
})(); true;`;

/**
 * react-native-webview 13.16 reports the address of a new window but not the form data that is posted into it. So
 * such a form is submitted in the page itself. A form that targets a frame, for example for a bank's card check, is
 * left unchanged.
 */
const keepForms = (page: '_self' | '_top') => `(function () {
  if (window.keepsForms) return;
  window.keepsForms = true;
  function isOurs(view) {
    try {
      return view === window || !!view.document;
    } catch (error) {}
    return false;
  }
  // A named frame of another site is only found if it lies in one of ours. Otherwise a new window opens.
  function findsFrame(view, name, liesInOurs) {
    var reaches = liesInOurs || isOurs(view);
    try {
      var frame = view[name];
      if (frame && frame.window === frame && (reaches || isOurs(frame))) return true;
    } catch (error) {}
    for (var index = 0; index < view.length; index++) if (findsFrame(view[index], name, reaches)) return true;
    return false;
  }
  function keep(form, button) {
    var base = document.querySelector('base[target]');
    var ofButton = button && button.getAttribute('formtarget');
    var name = ofButton || form.getAttribute('target') || (base && base.target);
    if (!name || /^_(self|parent|top)$/i.test(name) || findsFrame(window.top, name)) return;
    var frames = form.getRootNode().querySelectorAll('iframe');
    for (var index = 0; index < frames.length; index++) if (frames[index].name === name) return;
    if (ofButton) button.setAttribute('formtarget', '${page}');
    else form.setAttribute('target', '${page}');
  }
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    keep(this);
    return submit.call(this);
  };
  window.addEventListener('submit', function (event) { keep(event.target, event.submitter); });
})(); true;`;

/** For the top-level page. */
export const SAME_WINDOW_FORMS_SCRIPT = keepForms('_self');

/**
 * For the frames of a page. `_top` gives a frame no additional rights: the browser still decides whether the frame
 * may navigate the whole page.
 */
export const FRAME_FORMS_SCRIPT = keepForms('_top');

/**
 * Many versions of Android's web view refuse `navigator.clipboard.writeText`. After a press on "Copy", the clipboard
 * would keep an older text, such as another address. The older way to copy works in all of them, but only during a
 * press, so it comes first.
 */
export const COPY_SCRIPT = `(function () {
  var clipboard = navigator.clipboard;
  if (!clipboard || window.copiesAlways) return;
  window.copiesAlways = true;
  var write = clipboard.writeText;
  clipboard.writeText = function (text) {
    function give(event) {
      event.clipboardData.setData('text/plain', text);
      event.preventDefault();
      event.stopImmediatePropagation();
    }
    window.addEventListener('copy', give, true);
    var isCopied = document.execCommand('copy');
    window.removeEventListener('copy', give, true);
    return isCopied ? Promise.resolve() : write.call(clipboard, text);
  };
})(); true;`;

/**
 * Many pages delete a file as soon as they have offered it, before the app has read it. This script gives the app a
 * minute.
 */
export const KEPT_FILES_SCRIPT = `(function () {
  if (window.keepsFiles) return;
  window.keepsFiles = true;
  var revoke = URL.revokeObjectURL;
  URL.revokeObjectURL = function (url) {
    setTimeout(function () { revoke.call(URL, url); }, 60000);
  };
})(); true;`;

/** A blob can only be read inside the page that created it. */
export const buildBlobDownloadScript = (url: string) => `(function (url) {
  fetch(url).then(function (response) { return response.blob(); }).then(function (blob) {
    var reader = new FileReader();
    reader.onload = function () {
      var data = reader.result.slice(reader.result.indexOf(',') + 1);
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'SAVE_FILE', payload: { data: data, mimeType: blob.type, downloadUrl: url } }));
    };
    reader.readAsDataURL(blob);
  }).catch(function () {});
})(${JSON.stringify(url)}); true;`;
