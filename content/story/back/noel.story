# Backstage with Noel: two parts for each of his cards.

episode back_032_011
  scene studio night winter
  music quiet
  title
  enter noel (tender)
  show telephone 260,70
  noel: That's the telephone. I dust it on Mondays. The first year, it didn't ring once.
  you: Was it connected?
  noel (smile): I didn't like to ask. As long as I didn't, it might not be.
  remove telephone
  noel (neutral): I ran a competition in the spring. Name this tune. I've only the one record, so I thought it was fair.
  noel (sad): In the summer I gave the wrong time, on purpose. Somebody always rings about that.
    Then I said the harbor was on fire, quite gently.
  you: Why did you go on?
  noel (neutral): I nearly didn't. One night in November I got to five o'clock and thought, I'll leave out the good night.
    It's only the wall.
  music off
  noel (shy): I got as far as the stairs. And I thought, suppose there's one.
    And he's lying there with the light on, waiting to be let off.
  music waltz
  noel (tender): So I went back up. It was four minutes late, and I was out of breath.
  you: And was there one?
  noel (smile): I don't know. But it was the next night that there was something outside the door.
  end

episode back_032_012
  scene studio night winter
  music tiptoe
  title
  enter noel left (neutral), mina right (hold, holding magnifier, determined)
  show thermos
  mina: One thermos, tartan, no name. The client had been told nothing, and had asked her round to be told less.
  remove thermos
  noel (smile): I only wondered what sort of person. Not who. Just so that I can aim.
  mina (think): Somebody who was up before five. A dent from a bicycle.
    Tall: he had left it on top of the fuse box, thinking that was a low place.
  noel (tender): That's nice. Go on.
  mina (neutral): There had been a note, and he had steamed it off again. He'd thought that it was putting himself forward.
  mina (surprised, idea): And string. Tied in a post office... The detective had it! It was...
  noel (stand, whispering): And that's all we have time for.
  mina (stand, angry): She was one word from the end!
  music quiet
  noel (shy): I know. But when I say good night now, it might be anybody. I go down the street, and I think, it could be you.
    It could be you.
  noel (tender): I've been fond of the whole town for a year, on one pint of cocoa.
  mina (smile): ...The trail, she reported, had gone cold. Unlike the cocoa. It was a very good make.
  end

episode back_032_021
  scene studio night winter
  music quiet
  title
  enter noel (sing, tender)
  noel: It's ten past three, and we have two lines now, in case of a rush. Line two, you're on the air.
  Line Two: Oh! No. Sorry. I wanted the boiler man. This is Ward Six.
  noel (smile): I could have a look at it. What sort of noise is it making?
  Line Two: Sort of... gnnn, tock.
  noel (neutral): That's loneliness. Have you tried leaving the radio on for it?
  > There's a pause, and then a laugh. It starts like a hinge, goes up three steps, and ends in a snort.
  Line Two: Oh, don't. I've had such a night. We lost Mr. Bell at one, and I've not sat down.
  noel (tender): Sit down now. I'll watch the town. You've got nine seconds.
  gaze 2
  Line Two: ...Thanks. That was lovely. I'd better find that boiler man.
  sound switch
  noel (stand, shy): That's the ninth Tuesday running, Director.
  you: She must have a terrible boiler.
  noel (smile): I asked Silas. The infirmary's been electric since 1994.
  end

episode back_032_022
  scene stage night winter
  music show
  title
  enter noel (card 2, stand, asleep)
  > In the second act the Voice of the Harbor reads out the shipping. Tonight he yawns in the middle of "visibility."
  > From the third row comes a noise like a hinge. It goes up three steps. It snorts.
  music off
  noel (surprised, silence)
  you (whispering): Noel. "Moderate, becoming poor."
  music quiet
  noel (asleep): "And now, requests and greetings."
  > There are no requests and greetings in this play. Mr. Pike turns over two pages, and then back.
  noel: "This is for a vessel that's been out every night this winter, and always brings the others in first."
  noel: "The harbor would like to say that it has a boiler too. It goes gnnn, tock. Any time after ten.
    It needn't be a Tuesday."
  sound applause softly
  scene dressing-room night winter
  enter noel (card 2, stand, smile)
  you: You had your eyes shut the whole time. Don't you want to know what she looks like?
  noel (tender): I know what she's like. The rest is only the cover.
  sound knock
  A Voice at the Door: Excuse me. I've come about the boiler.
  end
