# Backstage with Desmond: two parts for each of his cards.

episode back_025_011
  scene rehearsal day autumn
  music town
  title
  enter desmond (shy)
  > The form is filled out in purple felt pen. Age: "old." Height: "yes." Special skill: "DRAGON."
  desmond: I'm afraid there's been a misunderstanding. I only came to say that I can't come. I've left the bus running.
  you: It says here "dragon."
  desmond (sweat): It's just a thing I do at home. It isn't really for indoors.
  you: And under "References" it says, "Me. He will say he can't. Wait."
  desmond (silence)
  > You wait. He takes off his watch, and puts it on a chair, and begs the chair's pardon.
  music off
  speedlines on
  desmond (angry, loud): "WHO HAS BEEN COUNTING MY SPOONS?"
  sound thunder
  shake scene hard
  speedlines off
  music sunny
  desmond (shy): That's the small one. Is there anything on the back?
  you: "Please have him Tuesdays and Fridays. He needs somebody to play with who is not me."
  desmond (tender): ...Ah. I'll go and switch off the bus.
  end

episode back_025_012
  scene bus evening autumn
  music quiet
  title
  enter desmond (smile)
  > You've got on the seven at the Fish Market. The only other passenger is a very old man with a string bag.
  desmond: "...and the Duchess looked into the teapot, and there, at the bottom..." Chapel Road. This is yours, Mr. Amory.
  Mr. Amory: What was at the bottom?
  desmond (neutral): It's a long way round again, sir. Fifty minutes.
  Mr. Amory: I've only got a kipper waiting.
  sound doorbell
  > At the bottom there's a key. The key takes them to the gasworks, and the door it fits takes them round a second time.
  you (whispering): How much more is there?
  desmond (whispering): It ended at the Infirmary, the first time round. But his windows were dark.
    His daughter gets in at eight.
  sound clock
  scene bus night dissolve
  > On the third round there's a light on in Chapel Road.
  desmond (bright): "...and it had been her own teapot all along." Mind the step, Mr. Amory.
  Mr. Amory: Bit sudden, that ending.
  desmond (tender): Yes, sir. There's a sequel on Wednesday.
  end

episode back_025_021
  scene bus night autumn
  music quiet
  title
  enter desmond (read, sad)
  > The last stop: a lamp, a hedge, and nine minutes before he turns round. The notebook has "No. 41" on the cover.
  desmond: One thousand four hundred and sixty stories, Director, and tonight I haven't got one. I've tried the hedge.
  you: Couldn't you tell an old one?
  desmond (stand, sad): It was Anne who read to her. The first night, after, I picked up the book, and the marker was in it.
    I couldn't go on from there.
  desmond (neutral): So I said, "I know a new one." And I've thought ever since that so long as they're new, we needn't
    get to the marker.
  music sad
  > Something is sticking out of the back of the notebook. It's a note, in purple felt pen.
  sound paper
  desmond (read, surprised, reading): "Dad. If you run out, it's OK. I finished Mum's one by myself when I was eight.
    It's good. The mole is fine."
  desmond (cry, reading): "I can read it to you if you want. I do the voices."
  you: When did she put that there?
  desmond (tender): It's been moved along from notebook to notebook, by the look of it.
  desmond (stand, smile): Hold tight, please. We may be a little early tonight.
  end

episode back_025_022
  scene house evening autumn
  music quiet
  title
  enter desmond (neutral)
  you: You never look up to the left, Desmond. The gallery thinks that you've got a stiff neck.
  desmond (sad): Those were ours. Twenty pence, behind the pillar.
    She saw the left half of the play and I saw the right, and we told each other on the bus.
  desmond (shy): I'm afraid that I'll look, and there'll be somebody in it. Or that there won't.
  
  scene stage night autumn
  music show
  enter desmond (card 2, stand, angry)
  show bowl 370,70
  desmond: "Take it away! It has BITS in it!"
  tween desmond MoveTo y=-90 time=0.5
  > The dragon backs off from the soup, treads on his tail, and sits down.
    And from high on the left comes a laugh with a hiccup in the middle.
  music off
  desmond (surprised, silence)
  > He looks before he can help it. Half a small face is showing beside the pillar.
  music waltz
  desmond (joy): "...Well. Perhaps just the one spoonful."
  
  scene dressing-room night autumn
  enter desmond (card 2, stand, tender)
  desmond: She's got the hiccup. I never knew. I'd only ever heard her laugh lying down.
  desmond (smile): I must run. She's only seen the left half, and I'm to tell her the rest on the bus.
  end
