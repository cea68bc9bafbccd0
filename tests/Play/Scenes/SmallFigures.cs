/*
 * Lays small figures out in a grid on an empty dialog, each with its own motion and a caption
 * below it. Show serves the scenes that take a fixed list of acts and lets the caller equip a
 * figure before it moves; SmallWaits takes its figures from the motions in a file instead. Both
 * have Ground make the backdrop and Stand place, dress and label a figure, and start the motion
 * last.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Small figures of the troupe, each busy with something else.</summary>
public static class SmallFigures
{
    /// <summary>
    /// The captions drop the first four characters, so Act_002_Walk_001 reads 002_Walk_001. A name
    /// added here or to the busy acts needs the same Act_ in front.
    /// </summary>
    private static readonly string[] Acts =
    [
        "Act_001_Wait_001", "Act_002_Walk_001", "Act_003_Run_001", "Act_004_Sit_001", "Act_005_Sleep_001", "Act_010_Wave_001",
        "Act_011_Clap_001", "Act_012_Bow_001", "Act_013_Jump_001", "Act_014_Cheer_001", "Act_015_Think_001", "Act_016_Laugh_001",
        "Act_017_Surprise_001", "Act_018_Stretch_001", "Act_Sanakaku_Wait_001", "Act_Dizoduzuz_Wait_001",
    ];

    private static readonly string[] BusyActs =
    [
        "Act_002_Carry_001", "Act_003_Hurry_001", "Act_012_Bow_001", "Act_011_Clap_001", "Act_015_Think_001", "Act_016_Laugh_001",
        "Act_014_Cheer_001", "Act_027_Shiver_001", "Act_020_Talk_001", "Act_021_Point_001", "Act_022_Give_001",
        "Act_028_Flinch_001", "Act_029_Sigh_001", "Act_030_Dance_001", "Act_031_Flourish_001", "Act_032_Pace_001",
    ];

    public static void SmallActs(Driver driver) => Show(driver, Acts, _ => { });

    /// <summary>With a lantern in the far hand, which takes it behind the body.</summary>
    public static void SmallLanterns(Driver driver) => Show(driver, BusyActs, figure =>
    {
        // The set is needed for its jar alone. The jar moves to the hand's link before the set is
        // switched off, since it would be hidden along with its parent; the zero position puts it
        // right on the link.
        var set = AppUIManager.CreateInstance("Prefab/3D/ShowMain/Set/Set_Umbrella", figure, Gallery.Tag);
        var jar = set.FindDeep("Jar")!;
        jar.SetParent(figure.FindDeep("Link_HandR")!);
        jar.LocalPosition = default;
        set.SetActive(false);
    });

    /// <summary>The whole troupe while somebody else talks.</summary>
    public static void SmallWaits(Driver driver)
    {
        var waits = AppResourceManager.Load<MotionSet>("motion/small-wait.motion", Gallery.Tag)!;
        // A motion's name must parse as a CharaID, or Enum.Parse throws. The number behind it,
        // padded to three digits, picks the sheet.
        var members = waits.Motions.Select(
            wait => (wait.Name, Sheet: $"Img/SdChr/SdChr_{(int)Enum.Parse<Sys.CharaID>(wait.Name):000}_001.png")).ToArray();
        SysDownload.Download(members.Select(member => member.Sheet), Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the troupe", 60);
        var ground = Ground();
        for (var i = 0; i < members.Length; i++)
        {
            // Nine columns, 118 apart, run from -472 to 472, and a row is 265 high: figure 10
            // stands at -354, -205.
            var figure = Stand(ground, new Vector3(-472 + i % 9 * 118, 60 - i / 9 * 265, 0), members[i].Sheet, members[i].Name);
            // The wait named in Play belongs to this set, so the set goes in first.
            figure.ctrlActAnimator!.MotionSet = waits;
            figure.ctrlActAnimator.Play(members[i].Name, 0.3);
        }
    }

    private static void Show(Driver driver, string[] acts, Action<SceneObject> equip)
    {
        Collection.Give(driver, 60);
        var ground = Ground();
        for (var i = 0; i < acts.Length; i++)
        {
            // Eight columns, 132 apart, run from -462 to 462: figure 9 stands at -330, -205. The
            // card at index 0 is passed over, so sixteen acts need at least seventeen cards.
            var figure = Stand(ground, new Vector3(-462 + i % 8 * 132, 60 - i / 8 * 265, 0),
                SysPath.GetSdChr(SysUser.Instance.u_card![i + 1].card_id), acts[i][4..]);
            equip(figure.Object);
            figure.ctrlActAnimator!.Play(acts[i]);
        }
    }

    private static SceneObject Ground()
    {
        var ground = AppUIManager.CreateInstance("Prefab/UI/Dialog/DialogBase_W", App.UI.Front, Gallery.Tag);
        ground.GetComponent<UIDialogWindow>()!.Anime.Play("On");
        return ground;
    }

    private static CharactorSdScript Stand(SceneObject ground, Vector3 place, string sheet, string caption)
    {
        // The figures share one prefab, and the sheet put on it makes them differ.
        var figure = AppUIManager.CreateInstance("Prefab/3D/ShowMain/SdChr/SdChr01", ground, Gallery.Tag)
            .GetComponent<CharactorSdScript>()!;
        figure.Object.LocalPosition = place;
        figure.SetTexture(AppResourceManager.Load<Texture>(sheet, Gallery.Tag));
        var name = new SceneObject("Name", figure.Object).AddComponent<Label>();
        (name.Text, name.TypeSize, name.Size, name.Color) = (caption, 14, new Vector2(130, 20), Color.Black);
        name.Object.LocalPosition = new Vector3(0, -80, 0);
        // Keeps the caption on the layer of the figure it belongs to.
        name.Object.Layer = figure.Object.Layer;
        return figure;
    }
}
