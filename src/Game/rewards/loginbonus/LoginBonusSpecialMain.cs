/*
 * Shows the board of the special bonus that CurrentSpecialArrayNum points at. Init fills it from
 * LoginBonusSpecial.Today, which must exist, and leaves it hidden. The base class's In then calls
 * open, which shows the board, lays out the days, fits the background to them and starts the
 * motion. Marking the days ends in on, which calls finish.
 */
using K7.Engine.Graphics;
using static K7.Game.AppSceneLoginBonus;

namespace K7.Game;

/// <summary>The board of a special bonus, with its own picture, somebody who has a word to say, and any number of days.</summary>
public sealed class LoginBonusSpecialMain : LoginBonusBoard
{
    [Authored] private Picture m_texture = null!;
    [Authored] private UITextureAlphaTransition m_alphaTexture = null!;
    [Authored] private Label m_labelComment = null!;
    [Authored] private Label m_nameLabel = null!;
    [Authored] private Grid m_grid = null!;
    [Authored] private Sprite m_board = null!;
    [Authored] private LoginBonusItemList m_itemList = null!;

    protected override LoginBonusItemList Days => m_itemList;

    /// <param name="finish">Runs once, when the board stands.</param>
    public void Init(Action? finish)
    {
        // Kept until on runs it, which also clears it; another showing needs Init again.
        OnCallBack = finish;
        Init();
    }

    public override void Init()
    {
        Object.SetActive(false);
        var today = LoginBonusSpecial.Today!;
        m_texture.Show(LoginBonusSpecial.BoardPicture(today), TagName);
        m_alphaTexture.mainTexture =
            AppResourceManager.Load<Texture>(SysPath.GetCard20(today.pre_filename, today.post_filename), TagName);
        m_labelComment.Text = today.serif ?? "";
        GameRun.Current.Figures.Say(today.pre_filename, m_labelComment.Text);
        m_nameLabel.Text = SysString.GetCharaFirstName(today.pre_filename);
        m_itemList.createItem(
            LoginBonusSpecial.Days.Select(day => (day.type, day.num, day.option_id)), today.login_limited_count);
    }

    protected override void open()
    {
        Object.SetActive(true);
        m_grid.LayOut();
        EndBoardBelowDays();
        m_anime.Move("In", () => markDays((today, next) => today.InStamp(next), on));
    }

    protected override void stand() => m_anime.Move("On");

    private void EndBoardBelowDays()
    {
        const float BelowLastLine = 73;
        // One is taken off so that a full line does not count as a further one: at 5 per line, 10
        // days give 9 / 5 = 1 line below the first, and 11 give 2.
        var linesBelowFirst = (LoginBonusSpecial.Days.Count - 1) / m_grid.MaxPerLine;
        var lastLine = m_grid.Object.LocalPosition.Y - linesBelowFirst * m_grid.CellHeight;
        // Height runs from the board's own Y down past the last line. With the board at 200, the
        // grid at 50, cells 100 high and one more line, the last line is at -50 and the height 200
        // + 50 + 73 = 323.
        m_board.Size = m_board.Size with { Y = m_board.Object.LocalPosition.Y - lastLine + BelowLastLine };
    }
}
