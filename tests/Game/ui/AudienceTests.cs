using K7.Engine.Ui;

namespace K7.Game.Tests.ui;

public sealed class AudienceTests : ScreenTest
{
    private readonly Audience _house;
    private readonly Sprite[] _people;

    public AudienceTests()
    {
        _house = Make("""
            audience full=0
              second-row
              first-row
            """).GetComponent<Audience>()!;
        _people = [.. _house.Object.GetComponentsInChildren<Sprite>(includeInactive: true)];
        Frame();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    [InlineData(1)]
    public void The_house_gets_as_full_as_it_is_told_and_no_fuller(float fullness)
    {
        foreach (var before in (ReadOnlySpan<float>)[0, 1])
        {
            _house.Fullness = before;
            Play(1);
            _house.Fullness = fullness;
            Play(1);
            Assert.InRange(_people.Count(one => one.Object.ActiveSelf) / (float)_people.Length, fullness - 0.08f, fullness + 0.08f);
        }
    }

    [Fact]
    public void Everybody_joins_in_within_half_a_second_but_not_at_once()
    {
        (_house.Fullness, _house.Mood) = (1, AudienceMood.Laugh);
        Play(0.2);
        Assert.InRange(Laughing, 1, _people.Length - 1);
        Play(0.3);
        Assert.Equal(_people.Length, Laughing);
    }

    private int Laughing => _people.Count(one => one.SpriteName.EndsWith("-laugh", StringComparison.Ordinal));
}
