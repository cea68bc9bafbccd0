# Backstage with Maribel: two parts for each of her cards.

episode back_003_011
  scene hothouse morning spring
  music quiet
  prop fern-stand 190,-98 behind meanwhile
  title
  enter maribel half-left (read, neutral)
  maribel: "Two copies, please." ...Nothing. I'll try it slower.
  you: Who are you talking to?
  maribel (stand): This is Audience. He's a lady fern. I was told to get used to one.
  you: How is he taking it?
  maribel (nod): He sits facing me, he doesn't move, and he needs a drink in the intermission. I'm told it's very realistic.
  maribel (shy): I also do the smile for him. Three times a day, from this side. I'd rather you didn't watch.
  maribel (pose turn-to, bright)
  > She turns to the pot and shows it some teeth, in order.
  you: Maribel, all his fronds are on one side.
  maribel (stand, neutral, question): Yes. They grow toward the light. But this house is all window, so I can't account for it.
  you: It's the side where you stand.
  maribel (surprised, silence)
  maribel (shy): That's one plant. It isn't significant. I'll get him a bigger pot.
  end

episode back_003_012
  scene house evening spring
  music town
  title
  enter maribel left (read, neutral), felix right (smile)
  maribel: I've begun a field notebook on people. I'd like it checked by a specimen.
  monologue maribel
    Page one. They laugh.
    It starts in one place and spreads, like mildew.
    I said "It is raining." It was. Fourteen seconds.
    I said a joke that Felix gave me. No seconds.
    They do it most when a thing is true and nobody had mentioned it.
    Afterwards they sit closer together.
  felix (sad, gloom): That joke has been in my family for three generations.
  maribel (stand): It may need repotting.
  maribel (sad): What I can't establish is whether it's at me. At school it was. It's the same noise.
  felix (tender): Ah. There I'm an authority. Watch the heads, madam. When it's at you, they look at each other.
  maribel (question): Last night they all kept looking at me. As if there might be more.
  maribel (smile): I see. I'll start page two.
  end

episode back_003_021
  scene hothouse night spring
  music tiptoe
  title
  sound keys
  enter maribel (neutral)
  maribel: Shut the door, Director. We aren't breaking in. I have the key. What I don't have is permission.
  > At the far end, on a shelf by itself, lies something like a length of old garden hose.
  maribel: The night cereus. It flowers once in ten years, for about five hours. It's the ugliest plant that I know.
  music quiet
  maribel (tender): Last time I was ten. The old gardener let me stay up. I'd asked everybody in my class, and made sandwiches.
  you: How many came?
  maribel (neutral): It was a good thing, really. There was more room.
  maribel (shy): He gave me the key when he retired. He said, "Next time, bring one. One's plenty."
  show flower-bud 260,70
  > On the side of the hose is a bud, as long as a finger.
  maribel: It'll be Thursday. I've made a list of candidates, and crossed out everybody who would say "wow."
  maribel (smile): It's a short list. It's standing here in its pajamas.
  end

episode back_003_022
  scene hothouse night spring
  music quiet
  title
  enter maribel (neutral)
  > Thursday, ten to midnight. There are two upturned pots to sit on, and a plate under a cloth.
  maribel (whispering): It has started. You may breathe, but not at it.
  music off
  scene greenhouse night dissolve
  effect sparkles
  gaze 2
  > It opens as slowly as the hand of a clock. It's pale, and there's far more of it than can have been in that bud,
    and the whole house smells of vanilla.
  maribel (awe)
  choice
    - Say nothing.
      > You say nothing. She says it back.
    - Say nothing, and pass the sandwiches.
      > They're egg and cress. There are enough for a class of thirty.
  gaze 2
  effect sparkles off
  scene hothouse morning dissolve
  music waltz
  > By five it hangs from the stem like a wet glove.
  maribel (tender): That was the best conversation I've ever had.
  maribel (read, smile): I'm putting you down for the next one. It's a Tuesday. Don't make other plans.
  end
