# Backstage with Bram: two parts for each of his cards.

episode back_005_011
  scene house day spring
  music quiet
  effect dust already
  title
  enter bram (hold, holding chair, neutral)
  bram: Two hundred and ten. Done.
  you: There are two hundred and eleven.
  bram: G 7. It wobbles. I've had it apart three times.
  bram (question): All four legs are the same. The floor's flat. So I looked at the front left foot.
    It's worn round, like a spoon.
  bram (stand)
  tween bram MoveTo y=-70 time=0.5
  > He sets it down and sits. It tips forward by half an inch, toward the stage, and clicks.
  sound knock softly
  bram (smile): Somebody leaned. Every time it got exciting. For about thirty years.
  you: You could put a wedge under it.
  bram (nod): I made one.
  bram (shy): Then I was on the stage, on Tuesday, in the quiet bit. And I heard it go.
  sound knock softly
  bram (tender): It's not broken. It's how we know.
  end

episode back_005_012
  scene workshop evening spring
  music quiet
  title
  enter bram left (hold, holding shoe, neutral), pike right (cross, angry)
  pike: That's a shoe, young person. You are driving a nail with a shoe. What became of the hammer that I gave you?
  bram (shy): It's at home. It's got a box.
  pike (anger): It is a tool! It is not a christening mug!
  bram (sad): It'd get marks.
  pike (stand, neutral): Fetch it.
  fade out
  fade in
  bram (hold, holding hammer)
  pike: That dent is the balcony, 1981. That's the pirate ship. That is my thumb. What's there now, of yours?
  bram (neutral): Nothing.
  pike (cross): Then it is still my hammer, and I don't lend.
  sound knock
  bram (surprised): I've chipped it. ...Mr. Pike? What's your best one like?
  pike (shy): There isn't one. I didn't want you getting above yourself.
  end

episode back_005_021
  scene dressing-room evening spring
  music rush
  title
  enter bram far-left (neutral)
  chat right
    juniper (18:20): Dont panic but I opened my mouth and nothing came out!!! I am typing this very loudly
    maribel (18:21): I've looked. Her throat is the color of a geranium.
    felix (18:22): I shall play the Prince! I need only the words, and the order!
    theo (18:23): There are ninety people on the steps. I've said good evening to them twice.
    you (18:24): It's two hundred lines. Does anybody know the part?
    read by 5
    meanwhile bram (shy, sweat)
    juniper (18:26): Everybody is looking at their phone and I am looking at Bram
  music quiet
  you: You've typed something four times.
  bram (sad): I learned them in case. In case is nice. It's like having a lifeboat. You don't want to be in it.
  you: You can say no. I'll give them their money back.
  bram (neutral): I fixed all those chairs. They'd only have been sat in for ten minutes.
  bram (determined): The crown's too big. I'll need some felt.
  end

episode back_005_022
  scene stage night spring
  music show
  title
  enter bram (card 2, stand, determined)
  effect spotlight
  > For two acts he has been Juniper, exactly: her breath, her hop, the place where she always bumps the throne.
  bram (bright, hop): "And I shall be the best king ever, and there'll be buns!"
  sound rattle
  music off
  bram (bareheaded, wearing dropped-crown, surprised)
  > The felt gives way. The crown drops over his ears and lands on his shoulders. That has never happened to Juniper.
  bram (card 2, bareheaded, hold, holding crown, neutral, silence)
  > He takes it off. He turns it over, finds the seam, and bends it one size smaller, quite slowly, before ninety people.
  music quiet
  bram (card 2, stand, tender): "There. It doesn't have to be big. It just has to stay on."
  sound applause
  scene dressing-room night spring
  enter bram left (everyday, wearing crown, stand, shy), juniper right (read, cry)
  juniper (silent, reading): THAT IS THE LINE NOW. I AM KEEPING IT. CAN I HAVE THE CROWN BACK.
  bram (smile): It won't fit you. Sorry. It's mine.
  end
