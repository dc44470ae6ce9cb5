/** Tells how much of a long job is done: on one line of a terminal, or else with a line for each tenth of it. */
export function progress(job: string, total?: number) {
  let done = 0;
  const tenth = (count: number) => (total ? Math.floor((10 * count) / total) : count);
  return () => {
    const isNews = tenth(done) < tenth(++done);
    const text = `${job}: ${done}${total ? ` of ${total}` : ''}`;
    if (process.stderr.isTTY) process.stderr.write(`\r${text}${done === total ? '\n' : ''}`);
    else if (isNews) process.stderr.write(`${text}\n`);
  };
}
