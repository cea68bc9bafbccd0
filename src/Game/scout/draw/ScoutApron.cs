using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The edge of the stage, before the curtain: there those who have come take their first applause.</summary>
public sealed class ScoutApron : Component
{
    private const float Width = 900, Spacing = 150;

    public ScoutApron() => IsResting = true;

    /// <param name="newcomers">The sheets of their small figures. The first stand in the middle.</param>
    /// <param name="members">Who they are, in the same order.</param>
    public void Fill(IReadOnlyList<Texture?> newcomers, IReadOnlyList<int> members)
    {
        Clear();
        var spacing = MathF.Min(Spacing, Width / newcomers.Count);
        for (var i = 0; i < newcomers.Count; i++)
        {
            // To the right and to the left in turn. Each stands a little before the one on their left, whose ponytail would else
            // hide them. Ottilie has one on either side, and stands behind both neighbors.
            var place = (i + 1) / 2 * (i % 2 == 0 ? -1 : 1) + (newcomers.Count % 2 == 0 ? -0.5f : 0);
            var figure = AppUIManager.CreateInstance(ScoutProps.Figure(i % 10 + 1), Object, AppSceneScoutMain.TagName);
            figure.LocalPosition = new(place * spacing, 0, place * 3 - (members[i] == (int)Sys.CharaID.Ottilie ? 4.5f : 0));
            var script = figure.GetComponent<CharactorSdScript>()!;
            script.SetTexture(newcomers[i]);
            AnimatorHelper.Get(script.ctrlFaceAnimator)?.Play("Face_Laugh");
            Greet(script, i);
        }
    }

    public void Clear()
    {
        foreach (var figure in Object.Children.ToArray())
            figure.Destroy();
    }

    /// <summary>Bows, waves and cheers, each beginning with something else than their neighbors, and then is out of breath.</summary>
    private static void Greet(CharactorSdScript figure, int first)
    {
        string[] acts = ["Act_012_Bow_001", "Act_010_Wave_001", "Act_014_Cheer_001"];
        Next(0);

        void Next(int done) => AnimatorHelper.Get(figure.ctrlActAnimator)?.Play(
            done < acts.Length ? acts[(first + done) % acts.Length] : "Act_001_Wait_001",
            done < acts.Length ? _ => Next(done + 1) : null);
    }
}
