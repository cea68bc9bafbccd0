using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// A title, a text and up to three buttons over a dimmed screen. It ships with the program, so it can speak before and
/// after everything else. Presses count while it stands still.
/// </summary>
public sealed class MessagePanel : Component, IBindable
{
    public const string MainPath = "Prefab/UI/Dialog/MessagePanel.prefab";

    private static readonly string[] Places = ["Left", "Center", "Right"];

    [Authored] private Label m_title = null!;
    [Authored] private Label m_text = null!;
    [Authored] private Animator m_anime = null!;
    [Authored] private SceneObject[] m_buttons = [];

    private readonly Action?[] m_actions = new Action?[Places.Length];
    private bool _isMoving;

    /// <summary>What a button says, and does.</summary>
    public readonly record struct Button(string? Label, Action Action);

    public bool IsActive => Object.ActiveSelf;

    public static MessagePanel Create(App.UI ui, string tag) => AppUIManager.CreateInstance(MainPath, ui, tag).GetComponent<MessagePanel>()!;

    public void Reset()
    {
        m_title = Object.FindDeep("Label_Title")!.GetComponent<Label>()!;
        m_text = Object.FindDeep("Label_Text")!.GetComponent<Label>()!;
        m_anime = Object.GetComponentInChildren<Animator>(includeInactive: true)!;
        m_buttons = Array.ConvertAll(Places, place => Object.FindDeep($"Btn_{place}")!);
    }

    public void In(string? title, string? text, Button? left = null, Button? center = null, Button? right = null)
    {
        m_title.Text = title ?? "";
        m_text.Text = text ?? "";
        Set(0, left);
        Set(1, center);
        Set(2, right);
        var wasActive = IsActive;
        Object.SetActive(true);
        if (!wasActive)
            Play("In", null);
    }

    /// <summary>Goes, and then does what comes next.</summary>
    public void Out(Action? finished = null) => Play("Out", () =>
    {
        Object.SetActive(false);
        finished?.Invoke();
    });

    protected override void Wake()
    {
        for (var i = 0; i < m_buttons.Length; i++)
        {
            var place = i;
            m_buttons[i].GetComponentInChildren<BoxCollider>(includeInactive: true)!.Object.GetOrAddComponent<TouchListener>().Clicked = _ =>
            {
                if (!_isMoving)
                    m_actions[place]?.Invoke();
            };
        }
        Object.SetActive(false);
    }

    private void Set(int place, Button? button)
    {
        m_actions[place] = button?.Action;
        m_buttons[place].SetActive(button is not null);
        if (button is { Label: var label })
            m_buttons[place].GetComponentInChildren<Label>(includeInactive: true)!.Text = label ?? "";
    }

    private void Play(string state, Action? finished)
    {
        _isMoving = true;
        var helper = AnimatorHelper.Get(m_anime)!;
        helper.Stop(); // a panel that is opened while it closes stays
        helper.Play(state, _ =>
        {
            _isMoving = false;
            finished?.Invoke();
        });
    }
}
