# After the lessons of The Thirteenth Umbrella: three short stories for each, which build on one another.

episode StoryMini001_001_001
  scene rehearsal day spring
  music busy
  title
  enter juniper left (read, bright), maribel right
  juniper: "Oh, Father, how could you, she says, crossing to the window and bursting into tears!"
  you: Only the part before "she says," Juniper.
  juniper (surprised, question): But somebody went to all the trouble of writing the rest, and nobody ever gets to hear it.
  maribel: I liked it. I knew where she was going.
  you: The audience will see where she's going. That's what your legs are for.
  juniper (determined, nod): Legs. Right. From the top! "Oh, Father, how could you!"
  move juniper far-left
  juniper (shy, small): ...window.
  maribel (smile): You forgot to burst.
  juniper (laugh, hop): I'm saving it for when I can do it without announcing it!
  end plain

episode StoryMini001_001_002
  scene rehearsal night spring
  music busy
  title
  sound rain loop
  enter juniper left (read, determined), bram right (hold, holding hammer)
  > Rain is drumming on the skylight. Juniper takes it personally.
  juniper (loud): "I HAVE NEVER TOLD THIS TO A LIVING SOUL!"
  bram: You have now. The baker's looking up.
  juniper (angry, anger): Well, it keeps interrupting! Every time I go up, it goes up, and it doesn't even have to breathe!
  bram (smile): It's all on the roof. There's room underneath.
  you: Try it. Don't go over the rain. Go under.
  music quiet
  juniper (tender, whispering): "I have never told this to a living soul."
  bram (stand)
  > Bram has put down his hammer and is leaning forward. He knows the play by heart.
  bram (awe): Told what?
  sound rain off
  juniper (stand, surprised, surprise): Director, it's stopped. I think it wants to know, too.
  end plain

episode StoryMini001_001_003
  scene stage evening spring
  music quiet
  title
  enter juniper (read, shy)
  > Juniper has sent you to row J, the only row from which one can hear the harbor clock.
  juniper: If it can hear a clock half a mile off, it's the best listener we've got, and I'd like its honest opinion.
  juniper (tender): "I make them so well, you see. And then it's fine all week, and I'm glad for everybody."
  > No window, no "she says," no bursting. It comes over nine rows of chairs and sits down next to you.
  juniper (stand, question): Well? Did it get there?
  choice
    - Every word.
      juniper (joy, hop): Even "glad"? I was worried about "glad," it's got such short legs!
    - So did the bit you didn't say.
      juniper (surprised): That was the stage direction! I only thought it! Does thinking carry?
  juniper (smile): And the clock? It's just gone six, did it spoil the end?
  you: Has it gone six?
  music sunny
  juniper (cheeks, awe, shine): Oh. I beat the clock.
  end plain

episode StoryMini001_002_001
  scene steps morning spring
  music town
  title
  enter theo left (shy), maribel right
  you: One sentence, from the harbor to the door. Breathe wherever it lets you.
  theo (nod): "I have come from a country where it has never rained, eleven, and where my mother, twelve, thirteen..."
  maribel (question): How many mothers?
  theo (sad, sweat): One. I'm sorry. The numbers come along by themselves.
  sound steps
  theo (determined): "...kept a bucket by the door, thirty, all her life, in case..."
  theo (pain)
  > He stops at the thirty-first step, with no air left at all. He carries twelve kilos up here every morning without a puff.
  maribel (neutral): You haven't breathed in since the fish shop. Even moss does it.
  theo: It seemed rude. The sentence was talking.
  you: See the commas? Think of them as doors.
  theo (surprised, idea): Oh. One stops, one waits a moment, one leaves something.
  theo (tender): Then it's only six houses. I thought it was a long way.
  end plain

episode StoryMini001_002_002
  scene steps day spring
  music tiptoe
  title
  enter theo left (smile), bram right (hold, holding hammer)
  bram: I fixed the loose step.
  theo (surprised): Oh. That's... thank you. That's very kind.
  sound steps
  theo (neutral): "...kept a bucket by the door, all her life, in case..." In case... I'm sorry. It's gone.
  you: You had it perfectly yesterday.
  theo (shy): It tips, you see. It used to. I'd gasp a little, and that was the air for the second half.
  bram (neutral): That was the good bit. I thought you were sad about the bucket.
  theo (sad, sweat): No. I was falling over.
  bram (silence)
  sound scrape
  tween bram MoveTo y=-100 time=0.5
  > Bram kneels, takes out two nails, and puts them in his breast pocket.
  tween bram MoveTo y=0 time=0.4
  bram (smile): I'll make one for the stage. How sad do you want it? I can do up to an inch.
  end plain

episode StoryMini001_002_003
  scene steps evening spring
  music quiet
  title
  enter theo left (neutral), juniper right (smile)
  juniper: Don't do it for the stairs this time, do it for me. I'll walk backward. What was she like, with the bucket?
  theo (tender): "She polished it on Sundays. She said that when it came, it would have come a long way, and should find
    things nice."
  sound steps softly
  juniper (sad): And did it ever?
  theo: "No. So I thought I'd take the bucket to the rain. It's the same thing, really. It's only a matter of who travels."
  scene theatre evening spring dissolve
  theo (surprised, question): Why have we stopped?
  juniper (laugh): We've run out of hill!
  you: How many steps was that, Theo?
  theo (neutral, silence): ...I don't know.
  theo (pain, sweat): Six years, twice a day. Anything might have happened to them. I'd better go down and see.
  juniper (tender): They're all there. I counted for you. You can have them back whenever you like.
  end plain

episode StoryMini001_003_001
  scene rehearsal day spring
  music tiptoe
  title
  enter maribel far-left (neutral), felix half-right (proud)
  you: A straight face. Whoever laughs or blinks first has lost. Maribel will show us.
  maribel: Show you what? I haven't started.
  felix (wide, wink): Ladies and gentlemen, I have been stared at by six-year-olds! I am granite! Begin!
  sound clock
  maribel (staring)
  felix (hold, holding topper, staring)
  > A minute passes. Felix's mustache has begun to tick.
  maribel: Your left eye is watering. Now the right. There's something moving in your hat.
  felix (sweat): It is... part... of the act.
  maribel: It's laying.
  sound pop
  felix (stand, laugh, bounce): Ha! Ha-ha! Oh, confound it! How do you do it, woman? What do you think of?
  maribel (question): I was having a lovely time. Didn't it show?
  end plain

episode StoryMini001_003_002
  scene hothouse day spring
  music tiptoe
  prop fern-stand 0,-98 behind meanwhile
  title
  enter maribel left (staring), juniper right (bright)
  > Maribel has beaten the whole troupe and a passing cat. She has asked for a serious opponent.
  juniper (greet): In this corner, Maribel Osei! And in this pot, a fern! No biting, no watering, and go!
  juniper (stand, smile)
  > Twenty minutes go by. It's very even.
  juniper (whispering): Is it allowed to have no eyes? It seems an advantage.
  maribel: Quiet, please. It's planning something.
  music quiet
  > In the middle of the pot, a frond that has been rolled up tight since February lets go by one turn.
  maribel (awe, small): Oh, well done. Oh, you clever thing.
  juniper (surprised, surprise): Your face moved! It moved all over!
  maribel (neutral): I concede. But I'd like it noted that it spent three months on that joke.
  end plain

episode StoryMini001_003_003
  scene rehearsal evening spring
  music sunny
  title
  enter maribel far-left (neutral)
  feed right
    felix (likes 14, key smile): SIGHTED at 4:12, for one second only: a smile on Miss Osei. No mirrors were used.
      photo rehearsal day with maribel smile
    maribel (likes 3): It's a smudge on the lens. This is what I look like.
      photo rehearsal day with maribel
      liked Thank you for believing in the smudge.
    bram (likes 8): I cleaned the lens at four. Have another look.
      photo workshop day with bram
    back to smile
  move maribel middle
  maribel: I've let the lesson down. A straight face was the one thing I had.
  you: What happened at twelve past four?
  maribel (shy): Nothing. Theo was saying his line to the hat stand, Juniper had paint in her ear,
    and I thought, this is on again tomorrow.
  you: Shall I ask Felix to take it down?
  maribel (smile): No. It's a first record for the county. One has a duty.
  end plain

episode StoryMini001_004_001
  scene rehearsal day spring
  music busy
  title
  enter felix left (wide, proud), theo right (smile)
  felix: Sleight of hand! I shake this gentleman warmly by the wrist, I remark upon the weather, and behold!
  sound sparkle
  felix (stand, wink)
  show watch
  felix: Is this your watch?
  theo (shy): No. I'm sorry. It's a very nice one.
  felix (surprised): The Director's, then!
  you: Still wearing mine.
  felix (sweat): Curious. I've shaken only three hands today. Yours, his, and that of a large man who asked me to move along.
  theo (neutral): There's something on the back. "To Sergeant Mudge, for thirty years of vigilance."
  sound knock
  felix (pain, small): My finest work, and I can never tell a soul.
  theo (tender): Give it here. I'll say it came second post.
  end plain

episode StoryMini001_004_002
  scene rehearsal day spring
  music tiptoe
  title
  enter felix left (proud), maribel right (neutral)
  felix: Today, the reverse! Not taking out, but putting in! The queen of hearts is now in this lady's left pocket!
  maribel: Twine.
  felix (wink): Her right pocket!
  maribel: A bean.
  sound oops
  move felix far-left meanwhile
  move maribel far-right meanwhile
  enter pike middle (cross, angry)
  pike (anger): Would somebody tell me why I have just tried to mark the stage with a playing card?
  felix (surprised): But you were in the cellar! I never came within forty feet of you!
  maribel (nod): That's the fifth this week. Always the wrong pocket, and each time further off.
  felix (sad, gloom): I'm a fraud. I aim at a blazer and I hit a cellar.
  maribel (neutral): Dandelions do it that way. They're considered very successful.
  end plain

episode StoryMini001_004_003
  scene stage night spring
  music quiet
  tween scene ColorTo r=0.35 g=0.33 b=0.5 time=0.1
  title
  effect spotlight already
  enter felix (pose watch)
  > You've come back for your scarf. One lamp is on, and somebody is standing under it with his back to the house.
  felix (small): And over. And under. And there you are, my dear.
  effect sparkles once meanwhile
  > A card walks across his knuckles, turns into a moth, goes once round the lamp, and comes down as a card.
  sound rattle
  felix (stand, surprised, surprise): Who's there? Director! You didn't... were you looking?
  choice
    - I saw it. It was perfect.
      felix (shy): Impossible. It never works when anybody's looking. You must have blinked in some very thorough way.
    - I was looking for my scarf.
      felix (shy): Ah. Then the record stands. You've gone rather wet about the eyes, for a scarf.
  you: You didn't announce it.
  felix (neutral, silence): No. There was nobody to tell that it would be wonderful. So I suppose it had to be.
  felix (wide, bright): What a discovery! Tomorrow, ladies and gentlemen, I shall ANNOUNCE that I am not announcing it!
  end plain

episode StoryMini001_005_001
  scene workshop evening spring
  music quiet
  title
  > Somebody is murmuring behind the flats. It sounds like five people, all of them fifteen.
  enter bram (hold, holding hammer, neutral)
  bram (small): "Good morning, sir." "I'm looking for rain." "Two copies, please." "Jars, fine jars."
  sound knock softly
  bram (small): Pause. Theo swallows. "Have you nothing wetter?" Juniper bumps the counter.
  you: That isn't in the script.
  bram (surprised): No. But she always does. I've padded it.
  you: Do you go through the whole act every night?
  bram (nod): It's how I measure. A coat of paint is one act. Glue is the love scene.
  you: You left one out. The boy who counts the drops.
  bram (shy, silence)
  bram (neutral): That's where I fetch more nails.
  end plain

episode StoryMini001_005_002
  scene stage day spring
  music busy
  title
  prop trunk 0,-90
  enter bram left (neutral), felix right (proud)
  you: Today we swap. Bram plays Felix, Felix plays Bram.
  bram (proud, loud): "BEHOLD! Ladies, gentlemen and Mr. Pike! A box, of no fixed abode!"
  felix (surprised): Good heavens. Is that what it's like? Why does nobody stop me?
  bram (wink): "I shall now fling it open, with no thought for tomorrow!"
  prop open-trunk 0,-50
  remove trunk
  you: Your line, Felix. It's three words.
  felix (proud): "MIND! YOUR!" No. "Mind, I beseech you, your..." No. How does he make it so short?
  shake open-trunk meanwhile
  > The lid, which nobody is watching, starts to come down on Bram's hand.
  felix (neutral, small): Mind your fingers.
  prop trunk 0,-90
  remove open-trunk
  sound thud
  bram (smile): That's it. You just have to be looking at somebody else.
  end plain

episode StoryMini001_005_003
  scene stage evening spring
  music quiet
  title
  enter bram left (shy), juniper right (smile)
  you: The Boy Who Counts the Drops. Whenever you're ready.
  bram (sweat): I don't know it.
  juniper (surprised): But you know everything, you know my sneezes! It's one line!
  bram (sad): I learn them by hearing. Nobody's ever said this one.
  juniper (tender): Then I won't help. Look, I'm not helping. It's the hardest thing I've ever done.
  music off
  sound drip
  wait 0.8
  bram (neutral): "Four million and six."
  sound drip
  bram (tender): "...Seven. I liked that one."
  music waltz
  juniper (joy): That's not in the script! Whose is that?
  bram (surprised): I don't know. I've been through everybody.
  bram (smile): Must be mine.
  end plain
