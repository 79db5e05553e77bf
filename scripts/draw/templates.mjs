// Pictures that are written several times from one drawing: with other words, or other people.
// {{name}} in a drawing is replaced by the value of that name.

const pollSteps = {
  ko: ['조합을 골라요', '자리마다 한 명씩', 'Vuno로 투표해요', '결과를 확인해요'],
  en: ['Build a combination', 'One pick per place', 'Vote with Vuno', 'See the result'],
  ja: ['組み合わせを選ぶ', '枠ごとにひとり', 'Vunoで投票', '結果を見る'],
  'zh-cn': ['选择组合', '每个位置选一位', '用 Vuno 投票', '查看结果'],
  'zh-tw': ['選擇組合', '每個位置選一位', '用 Vuno 投票', '查看結果'],
};

/** Who is drawn for the fans of either category of artists. */
const spun = { A: { card: 'card', face: 'pink' }, B: { card: 'card-b', face: 'blue' } };

export const templates = {
  'images/image_spin_onboarding.svg': Object.entries(spun).map(([category, values]) => ({
    name: `images/image_spin_onboarding_${category}`,
    values,
  })),
  'images/solvane_combination_poll_onboarding.svg': Object.entries(pollSteps).flatMap(
    ([language, texts]) =>
      texts.map((text, index) => ({
        name: `images/${language}/solvane_combination_poll_onboarding_${index + 1}`,
        values: { text, lit: String(index + 1) },
        scales: [1],
      })),
  ),
};
