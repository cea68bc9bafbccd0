using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Tests.Scene;

namespace K7.Engine.Tests.Templates;

public sealed class CopyingTests : WorldTest
{
    [Fact]
    public void A_copy_refers_to_its_own_parts_and_starts_its_own_life()
    {
        var outside = new SceneObject("outside");
        var original = new SceneObject("item");
        var part = new SceneObject("part", original);
        part.SetActive(false);
        var holder = original.AddComponent<Holder>();
        holder.Part = part;
        holder.Outside = outside;
        holder.Parts = [part.AddComponent<Holder>(), holder];
        holder.Style.Sizes.Add(3);
        holder.Wakes = 10;
        part.GetComponent<Holder>()!.Enabled = false;

        var copy = original.Copy(outside);

        var twin = copy.GetComponent<Holder>()!;
        Assert.Same(copy.Children[0], twin.Part);
        Assert.Same(outside, twin.Outside);
        Assert.Equal([copy.Children[0].GetComponent<Holder>()!, twin], twin.Parts);
        Assert.Equal((1, 0), (twin.Wakes, twin.Parts[0].Wakes));
        Assert.False(copy.Children[0].ActiveSelf);
        Assert.False(twin.Parts[0].Enabled);
        twin.Style.Sizes.Add(4);
        Assert.Equal([3], holder.Style.Sizes);
    }

    [Fact]
    public void A_copy_wakes_with_all_its_parts_in_place_or_not_at_all()
    {
        var original = new SceneObject("item");
        var holder = original.AddComponent<Holder>();
        holder.Part = new SceneObject("part", original);

        Assert.Equal("part", original.Copy(World.Root, active: true).GetComponent<Holder>()!.PartAtWake);
        var sleeper = original.Copy(World.Root, active: false).GetComponent<Holder>()!;
        Assert.Equal(0, sleeper.Wakes);
        sleeper.Object.SetActive(true);
        Assert.Equal(1, sleeper.Wakes);
    }

    private sealed class Holder : Component
    {
        [Authored] public SceneObject? Part;
        [Authored] public SceneObject? Outside;
        [Authored] public Holder[] Parts = [];
        [Authored] public Look Style = new();
        public int Wakes;
        public string? PartAtWake;

        protected override void Wake()
        {
            Wakes++;
            PartAtWake = Part?.Name;
        }
    }

    [Authored]
    private sealed class Look
    {
        public List<int> Sizes = [];
    }
}
