using K7.Engine.Animation;
using K7.Engine.Assets;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Packer.Motions;
using K7.Packer.Templates;
using K7.Packer.Text;
using TovarLib;

namespace K7.Game.Tests.app;

/// <summary>A manager of the framework's dialogs with the plainest box there can be; its motions take two frames.</summary>
internal sealed class DialogScene : IAssetSource
{
    private const string Template = """
        object Dialogs
          + AdvancedDialogManager dialogBoxPrefab=Box dialogBeltPrefab=Box UIRootForDialog=Anchors
          object Anchors
            object AnchorCenter
          object Box off
            + AdvancedDialogBox filterObj=Filter filterAnimator=Filter filterColors=Filter dialogAnimator=Window baseSprite=Window
              bodyParent=Body titleParent=Body btnParent=Body decorationParent=Body
            Widget Filter off
              + Panel depth=5
              + Animator motions=motion/test
              + WidgetColorContainer
            Sprite Window
              + Panel depth=6
              + Animator motions=motion/test
              object Body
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

    public DialogScene()
    {
        ComponentTypes.Add(typeof(AdvancedDialogManager).Assembly);
        var node = new TemplateCompiler(new Kits(), new SpriteIndex()).Compile("Dialogs.prefab", Template);
        Manager = new TemplateBuilder(this).Build(node).Copy(World.Current.Root, active: true).GetComponent<AdvancedDialogManager>()!;
    }

    public AdvancedDialogManager Manager { get; }

    public static bool FilterOf(AdvancedDialogManager manager, int handle) =>
        manager.GetDialogByHandle(handle)!.Object.FindDeep("Filter")!.ActiveSelf;

    public object? Load(Type type, string path) =>
        type == typeof(MotionSet) ? new MotionCompiler(new Scope()).Compile("test.motion", Motions) : null;
}
