# What happens at the lessons of an outing.

episode StoryMini701_001_010
  scene street day summer
  music quiet
  title
  enter felix left (smile), kit right (neutral)
  felix: Three cabbages! In the air! At once! And not a soul is watching!
  kit: That's why it's working. Don't look now, but there's four.
  felix (question): I only bought three.
  enter juniper middle (smile)
  juniper: It's the greengrocer's! He threw it in as he went by, and he's gone back for leeks, and he's bringing his sister!
  > The sister turns to look. Four cabbages roll down Lantern Street, one after the other.
  kit (joy): Mine! I'll have them back before the corner!
  felix (joy): Ladies and gentlemen: that was the ending! It was always the ending!
  juniper: Director, the hat has two coins in it and an onion. I think that means come again.
  end plain
