/*
 * Builds a working AdvancedDialogManager out of template text, with no asset files. The
 * constructor compiles the template, builds it with this object as the source of its assets, and
 * puts a copy under the given parent or the current world's root. Load answers with the motions
 * and the one-pixel atlas made here, so names in the template and in those assets have to agree.
 */
using K7.Engine.Animation;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Packer.Motions;
using K7.Packer.Templates;
using K7.Packer.Text;
using TovarLib;

namespace K7.Game.Tests.app;

/// <summary>A manager of the framework's dialogs with a plain box; its motions take two frames.</summary>
internal sealed class DialogScene : IAssetSource
{
    private const string View = "{atlas=Sheet foreSpriteName=Plain backSpriteName=Plain viewSize=300,200 scrollBarSize=10,200}";

    /// <summary>
    /// Yes and No lie where DialogBoxTests taps. Unknown is missing from the atlas on purpose of
    /// the case, and Lost without a position is tapped at 0,0.
    /// </summary>
    private const string Buttons = "{name=Yes position=-100,-160 size=80,40 atlas=Sheet spriteName=Plain},"
        + "{name=No position=100,-160 size=80,40 atlas=Sheet spriteName=Plain},"
        + "{name=Lost size=80,40 atlas=Sheet spriteName=Unknown}";

    /// <summary>
    /// Doubled braces insert View and Buttons; single ones belong to the template's own syntax. Box
    /// serves as the prefab of both kinds of dialog.
    /// </summary>
    private const string Template = $$"""
        object Dialogs
          + AdvancedDialogManager dialogBoxPrefab=Box dialogBeltPrefab=Box UIRootForDialog=Anchors
          object Anchors
            object AnchorCenter
          object Box off
            + AdvancedDialogBox filterObj=Filter filterAnimator=Filter filterColors=Filter dialogAnimator=Window baseSprite=Window
              bodyParent=Body titleParent=Body btnParent=Buttons decorationParent=Window scrollBar=Bar
              dialogBoxKindAry={baseSpriteAtlas=Sheet baseSpriteName=Plain scrollViewParams={{View}} buttons={{Buttons}} }
            Widget Filter off
              + Panel depth=5
              + Animator motions=motion/test
              + WidgetColorContainer
            Sprite Window
              + Panel depth=6
              + Animator motions=motion/test
              object Body
              object Buttons
              object Bar off
                Sprite ForeGround
        """;

    private const string Motions = """
        Window_Filter_On
        Window_Filter_In 0.03
          alpha 0 1
        Window_Filter_Out 0.03
          alpha 1 0
        Window_Base_In 0.03
          alpha 0 1
        Window_Base_Out 0.03
          alpha 1 0
        """;

    public DialogScene(SceneObject? parent = null)
    {
        // Has to come before the template is compiled and built, since it names components by
        // their types.
        ComponentTypes.Add(typeof(AdvancedDialogManager).Assembly);
        var node = new TemplateCompiler(new Kits(), new SpriteIndex()).Compile("Dialogs.prefab", Template);
        var scene = AppUIManager.CreateInstance(new TemplateBuilder(this).Build(node), parent ?? World.Current.Root);
        Manager = scene.GetComponent<AdvancedDialogManager>()!;
    }

    public AdvancedDialogManager Manager { get; }

    /// <summary>
    /// Reads the filter's own switch, whatever its parents' state; the handle must belong to a
    /// dialog that still exists.
    /// </summary>
    public static bool FilterOf(AdvancedDialogManager manager, int handle) =>
        manager.GetDialogByHandle(handle)!.Object.FindDeep("Filter")!.ActiveSelf;

    /// <summary>
    /// The path doesn't choose anything: each motion set and each atlas asked for has the same
    /// content, and other types get null.
    /// </summary>
    public object? Load(Type type, string path) =>
        type == typeof(MotionSet) ? new MotionCompiler(new Scope()).Compile("test.motion", Motions)
        : type == typeof(Atlas) ? new Atlas(path, Dot(), [new SpriteData("Plain", 0, 0, 1, 1, 0, 0, 0, 0, 1)])
        : null;

    private static Texture Dot() => Texture.FromPixels(GamePlatform.Headless(), 1, 1, [255, 255, 255, 255]);
}
