# Backstage with Mina: two parts for each of her cards.

episode back_022_011
  scene bookshop evening autumn
  music tiptoe
  title
  enter mina (keep, holding book, determined)
  mina: She had come to page one hundred and four. The vicar had just said, "But that's not my trowel."
    And the shop was closing.
  you: Why not buy it?
  mina (stand, neutral): Night school cost what the laundry paid. The detective read standing up, and remembered her page.
  mina (think, question): But there was a second mystery. Every evening the book was back on the shelf, and every evening
    it fell open at the place.
  mina (keep, holding book)
  > She shows you. There's a tram ticket in it, at page one hundred and four.
  mina (think, neutral): It wasn't hers. Nor had she moved the series down from the top shelf, to the height of a person of five
    foot four.
  mina (surprised): And last winter somebody had put a piece of carpet just here. One piece. The size of two feet.
  corin (off, loud): We're CLOSED! Some of us have homes!
  you: Any suspects?
  mina (tender): One. But he had a reputation to think of, and she could see no reason to ruin him.
  end

episode back_022_012
  scene bookshop day autumn
  music town
  title
  enter mina left (determined), corin right (cross, neutral)
  mina: She had asked them all to gather in the bookshop. One of those present had stolen four hundred and six novels.
  corin: They're all still here. I've tried everything.
  mina (think): That was the beauty of it. She took only the insides.
  sound coin
  mina (stand, sad): It was the detective. It's her first wage from the theater.
    It covers nine of them, and she'll come quietly.
  corin (pain): Take that off my counter. You've read them with your eyes, they aren't worn.
  mina (angry): The culprit pays. It's the last chapter. Without that it's only a book about a village.
  music quiet
  corin (neutral): ...One, then. Choose.
  > She doesn't need to look. It's the one with the trowel.
  corin (shy): You know who did it. What do you want it for?
  mina (keep, holding book, tender): She had always wondered what they were like sitting down.
  end

episode back_022_021
  scene box-office morning autumn
  music tiptoe
  title
  enter mina (hold, holding magnifier, neutral)
  show envelope -310,70
  mina: The first of the month. A plain envelope, no name. The Director had asked how long it took her.
    It had taken until the doormat.
  you: I only want to know how. I won't ask who.
  mina (think): The notes all faced one way. The flap had been stuck down with a ruler. And the sum was never round.
  mina (neutral): Forty-one. Thirty-eight. In January, always less.
    People who give what they can spare give round numbers.
  you: And this?
  music quiet
  mina (stand, sad): This was what was left. Somebody added up her month, to the pound, and sent the bottom line.
  remove envelope
  mina (shy): The detective had been so pleased with herself. She'd had her mouth open to say it. It was her first real case.
  you: And then?
  mina (tender): She thought how much trouble had been taken with the ruler.
    None of the books had said that you could just shut your mouth again.
  end

episode back_022_022
  scene street evening autumn
  music tiptoe
  title
  enter mina (think, determined)
  mina: The second of the month. Plum cake, with no fingerprints. One left it on the step, rang, and became a hedge.
  sound doorbell
  move mina left
  sound door
  call sloane A Voice at the Door
  sloane (off): Again. How very irregular. I shall address the street in general.
  sloane (off): Whoever is doing this has no grounds. I have done nothing to deserve cake, and could prove it.
  mina (small): The hedge said nothing.
  music quiet
  sloane (off): I would add that last month's was underdone in the middle.
    And that it lasted me until the ninth, and was most of my suppers.
  mina (stand, sad)
  sloane (off): It is a great impertinence, to be kind to a person and not let her thank you.
    I cannot think where anybody learned it.
  sound door softly
  mina (cry)
  you: She knows.
  mina (smile): Of course. And she knew that the hedge knew. It was the perfect crime: two culprits, and both of them got away.
  end
