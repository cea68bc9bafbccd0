# Backstage with those who help out: two parts for each of their cards.

episode back_041_011
  scene stage night winter
  music quiet
  tween scene ColorTo r=0.35 g=0.33 b=0.5 time=0.1
  title
  enter wick (hold, holding candle, smile)
  tween wick MoveTo y=-35 time=0.1
  > It's two in the morning, and you've come back for your scarf. In the middle of the dark stage somebody is sitting with a light.
  wick: Fweet.
  you: Wick! Why aren't you in bed?
  wick (neutral, question)
  > Wick thinks the word over, politely. Then Wick moves up, so that there's room on the boards.
  you: I found you in Mr. Pike's payroll. 1931. "Wick, one candle a week."
  wick (proud, nod): Fweet!
  you: But that one won't last until breakfast. What do you do on the other six nights?
  wick (wink): Fwt.
  > At the edge of the stage, where one might have dropped it by accident, lies the end of a candle.
  > Monday's always has chalk on it. Tuesday's is pink, and has been on a cake.
    Wednesday's comes in a plain envelope, cut to the exact length of a night.
  you: Do they know about each other?
  wick (tender, small): Fwoo.
  > No. Each of them thinks that the other six must be dark.
  you: Friday, Saturday, and Sunday is your own. That's six. And Thursdays?
  wick (smile): Fwee-oo.
  wick (greet)
  tween wick MoveTo y=-35 time=0.1
  > Wick puts the candle down, holds up one hand where the flame would be, and looks at it, quite contented.
  end

episode back_041_012
  scene stage night winter
  music tiptoe
  tween scene ColorTo r=0.35 g=0.33 b=0.5 time=0.1
  title
  > Thursday, a quarter to two. You've taken your shoes off. You have a candle in your pocket, and nobody has seen you.
  sound crash
  juniper (off): Ow! Who put a bucket there?
  bram (off): Me. I was hiding behind it.
  pike (off): I am not here. I am looking for a draft.
  > You did tell only one person. So did each of them.
  sound switch
  tween scene ColorTo r=1 g=1 b=1 time=0.6
  enter juniper far-left (hold, holding candle, shy), wick middle (hold, holding candle, surprised, surprise), bram far-right (hold, holding candle, neutral)
  > There are fourteen candles along the edge of the stage, and behind each a face that's trying to look like scenery.
  wick (joy, shine): Fweeeet!
  music waltz
  juniper (stand, smile)
  bram (stand, smile)
  > Wick goes down the row and thanks every flame. Then Wick goes back up it and blows them out, all but one.
  you: Don't you like them?
  wick (tender): Fwee. Fwee-oo.
  > Fourteen is a party. One is so that somebody can find the way in. And somebody has to hold it.
  exit juniper bram
  you: Then give it to me. Since 1931, Wick. You must be a little tired.
  wick (stand, awe)
  music quiet
  exit wick
  show candle
  > It's warm, and weighs nothing. When you look round, there's a top hat on the boards, and somebody small asleep behind it.
  remove candle
  scene stage morning dissolve
  sound clock
  enter juniper (bright)
  juniper: Seven o'clock, good morning, everybody... Director? Have you been sitting there all night?
  you (whispering): Not so loud. It's my Thursday.
  end

episode back_071_011
  scene dressing-room day spring
  music town
  title
  enter nell (smile)
  nell: There you are, Director! Arms up. You're a Passer-by tonight. The real one has the hiccups.
  you: There's something in this pocket.
  nell (shy): That's only your past.
  show keys 260,70
  > It's two keys, a toffee paper, and a ferry ticket to Saltby. One way.
  remove keys
  you: I walk from the left to the right. I'm on for nine seconds.
  nell (bright, nod): Yes, but where from? You can't just start at the left. Nobody does.
  nell (tender): You went to Saltby once, to stay. You'd given up the room, and everything. And then you kept the keys.
  music quiet
  you: Does anybody in the audience know that?
  nell (stand, surprised): Goodness, no. It's a pocket!
  scene stage evening spring
  music show
  > You go from the left to the right. Halfway across, your hand finds the keys.
  > You don't do anything. You only slow down, for about one step.
  music quiet
  scene steps night spring
  A Woman in a Shawl: The play was very nice. But who was that in the gray coat? I do hope that they went back.
  enter nell (joy)
  nell (hop): Oh!
  end

episode back_071_012
  scene dressing-room evening spring
  music tiptoe
  title
  enter nell left (sad), felix right (costume pirate, bareheaded, stand, proud)
  felix: A waistcoat! For me? With a pocket within the pocket! My dear young lady, it's as though you'd known me.
  nell: It isn't for you. It's only that you're the size of a person. Breathe out.
  felix (surprised, sweat): I was out.
  exit felix
  > That was the ninth. She made it for somebody whom she hasn't met yet, and left a good wide seam.
  nell (shy): I thought, if I could see it on someone, I'd know him when he comes. So I let it out for Hugo.
    And I took it in for Theo.
  nell (sad): And up for Silas, and down for Otto. Now it's been everybody, and it doesn't look like anyone at all.
  you: Who hasn't tried it?
  nell (stand, neutral): Nobody. I've been through the whole street. Even Gus, and it had to be aired.
  choice
    - Then it's your turn.
      nell (surprised): Me? But I'm who it's from.
    - You haven't.
      nell (surprised): Well, no. One doesn't. I'm who it's from.
  music waltz
  nell (costume pirate, bareheaded)
  > It fits. It fits as if somebody had gone round her with a pencil. She puts her hands into the pockets, to see if they're level.
  nell (awe): Oh.
  you: I haven't heard that one before.
  nell (tender): It's lined. I'd forgotten. I put flannel in, so that he'd never have cold hands.
  nell (smile): I'd better wear it in for him. It might be a long way.
  end

episode back_074_011
  scene yard day summer
  music busy
  title
  enter gus (hip, laugh)
  gus: Twelve sailors, Director, all fresh! What'll you give me?
  you: There's only one of you, Gus.
  gus (wink): That's why they're cheap. Call it four sailors, and I'll throw in the parrot.
  you: Three.
  gus (pain): Three! They've got families! Done.
  > He does them for you, one by one, along the wall. He only changes his knees.
  gus (salute, determined): The bosun. Bad back, worse temper. The cook: can't swim, can't cook.
    The two Petes. They don't speak, on account of a hat.
  you: These are real people.
  gus (hip, proud): That's the Marigold. Forty years out of Tarrow, and never lost so much as a bucket. I grew up under their feet.
  you: That was eleven.
  music quiet
  gus (cross, neutral)
  > He goes on to the end of the wall. He folds his arms, and looks out to sea, which is a shed. He does nothing else.
  gus (cross, tender): That's the mate. He never said a word, that one. Forty years.
    The others used to ask him things, just to hear him not.
  you: Did you know him well?
  gus (smile): I should think so. He's my dad.
  end

episode back_074_012
  scene masts evening summer
  music show
  title
  > Opening night, and there are twelve caps in row C. The crew of the Marigold has come to see the crew of the Marigold.
  enter gus (salute, proud)
  gus (loud): "ALL HANDS ON DECK!"
  The Bosun: I never stood like that.
  The Cook: You're doing it now.
  sound applause softly
  > Gus gives them the bosun, the cook, and both Petes. In row C the hat is mentioned, and then, after thirty-one years, forgiven.
  gus (hip, laugh): "And who's for turning back?" says the captain. "Not I," says the bosun! "Not I," says the cook!
  > Ten of them say it, in ten voices. The last to be asked is the mate.
  music off
  gus (cross, neutral)
  > Gus folds his arms and looks out to sea. It's the best thing in the play. It lasts as long as he dares.
  gaze 2
  An Old Voice: Not I.
  gus (surprised, surprise)
  > Eleven caps turn round to the twelfth.
  music quiet
  The Cook: He can TALK!
  The Old Voice: Nobody had left me a gap before.
  gus (cry, tears)
  you (whispering): Gus. The captain's waiting.
  gus (hip, joy, loud): "THEN IT'S TWELVE! FULL AHEAD!"
  sound horn
  end

episode back_077_011
  scene workshop day autumn
  music town
  title
  enter mina left (hold, holding magnifier, determined), wilma right (hold, holding shoe, neutral)
  mina: One shoe, brown, found on the steps. The detective had been at it all night. She could say only that it was a left one.
  wilma: Shh. It's talking.
  > The cobbler holds it to her ear, and bends it a little.
  wilma (neutral): He's a baker's boy. He's late on Mondays. He's been going the long way round, past the flower stall, and walks slower there.
  mina (awe): And who is he?
  wilma (smile): I couldn't say, dear. I saw nothing.
  exit mina
  music quiet
  you: You know about all of us, don't you?
  wilma (shrug, neutral)
  tween wilma MoveTo y=40 time=0.2
  wilma: They come in for heels. I can't help what I hear.
    Your Juniper goes through at the toes. That's from looking down the hill over a counter.
  wilma (hold, holding shoe, smile): So I put in a bit extra there. She thinks that it's the leather.
  you: And mine?
  wilma (neutral): You've had those in twice. In April the left one was worn on the outside. It had been standing half turned.
  you: Turned to where?
  wilma (tender): The ferry.
  wilma (stand)
  > She gives them back to you. They shine. You look at the left one for some time.
  wilma: Straight as a ruler since June. But I never saw a thing.
  end

episode back_077_012
  scene workshop evening autumn
  music quiet
  title
  enter wilma (neutral)
  you: Whose are those, on the top shelf?
  wilma: Number 1114. Gentleman's dancing shoes, to be soled. They've been ready for nine years.
  show dancing-shoes 260,70
  > They're black, and so thin that they look drawn. There isn't any dust on them.
  wilma: He brought them in on a Wednesday. The Thursday was foggy. He's gone past every day since, on the other side.
  you: Couldn't you take them to him?
  wilma (sad): One can't bring a man his dancing shoes. He has to come for them. I do them on Fridays, so they don't give up.
  remove dancing-shoes
  sound door
  move wilma left meanwhile
  enter pike right (stand, neutral)
  wilma (surprised)
  pike: I was passing. I believe that there may be a small matter outstanding.
  wilma (smile): I wouldn't know. Have you a ticket?
  > He has. He takes it out from behind the chalk. It's nearly worn through at the fold.
  pike (shy): What do I owe you for the... storage?
  wilma (shrug, smile)
  tween wilma MoveTo y=40 time=0.2
  wilma: What shoes?
  scene stage morning autumn
  music waltz
  enter bram left (question), wilma right (stand, tender)
  bram: Mr. Pike's chalked the floor wrong. There's no play that goes like that. It's just round and round.
  > Wilma walks along the marks, with her head on one side. One, two, three. One, two, three.
  wilma: I can't see anything.
  end

episode back_080_011
  scene stage night winter
  music quiet
  effect snow already
  title
  enter corin far-left (awe)
  > It's snowing on the last act. Corin stands in the wings and watches a flake come down on his sleeve.
  corin (surprised): "Nevertheless."
  you: Sorry?
  corin (pain): It says "nevertheless." On the snow. That's my handwriting!
  call otto A Whisper from Above
  otto (off, small): Shh. You'll melt it.
  scene attic night winter
  music tiptoe
  call otto
  enter corin left (stand, angry), otto right (stand, shy)
  otto (small): I do my rounds past your door, sir. There's always such a lot in the basket. It seemed a shame to buy white.
  corin: Those are the bits that are no good! I threw them away so that nobody would ever see them!
  otto (neutral, small): They don't, sir. Not all at once. They find one in their collar, when they get home.
  music quiet
  otto (tender, small): There was a lady on the tram on Tuesday. She'd got "perhaps." She was holding it like this.
  corin (sad): ...I took out "perhaps"? From where?
  otto (small): Page nineteen.
  corin (read, neutral)
  > Corin says nothing for a while. Then he feels in his coat, finds a page, and reads it through. It isn't bad. He tears it up small.
  corin (stand, shy): This is from the new one. It's the best thing in it. It only doesn't belong anywhere.
  otto (smile, small): I'll save it for the end, sir. When they look up.
  end

episode back_080_012
  scene street-asleep night winter
  music quiet
  title
  enter otto (hold, holding lantern, smile)
  otto (small): Two o'clock, and all's well.
  you: Otto, nobody can hear you.
  otto (tender, small): I should hope not, Director. They're asleep.
  > He has said it at every door on the hill, every night for fourteen years. Nobody in the street has ever heard him.
  exit otto
  caption On Tuesday Otto has a cold
  scene street night winter
  music tiptoe
  sound clock
  enter juniper left (coat, shy), theo right (coat, bareheaded, sad)
  > At ten past two you're standing on your doorstep. You don't know why. Across the road there's a light, and then another.
  juniper: I'm not awake! I only thought I'd left something on.
  theo: I had the feeling that something hadn't come.
  dora (off): Is it a fire? Is it a wedding? Why's everybody up?
  > In five minutes the whole street is out in its slippers. They all listen. There's nothing to hear, and it's the wrong sort.
  music off
  sound door
  exit all
  enter otto (coat, hold, holding lantern, sad)
  > Number thirty opens. He has a scarf on, and three pairs of socks, and a blanket round those. He looks at them all. He lifts the lantern.
  otto (smile, silent): ...
  > There's no voice left in him, not even the whisper. His lips move. It's only three words.
  music waltz softly
  juniper (off): Oh. That's all right, then.
  scene street-asleep night dissolve
  > One by one, all the way down the hill, the windows go dark.
  end
