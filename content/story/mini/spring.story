episode StoryMini001_001_001
  scene rehearsal day spring
  music busy
  title
  enter juniper left (read, bright), maribel right
  juniper: "Oh, Father, how could you, she says, crossing to the window and bursting into tears!"
  you: Only the part before "she says," Juniper.
  juniper (surprised, question): But somebody went to all the trouble of writing the rest, and nobody ever gets to hear it.
  maribel: I liked it. I knew where she was going.
  you: The audience will see where she's going. That's what your legs are for.
  juniper (determined, nod): Legs. Right. From the top! "Oh, Father, how could you!"
  move juniper middle
  juniper (shy, small): ...window.
  maribel (smile): You forgot to burst.
  juniper (laugh, hop): I'm saving it for when I can do it without announcing it!
  end plain
