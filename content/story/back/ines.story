# Backstage with Ines: two parts for each of her cards.

episode back_024_011
  scene street evening autumn
  music waltz
  title
  enter ines left (violin, smile), theo right (hold, holding letter, shy)
  theo: I'm sorry, Miss Montero. The tax office has sent your form back. It's about "Place of birth."
  ines (stand, surprised): But I filled it in! I filled it in more than anybody!
  theo (read, neutral): "A train. A lighthouse in the desert. Peru. A town that was moved in the night, and I was left."
  ines (proud): All lovely places.
  theo (sweat): They'd like you to choose.
  ines (laugh): How could I? The others would hear of it! Look, you tell a man "Peru," and he stands up straighter.
    He's met somebody from Peru!
  ines (tender): Tell him the real one, and he says, "Oh, yes." And that's all he gets, poor thing, and he's come all this way.
  sound steps
  exit ines
  > She's off with her violin. Without looking, she steps over the loose stair, and keeps well clear of an empty gateway.
  you: What's wrong with that gate?
  theo (neutral): There used to be a goose. It died twelve years ago.
  theo (stand, smile): I'll tell them Peru.
  end

episode back_024_012
  scene stage night autumn
  music quiet
  title
  enter ines left (violin, neutral), bram right (neutral)
  ines (sad): Something's wrong. It's sharp. It has hummed in D for a hundred years, and since Tuesday it's nearly E flat.
  you: The house?
  ines (stand, angry): I know I said the thing about the square eggs, but this one is TRUE! That's what is so inconvenient!
  bram (question): Tuesday. I put a new pane in, up in the flies. It had a corner off.
  ines (surprised): The little one, behind the sandbags? Shaped like a slice of cake?
  bram (neutral): It's a bottle, then. The house. The wind goes over the hole.
  exit bram
  sound crash softly
  wait 1
  sound wind softly
  ines (violin, awe)
  > It comes up through the soles of your feet, and settles. Ines draws her open string across it, and you can't tell
    which is which.
  ines (joy): There you are, old thing.
  you: How did you know the shape? You can't see it from anywhere but the catwalk.
  ines (wink): A little girl did it with a conker, I'm told. In Peru.
  end

episode back_024_021
  scene house night autumn
  music quiet
  title
  enter ines left (violin, smile), pike right (cross, neutral)
  pike: The pit has eight music stands, Miss Montero. You use seven of them. You use the fire bucket.
  ines (laugh): The first one has a bad aura! It was cursed by an oboe!
  pike: I am having them sanded on Friday. They are all over scratches. Names, and such.
  music off
  ines (stand, surprised): Sanded.
  pike (neutral): Smooth as an egg. It will be nothing to you, being from abroad.
  music sad
  ines (sad): No. Nothing. Only... the M would be hard to get out. She went over it twice, with a hatpin, in the long rests.
  ines (shy): I should imagine.
  pike (stand, tender): There used to be a child asleep under that stand. In the violin case, until she outgrew it.
    We stepped over her for six years.
  ines (cry): What became of her?
  pike (cross): I could not say. I don't listen to gossip. It is a pity, but I find that we are out of sandpaper.
  end

episode back_024_022
  scene house evening autumn
  music quiet
  title
  enter ines (neutral)
  tween ines MoveTo y=-70 time=0.1
  > Ines is sitting in the pit, at the first stand. She has been waiting for you, which she has never done for anybody.
  ines: What day is it?
  you: Thursday.
  ines (sad): Bother. I did promise.
  music off
  ines (neutral): I was born at number eight. Over the cobbler's. My grandmother played here.
    The house shut, and she died, and we moved two streets.
  ines (shy): That's all. You see? Twenty-four words. It has no tigers. And she's dead at the end, every time I tell it.
  you: And in the others?
  ines (tender): In Peru she keeps llamas. On the train she's just gone along to the dining car.
  music waltz
  ines (violin, tender)
  > It's the tune she played while the audience found its seats. Outside, a man on a ladder starts to whistle.
    Then the baker.
  ines (surprised): They all know it. They don't even know that they know.
  you: It sounds as if she's at number eight, and nine, and ten.
  ines (joy): Oh, that's good. That's better than llamas. And I didn't even have to make it up!
  end
