# Backstage with Juniper: two parts for each of her cards.

episode back_001_011
  scene box-office morning spring
  music quiet
  title
  sound clock
  > The harbor clock strikes seven. On the seventh stroke, the shutter of the ticket window goes up.
  enter juniper middle (hold, holding tickets, bright)
  juniper: Good morning, everybody, no pushing, there's room for all!
  you: Juniper, there's nobody there.
  juniper (smile, nod): Not yet.
    But you can't start saying it only when they come, or you'd be out of practice and say it to the wrong end of the queue.
  you: Two years of that. Wasn't it lonely?
  juniper (stand, tender): Oh, I had regulars.
    There was a man who asked the way to the ferry, and a dog on Tuesdays, and the rain came quite often.
  juniper (shy): And some days I thought, if I leave it shut just once, nobody will know. And then I thought, the theater will.
  > She squares the stack of tickets against the edge of the counter. It was square already.
  choice
    - I'll be your queue today.
      juniper (laugh, hop): Then stand behind the line, please! There isn't one. Stand behind where it would be!
    - The theater did know.
      juniper (joy): Don't, Director, not before breakfast. I'll smudge row A.
  music sunny
  juniper (greet, bright, note): Next, please!
  end

episode back_001_012
  scene box-office evening spring
  music quiet
  title
  enter juniper (hold, holding tickets, smile)
  > It's a minute to closing. An old woman in a wet hat has been reading the prices for some time.
  A Woman: One ticket, please.
  juniper (laugh): The ferry's down the steps and to the left, you can't miss it, it's the wet end of the... Sorry?
  A Woman: One ticket. For the play.
  juniper (surprised, silence)
  you (whispering): Juniper. You tear one off.
  juniper (shy, sweat): I know, I've done it thousands of times, only never with the tearing. Does it hurt them?
  sound paper
  juniper (tender): Row J, seat 1. You can see the whole stage and a bit of the street, and the spring is the good one.
  A Woman: I know, dear. I pass every morning, and you tell me to have a lovely show. I thought it was time I did.
  sound coin
  music waltz
  juniper (joy): Director, look at the roll. It's got a new beginning!
  end

episode back_001_021
  scene workshop day spring
  prop backcloth 0,40 behind
  music town
  title
  enter juniper left (card 2, stand, shy), bram right (angry)
  > Last night the backcloth for the second act was gray. This morning the top half is as yellow as an egg.
  bram: Somebody's been at my rain.
  juniper (smile, sweat): How awful! Who'd do a thing like that, at about midnight, with the wide brush?
  you: You have some behind your ear.
  juniper (sad): But it was so gloomy, and Tilly loves the rain, she's waited all week for it! She wouldn't see it like that.
  bram (neutral): Rain's gray. I checked.
  juniper (determined): That's from outside. Have you ever checked from under an umbrella? A yellow one? Come here. Look up.
  sound pop
  juniper (hold, holding umbrella, tender)
  bram (awe, silence)
  juniper: It's the same weather. It's only got somebody's opinion in front of it.
  bram (smile): You missed a corner. I'll get the wide brush.
  end

episode back_001_022
  scene umbrellas night spring
  music waltz
  title
  sound applause
  enter juniper (card 2, hold, holding umbrella, joy)
  > The sixth performance. At the second bow there's a clatter at the back, and the whole last row gets to its feet.
  juniper (awe, whispering): Director! They're standing! Row P is standing, I've only ever read about it!
  
  scene dressing-room night spring
  music quiet
  enter juniper left (everyday, stand, bright), pike right (cross, neutral)
  pike: The gutter has gone over row P. Half a gallon, straight into the seats. I thought that you should hear it from me.
  juniper (sad, gloom): Oh. So they weren't moved. They were damp.
  you: When did it go, Mr. Pike?
  pike: Top of the second act.
  juniper (question): But that's forty minutes before the end. Why didn't they get up then?
  pike (stand, shy): I went along and suggested it. A woman told me to hush.
  juniper (cheeks, joy, shine): They sat in it! Oh, that's much better than standing, anybody can stand! They SAT in it!
  end

episode back_001_031
  scene street day spring
  music busy
  title
  enter juniper left (bright), maribel right (neutral)
  show poster
  maribel: That's the ninetieth, and it's crooked. They're all crooked. I've brought a spirit level, as a hint.
  juniper (wink): It's on purpose! I did the first ten straight, and people went by them like lampposts. Now watch. Be a wall.
  sound steps
  > A man with a briefcase passes the poster. He slows down. He comes back, tilts his head, and tries to push up one corner.
  A Man: Tsk. Who put this... "Thursday at eight." Tsk. "With real puddles."
  remove poster
  juniper (laugh, whispering): Nobody can look at a straight thing, but they can't leave a crooked one alone!
  maribel (surprised): You're using tidy people as pollinators.
  juniper (proud): Is that bad?
  maribel (neutral): No. Orchids do it. But I'd like to go home now. I've read it ninety times, and I've bought four tickets.
  end

episode back_001_032
  scene street evening spring
  music sad
  title
  sound rain loop
  effect rain
  enter juniper (sad)
  juniper: Two hundred. Three days, and my elbows are stuck to my sleeves, and it's washed every one of them into the harbor.
  you: The fish will know when we open.
  juniper (pain): Don't cheer me up, I'm not finished. I used flour paste because it was cheaper. It was practically soup.
  > At the corner by the tram stop, something is still pink. It's crooked, and perfectly dry.
  music quiet
  juniper (surprised): That's one of mine. Why hasn't it... Director, somebody's nailed an umbrella over it.
  show umbrella 340,70
  > It's a child's, and hardly bigger than the poster. There's a label on the handle:
    "So it doesn't get wet before I can read."
  juniper (cry): She can't even read it. She only liked the picture.
  remove umbrella
  juniper (determined, nod): Right. We keep it on until she can. How long does that take, a year? Tell Mr.
    Pike that we're extending.
  sound rain off
  end
