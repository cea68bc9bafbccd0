using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The rival who walks into a lesson to challenge the troupe.</summary>
public sealed class LessonEtudeRival : MonoAutoHierarchy
{
    [Authored] public SceneObject main = null!;
    [Authored] public Picture imgChr = null!;
    [Authored] public Label rivalName = null!;
    [Authored] public Label balloonText = null!;

    public LessonEtudeRival() => IsResting = true;

    public override void Reset()
    {
        main = Object.Part("Rival");
        setHierarchy(ref imgChr!, "Img_Chr", true);
        setHierarchy(ref rivalName!, "Label_Name", true);
        setHierarchy(ref balloonText!, "Label_Balloon", true);
    }
}
