# Backstage with Hugo: two parts for each of his cards.

episode back_023_011
  scene kitchen night autumn
  music quiet
  title
  enter hugo (hold, holding ladle, smile)
  you: Hugo, I've been doing the accounts. We were nine tonight, and you cooked for twenty.
  hugo (nod): That's right. It's the pot, you see. It sulks if it's only half full.
  you: And yesterday, for twenty. Where does it go?
  hugo (shy): Oh, it reduces.
  sound knock softly
  > It's the yard door. Hugo fills a bowl without looking, and passes it out into the dark.
    A hand in a watchman's cuff takes it.
  hugo (neutral): That's just evaporation.
  sound knock softly
  > Two nurses. Five stokers off the late ferry. The boy from the gasworks. A man who says that he's only come about the drains, and has brought his own spoon.
  you: That's ten.
  hugo (sad): Yes. It's always ten. I keep the last one hot until midnight.
  you: Who is it for?
  hugo (tender): Whoever's been standing across the road all this time, and hasn't dared.
    Or else for whoever does the accounts. Sit down.
  end

episode back_023_012
  scene kitchen night autumn
  music tiptoe
  title
  enter corin left (read, pain), hugo right (hold, holding plate, smile)
  > Corin has been on the third act since Monday. If you offer him food, he says that he's not a goose.
  hugo (whispering): One doesn't offer. One puts it down a little behind the elbow, where he can't see it but his hand can.
  hugo (stand, bright): Well! Tarrow Rovers, eh? Four at the back, I hear.
  corin (angry): Hugo, I am trying to kill a clerk.
  hugo (smile): And that young fellow on the wing. All left foot.
  > The hand sets out by itself, finds a dumpling, and goes home with it.
  hugo (nod): Then there's the question of the offside. Is it too much? Is it not enough?
  corin (neutral): Mmf. I have never in my life cared less about anything. Why is this plate here? It's empty. Take it away.
  exit corin
  you: I didn't know you followed football.
  hugo (laugh): Oh, I've never seen any. I don't believe there is a Tarrow Rovers.
  corin (off): They've had a shocking season, Hugo. Is there any more of that gravy?
  end

episode back_023_021
  scene kitchen evening autumn
  music quiet
  title
  enter juniper left (bright), hugo right (neutral)
  show tin
  juniper: Look what was behind the flour! Little Hugo's Butter Rounds, and he's got your name, and your ears, and your... oh.
  juniper (neutral)
  hugo (sad): I was seven. It's a good likeness of what they wanted.
  juniper (shy): He looks so happy about the biscuit.
  remove tin
  music sad
  hugo (neutral): It was plaster. Real ones go dull under the lamps. They painted it with varnish, and I bit it for four years.
  hugo (sad): "Again, Hugo, but yummier." I used to think I must be a very ungrateful boy, not to taste anything.
  you: Did you never get a real one?
  hugo (tender): Once. The woman who swept the studio gave me one out of her bag. It was broken, and a bit soft.
    I cried so, they lost the afternoon.
  juniper (cry): Is that why yours always come out all different shapes?
  hugo (smile): I drop the tray a little, at the end. So that people can see they're safe.
  end

episode back_023_022
  scene kitchen night autumn
  music town
  title
  enter rafe far-left (hip, laugh), ines middle (violin, smile), hugo far-right (smile)
  > The last night of the run. Rafe has done seventeen verses about a herring, and there's a lull.
  you: Who wants to sing?
  music off
  rafe (neutral)
  > Nobody looks at Hugo. They do it so carefully that you can hear it.
  hugo (question): Would you say that again, Director?
  you: Who wants to sing?
  hugo (surprised): "Wants." Do you know, nobody ever put it like that. It was always just time.
  hugo (shy): I think I might. Only if it's all right to stop in the middle.
  ines (tender): I'll stop when you stop. I'll say it's how they play it in my village.
  music show
  rafe (awe)
  hugo (joy, bounce, note): "Oh, who's that knocking on the tin? It's Hugo! Let the fellow in!"
  > It's two octaves lower than it used to be. He does the knees. He does the little turn, and a saucepan comes off its hook.
  sound applause
  rafe (cry, bounce): Again! Again!
  hugo (tender): No, thank you. ...Oh, that's lovely. Ask me some more, I want to say it again.
  end
