using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The member beside their lines. They say each in a balloon, and change costume for one that belongs to a role.
/// </summary>
public sealed class MenuVoiceMainListCharactor : Component
{
    [Authored] private CommonAnimatorObject m_chara = null!;
    [Authored] private Picture m_img = null!;
    [Authored] private Balloon m_balloon = null!;
    private MenuVoiceDataList m_data = null!;
    private MenuVoiceMainListVoice? m_voice;

    /// <summary>The path of the portrait that is shown; empty without one.</summary>
    public string charaImg { get; private set; } = "";

    public string DefaultCharaImgPath => m_data.PathImg();

    public void SetUp(MenuVoiceDataList data)
    {
        m_data = data;
        m_voice ??= new MenuVoiceMainListVoice(data);
        ShowPortrait(DefaultCharaImgPath);
        m_balloon.name = SysString.GetCharaFirstName(data.CharaId);
        m_balloon.Clear();
    }

    public void In(Action? finish)
    {
        Active(true);
        m_chara.In(finish);
    }

    public void Out(Action? finish)
    {
        Hush();
        m_chara.Out(() =>
        {
            release();
            finish?.Invoke();
            Active(false);
        });
    }

    /// <summary>Goes out and comes back dressed for the line. Touches wait meanwhile.</summary>
    public void OutIn(int voiceId, Action? finish)
    {
        Hush();
        m_chara.Out(() =>
        {
            ShowPortrait(m_data.PathImgOf(voiceId));
            m_chara.In(finish);
        });
    }

    /// <param name="finish">Runs when the line is over, however it ends.</param>
    /// <returns>Whether the line began.</returns>
    public bool PlayVoice(int voiceId, Action<int> finish) => playVoice(voiceId, finish);

    /// <inheritdoc cref="PlayVoice"/>
    public bool playVoice(int voiceId, Action<int> finish)
    {
        if (!m_voice!.Play(voiceId, Ended))
            return false;
        var item = m_data.VoiceList[voiceId];
        m_balloon.isPlayCastVoice = item.IsCast;
        m_balloon.nameCast = m_data.RoleOf(voiceId)?.roleName ?? m_balloon.name;
        m_balloon.In(item.mVoice.serif ?? "", null);
        GameRun.Current.Figures.Nod(m_img);
        return true;

        void Ended(int id)
        {
            m_balloon.Out(null);
            finish(id);
        }
    }

    public void Active(bool on)
    {
        m_chara.SetActive(on);
        m_balloon.Active(on);
    }

    public void RemoveSheets() => m_voice?.Remove();

    private void Hush()
    {
        m_voice?.Stop();
        m_balloon.Out(null);
    }

    private void ShowPortrait(string path) => m_img.Texture = AppResourceManager.Load<Texture>(charaImg = path, m_data.TagName);

    private void release()
    {
        AppResourceManager.Release(m_img.Texture, m_data.TagName);
        (m_img.Texture, charaImg) = (null, "");
    }

    /// <summary>A balloon in two looks: for the member, and for the role that they play. It never blocks touches.</summary>
    [Authored]
    private sealed class Balloon
    {
        public CommonAnimatorObject anim = null!;
        public Speech normalObject = null!;
        public Speech castObject = null!;
        public bool isPlayCastVoice;
        public string name = "", nameCast = "";

        /// <summary>Whether it holds a line of the member's own.</summary>
        public bool isAnim { get; private set; }

        /// <summary>Whether it holds a line of a role.</summary>
        public bool isAnimCast { get; private set; }

        public void Active(bool on) => anim.SetActive(on);

        public void ActiveCast(bool on) => Active(on);

        public void Clear() => Wear(normal: false, cast: false);

        public void In(string text, Action? finish) => Say(text, isPlayCastVoice, finish);

        public void InCast(string text, Action? finish) => Say(text, isCast: true, finish);

        /// <summary>Nothing happens, and nothing follows, while it is empty.</summary>
        public void Out(Action? finish)
        {
            if (isAnim)
                Leave(finish);
            OutCast(finish);
        }

        public void OutCast(Action? finish)
        {
            if (!isAnimCast)
                return;
            isPlayCastVoice = false;
            Leave(finish);
        }

        private void Wear(bool normal, bool cast)
        {
            normalObject.SetActive(isAnim = normal);
            castObject.SetActive(isAnimCast = cast);
        }

        private void Say(string text, bool isCast, Action? finish)
        {
            Wear(!isCast, isCast);
            (isCast ? castObject : normalObject).Say(text, isCast ? nameCast : name);
            anim.In(finish, false, false);
        }

        private void Leave(Action? finish)
        {
            (isAnim, isAnimCast) = (false, false);
            anim.Out(Clear + finish, false, false);
        }
    }
}
