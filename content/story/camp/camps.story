episode camp_002
  scene lighthouse night autumn
  music quiet
  title
  enter ottilie middle (read, determined)
  ottilie (reading): "Eleven forty. Trimmed the wick two millimeters short. Five past twelve. Yawned. Ten past twelve. Blotted the entry about yawning."
  you: You've filled three pages, and the watch isn't half over.
  ottilie (neutral): It's a logbook, Director. If one doesn't write down what went wrong, how is the next person to know whom to blame?
  sound wind
  sound paper
  > A draft comes up the stairs and turns back a handful of pages. Ottilie reaches to put them right, and stops.
  sound off
  music off
  ottilie (surprised, question): That's odd. This keeper wrote only two words. And the next night the same. He must have been very lazy.
  monologue center line 3
    March 3. Light shown.
    March 4. Gale. Light shown.
    March 5. Roof gone. Light shown.
    March 6. Light shown.
  music sad
  ottilie (stand, sad): Ninety years. They must have dropped things. They must have trimmed it short, and fallen asleep, and cried on the stairs.
  you: I expect so. What did the ships see?
  ottilie (shy, silence)
  scene lighthouse morning dissolve 2
  music waltz
  > At dawn she rules a line under her three pages, dips the pen, and is finished sooner than she has ever finished anything.
  ottilie (read, tender, reading): "Light shown."
  ottilie (laugh, note): It's a little crooked. I shan't mention it.
  end

episode camp_002s
  scene lighthouse night autumn
  music quiet
  title
  enter ottilie middle (smile)
  you: The night watch is yours, Ottilie. So is the logbook.
  ottilie (read, determined, nod): Thank you. I've brought a ruler. There's a column for the weather and one for ships, but they've forgotten the one for mistakes.
  you: Perhaps they didn't need one.
  ottilie (proud): Everybody needs one. I've made mine rather wide.
  music tiptoe
  sound steps wait
  ottilie (surprised, surprise): Was that on the stairs? Nobody is down for the stairs until six.
  sound wind
  sound paper
  > Something cold comes up from below, and lifts the corner of the page.
  continued
