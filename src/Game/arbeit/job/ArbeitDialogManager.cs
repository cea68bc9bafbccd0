using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The notices of a job. Each is made when it is first needed, and kept for the visit.</summary>
public sealed class ArbeitDialogManager(string tagName)
{
    public ArbeitDialogBelt Belt { get; } = new(tagName);

    public ArbeitDialogReward Reward { get; } = new(tagName);

    public ArbeitDialogCoolTime CoolTime { get; } = new(tagName);

    public ArbeitDialogInJustice Injustice { get; } = new(tagName);

    public AtbeitDialogSuspend Suspend { get; } = new(tagName);
}

/// <summary>A window with one button.</summary>
public abstract class ArbeitDialogBase
{
    protected UIDialog? m_dialog;

    private Action? m_inDel;
    private Action? m_finishDel;
    private Action? m_finish;

    public ArbeitDialogBase FinishDel(Action? action)
    {
        m_finishDel = action;
        return this;
    }

    public ArbeitDialogBase InDel(Action? action)
    {
        m_inDel = action;
        return this;
    }

    /// <summary>The button closes the window, and then comes what <see cref="FinishDel"/> was told.</summary>
    public void In() => In(() => Out(m_finishDel));

    /// <summary>The button does this and nothing else.</summary>
    public void In(Action finish)
    {
        m_finish = finish;
        inBase();
    }

    public void Out(Action? finish) => m_dialog?.Out(_ => finish?.Invoke());

    protected abstract UIDialog Create(GameObjectDelegate pressed);

    protected virtual void Set()
    {
    }

    private void inBase()
    {
        m_dialog ??= Create(_ => m_finish?.Invoke());
        Set();
        m_dialog.In(_ => m_inDel?.Invoke());
    }
}

/// <summary>The place still rests.</summary>
public sealed class ArbeitDialogCoolTime(string tagName) : ArbeitDialogBase
{
    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateSimple(
        UIDialog.Window.Error, UIDialog.Icon.Caution, SysString.Error, SysString.GetArbeitMain(TextId.Arm_Dialog_Text02),
        UIDialog.Button.S_Mi, null, null, SysString.Close, pressed, null, null, App.UI.Front, tagName);
}

/// <summary>The server doesn't believe what was tapped.</summary>
public sealed class ArbeitDialogInJustice(string tagName) : ArbeitDialogBase
{
    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateSimple_Mi(
        UIDialog.Icon.Caution, SysString.GetArbeitMain(TextId.Arm_Dialog_Title02), SysString.GetArbeitMain(TextId.Arm_Dialog_Text01),
        SysString.Close, pressed, App.UI.Fore, tagName);
}

/// <summary>The thanks for the first job at a place. The window closes by itself before it reports.</summary>
public sealed class ArbeitDialogReward(string tagName) : ArbeitDialogBase
{
    private int m_itemType;
    private int m_num;
    private int? m_optionId;

    public ArbeitDialogReward Set(int itemType, int num, int? optionId)
    {
        (m_itemType, m_num, m_optionId) = (itemType, num, optionId);
        return this;
    }

    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateReward(
        SysString.GetArbeitMain(TextId.Arm_Dialog_Title01), m_itemType, m_num, m_optionId, () => pressed(m_dialog!.Object),
        App.UI.Fore, tagName);

    protected override void Set() => ((UIDialogReward)m_dialog!).Additional(m_itemType, m_num, m_optionId);
}

/// <summary>Greets a player who comes back in the middle of the tap game.</summary>
public sealed class AtbeitDialogSuspend(string tagName)
{
    public void Watch(SceneObject host, Func<bool> isRunning, Action hold, Action resume) => Intermission.Watch(
        host, () => SysString.GetArbeitMain(TextId.Arm_Dialog_Text03), isRunning, hold, resume, App.UI.Front, tagName);
}

/// <summary>A few words across the screen.</summary>
public sealed class ArbeitDialogBelt(string tagName)
{
    private UIDialogBelt? m_beltWindow;
    private string m_text = "";

    public ArbeitDialogBelt Set(string text)
    {
        m_text = text;
        return this;
    }

    public void In(Action? finish) =>
        (m_beltWindow ??= UIDialogManager.CreateBelt(App.UI.Front, tagName)).In(m_text, _ => finish?.Invoke());
}
