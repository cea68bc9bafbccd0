/*
 * Fades a prop in at the row's position, using the view known under that name or creating one from
 * the base that fits the texture's type. A prop that is already on show is left as it is.
 */
namespace K7.Game;

/// <summary>Fades a prop in.</summary>
public sealed class StoryCommandObj(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void Prepare() => StoryEngine.GetTexture(TextureRow?.mFileName);

    public override void DoCommand()
    {
        if (TextureRow is not { } texture || Position is not { } position)
            return;
        var stage = m_engine.story3DMain;
        var view = m_engine.GetObjMain(Row.mArg1) ?? Story3DMain.Create(
            texture.mType == "Obj02" ? stage.storyBaseObj02 : stage.storyBaseObj, stage.storyContainerObj, stage.storyObjMainList,
            texture.mLabel);
        if (view.Object.ActiveSelf)
            return;
        // A hidden prop is placed anew each time, so this row's position replaces the one it had
        // before.
        view.Object.LocalPosition = position;
        view.spriteTexture.Texture = StoryEngine.GetTexture(texture.mFileName);
        view.Appear(Row.mPageCtrl, FadeTime);
    }

    public override sbyte Wait() => WaitForFades();
}
