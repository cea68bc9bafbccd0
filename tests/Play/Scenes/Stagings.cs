/*
 * Plays sequences and timelines on a rehearsal stage, and lays icons and easing curves out on a
 * sheet. The staged scenes build a RehearsalStage, fill its hub, create what is to be played, and
 * finish with Control, which starts it at once. The icon and easing scenes need no stage: they
 * walk through an enum and place one captioned item per value in a grid, so a new value shows up
 * by itself.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Engine.Templates;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Sequences and timelines on a stage, with buttons to pause, hurry, skip and repeat them.</summary>
public static class Stagings
{
    public static void StagingSequence(Driver driver) => PlayOne(driver, "SoldOut");

    public static void StagingSpotlights(Driver driver) => PlayOne(driver, "Spotlights");

    public static void StagingBalloons(Driver driver) => PlayOne(driver, "Balloons");

    /// <summary>One director beside two in series.</summary>
    public static void StagingTimelines(Driver driver)
    {
        var stage = new RehearsalStage(driver, 3);
        stage.FillTimelineHub();
        var root = PlayableDirectorHelperManager.CreateManager(stage.Root, Gallery.Tag);
        // The typed second array gives the bare first one its type. An inner array becomes one
        // group, whose directors are added in playing order.
        foreach (var series in new[] { ["SoldOut_All"], new[] { "SoldOut_1", "SoldOut_2" } })
        {
            var group = PlayableDirectorHelperManager.CreateManager(stage.Root, Gallery.Tag);
            foreach (var name in series)
                group.Add(PlayableDirectorHelperManager.Create($"ScriptableObject/Gallery/{name}", stage.Root, Gallery.Tag));
            root.Add(group);
        }
        stage.Control(root);
    }

    /// <summary>One sequence, copied for eleven figures on a ring that turns.</summary>
    public static void StagingParade(Driver driver)
    {
        // As many as the stage's cast list holds; a higher number would make its constructor
        // throw.
        const int Dancers = 11;
        var stage = new RehearsalStage(driver, Dancers);
        stage.FillSequenceHub();
        // The pattern is there to be copied and is not handed to Control, so it is not played
        // itself.
        var (pattern, ring) = (stage.CreateSequence("Parade_Figure"), stage.Root.FindDeep("Ring")!);
        // The stage's sequence goes first because Control takes length, position and end from the
        // first one.
        var sequences = new List<Sequence> { stage.CreateSequence("Parade_Stage") };
        foreach (var (i, figure) in stage.Figures.Index())
        {
            // Spreads the places evenly over an ellipse, 330 to the side and 260 in depth. Figure
            // 0 stands at x 0, z 260; figure 3, at about 98 degrees, near x 327, z -37.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Dancers);
            var place = new SceneObject($"Pos_{figure.Name}", ring) { LocalPosition = new Vector3(330 * sin, 0, 260 * cos) };
            place.AddComponent<Upright>();
            figure.SetParent(new SceneObject($"Link_{figure.Name}", place));
            var copy = pattern.Object.Copy(stage.Root).GetComponent<Sequence>()!;
            // The copies would all move the same owner otherwise. Putting in a name such as
            // SdChr04 binds this one to its own figure.
            copy.ReplaceInOwnerPaths("SdChr00", figure.Name);
            sequences.Add(copy);
        }
        stage.Control([.. sequences]);
    }

    public static void StagingIcons()
    {
        var sheet = Sheet();
        foreach (var (i, kind) in Enum.GetValues<FEmotionIconType>().Index())
        {
            var icon = AppUIManager.CreateInstance($"Prefab/3D/ShowMain/EmoIcon/{kind}", sheet, Gallery.Tag);
            // Seven columns, 144 apart, run from -432 to 432: icon 8 lies at -288, 10.
            icon.LocalPosition = new Vector3(-432 + i % 7 * 144, 170 - i / 7 * 160, 0);
            Caption(icon, $"{kind}", -64);
        }
    }

    public static void StagingEasings()
    {
        var sheet = Sheet();
        foreach (var (i, type) in Enum.GetValues<CustomTweenBehaviour.EasingType>().Index())
        {
            // Nine columns, 116 apart, run from -464 to 464: graph 9 begins the second row at y
            // 74.
            var graph =
                new SceneObject($"{type}", sheet) { LocalPosition = new Vector3(-464 + i % 9 * 116, 200 - i / 9 * 126, 0) };
            var easing = new CustomTweenBehaviour.Easing(type);
            // Both ends are included, which makes 61 dots. Step 0 lies at x -42, step 30 at 0 with
            // time 0.5, and step 60 at 42 with time 1.
            for (var step = 0; step <= 60; step++)
            {
                var dot = new SceneObject("Dot", graph).AddComponent<Label>();
                (dot.Text, dot.TypeSize, dot.Color) = ("•", 9, Color.Parse("#8f2f45"));
                dot.Object.LocalPosition = new Vector3(-42 + step * 1.4f, easing.Tween(-28, 28, step / 60f), 0);
            }
            Caption(graph, $"{type}".Replace("Ease", ""), -60);
        }
    }

    private static void PlayOne(Driver driver, string name)
    {
        var stage = new RehearsalStage(driver, 3);
        stage.FillSequenceHub();
        stage.Control(stage.CreateSequence(name));
    }

    private static SceneObject Sheet()
    {
        var ground = AppUIManager.CreateInstance("Prefab/UI/Dialog/DialogBase_W", App.UI.Front, Gallery.Tag);
        ground.GetComponent<UIDialogWindow>()!.Anime.Play("On");
        return ground;
    }

    private static void Caption(SceneObject below, string text, float y)
    {
        var name = new SceneObject("Name", below) { LocalPosition = new Vector3(0, y, 0) }.AddComponent<Label>();
        (name.Text, name.TypeSize, name.Size, name.Color) = (text, 14, new Vector2(114, 20), Color.Parse("#5b3340"));
    }
}
