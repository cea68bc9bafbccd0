using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A plate on which the player types a line or two. Enter or its button hands them over; Escape or a touch beside the text closes
/// it without a result. Characters that the game's texts don't have become ■.
/// </summary>
public sealed class UIDialogUIInput : Component
{
    private const string CharacterPath = "ScriptableObject/Character/Character.asset";
    private const char Unknown = '■';

    [Authored] private TextInput m_uiInput = null!;
    [Authored] private SceneObject? m_done;
    [Authored] private Animator? m_anime;
    [Authored] private BoxCollider? m_frontCollider;
    [Authored] private BoxCollider? m_backCollider;
    private readonly Procedure m_proc = new();
    private Action<string>? m_valueChange;
    private CharacterDataSet? m_scriptableObject;
    private string m_oldValue = "";
    private int m_wordCount;
    private Type m_type;
    private bool m_stateOut;

    public enum Type
    {
        Alphanumeric,
        Integer,
        All,
    }

    public TextInput UiInput => m_uiInput;

    private AnimatorHelper Anime => AnimatorHelper.Get(m_anime ?? Object.GetOrAddComponent<Animator>())!;

    /// <summary>Fetches the list of characters. To be called with the screen's other downloads.</summary>
    public static void Download(string tagName) => SysDownload.Download(CharacterPath, tagName);

    /// <param name="valueChange">Receives the text when the player hands it over.</param>
    public void Additional(int wordCount, Type type, Action<string>? valueChange, string? tagName)
    {
        Reset(wordCount, type);
        m_valueChange = valueChange;
        m_scriptableObject = AppResourceManager.Load<CharacterDataSet>(CharacterPath, tagName ?? AppTagManager.Tag);
        m_uiInput.Submitted = submit;
        m_uiInput.Done = m_done;
        m_uiInput.Changed = change;
        Object.SetActive(false);
    }

    /// <summary>From the next opening on.</summary>
    public void Reset(int wordCount, Type type) => (m_wordCount, m_type) = (wordCount, type);

    public void In(string? defaultStr = "", GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_stateOut = false;
        Object.SetActive(true);
        m_uiInput.CharacterLimit = m_wordCount;
        m_uiInput.Validate = m_type switch
        {
            Type.Alphanumeric => (_, _, c) => char.IsAsciiLetterOrDigit(c) ? c : '\0',
            Type.Integer => (_, at, c) => char.IsAsciiDigit(c) || c == '-' && at == 0 ? c : '\0',
            _ => null,
        };
        m_uiInput.Value = defaultStr ?? "";
        m_uiInput.Select();
        // Another number takes the place of the one that is there; a text is mostly gone on with.
        if (m_type == Type.Integer)
            m_uiInput.SelectAll();
        m_proc.Func = watchKeyboard;
        Enable(m_backCollider, true);
        Enable(m_frontCollider, false);
        Anime.PlayInstead("In", target =>
        {
            Enable(m_frontCollider, true);
            finishDel?.Invoke(target);
        }, updateDel);
    }

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_proc.Func = null;
        m_stateOut = true;
        m_uiInput.Deselect();
        Enable(m_frontCollider, false);
        Anime.PlayInstead("Out", target =>
        {
            m_stateOut = false;
            Enable(m_backCollider, false);
            Object.SetActive(false);
            finishDel?.Invoke(target);
        }, updateDel);
    }

    protected override void LateTick() => m_proc.Update();

    /// <summary>The plate is there for as long as the player writes on it.</summary>
    private void watchKeyboard()
    {
        if (!m_uiInput.IsSelected)
            Out();
    }

    private void submit(string text)
    {
        if (m_stateOut)
            return;
        m_valueChange?.Invoke(text);
        Out();
    }

    /// <summary>Looks only at characters that weren't there before, each of them once.</summary>
    private void change(string value)
    {
        var text =
            string.Concat(value.Where(c => c != '\n').Select(c => c is '\\' or '[' or ']' || char.IsSurrogate(c) ? Unknown : c));
        if (m_scriptableObject is { charaList: { } known })
            foreach (var c in text.Except(m_oldValue).ToArray())
                text = text.Replace(c, SysString.CheckInputString(c, known));
        m_oldValue = text;
        m_uiInput.Value = text;
    }

    private static void Enable(BoxCollider? collider, bool enable)
    {
        if (collider is not null)
            collider.Enabled = enable;
    }
}
