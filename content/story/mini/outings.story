# What happens at the lessons of an outing.

episode StoryMini701_001_010
  scene street day summer
  music quiet
  title
  enter felix left (smile), kit right (neutral)
  felix: Three cabbages! In the air! At once! And not a soul is watching!
  kit: Greengrocer's sister is. She's been holding that cabbage for ten minutes.
  > She has it in both hands. She's looking at the other three as one looks at a skipping rope.
  The Greengrocer's Sister: Don't mind me. I'm only weighing it.
  felix (proud): Madam, I find I'm one short!
  The Greengrocer's Sister: Oh, no. I couldn't. Thirty years, and I've never so much as dropped one. ...Now?
  felix (joy): Now!
  sound whoosh
  > For one whole second there are four. Then they roll down Lantern Street, one after the other.
  kit (joy): Mine! I'll have them back before the corner!
  exit kit
  felix (shy): I'm so sorry, madam. It generally ends like that.
  The Greengrocer's Sister: There's a whole cart, you know.
  end plain
