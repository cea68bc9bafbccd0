using K7.Server.World;

namespace K7.Server.Tests;

public class WorldCheckerTests
{
    [Fact]
    public void FaultsThatWouldOnlyShowInPlayAreNamed()
    {
        Assert.Empty(WorldChecker.Check(SmallWorld.Make()));

        (Action<GameWorld> Damage, string Complaint)[] faults =
        [
            (world => Array.Reverse(world.Master.m_item!), "m_item doesn't ascend by item_id"),
            (world => world.Master.m_card![1].card_id = world.Master.m_card[0].card_id, "m_card doesn't ascend by card_id"),
            (world => world.Master.m_card![0].chara_id = 77, "m_card[0].chara_id names 77"),
            (world => world.Master.m_card![0].bloom = 2, "bloom group 1 aren't the stages"),
            (world => world.Master.m_player_rank![3].player_rank = 5, "m_player_rank has 5 where 4 should be"),
            (world => world.Master.m_task_daily![0].reward = SmallWorld.Goods((ItemType.Card, 1, 12345)),
                "type 20 with option 12345"),
            (world => world.Master.m_exchange![0].ed_date = null, "m_exchange 1 has no end"),
            (world => world.Rules.new_player!.cards = [10], "fewer than the six cards"),
            (world => world.Rules.new_player!.cards![0] = 66, "new_player.cards names 66"),
            (world => world.Rules.neighbours![0].performance_cards = [10], "hasn't one card for each attribute"),
            (world => world.Rules.card!.param!.level_max!.Remove(4), "card.param.level_max lacks a rarity"),
        ];
        foreach ((var damage, var complaint) in faults)
        {
            var world = SmallWorld.Make();
            damage(world);
            Assert.Contains(WorldChecker.Check(new(world.Master, world.Rules)), found => found.Contains(complaint));
        }
    }
}
