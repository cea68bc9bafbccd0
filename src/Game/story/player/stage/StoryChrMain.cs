using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A figure: a body with a face laid over it, which can jump and show signs of its feelings.</summary>
public sealed class StoryChrMain : StoryView
{
    public const string Path_StoryMain = "Prefab/3D/StoryMain/", Path_Emotion = "Story_Emo{0:D2}";

    private const string AtRest = "ChrAct_Off";
    private const float Shade = 0.5f;

    /// <summary>So much after a face's number follow its closed eyes, its open mouth, and its eyes as they look to a side.</summary>
    private const int Closed = 20, Open = 40, Left = 60, Right = 80;

    [Authored] private SceneObject m_linkEmo = null!;
    [Authored] private SpriteDecal m_spriteDecal = null!;
    [Authored] private Picture m_spriteRenderer = null!;
    [Authored] private Animator m_anime = null!;
    private readonly List<StoryEmoMain> m_emoMains = [];
    private string m_path = "";
    private bool m_isGreyedOut;
    private StoryEmoMain? m_currentEmo;
    private Liveliness? m_life;

    /// <summary>The names of the face's eyes, by <see cref="Eyes"/>.</summary>
    private readonly string[] m_eyes = ["", "", "", ""];

    private string m_open = "";

    /// <summary>Whether it listens, and so gets its shade back when the controls do.</summary>
    public bool IsGreyedOut
    {
        get => m_isGreyedOut;
        set => m_isGreyedOut = value;
    }

    /// <summary>Its z among the listeners.</summary>
    public float default_z { get; set; }

    public SpriteDecal spriteDecal => m_spriteDecal;

    /// <summary>By its name on the sheet.</summary>
    public string Face
    {
        get => m_spriteDecal.SpriteName;
        set
        {
            var isNumbered = int.TryParse(value.AsSpan(Math.Max(0, value.Length - 2)), out var number);
            m_open = Part(Open);
            (m_eyes[(int)Eyes.Left], m_eyes[(int)Eyes.Right], m_eyes[(int)Eyes.Closed]) = (Part(Left), Part(Right), Part(Closed));
            m_spriteDecal.SpriteName = value;
            ShowLife();

            string Part(int after) => isNumbered ? $"{value[..^2]}{number + after:00}" : "";
        }
    }

    public Eyes Looks => m_life?.Eyes ?? Eyes.Ahead;

    public Picture spriteRenderer => m_spriteRenderer;

    public override Widget Renderer => m_spriteRenderer;

    /// <summary>Who moves stays in the light.</summary>
    public bool isMove => m_currentEmo is { IsPlay: true } || AnimatorHelper.Get(m_anime) is { isAnimationUpdateing: true }
        || GetComponent<StoryTweenPlayer>() is { isPlaying: true };

    public static Atlas? FacesAt(string? path) => string.IsNullOrWhiteSpace(path)
        ? null
        : AppResourceManager.Load<SceneObject>(path, AppSceneStoryMain.TagName)?.GetComponent<Sprite>()?.Atlas;

    public void Init(string path, string? facePath, Vector3 position)
    {
        m_path = path;
        SetTexture();
        m_spriteDecal.Atlas = FacesAt(facePath);
        SetFace(1);
        (Object.LocalPosition, default_z) = (position, position.Z);
        Settle();
        SetGreyedOut(false, true);
    }

    public void SetTexture() => m_spriteDecal.Texture ??= StoryEngine.GetTexture(m_path);

    /// <summary>The faces of a sheet are named alike, but for their two last digits.</summary>
    public void SetFace(int number)
    {
        if (m_spriteDecal.Atlas?.Names.FirstOrDefault() is not { Length: >= 2 } first)
            return;
        if (m_spriteDecal.Texture is null)
        {
            m_spriteDecal.SpriteLink = null;
            m_linkEmo.WorldPosition = m_spriteDecal.Object.WorldPosition;
        }
        Face = $"{first[..^2]}{number:00}";
    }

    /// <param name="isSave">Whether it lasts, and the figure steps back or forward with it.</param>
    public void SetGreyedOut(bool isGreyedOut, bool isSave)
    {
        if (isGreyedOut && isMove)
            return;
        var light = isGreyedOut ? Shade : 1;
        m_spriteRenderer.Color = new Color(light, light, light, m_spriteRenderer.Alpha);
        if (!isSave)
            return;
        m_isGreyedOut = isGreyedOut;
        Object.LocalPosition = Object.LocalPosition with { Z = isGreyedOut ? default_z : default_z / 100 };
    }

    public void LoadGreyedOut() => SetGreyedOut(m_isGreyedOut, true);

    public void PlayJump(string waitType, string state)
    {
        SetGreyedOut(false, true);
        Hub.animationManager.Play(waitType, m_anime, state, () => m_anime.Play(AtRest));
    }

    public void PlayEmotion(string waitType, int number, bool isRight, bool isReverse)
    {
        var name = string.Format(Path_Emotion, number);
        m_emoMains.ForEach(icon => icon.Object.SetActive(icon.Object.Name == name));
        if ((m_currentEmo = m_emoMains.Find(icon => icon.Object.Name == name) ?? CreateEmotion(name, number)) is not { } emotion)
            return;
        emotion.SetPosition(isRight, isReverse);
        SetGreyedOut(false, true);
        emotion.Play(waitType, emotion.Off);
    }

    public void StopEmotion() => m_emoMains.ForEach(icon => icon.Stop());

    /// <summary>Ends jump and signs, so that none stays frozen in the air.</summary>
    public void Settle()
    {
        StopEmotion();
        Hub.animationManager.Stop(m_anime);
        m_anime.Play(AtRest);
    }

    /// <summary>Who stands in the light moves their lips to the voice. The others listen, and look at them.</summary>
    protected override void Tick()
    {
        base.Tick();
        m_life ??= new Liveliness(new Random(Object.Name.Length + (int)Object.LocalPosition.X));
        var voice = m_isGreyedOut ? default : GameRun.Current.Figures.Voice;
        // The stage is cleared after the engine has ended.
        if (m_life.Update(AppTime.deltaTime, voice, StoryEngine.Instance?.story3DMain.EyesOf(this) ?? Eyes.Ahead))
            ShowLife();
    }

    private void ShowLife()
    {
        if (m_life is { } life)
            m_spriteDecal.Change(m_eyes[(int)life.Eyes], life.IsSpeaking ? m_open : "");
    }

    private StoryEmoMain? CreateEmotion(string name, int number)
    {
        if (AppUIManager.CreateInstance(Path_StoryMain + name, m_linkEmo, AppSceneStoryMain.TagName)
            .GetComponent<StoryEmoMain>() is not { } icon)
            return null;
        icon.Object.Name = name;
        icon.Init(number);
        m_emoMains.Add(icon);
        return icon;
    }
}
