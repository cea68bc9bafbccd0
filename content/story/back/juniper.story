episode back_001_011
  scene box-office morning spring
  music quiet
  title
  sound clock
  > The harbor clock strikes seven. On the seventh stroke, the shutter of the ticket window goes up.
  enter juniper middle (hold, holding tickets, bright)
  juniper: Good morning, everybody, no pushing, there's room for all!
  you: Juniper, there's nobody there.
  juniper (smile, nod): Not yet. But you can't start saying it only when they come, or you'd be out of practice and say it to the wrong end of the queue.
  you: Two years of that. Wasn't it lonely?
  juniper (stand, tender): Oh, I had regulars. There was a man who asked the way to the ferry, and a dog on Tuesdays, and the rain came quite often.
  juniper (shy): And some days I thought, if I leave it shut just once, nobody will know. And then I thought, the theater will.
  > She squares the roll of tickets against the edge of the counter. It was square already.
  choice
    - I'll be your queue today.
      juniper (laugh, hop): Then stand behind the line, please! There isn't one. Stand behind where it would be!
    - The theater did know.
      juniper (joy): Don't, Director, not before breakfast. I'll smudge row A.
  music sunny
  juniper (greet, bright, note): Next, please!
  end
