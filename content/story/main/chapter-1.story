# Chapter 1. What happens in each episode stands in world/story.txt.

episode main_001_001
  scene steps morning spring
  music quiet
  effect petals already
  title
  > Lantern Street has a hundred and twelve steps. You know, because you have carried a suitcase up every one of them.
  sound paper
  show letter
  Augusta's Letter (reading): My dear <you>, the theater is yours. I have had it for forty years, and it wants a change of company.
  Augusta's Letter (reading): The keys are under the frog. Don't write; I have gone to see a camel. Your loving great-aunt, Augusta.
  remove letter
  you (thinking): That's the whole letter. I've turned it over four times.

  scene theatre morning
  music town
  effect petals already
  gaze 1.5
  > At the top stands the {Fairweather:since 1903}. The paint is tired, the lantern over the door is dark, and the doors are locked.
  prop frog as first -375,-70 meanwhile
  prop frog as second -125,-70 meanwhile
  prop frog as third 125,-70 meanwhile
  prop frog as fourth 375,-70
  you: "The" frog, she says.
  choice
    - Try the first frog.
      sound scrape
      tween first PunchPosition y=70 time=0.9
      > Under the first frog lives a woodlouse. It was there first, and it looks at you accordingly.
    - Try the biggest frog.
      sound scrape
      shake fourth
      > They are all the same size. You pick the one that looks biggest in spirit, and it doesn't budge.
    - Ask the frogs politely.
      you: Good morning. Which of you is expecting me?
      wait 0.6
      > The frogs keep their own counsel.
  call juniper A Voice
  juniper (off): It's the third frog! People always try the first one, and then the second, and then they go home.
  remove first second fourth

  sound door
  music sunny
  call juniper Girl at the Window
  enter juniper left (hold, holding tickets, laugh)
  juniper (hop): Good morning and welcome to the Fairweather! Stalls or gallery? There's no play, but you can sit wherever you like.
  you: You sell tickets? For no play?
  juniper (proud): Every day from seven, for two years. I haven't sold one yet, so they're all still in very good condition.
  juniper (point, bright): Go on, lift him! He's called Gerald and he doesn't mind.
  sound scrape
  move third 300,20
  sound keys
  show keys 60,70
  > A ring of iron keys, as heavy as a cat. On the label, in green ink: "Took you long enough."
  remove all
  move juniper middle
  juniper (stand, surprised, surprise): Wait. Nobody knows about the frog unless Miss Augusta told them, and you have a suitcase, and you have her chin!
  you: I'm <you>. She's my great-aunt. It seems that I own a theater.
  speedlines on
  juniper (cheeks, awe, bounce, loud): You're the new Director!
  speedlines off
  you: I've never directed anything. I only came to look at it.
  call juniper
  juniper (greet, laugh, note): That's how it starts! I'm Juniper, Juniper Hale, and I do the tickets and the steps and the shutters and the hoping.
  music quiet
  juniper (stand, tender): She said somebody would come up the hill one spring, out of breath and cross about the frogs.
  juniper (shy): So I opened the window every morning, just in case. It would have been awful if you'd come and we were shut.
  choice
    - Then I'd like a ticket, please.
      juniper (surprised): You... really? A real one?
      juniper (joy, shine): No, I can't, you own the chairs! But thank you for asking. Nobody's ever asked.
    - I'm not promising anything.
      juniper (smile, nod): You needn't. Just come in and look. The house does the rest by itself, you'll see.
  sound keys
  > The largest key turns as if it had been waiting, too. The doors breathe out dust, old velvet and, faintly, oranges.
  music waltz
  effect sparkles meanwhile
  juniper (wide, bright): Mind the step, Director. And welcome to the Fairweather!
  continued
