# Backstage with Theo: two parts for each of his cards.

episode back_002_011
  scene steps morning spring
  music quiet
  title
  enter theo (hold, holding letter, neutral)
  theo: May I ask your advice, Director? This one has no number. It says "Lantern Street, the house where it smelled of pears."
  you: Can't you send it back?
  theo (shy): I could. But she's pressed so hard with the pen.
  theo (smile): It isn't the greengrocer, that's too easy, and he's mostly leeks. And it says "smelled." So it has stopped.
  sound steps
  > He goes up slowly, with his eyes half shut. At the fortieth step he halts by a wall with a new garage behind it.
  theo (tender): There used to be wasps here. Every September, I had to run this bit.
  sound knock
  An Old Man: Pears? I had that tree down years ago. There was only ever the one little girl who came over the wall for them.
  theo (stand, tender)
  > The old man reads the envelope twice. Then he sits down on his own doormat.
  theo (stand, smile, whispering): Number forty-four. It's always quite clear, you know, the address.
    It just isn't always a number.
  end

episode back_002_012
  scene street evening spring
  music tiptoe
  title
  enter theo (point, pain)
  > You open your door to put out the milk bottle. Theo is on the step, with one finger an inch from the bell.
  theo (hold, holding letter, surprised, surprise): Oh. You're in.
  you: Is that the resignation again?
  theo (sad, sweat): Third attempt. I chose the time so carefully. You're always at the printer's.
  music quiet
  theo (neutral): If somebody's in, I have to hand it over. There's no way round that. I've looked.
  choice
    - Then I'll sign for it.
      sound paper
      theo (stand)
      > The envelope has gone soft with carrying. It weighs nothing at all.
    - Do you want me to be in?
      theo (shy): I think I'd like to find out what happens. Here.
      sound paper
      theo (stand)
  you: Theo, it's empty.
  theo (shy): Yes. I took the letter out after the premiere. I just haven't stopped delivering it.
  theo (tender): It helps, before a show, to walk up here and not leave. May I have the envelope back? I'm on again on Thursday.
  end

episode back_002_021
  scene kitchen evening spring
  music sad
  title
  sound rain loop softly
  prop drying-letters 0,150 behind
  enter theo left (sad), juniper right (surprised)
  > Forty letters are hanging on a string over the stove. The strap of Theo's bag gave way on the bridge.
  juniper: But they're nearly all fine, the gas bill's even improved!
  theo (hold, holding letter, sad): Not this one. It's for Mrs. Prout, from her son on the whaling station. She gets two a year.
  theo (hold, holding wet-letter)
  > The envelope has come unstuck. The ink is creeping outward, and the first line is already a blue cloud.
  theo: It'll be gone in five minutes. And a carrier must never read the mail. It's the first rule.
    It's practically the only one.
  you: What's the second?
  theo (neutral): That it must arrive.
  sound drip
  juniper (shy): We could all look at the ceiling.
  theo (read, determined): No. If I'm doing it, I'd like there to be witnesses. Please be quiet.
    I've never had to learn a part so fast.
  sound rain off
  end

episode back_002_022
  scene street night spring
  music quiet
  effect rain already
  title
  enter theo (stand, shy)
  sound knock
  theo: Mrs. Prout, I have a letter for you. I'm afraid the paper didn't get here. I've read it, and you may report me.
  Mrs. Prout: Well, don't stand there. Read it to me.
  monologue theo
    Dear Mum. It is cold, but I have the socks.
    The cook has a tame petrel. It is called Gordon.
    I have been made second mate, it is not much.
    I think about the kitchen.
    Do not do the gutters yourself.
  Mrs. Prout: You stopped. Before "the kitchen."
  theo (sad): He'd crossed something out there. I thought I should deliver that as well.
  Mrs. Prout: He always does stop there. Sixteen years I've had his letters, and I never once heard him stop.
  > She blows her nose. The rain runs off the peak of Theo's cap, and nobody is in a hurry.
  Mrs. Prout: The next one's due in October. See if you can't drop it in something.
  theo (tender, nod): I'll see what the weather does, madam.
  end

episode back_002_031
  scene steps evening spring
  music town
  title
  enter theo left (card 3, hold, holding lantern, smile), bram right (hold, holding lantern)
  bram: That's eighteen. That's twenty. You've got one left in your hand.
  theo (shy): That's off my own door. I like a light to see the numbers by.
  bram (neutral): You know the numbers.
  music quiet
  > Between two bright doors there's a dark one. People drop their voices as they pass it. Theo stops, a little to one side.
  you: Have you ever asked him?
  theo (sad): Every year. He says, "No, thank you." And you can't deliver to someone who has refused.
    It's a good rule.
  bram: So what do you do with it?
  theo (neutral): I rest. It's a steep street. One may rest anywhere, and if one happens to be holding a lantern...
  bram (question): How long do you rest?
  theo (tender): It's a forty-minute candle.
  bram (smile): Mine's new. I feel tired too.
  end

episode back_002_032
  scene steps night spring
  music quiet
  title
  enter theo (stand, smile)
  > It's two in the morning, a week after the festival. You've met Theo on the steps, with no bag.
  theo: I'm only looking at nineteen. I can't get used to it with the light on. It's like a friend who has shaved.
  sound door
  Mr. Garrow: Postman. I've been meaning to have a word. Six years you stood on my step with that thing.
  theo (surprised, sweat): I was resting, sir. I didn't think you knew.
  Mr. Garrow: It came through the fanlight. I used to bring a chair into the hall.
  theo (silence)
  Mr. Garrow: I had my hand on the bolt, the fourth year. Then your candle went, and I thought, well, that's that.
  theo (sad): I'm sorry. I should have brought a longer one.
  Mr. Garrow: You should have knocked twice, you great soft article. There's tea. I suppose that it's too late?
  theo (tender): No, sir. We don't have "too late." We call it second post.
  end
