/*
 * Compares the places, opacities and bounds that scene objects keep with values worked out afresh
 * from the local ones. WorldOf, AlphaOf and BoundsOf are the plain recursive reckoning and keep
 * nothing, so a difference points to a kept value that was not renewed after a change. A second
 * test covers moving to a new parent, with one that is flat.
 */
using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Scene;

public sealed class PlaceTests : WorldTest
{
    /// <summary>Places and bounds are kept until something changes; here everything changes all the time.</summary>
    [Fact]
    public void What_is_kept_is_what_a_fresh_look_gives()
    {
        // The fixed seed repeats the same changes in each run, so the step named in a failure can
        // be found again.
        var random = new Random(7);
        List<SceneObject> all = [new("0")];
        for (var i = 1; i < 30; i++)
        {
            // Parents are picked among earlier objects, so the start is one tree without loops.
            // Object 0 gets no widget, hence the ?. below.
            all.Add(new SceneObject($"{i}", all[random.Next(i)]));
            all[^1].AddComponent<Widget>();
        }
        for (var step = 0; step < 4000; step++)
        {
            var one = all[random.Next(all.Count)];
            var value = random.Next(-3, 4);
            switch (random.Next(8))
            {
                case 0:
                    one.LocalPosition = new Vector3(value, -value, 0);
                    break;
                case 1:
                    one.LocalAngle = value * 30;
                    break;
                case 2:
                    // The scale runs from 0.25 to 1.75 and does not reach zero.
                    one.LocalScale = new Vector3(1 + value / 4f, 1, 1);
                    break;
                case 3:
                    one.Alpha = Math.Abs(value) / 3f;
                    break;
                case 4:
                    one.SetActive(value < 2);
                    break;
                case 5:
                    one.GetComponent<Widget>()?.Size = new Vector2(10 + value);
                    break;
                case 6:
                    one.GetComponent<Widget>()?.Enabled = value < 2;
                    break;
                // An object cannot go under its own descendant, as that would close a loop. When
                // the guard says no, the step changes nothing but still checks.
                case 7 when all[random.Next(all.Count)] is var parent && !parent.IsBelow(one):
                    one.SetParent(parent);
                    break;
            }
            // Only one object is read per step, so others gather several changes before their kept
            // values are asked for.
            var seen = all[random.Next(all.Count)];
            Near(WorldOf(seen), seen.WorldMatrix, step);
            Assert.Equal(AlphaOf(seen), seen.WorldAlpha, 1e-4f);
            var (fresh, kept) = (BoundsOf(seen), seen.Bounds);
            Assert.Equal(fresh.IsEmpty, kept.IsEmpty);
            // Only boxes with something in them have corners to compare.
            if (!fresh.IsEmpty)
                Assert.True(Vector3.Distance(fresh.Min, kept.Min) + Vector3.Distance(fresh.Max, kept.Max) < 0.1f,
                    $"Bounds in step {step}");
        }
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_when_asked_to()
    {
        var old = new SceneObject("old") { LocalPosition = new(10, 20, 0), LocalAngle = 30 };
        var item = new SceneObject("item", old) { LocalPosition = new(5, 0, 0), LocalAngle = 15 };
        var flat = new SceneObject("flat") { LocalPosition = new(-40, 0, 0), LocalScale = new(2, 2, 0) };
        var place = item.WorldPosition;

        item.SetParent(flat, keepWorld: true);
        Assert.True(Vector3.Distance(place, item.WorldPosition) < 0.001f);
        // The new parent doubles the size, so a local scale of 0.5 keeps the old one.
        Assert.Equal(0.5f, item.LocalScale.X, 0.001f);
        // A point has a place in the space of a thing without depth.
        Assert.Equal(new Vector3(20, 5, 0), flat.ToLocal(new Vector3(0, 10, 0)));
    }

    /// <summary>
    /// Vectors are rows in System.Numerics, so the factors apply from left to right: scale, turn,
    /// move, then the parent.
    /// </summary>
    private static Matrix4x4 WorldOf(SceneObject at) =>
        Matrix4x4.CreateScale(at.LocalScale) * Matrix4x4.CreateFromQuaternion(at.LocalRotation)
        * Matrix4x4.CreateTranslation(at.LocalPosition) * (at.Parent is null ? Matrix4x4.Identity : WorldOf(at.Parent));

    private static float AlphaOf(SceneObject at) => at.Alpha * (at.Parent is null ? 1 : AlphaOf(at.Parent));

    /// <summary>
    /// The box is in the object's own space, so each child's box passes through the child's local
    /// matrix. A switched-off child is left out with all below it, but the object asked for is not
    /// tested itself.
    /// </summary>
    private static Box BoundsOf(SceneObject at)
    {
        var bounds = at.GetComponent<Widget>() is { Enabled: true } widget ? widget.LocalExtent : Box.Empty;
        foreach (var child in at.Children)
            if (child.ActiveSelf && BoundsOf(child) is { IsEmpty: false } below)
                bounds.Add(below.Transform(Matrix4x4.CreateScale(child.LocalScale)
                    * Matrix4x4.CreateFromQuaternion(child.LocalRotation) * Matrix4x4.CreateTranslation(child.LocalPosition)));
        return bounds;
    }

    private static void Near(Matrix4x4 expected, Matrix4x4 actual, int step)
    {
        for (var row = 0; row < 4; row++)
            Assert.True((expected.GetRow(row) - actual.GetRow(row)).Length() < 0.05f, $"Place in step {step}");
    }
}
