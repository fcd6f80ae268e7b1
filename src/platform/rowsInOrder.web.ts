// Long lists use their rows again, and put each where there is room in the page: screen readers and the Tab key would go
// through them as they come. This puts them in the order in which they are seen.
const ROW = "div[style*='opacity'][style*='margin-top'] > div[style*='position: absolute'][style*='top']";

// A row that is taken out and put back would lose the focus and stop its video.
type Container = HTMLElement & { moveBefore?: (row: Element, next: Element | null) => void };

function putInOrder(): void {
  const lists = new Set(Array.from(document.querySelectorAll(ROW), (row) => row.parentElement as Container));
  for (const list of lists) {
    const rows = Array.from(list.children) as HTMLElement[];
    const ordered = rows.toSorted((a, b) => Number.parseFloat(a.style.top) - Number.parseFloat(b.style.top));
    for (const [index, row] of ordered.entries()) {
      const there = list.children[index];
      if (there && there !== row) list.moveBefore?.(row, there);
    }
  }
}

/** Moved rows have the page laid out anew: that waits until whoever turns the wheel pauses. */
const PAUSE_MS = 200;
let pause: ReturnType<typeof setTimeout> | undefined;

const putInOrderSoon = () => {
  clearTimeout(pause);
  pause = setTimeout(putInOrder, PAUSE_MS);
};

document.addEventListener('scrollend', putInOrderSoon, true);
document.addEventListener('keydown', ({ key }) => key === 'Tab' && putInOrder(), true);
