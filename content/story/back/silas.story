# Backstage with Silas: two parts for each of his cards.

episode back_034_011
  scene park day winter
  music town
  title
  enter silas (coat, hold, holding watch, smile)
  silas: It was on this spot, Director, the day after I retired. I had been given a clock, and had already mended it.
    I was at a loose end.
  memory on
  silas (stand, neutral): A person of about four came up, tied a skipping rope to my watch chain, and informed me that I was Biscuit.
  A Small Girl: Sit.
  silas (proud): I said that I had sat for thirty years, in the High Court. She said:
  A Small Girl: Bad dog.
  silas (awe): Nobody had found against me since 1989. Men had called me "my lord" while I sent them to prison.
    I felt it go through me like a hot bath.
  memory off
  you: What did you do?
  silas (laugh): I appealed! I fetched a stick! It was dismissed, for being the wrong stick.
  silas (tender): We sat until teatime, and I never once got it right, and at the end she kissed me on the hat and said
    that I could be Biscuit tomorrow.
  silas (neutral): I had always supposed that one had to be acquitted first. It would have changed a number of my decisions.
  end

episode back_034_012
  scene street day winter
  music quiet
  title
  enter silas left (coat, asleep, sleep), kit right (hip, question)
  kit: Is he broken? We're on in ten.
  silas (neutral, calm): The court is in recess.
  kit (stand): Recess is when you run around.
  silas (surprised): Is it? With us, it was when one went into a small room and took off one's hair.
  silas (smile): I called one whenever I was quite certain. When the fellow was a scoundrel, and I had the sentence all
    ready, and was looking forward to it.
  you: Why then?
  silas (tender): Because of the looking forward. I'd eat a sandwich.
    It's remarkable how many men have had two years off for a sandwich.
  kit (neutral): So who's the scoundrel now?
  silas (shy): Whoever put a wet sponge in my dog's head. I was quite certain. I had got as far as transportation.
  kit (sweat): ...Want half my bun?
  sound paper
  silas (laugh): Case dismissed. Now show me your kind. Does one run in any particular direction?
  end

episode back_034_021
  scene house night winter
  music sad
  title
  enter silas (hold, holding watch, neutral)
  silas: D 11 and D 12. The ninth of October, 1987. Margaret had made the costumes, and it was the only thing she ever
    asked me to be on time for.
  you: What kept you?
  silas (sad): A point of law. It was rather a pretty one. I arrived at three minutes past, and they had shut the doors.
  silas (stand): I stood in the foyer for two hours. She sat beside my empty seat, and people asked if it was free.
  silas (neutral): So I climbed on the umbrella stand, and opened that clock, and committed the only crime of my life.
  silas (shy): When she came out, I pointed at it. I said, "They began early."
  you: Did she believe you?
  music quiet
  silas (tender): She had a watch, Director. I'd given it to her.
    She looked at the clock, and at the footprints on the umbrella stand.
  silas (smile): And she took off her watch, and put it back three minutes. She kept it so for twenty-six years.
    We missed a great many trains.
  silas (hold, holding watch, tender): This is it. People tell me that it's slow.
  end

episode back_034_022
  scene box-office night winter
  music quiet
  title
  enter silas left (determined), pike right (cross, neutral)
  silas: I wish to make restitution. Three minutes a night since 1987.
    I have been living on stolen time, and I've come to put the clock right.
  pike: You'll do as you please. Mind the umbrella stand, it has never been the same.
  silas (surprised): You knew?
  sound clock
  show foyer-clock
  > He moves the long hand with one finger. It's eight o'clock, for the first time in decades. The foyer is empty.
  silas (tender): There, Margaret. I was late. I'm sorry.
  music off
  sound running
  > A young man comes up the steps with his tie over his shoulder and a wet bunch of freesias.
    He sees the clock, and stops dead.
  A Young Man: Oh, no. Oh, she's in there. It's the only thing she's ever asked me...
  pike (neutral): Doors shut at eight. There's one like him every night. They've always just made it, for some reason.
  music waltz
  silas (shy): ...Young man, pay no attention. I'm the clockmaker. That clock is three minutes fast.
  remove foyer-clock
  sound clock
  pike (smile): That was a short restitution.
  silas (laugh): I gave them back, Mr. Pike. This is a fresh offense.
  end
