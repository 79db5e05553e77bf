/*
 * Holds the title and text of the vote pages for five languages, as plain data. writeVoteGuide
 * picks the language and then the entry at the page's number less one. The lists therefore need
 * the same six entries in the order of the drawings. The type demands a list for every language
 * but does not check its length: with an entry missing, the lookup gives undefined and taking its
 * title throws.
 */
import type { Language } from './lines';

/**
 * Solvane, Vossel and VUNO stay in Latin letters in all five languages. VUNO is also written on
 * the drawings themselves, so the spelling has to agree.
 */
interface Words {
  /**
   * The line breaks are part of the layout: one more line moves the text 34 points down. The
   * opening titles have two lines, the others one.
   */
  title: string;
  /**
   * Broken by hand into two lines; a third would run 23 points further towards the drawing.
   */
  text: string;
}

/** What the pages about votes say, from the first to the last. */
export const voteGuideWords: Readonly<Record<Language, readonly Words[]>> = {
  en: [
    {
      title: 'You decide\nwhat happens next',
      text: 'In a Solvane, fans vote on\nwhat their artist does next.',
    },
    {
      title: 'Pick your favorite',
      text: 'Look at all the choices and pick\nthe one you want to come true.',
    },
    {
      title: 'VUNO is your vote',
      text: 'You get VUNO with every Vossel.\n1 VUNO counts as 1 vote.',
    },
    {
      title: 'Send as much as you like',
      text: 'Every VUNO is one more vote for your choice.\nOnce sent, it cannot be taken back.',
    },
    {
      title: 'See what won',
      text: 'The result is out once all votes are counted.\nEach of them is on the blockchain.',
    },
    {
      title: 'Be part of the story',
      text: 'Find your name on the leaderboard.\nNow join your first Solvane!',
    },
  ],
  ko: [
    {
      title: '다음 이야기는\n팬이 정해요',
      text: 'Solvane에서 투표하고\n아티스트의 다음 활동을 정해 보세요.',
    },
    {
      title: '마음에 드는 후보 고르기',
      text: '후보를 모두 살펴보고\n이루어졌으면 하는 하나를 골라요.',
    },
    {
      title: 'VUNO가 곧 투표권',
      text: 'Vossel을 받을 때마다 VUNO도 함께 받아요.\n1 VUNO는 1표예요.',
    },
    {
      title: '원하는 만큼 보내기',
      text: 'VUNO를 많이 보낼수록 표가 늘어나요.\n한번 보내면 취소할 수 없어요.',
    },
    {
      title: '결과 확인하기',
      text: '집계가 끝나면 결과가 공개돼요.\n모든 투표는 블록체인에 기록돼요.',
    },
    {
      title: '기록으로 남는 응원',
      text: '기여도 순위에서 내 이름을 찾아보세요.\n이제 첫 Solvane에 참여해 볼까요?',
    },
  ],
  ja: [
    {
      title: '次の物語を\n決めるのはファン',
      text: 'Solvaneで投票して、\nアーティストの次の活動を決めましょう。',
    },
    {
      title: 'お気に入りを選ぶ',
      text: '候補をすべて見比べて、\n実現してほしいものを選びます。',
    },
    {
      title: 'VUNOがあなたの票',
      text: 'Vosselを受け取るとVUNOももらえます。\n1 VUNOが1票になります。',
    },
    {
      title: '好きなだけ送る',
      text: 'VUNOを多く送るほど票が増えます。\n一度送ると取り消せません。',
    },
    {
      title: '結果を見る',
      text: '集計が終わると結果が発表されます。\n投票はすべてブロックチェーンに残ります。',
    },
    {
      title: '応援が記録に残る',
      text: '貢献度ランキングで名前を探しましょう。\nさあ、はじめてのSolvaneへ！',
    },
  ],
  'zh-cn': [
    {
      title: '接下来的故事\n由粉丝决定',
      text: '在 Solvane 中投票，\n决定艺人接下来做什么。',
    },
    {
      title: '选出心仪的候选',
      text: '看看所有候选，\n选出你最想实现的那一个。',
    },
    {
      title: 'VUNO 就是你的选票',
      text: '每次获得 Vossel，都会得到 VUNO。\n1 VUNO 就是 1 票。',
    },
    {
      title: '想投多少就投多少',
      text: '投出的 VUNO 越多，票数就越多。\n投出后无法撤回。',
    },
    {
      title: '查看结果',
      text: '计票结束后公布结果，\n每一票都记录在区块链上。',
    },
    {
      title: '你的支持榜上有名',
      text: '在贡献排行榜上找到自己的名字。\n现在就来参与第一场 Solvane 吧！',
    },
  ],
  'zh-tw': [
    {
      title: '接下來的故事\n由粉絲決定',
      text: '在 Solvane 投票，\n決定藝人接下來的活動。',
    },
    {
      title: '選出喜歡的候選',
      text: '看看所有候選，\n選出你最想實現的那一個。',
    },
    {
      title: 'VUNO 就是你的選票',
      text: '每次獲得 Vossel，都會得到 VUNO。\n1 VUNO 就是 1 票。',
    },
    {
      title: '想投多少就投多少',
      text: '投出的 VUNO 越多，票數就越多。\n投出後無法取消。',
    },
    {
      title: '查看結果',
      text: '計票結束後公布結果，\n每一票都記錄在區塊鏈上。',
    },
    {
      title: '你的支持榜上有名',
      text: '在貢獻排行榜上找到自己的名字。\n現在就來參加第一場 Solvane 吧！',
    },
  ],
};
