# Windfall Week. What happens in each episode stands in world/events/windfall.txt.

episode event_201_001
  scene garden day autumn
  prop wall-apple -300,55 behind meanwhile
  prop wall-apple as best -345,55 behind meanwhile
  music town
  effect orchard already
  title
  > Behind the bookshop there's a strip of grass, a wall, and an apple tree much too large for both.
    Corin has asked you over to hear a new speech.
  enter corin (read, neutral)
  corin: It's the King, on the vanity of human wishes. "What is a man, that he should lift his head..."
  prop apple 0,170 meanwhile
  tween apple MoveFrom y=460 time=0.35 easeInQuad
  sound thud
  shake corin meanwhile
  tween apple MoveTo path=[0,170,0][120,230,0][260,-220,0] time=0.6 linear
  remove apple
  corin (pain): ...That's the first. It has begun. Seven days of this, every year.
  you: You could stand somewhere else.
  corin (cross, neutral): You think so, do you? Observe.
  move corin far-left 0.8
  corin (proud): I am now four yards from the trunk. There's no branch above me. There's nothing above me but the indifferent sky.
  sound whoosh
  prop apple as second -390,170 meanwhile
  tween second MoveFrom x=300 y=420 time=0.4 linear
  sound boing
  shake corin hard meanwhile
  remove second
  corin (angry, anger): Off the gutter! It played it off the gutter! It aims, Director!
  enter mina far-right (think, neutral)
  > Mina has been watching from the gate. She tells her own life aloud, as if it were one of her detective novels.
  mina: She had been keeping a tally since the first apple of last year. Corin, sixty-one. The rest of the world, nil.
    It was hard not to suspect a motive.
  corin (determined): Well, it's had its run. I've rung a man. He has a saw, and he's coming on Saturday at ten.
  music off
  sound crash
  > Something has been dropped at the garden gate. It sounds like nine saucepans, and is.
  enter hugo middle (stand, surprised)
  hugo: Saturday? Corin, you don't mean the tree. That's a Tarrow Pippin.
    There are only three left, and the other two are sulking.
  music quiet
  hugo (sad): I'd made a plan. Pies Monday, sauce Tuesday. Wednesday's the bruised ones, because they've been through something.
    I'd got as far as chutney.
  corin (neutral): You may have every apple. Take them as the estate of the deceased.
  hugo (hold, holding ladle, neutral): You've never eaten one, have you? In all the time I've known you.
    You pick them out of the crumble.
  corin (shy): I don't care for fruit with a personality.
  choice
    - It's a fine old tree. Why now?
      corin (sad): It's ten years. That is, it's a round number of nothing in particular. One likes to clear things out.
    - You could just wear a hat for a week.
      corin (angry): I had a hat. It waited until I took it off for a funeral.
  corin (stand, sad): It keeps on, that's what I can't stand. Every year, enough for a family.
    Who does it think is still living here?
  # He stands before it, and so nobody sees it go.
  remove best
  prop wall-fare -345,52 behind meanwhile
  corin (cross, angry): Saturday at ten. I'm going indoors, where things fall on me that I've read.
  exit corin
  sound thud softly
  corin (off, small): Sixty-two.
  hugo (sad): When somebody's cross with their dinner, it's never the dinner.
  you: We have five days. Pick up what you can, Hugo.
  music tiptoe
  mina (question): The detective wasn't listening.
    She was looking at the top of the wall, where the two best apples of the morning had been put to ripen.
  mina (surprised, surprise): There was one. And somebody had left the fare for the other.
  continued

episode event_201_002
  scene kitchen evening autumn
  music tiptoe
  title
  > Wednesday. There are pies on the stairs, pies in the piano, and a pie in the prompt box.
    Mina has cleared a corner of the table.
  enter mina left (think, determined), hugo right (hold, holding ladle, smile)
  show bus-ticket
  mina: Three mornings, three apples. Always the best one. And in its place a bus ticket, under a pebble. Child's single, punched.
  remove bus-ticket
  hugo: I don't begrudge it. I'd only like to know if they have a nice cheese to go with it.
  mina (proud): A thief who pays. A child who can reach a six-foot wall.
    There was only one thing for it, and it involved a blanket.

  scene garden night
  prop wall-apple -300,55 behind
  tween wall-apple ColorTo r=0.55 g=0.5 b=0.65 time=0.1
  music quiet softly
  > That's how you come to be lying under a tartan rug at three in the morning, disguised as a heap.
    The heap has one more elbow than it should.
  enter mina left (stand, angry), ines right (laugh)
  tween mina MoveTo y=-75 time=0.1 meanwhile
  tween ines MoveTo y=-90 time=0.1
  mina (whispering): Nobody invited the violinist.
  ines (whispering): I go wherever there's a blanket. And I may as well save you the cold, because it was me.
  mina (surprised, surprise): What?
  ines (sad): I have a horse. He's retired from the circus, and lives on the fourth floor.
    He'll only eat what's stolen, it's his pride.
  mina (neutral): And the tickets?
  ines (wink): Ah. No, you're right, it wasn't that. The truth is that I walk in my sleep, and dream that I'm a conductress.
  mina (neutral): You're five foot five. The wall's six feet.
  ines (determined): Very well, you've broken me. It's for my grandmother's grave, in the mountains.
    I send one every day, by eagle.
  you: Ines, why do you want it to be you?
  ines (surprised)
  music sad
  ines (shy): ...Because it's somebody, isn't it? Somebody gets up in the dark, and picks out the best one, and
    can't bring themselves to just take it.
  ines (sad): That's a person with a reason. And she's going to jump out at them with a torch.
    I thought, if she had a confession already, she might go home.
  mina (sad): I wasn't going to jump.
  ines (neutral): You've brought a whistle.
  mina (shy, sweat): It's Marina's. It came with the blanket.
  mina (neutral): I don't want to catch anybody. But on Saturday that tree comes down, and there's one
    person in Tarrow who'll come on Sunday, and find a stump.
  mina (sad): Nobody can warn them, because nobody knows who they are. That's what finding out is for. It isn't only nosiness.
    It's about a third nosiness.
  ines (tender): Oh. That's much better than my eagle.
  choice
    - We'll look, and we won't blow the whistle.
      ines (smile): And if it's a sad reason, I did it. I'll hold the horse in reserve.
    - I liked the horse best.
      ines (smile): So did I. I'll miss him. He was going to be called Gustave.
  music off
  fade out 1
  # The sun isn't up yet, and the sky is that of an evening.
  scene garden evening
  prop wall-apple -300,55 behind meanwhile
  enter mina left (stand, asleep), ines right (stand, asleep)
  tween mina MoveTo x=-150 y=-110 time=0.1
  tween mina RotateTo z=-12 time=0.1
  tween ines MoveTo x=150 y=-130 time=0.1
  tween ines RotateTo z=12 time=0.1
  fade in 1.5
  > Ten past five. Both detectives are asleep on your arm. At the end of the lane something large draws up, and
    sighs, and opens its doors.
  sound steps
  prop wall-hand -333,107 behind
  > A hand comes over the wall. It hovers, and chooses.
  remove wall-hand wall-apple
  prop wall-fare -300,52 behind
  > It puts down a ticket, and the pebble on top. On the way back it bumps a flowerpot.
  A Low Voice: Sorry.
  music tiptoe
  tween mina RotateTo z=0 time=0.3 meanwhile
  tween mina MoveTo y=0 time=0.3
  mina (surprised, surprise): ...He apologized to the pot.
  tween ines RotateTo z=0 time=0.3 meanwhile
  tween ines MoveTo y=0 time=0.3
  ines (surprised): But that's not a thief. That's the number seven!
  mina (determined, hop): Bring the blanket. We're catching a bus.
  continued

episode event_201_003
  scene bus morning autumn
  music quiet
  prop seat-apple -64,-122 behind
  title
  > You're the only passengers. The apple is riding on the front seat, on a folded handkerchief.
  enter desmond right (shy), mina left (think, neutral)
  desmond: I did mean to ask. But he'd have said no, and then it would have been stealing. I always get it a ticket.
    It goes as a child.
  mina: Goes where?
  desmond (neutral): To the last stop. There's a man out there who mends the sea wall. He never gets on.
    But every year, when the apples fall, he's standing at the shelter.
  desmond (sad): And he says, "Is that old tree still there, behind Ashdown's?" And I say that it is.
    And he says, "Hm," and goes away.
  desmond (tender): Well, after a few years that didn't seem much of a service. So I brought him one, to show.
    He ate it with his back to me.
  you: What's he like?
  desmond (smile): Tall. Sighs a lot. He told me once that the view was overwritten.
  mina (stand, surprised, idea): ...The detective needed to look at a tree.

  scene garden day
  effect orchard already
  music tiptoe
  enter mina middle (hold, holding magnifier, determined)
  tween mina MoveTo y=-95 time=0.1
  > She goes round the trunk on her knees. It's green with moss from the roots to the fork, and on the side toward
    the wall she stops.
  mina: Here. Two cuts, one above the other. That's a C. And three fingers higher, that's an E.
  you: Somebody measured two boys.
  mina (sad): "If a man named Edmund ever buys a ticket." He says it to Juniper before every play.
    He thinks that he says it casually.
  move mina left 0.4
  enter corin right (cross, neutral)
  corin: If you've lost a contact lens, it'll be under four hundredweight of fruit.
  mina (stand, neutral): Who's E?
  music off
  corin (surprised)
  corin (neutral): Where? Oh, those. I've never noticed them. Some previous tenant. Woodpeckers, possibly.
  mina: It's the north side. There's an inch of moss on everything, even on the snail.
  mina (tender): There's none in the letters. Somebody does them with a toothbrush. It's behind the water butt; it's blue.
  music sad
  corin (sad): I keep a tidy garden.
  choice
    - It isn't midnight. You needn't be honest.
      corin (stand, sad): Thank you. Then I'll tell you a pack of lies, and you can turn them round yourselves.
    - He was taller than you.
      corin (stand, sad): He stood on a root. I've been over the ground many times, and he definitely stood on a root.
  memory on
  mina (sad)
  corin: He used to sit up there and drop them on me. While I was reading.
    He said that it was the only way to find out if I was alive.
  corin (sad): Then I wrote my first play, and he was in it. All of him, with the stammer. I thought that it was a love letter.
    The audience thought that it was a scream.
  corin (sad): He was in row F. He got up very quietly, and he was on the aisle, so he didn't even have to disturb anybody.
  memory off
  corin (cross, sad): Ten years. I suppose that he's across the ocean.
    And every year that thing starts dropping them on my head, and for half a second I look up.
  corin (cry): Sixty-two times, this year and last. I can't go on looking up, Director. It's bad for the neck.
  > Mina looks at you. She doesn't open secrets; but this one has been riding about on a bus.
  you: He isn't across the ocean. He's forty minutes away, and he asks after the tree.
  corin (stand, surprised, silence)
  corin (small): Only the tree?
  mina (tender): He's your brother. How would you ask?
  prop apple 95,-250 meanwhile
  tween apple MoveFrom y=460 time=0.9 easeInQuad
  sound thud softly
  > An apple comes down. It lands in the grass, just in front of his feet, quite gently.
  continued

episode event_201_004
  scene garden morning autumn
  music tiptoe
  effect orchard already
  title
  > Saturday, ten o'clock. Corin hasn't been seen for two days, and nobody has canceled anything.
  enter hugo left (hold, holding pie, determined), ines right (violin, determined)
  The Man with the Saw: Morning. Ashdown? One apple, to come down?
  hugo: Yes, that's right, only you can't saw on an empty stomach. It's just a small slice.
    That's the plain, and this one has cloves.
  The Man with the Saw: Well, I don't mind if I do.
  caption Seven slices later
  ines (sad): ...and it was under this very tree that the Emperor said to my aunt...
  The Man with the Saw: It's no good, miss. It's been lovely, but I've a hedge at twelve. If I can get up, I'm going to start.
  hugo (stand, pain, sweat): Director, I've only got chutney left. I can't hold him with chutney.
  sound door
  exit ines
  music off
  enter corin right (cross, neutral)
  > He hasn't shaved. There's ink up to his elbow.
  corin: You're the executioner? There has been a mistake. I asked for a man with a sore. A sore throat. I'm casting a play.
    You won't do.
  hugo (sad)
  The Man with the Saw: There's a call-out charge.
  hugo (joy, shine): Would you take it in pies?
  exit hugo
  move corin middle
  music quiet
  prop ladder 260,0 behind
  corin (stand)
  move corin half-right 0.4
  tween corin MoveTo y=75 time=0.8
  > When the cart has gone, Corin fetches the ladder. He has never been up there.
    He goes past a dozen good ones, to a branch worn smooth by sitting.
  corin (surprised): One can see the top of my chair from here. One can see exactly where my head would be.
  corin (tender): It's rather a lonely place to spend one's childhood, waiting for somebody to finish a chapter.
  tween corin MoveTo y=0 time=0.5
  move corin middle 0.4
  remove ladder
  show apple 260,70
  you: That's a good one. Will you write to him?
  corin (sad): I've been writing to him since Thursday. I have forty pages, and they're all beautifully expressed. He'd be sick.
  sound paper
  corin (read, neutral): So it's just wrapping. Page thirty of the new play. It happened to be on top.
    It's a scene in which a man says that he was wrong to be so clever.
  remove apple
  move corin left
  enter desmond right (smile)
  corin (cross, shy): Mr. Fry. What does it cost to send a thing to the last stop?
  desmond: It's usually a child's single.
  corin (silence)
  corin (small): What's a return?
  desmond (tender): Twopence more. It's valid for as long as you like.
  sound coin
  choice
    - And if nothing comes back?
      corin (neutral): Then I'm down twopence, and I shall get a tragedy out of it.
    - That was brave.
      corin (angry): It's produce, Director. I'm distributing produce.

  scene bookshop evening
  music quiet
  caption Monday
  > The shop has been open all day, for the first time in memory. The customers are quite unnerved.
  sound doorbell
  enter corin left (stand, sad), desmond right (read, neutral)
  desmond: One return. Mind, it's a bit sticky.
  sound paper
  desmond (stand)
  corin (read)
  > It's page thirty. Inside is a core, eaten right down to the pips. In the margin there are three words in carpenter's pencil.
  The Margin (reading): Second act drags.
  desmond (sad): I'm sorry. I did hope that it would be something nicer.
  corin (cry): Page thirty is in the first act.
  you: Then how does he know about the...
  corin (surprised): We only tried it out once. At the wet matinee.
    There were nine people, and a man at the back with his hood up, on the aisle...
  music waltz
  corin (laugh, tears): It does drag! It drags like a dead cow! Ten years, and not one of you has had the decency to tell me!
  corin (read, determined): When's the next bus? No, not for me, don't be absurd. One can't rush these things. For the second act.
  desmond (smile): Ten past five. There are about two hundred apples left.
  corin (smile): That should see us through the rewrites.
  corin (scent, holding bitten-apple, angry)
  > He takes one from the basket on the counter, and looks at it with dislike, and bites.
  end
