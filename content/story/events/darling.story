# The Darling of Tarrow. What happens in each episode stands in world/events/darling.txt.

episode event_401_001
  scene rehearsal morning summer
  music town
  title
  show coupon
  > WHO IS THE DARLING OF TARROW? The Courier has printed the whole troupe, eighteen names with a box beside each.
    One coupon, one vote.
  remove coupon
  enter elspeth far-left (cross, proud), corin half-left (cross, angry), felix half-right (proud), juniper far-right (determined)
  elspeth: It's a cattle show. I've won it four times, and it's a cattle show.
  corin: To rank artists is the death of art. Also they have put me under the fold.
  felix (hip): I scorn it! I shall scorn it daily, from a prominent place!
  juniper (sad): It's only that if somebody's first, then somebody's eighteenth.
    And they'd have to come in next morning, and hang up their coat.
  corin (neutral)
  elspeth + felix (neutral, silence)
  you: Then let's agree. Nobody votes, nobody asks for votes, and nobody reads the result.
  elspeth + corin + felix + juniper (smile, nod): It doesn't matter at all.
  > It's carried by eighteen nods. You've seldom been so proud of them.
  exit all

  scene street day
  music tiptoe
  caption Noon
  > You need to cut a piece of string. The scissors aren't in the office, or in the wardrobe.
    The ironmonger has sold out, and looks at you oddly.
  enter ines (violin, laugh)
  ines (note): Director! Are you not caring, too? I've been not caring since nine, it's wonderful for the skin.
  you: You really don't?
  ines (stand, proud): I? I've been the darling of four cities. In Valmora they unharnessed the horses and pulled my tram.
    One gets tired of it.
  ines (wink): But come and see something. I like to know when other people are lying, it's professional interest.

  scene kitchen day
  enter ines left (smile)
  show cut-newspaper 200,70
  ines: Here's the Courier from the kitchen. Hold it up to the window.
  > You can see the window through it. There's a neat oblong hole in page five.
  ines (laugh): And the one from the dressing room. And the one that was round the fish. Hugo's lining the cake tins with lace!
  remove cut-newspaper
  enter desmond right (read, shy)
  desmond: Good afternoon. I was just looking for somewhere to put these twelve newspapers. They were left on the bus. By a man.
  ines (question): What's that on your thumb, Desmond?
  desmond (sweat): That's a bruise. I shut it in the... It's a blue-black bruise. Washable. Sorry. I think that's my stop.
  exit desmond
  sound thud
  > He has backed into the laundry basket, which says "Mm," and sits up.
  enter noel right (wearing scissors, asleep)
  ines (smile)
  noel (sleep): ...and that was the news. Oh. Hello. I wasn't up all morning. I've been here the whole time, being unconscious.
  you: Noel, you have a pair of scissors in your hair.
  noel (surprised): Have I? They must have blown in.
  noel (everyday)
  > He takes them out. His thumb is blue to the knuckle.
  noel (shy): Well. Good night.
  exit noel
  move ines middle
  music quiet
  ines (surprised): Those two! Felix, yes. Elspeth, naturally, by the sack.
    But Desmond lets people go ahead of him at his own bus!
  choice
    - Everybody likes to be liked.
      ines (neutral): Do they? Yes. I suppose it's quite common.
    - I'm a little disappointed in them.
      ines (neutral): Don't be. It's a horrid thing, a box beside your name. It looks so empty, like a little room.
  ines (sad): They'll get hundreds, anyway. Everybody's been on the bus. Everybody's been awake at night.
    They've got people who knew them at school.
  you: And you have Valmora.
  ines (bright): Yes! Yes, I have that. It's a pity that they don't take the Courier.
  ines (determined): The last post goes at midnight. Bring a dark coat, Director. I want to see their faces.
  continued

episode event_401_002
  scene street night summer
  prop letter-box -190,-110 behind
  music tiptoe
  title
  sound clock softly
  > Five to midnight, behind the letter box. From the left comes a large man on tiptoe.
    From the right comes a thin one, in slippers.
  enter desmond far-left (shy), noel far-right (shy)
  desmond + noel (surprised, surprise): Oh. After you.
  enter ines middle (point, determined)
  speedlines on
  ines (loud): Stand, in the name of the Valmoran secret police!
  speedlines off
  sound paper
  effect confetti once meanwhile
  ines (stand)
  desmond + noel (cheeks, surprised)
  > Both of them put up their hands. It snows coupons.
  desmond + noel (stand, neutral)
  ines (stand, angry): For shame! The two nicest men in Tarrow!
    "It doesn't matter at all," and all the time it's Desmond Fry, Desmond Fry, Desmond...
  ines (read, surprised, question): ...This says Hugo.
  desmond (sad): He stands behind the scenery so much. I was afraid that people mightn't know that he's in it.
    Those are for Bram. And some for the Judge, he's outlived his public.
  you: And yours, Noel?
  ines (neutral)
  noel (tender): Ottilie, mostly. She'd take it as a mark. And Desmond.
  desmond (surprised): Me? But I've done nine for you. I thought, all his listeners are asleep in the daytime.
  noel (smile): That's nice. That's like the thermos.
  sound steps
  remove letter-box
  move desmond half-left meanwhile
  move noel half-right
  prop letter-box 0,-200
  > Somebody's coming. All four of you get behind the letter box, which isn't made for it.
  music waltz
  monologue
    Elspeth, in a veil, with forty for Juniper, "who would pretend not to mind."
    Juniper, with a shoebox, for Elspeth, "because she's used to it, so it would be worse."
    Rafe, for Marina. Marina, for Rafe. They pass without a word, each looking at the moon.
    Corin, for Felix, in a disguised hand, with the grammar corrected.
    Felix, for Corin. They come out of his sleeve, and for once go where he wants.
    Kit, with seventeen, one each, in order.
  remove letter-box
  move desmond far-left meanwhile
  move noel far-right
  prop letter-box -190,-110 behind
  desmond (neutral)
  you (thinking): I have a few in my own coat. I'd been wondering how to get to the slot.
  music quiet
  ines (stand, laugh): So that's the game! Everybody picks the one who they're afraid will get nothing! Oh, how silly.
    Oh, what a silly, silly troupe.
  ines (smile): And I heard all the names go by, and that's everybody looked after. That's seventeen. Well! Good night!
  you: Ines. What's in the violin case?
  ines (stand, sad): A violin.
  noel (neutral): It rustles.
  sound paper
  ines (read)
  > She opens it. They're cut out very neatly, and each has a different handwriting. There are thirty-one.
    They all say Ines Montero.
  music sad
  desmond + noel (sad)
  ines (cry): So there's one cheat after all. Isn't it lucky that we sat up?
  ines (sad): I was never the darling of anywhere. I've never been to Valmora.
    I tell everybody something different, so there's nobody for them to like. There's only a lot of nice girls from abroad.
  ines (sad): I thought, it'll be read out. "Montero, none." And they'll all be so kind. I didn't want to win.
    I thought thirty-one was a number that nobody would look at.
  choice
    - Post them, if you like. We won't tell.
      ines (sad): No. It's funny. Now that you know, they wouldn't be any use.
    - You didn't hear all the names.
      ines (sad): I have a very good ear, Director. It's the one thing that's true.
  desmond (neutral): You wouldn't have heard yours, miss. We could all see your violin case sticking out.
    Nobody likes to say it in front of the person.
  noel (tender): Why do you think Elspeth went round the block twice?
  ines (surprised): That's a lie.
  desmond (smile): It might be. You'd be the best judge.
  ines (shy, tears): ...I can't tell. How horrible. Is this what it's like for all of you?
  tween ines MoveTo y=-70 time=0.5 meanwhile
  > She looks at the thirty-one. Then she borrows your pen, sits down on the curb, and begins crossing out.
  ines (determined): Who hasn't got many? Solveig. Nobody worries about Solveig, because she's so calm. Hold the torch.
    I can do her in Valmoran.
  sound clock
  continued

episode event_401_003
  scene theatre day summer
  music town
  title
  enter felix far-left (pose watch), ines half-left (pose watch), solveig half-right (pose watch)
  > Nobody is going to listen to the result. It's pure chance that all eighteen are out on the front steps,
    cleaning the same window.
  enter marchbanks far-right (read, neutral)
  marchbanks: I've been a critic for thirty years, and my editor has sent me to read out a raffle.
    I shall do it without expression.
  sound drumroll
  marchbanks (reading): "Arundel, two hundred and twelve. Ashdown, two hundred and eleven. Bellamy, two hundred and thirteen.
    Brandt..." Much of this is in Valmoran.
  marchbanks (question): "Two hundred and twelve." It goes on like that. All eighteen are within three votes.
    Our statistician has had to lie down.
  marchbanks (cross, neutral): He says that it could only happen if a number of people had been watching day and
    night, and topping up whoever was lowest.
  > Eighteen people look hard at the window. It has never been so clean.
  ines (stand, pain, small): Excuse me. You said all eighteen. Was there a Montero?
  marchbanks: Two hundred and twelve.
  ines (surprised): But I didn't post any!
  marchbanks (neutral): I'm glad to hear it. It's the first unprompted denial that I've had today.
  you: Then who has won? The two hundred and thirteens?
  ines (neutral)
  marchbanks (read, smile): By no means. Those are merely the coupons with a cross in a box.
    The general public ignored the boxes, and wrote in the margin.
  sound drumroll wait
  marchbanks (reading): "The little one with the hat." "The one who found my glove."
    "Who sat with Grandad when he came over faint." Four thousand and six.
  exit felix ines solveig
  move marchbanks right
  sound fanfare
  effect confetti
  music show
  enter wick left (stand, surprised)
  marchbanks (cross, proud): The Darling of Tarrow is the usher.
  wick (question): Fwee?
  sound applause
  still theatre day with wick greet surprised, juniper cheer joy, elspeth cross smile, rafe hip laugh, ines laugh
  > Wick looks behind Wick. Then Wick is handed a silver cup, and looks into it, and goes and puts it under the
    drip in the cloakroom.
  still off
  wick (greet, joy, hop): Fweet!
  elspeth (off): Beaten by a child with one syllable. It's the first sound verdict that this town has ever reached.
  effect confetti off
  exit all

  scene box-office evening
  music quiet
  > The Courier has sent the coupons up in eighteen bags. Everybody has agreed not to read them, and has gone off to do so.
  enter ines left (read, neutral), noel right (smile)
  ines: That's Desmond's writing. That's Elspeth, left-handed. That's you, Director, you can't disguise your g's.
    It's all just family being kind.
  choice
    - Is that so bad?
      ines (tender): No. It's a great many more than Valmora.
    - I meant every g.
      ines (tender): I know. You pressed so hard that it's come through on the tide tables.
  sound paper
  ines (question): But this one I don't know. It's pencil. It's somebody old.
    They haven't even made a cross, they didn't know my name.
  show coupon
  The Coupon (reading): The girl with the violin, from here.
  remove coupon
  music off
  ines (stand, surprised): "From here."
  ines (sad): But I've told everybody. I've told them Port Amaro, and a train. I do an accent. Who'd think I was from here?
  noel (tender): Somebody who hears you every day, at the bend of the street, I should think.
    It's not a thing that they've found out. It's only where you are.
  music waltz
  ines (cry): ...It's a very dull place to be from.
  you: We can put it back in the bag.
  ines (shy): No. It's the wrong size, it would get lost. It had better go in with the rosin.
  > She tucks it into the lid of the case, where she'll see it whenever she takes out the violin.
  noel (question): Where are you from, by the way? I always forget.
  ines (violin, wink): Ask me on a Thursday.

  scene steps evening
  enter ines (violin, smile)
  > It's Wednesday. She plays all the way down the hill.
  end
