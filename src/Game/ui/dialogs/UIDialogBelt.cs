using K7.Engine.Input;

namespace K7.Game;

/// <summary>A message on a belt across the screen, which comes, stays for a moment and goes by itself, or at a touch.</summary>
public sealed class UIDialogBelt : Component
{
    [Authored] private Label? m_label;
    [Authored] private Animator? m_animeMain;
    [Authored] private BoxCollider? m_col;
    [Authored] private SceneObject? m_place;
    [Authored] private Sprite? m_belt;
    private AnimatorHelper m_anime = null!;
    private GameObjectDelegate? m_finishDel;
    private GameObjectDelegate? m_updateDel;

    /// <summary>Setting nothing keeps the text.</summary>
    public string? Text
    {
        get => m_label?.Text;
        set
        {
            if (value is not null)
                m_label?.Write(value);
        }
    }

    /// <summary>Lays it elsewhere than at the foot, where that has something to read.</summary>
    /// <param name="height">How far above the middle of the screen its own lies.</param>
    /// <param name="breadth">What there is room for.</param>
    public void LieAt(float height, float breadth)
    {
        m_place?.LocalPosition = m_place.LocalPosition with { Y = height };
        m_belt?.Height = breadth;
    }

    public void Init()
    {
        m_anime = AnimatorHelper.Get(m_animeMain ?? Object.GetOrAddComponent<Animator>())!;
        if (m_col is not null)
            m_col.Object.GetOrAddComponent<TouchListener>().Clicked += _ =>
            {
                AppBasicCueSheet.ClickPlay();
                Play("Off", Finish);
            };
        Object.SetActive(false);
    }

    /// <param name="beltText">Nothing for the last text.</param>
    /// <param name="finishDel">Runs once, when the belt has gone.</param>
    /// <param name="updateDel">Runs every frame until then.</param>
    public void In(string? beltText, GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Object.SetActive(true);
        Text = beltText;
        (m_finishDel, m_updateDel) = (finishDel, updateDel);
        Play("In", _ => Play("On", _ => Play("Out", Finish)));
    }

    private void Play(string state, GameObjectDelegate finished) => m_anime.PlayInstead(state, finished, m_updateDel);

    private void Finish(SceneObject target)
    {
        Object.SetActive(false);
        m_finishDel?.Invoke(target);
    }
}
