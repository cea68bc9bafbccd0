# Backstage with Felix: two parts for each of his cards.

episode back_004_011
  scene street day spring
  music town
  title
  enter felix (hold, holding topper, sad)
  > Felix is standing on the curb. There's jelly in one of his shoes.
  felix: Behold, a man returned from the front! Fourteen guests. The eldest was seven, and had brought a stopwatch.
  you: How did it go?
  felix (pain): The scarves came out knotted to my vest. The egg appeared, but not gently.
    The dove went and sat with the parents.
  felix (stand, neutral): And then the birthday girl stood up. Philippa.
    I thought, here it comes, she's going to ask for the clown.
  music quiet
  felix (shy): She took me into the hall. She said, "I can't do my shoelaces either. You just have to keep going."
  you: What did you do?
  felix: I went back in and dropped the rings. And fourteen children shouted, "Keep going!" They've never been so happy.
  felix (wide, proud): I have three more bookings! They all want the man who can't!
  felix (stand, sweat): I only pray that I don't improve.
  end

episode back_004_012
  scene workshop day spring
  music tiptoe
  title
  prop trunk 0,-90
  enter felix left (smile), bram right (hold, holding hammer)
  bram: It's done. You get in, you press the knot, it opens.
  felix (laugh): And then it jams, and I cry "All part of the act," and somebody fetches the fire brigade! Yes, yes.
  bram: No. It opens.
  exit felix
  sound thud
  felix (off, loud): Ladies and gentlemen! While we wait, and we shall, let me tell you about my childhood in...
  sound pop
  prop open-trunk 0,-50
  remove trunk
  enter felix left (surprised)
  felix: It opened.
  felix (sad, gloom): Bram, I have twenty minutes of material for being stuck in there.
    It's the only place where I've ever been really good.
  bram (neutral): I know. I've listened. It's better than the trick.
  bram (smile): There's a second knot. That one jams it.
  felix (joy, shine): My dear boy! You mean I could be trapped whenever I LIKE?
  bram (nod): And then come out. That's the new part.
  end

episode back_004_021
  scene festival night spring
  music waltz
  title
  enter felix half-left (card 2, stand, smile), juniper far-right (bright)
  juniper: Why always one too many? It's a hundred and one lanterns, and fifty-three cards, and you laid thirteen plates
    for twelve!
  felix (wide, proud): A trade secret! Wild horses could not... It was my grandfather.
  memory on
  music quiet
  juniper (smile)
  felix (stand, tender): He'd count the sweets into my hand. "Five," he'd say, "and that's all there is in the world.
    Count again."
  felix: And there'd be six. Every time. We hadn't a bean, you understand. He must have gone without his supper.
  memory off
  felix (neutral): Any fool can make a thing vanish. The landlord could do it.
    But I grew up believing that there's always one more than you think.
  juniper (tender): And is there?
  felix (wink): How many toffees have you got in that bag?
  juniper (surprised): Two, I've just looked, I... Felix! Three!
  felix (smile): It's the only one that's never gone wrong. I expect it's because nobody minds.
  end

episode back_004_022
  scene steps night spring
  music quiet
  effect lantern already
  title
  enter felix (card 2, stand, neutral)
  > Everybody has gone home but the lanterns. Felix is walking an old coin over his knuckles, and for once he isn't saying so.
  felix: Nineteen years I saved it. For the Meridian, I thought, or a king. And I've spent it on one old man on a doorstep.
  you: Are you sorry?
  felix (sad): No. But it was a comfort, you know. Whenever I was stuck in the trunk, I'd think, ah, but they haven't seen
    the coin.
  felix (shy): Now I'm a man who has done his best. It's drafty.
  you: Did your grandfather do it only once?
  felix (laugh): Good heavens, no! Every day, for the milkman, for the cat, for anybody who...
  felix (surprised, idea): ...Oh. It doesn't get used up.
  felix (tender): What a goose I am. Make a fist, Director. No, I shan't announce it.
  sound coin
  show penny 270,70
  > You haven't felt a thing. But it's in there, and it's warm.
  felix (joy): Twice! Come along, let's go and wake the milkman.
  end

episode back_004_031
  scene dressing-room day spring
  music tiptoe
  title
  enter felix left (read, angry), mina right (hold, holding magnifier, neutral)
  felix: Gone! My good scarf, the silk one! And this on the hat stand! "Sir, I have taken what I am owed. The Rabbit."
  mina: The detective had never had a case with ears. Was there a history?
  felix (stand, sad): Six years. He did the appearing, I did the bow.
    Then one Saturday he looked at me, and hopped out through the conservatory.
  mina (think): The note was in crayon. Height of the writer, about three foot six. The rabbit had a secretary.
  felix (neutral): That will be Philippa. He's living with her. He has a run.
  mina: What was the scarf used for?
  felix: Nothing, it only lined the hat. He sat on it in the dark, waiting for his cue, twice daily, for...
  music quiet
  felix (surprised, silence)
  mina (stand, tender): The motive, she thought, had not been revenge. The thief just couldn't sleep.
  felix (cry): He could have had the hat. He had only to ask.
  end

episode back_004_032
  scene dressing-room evening spring
  music quiet
  title
  enter felix (read, determined)
  felix: I've been conducting a correspondence, Director. I should like you to hear both sides, and then take mine.
  monologue
    Dear Rabbit. Keep the scarf. All is forgiven. Rehearsal is at four.
    Dear Sir. What is forgiven. You pulled me out by the EARS.
    Dear Rabbit. It is traditional.
    Dear Sir. So is pie.
    ---
    Dear Rabbit. You were the act. I only held the hat.
    I should have said so, but people were clapping.
    Dear Sir. He has eaten your letter. That means he likes it.
    He is not coming back but you can come Sundays.
    Bring a carrot. Not from your sleeve.
  you: Will you go?
  felix (stand, shy): I went. We sat on the lawn for an hour. Neither of us appeared or disappeared.
  felix (tender): I had no idea that he was brown, you know. I'd only ever seen him in the footlights.
  felix (wide, proud): And at the end he got into the hat! Of his own accord!
    It was for a private purpose, but I was very moved.
  end
