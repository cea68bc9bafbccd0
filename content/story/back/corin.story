# Backstage with Corin: two parts for each of his cards.

episode back_021_011
  scene bookshop day autumn
  music tiptoe
  title
  sound doorbell
  enter corin (cross, angry)
  corin: We're closed. There's a sign.
  you: It says "Back in five minutes." It has a cobweb.
  corin (neutral): I'm a slow walker. Oh, it's you. Stand behind the atlases, there's another one coming.
  sound doorbell
  A Customer: Good afternoon! How much is this, with the gold on the spine?
  corin (pain): You wouldn't like it. The horse dies.
  A Customer: This one, then?
  corin (angry): That's holding up the ceiling. Good day.
  > A boy has slid in behind her. He has been coming for a week, to look at one book about beetles, and he has nine pence.
  corin (stand, neutral): You. That's damaged stock, somebody has been looking at it. Nine pence, and I'm robbing you.
  sound coin
  you: It was marked twelve pounds.
  corin (cross, shy): I don't keep a shop, Director. I keep an orphanage. One has to see the home first.
  end

episode back_021_012
  scene bookshop evening autumn
  music quiet
  title
  enter corin (cross, neutral)
  > The counter stands very level. Under its short leg is a manuscript, two inches thick.
  you: What's that?
  corin: Carpentry.
  you: It says "Act One."
  corin (pain): It's my first play. I was eighteen. It has a chorus of Regrets, and they've all got names.
  sound paper
  you (reading): "Enter a Young Man, who is right about everything."
  corin (angry, sweat): Put it back, the till's sliding.
  music sad
  you: There's pencil in the margin. "This bit's good, Cor. More like this."
  corin (stand, sad): Page sixty. Two boys on a wall, eating chips. Nothing happens. It's the only page that he marked.
  corin (tender): I didn't speak to him for a week. And I've been writing page sixty ever since.
  corin (cross, neutral): Under the leg, please. Everything else in here rests on it, and the counter may as well.
  end

episode back_021_021
  scene house night autumn
  music tiptoe
  title
  enter corin left (cross, neutral), desmond right (read, question)
  desmond: I don't like to trouble you. But my Tram Driver says, "You can have the top bunk." And nobody has mentioned a bunk.
  corin: It's texture.
  desmond (stand, neutral): Only the Admiral said it too, to the gull. And Juniper had it in the spring, in an umbrella shop.
  corin (surprised, silence)
  music quiet
  corin (sad): Three plays, and a critic with a degree. And it's noticed by the number seven bus.
  desmond (smile): One gets to know a regular.
  corin (stand, neutral): It was about our father's shop, officially. We said things with subordinate clauses.
    Then he took the ferry.
  corin (tender): But it began when I was six, and got to the ladder first. Everything since has been that.
  you: You could just write to him.
  corin (cross, angry): I am writing to him. It takes five actors and a lighting plot, that's all.
    Some of us find stamps difficult.
  end

episode back_021_022
  scene full-house night autumn
  music quiet
  title
  enter corin left (card 2, stand, neutral), juniper right (surprised)
  juniper (whispering): Corin, don't be sick, but I've just sold F 2 to a man with your eyebrows, and he asked if it was long!
  corin (pain): Cut the bunk. Tell Desmond. No, don't. Is there a fire? Could there be?
  
  scene clocks night autumn
  enter corin left (card 2, stand, sad), desmond right (costume 003_05, shy)
  > Second act. Desmond opens his mouth for the line, looks at the Clerk, and has a most uncharacteristic fit of coughing.
  music off
  corin (silence)
  corin (tender): "...You can have the top bunk."
  > It makes no sense at all. Two hundred people wait politely. One, on the aisle, lets out a bark like a seal.
  
  scene theatre night autumn
  music waltz
  enter corin (everyday, stand, shy)
  Edmund: It still drags in the middle.
  corin (cross, angry): It's meant to. It's about time.
  Edmund: I never wanted it, you know. I walk in my sleep. I only wanted to be asked.
  corin (stand, cry): Ten years. You might have said.
  Edmund: Is that chip shop still there?
  corin (smile): Yes. So is the wall.
  end
