// Turns drawings into pictures that the app carries in its code.
import { writeFile } from 'node:fs/promises';
import { chromium } from 'playwright-core';

/** Writes a table of pictures, as PNG in text form, from rows of {name, width, height, svg}. */
export async function writePictureTable({ file, script, constant, drawings }) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  const rows = [];
  for (const { name, width, height, svg } of drawings) {
    await page.setViewportSize({ width, height });
    await page.setContent(`<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`);
    const picture = await page.screenshot({ type: 'png', omitBackground: true });
    rows.push(`  ${name}: 'data:image/png;base64,${picture.toString('base64')}',\n`);
  }
  await browser.close();
  await writeFile(
    file,
    `// Written by ${script}.\nexport const ${constant} = {\n${rows.join('')}} as const;\n`,
  );
}
