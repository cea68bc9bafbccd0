namespace K7.Game;

/// <summary>The rival who walks into a lesson to challenge the troupe.</summary>
public sealed class LessonEtudeRival : MonoAutoHierarchy
{
    [Part("Rival")] public SceneObject main = null!;
    [Part("Img_Chr")] public Picture imgChr = null!;
    [Part("Label_Name")] public Label rivalName = null!;
    [Part("Label_Balloon")] public Label balloonText = null!;

    public LessonEtudeRival() => IsResting = true;
}
