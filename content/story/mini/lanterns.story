# After the lessons of One Lantern Too Many: three short stories for each, which build on one another.

episode StoryMini101_001_001
  scene street evening spring
  music quiet
  title
  enter theo left (hold, holding lantern, smile), juniper right (bright)
  juniper: Practice round! I'm all the doors! Seventeen, thank you, postman! Eighteen, oh, you shouldn't have!
  sound steps
  juniper (question): Twenty... Theo, you slowed down. There isn't anything between, and you slowed down for it.
  theo (shy): There's nineteen. It never gets any mail.
  you: Then why stop?
  theo (neutral): I don't stop. I only go past at a speed at which somebody could open the door, if they were thinking of it.
  juniper (sad): Every day? For six years?
  theo (nod): It's about four seconds. I make them up on the bend.
  juniper (determined): Go back and do it again. I'll be nineteen, and I won't open, and I'll be listening like anything.
  theo (tender): Yes. That's just how he does it.
  end plain

episode StoryMini101_001_002
  scene steps night spring
  music busy
  title
  enter theo left (hold, holding lantern, sweat), bram right (neutral)
  bram: A hundred lanterns. One at a time, that's a hundred trips. You'd finish next year.
  theo (determined): Two in each hand, then. And one on the cap.
  sound rattle
  theo (laden, wearing cap-lantern)
  > He goes up three steps, clinking like a milk cart. All five flames lie down flat.
  theo (pain): They don't like it when I shake. And I shake because they don't like it.
  bram: You're holding them still. Don't. Let them swing, and you be the hook.
  music quiet
  effect lantern
  > Theo lets his hands tremble as much as they want. The lanterns rock, and the whole wall breaks out in moving gold.
  theo (awe): Is that me? That's what it looks like?
  bram (smile): I tried to build that once. It needed a motor.
  end plain

episode StoryMini101_001_003
  scene street night spring
  music tiptoe
  title
  prop cat -400,-85 behind
  enter theo left (hold, holding lantern, neutral), maribel right
  maribel: You're being followed. Gray, four kilos. Since number thirty.
  The Cat: Mrrp.
  theo (shy): I'm sorry, madam. It's one for each door.
  tween cat MoveTo x=-500 time=1.2 easeInOutSine
  > The cat walks to the bakery, sits down beside the flap at the bottom, and looks at him.
  maribel (nod): It has a hinge and a resident. That's a door.
  theo (question): But a lantern is for somebody who's on the way. Who would she be expecting?
  maribel (neutral): From her shape, about five. Early next week.
  theo (surprised, surprise)
  sound flare
  effect lantern -395,-270
  > It's a candle end in a jam jar, and he sets it down very low.
  theo (tender): Number ninety-nine and a half. I'll let the office know.
  end plain

episode StoryMini101_002_001
  scene rehearsal evening spring
  music tiptoe
  title
  > The play needs a hundred lanterns. A hundred and one have come, and Maribel is writing to the supplier.
  enter felix left (proud), maribel right (read, neutral)
  maribel (reading): "Dear Sirs. There has been an error of one percent."
  felix (stand, surprised): An error? Madam, an object has appeared from nowhere! Does nothing in you want to say "ooh"?
  maribel (stand, question): Would it help?
  felix (sad): It's what I have instead of meals.
  maribel (neutral): Ooh.
  felix (joy, shine): Oh, you're too kind. It was nothing. It was six hours in a cupboard.
  you: What's the extra one for, Felix?
  felix (tender): Ah. For whoever turns up, Director. It has worked before.
  maribel (read, neutral, reading): "P.S. Ooh."
  end plain

episode StoryMini101_002_002
  scene rehearsal evening spring
  music busy
  title
  enter maribel left (determined), felix right (smile)
  maribel: I took the extra one away and locked it in the shed. Then I counted. A hundred and one.
  felix (wink): Inexplicable!
  maribel (cross, angry): So I took away another. I've now put nine in the shed.
  felix (surprised): Nine? But I only brought the... And how many are here?
  maribel: A hundred and one.
  music tiptoe
  felix (pain, sweat): Director, I wish to make an announcement in a very low voice. I'm not doing this.
  sound door
  move maribel far-left meanwhile
  move felix far-right meanwhile
  enter wick middle (hold, holding lantern, proud)
  wick (note): Fweet!
  you: Wick says somebody keeps leaving lanterns in the shed, and not to worry, Wick has been bringing them back.
  felix (sad, nod): Sixty years in the family, and the best trick we ever had is tidiness.
  end plain

episode StoryMini101_002_003
  scene steps night spring
  music quiet
  title
  enter felix left (smile), maribel right (neutral)
  maribel: I've worked out the cupboard, and Wick. I still don't know where you had it when I searched you. It was lit.
  felix: Do you want to be told? It takes four seconds, and it's never any good afterwards.
  maribel (silence)
  maribel (shy): I know why leaves are green. I was pleased to learn it. But I remember the day before.
  felix (reach, tender): Then hold still, madam. There's something just here.
  sound sparkle
  prop walnut-lantern 134,24
  effect lantern 134,-95
  > It's the size of a walnut, made of red paper, and burning.
  felix (wink): It was behind your ear. It has been there all week.
  maribel (awe): That's not possible. I wash there.
  maribel (smile): A hundred and two. Don't ever tell me.
  end plain
