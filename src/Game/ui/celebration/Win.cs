namespace K7.Game;

/// <summary>What a dialog celebrates.</summary>
public sealed record Win
{
    private static readonly Vector2 Panel = new(420, 236), Bill = new(300, 424), Portrait = new(220, 300), Plate = new(280, 52);

    public IReadOnlyList<Sys.RewardItem> Goods { get; init; } = [];

    /// <summary>One picture in place of goods.</summary>
    public string Picture { get; init; } = "";

    /// <summary>The picture's proportions; a card's unless something else is said.</summary>
    public Vector2 Size { get; init; } = new(240, 336);

    /// <summary>A picture that isn't a thing by itself lies on paper.</summary>
    public bool IsOnPaper { get; init; }

    /// <summary>The cards of those whom it is about. Without any, somebody of the player's favorites is glad with them.</summary>
    public IReadOnlyList<int> Cards { get; init; } = [];

    /// <summary>Such news come once in a while, and take their time.</summary>
    public bool IsRare { get; init; }

    /// <summary>The dialog itself shows all that was won.</summary>
    public bool IsInDialog { get; init; }

    /// <summary>What is still to be won is shown, and nobody throws paper.</summary>
    public bool IsPromise { get; init; }

    /// <summary>The cover of the chapter that opened last.</summary>
    public static Win Story => new()
    {
        Picture = StoryUtil.ActPanel(SysUser.Instance.u_story_episode?.Max(row => (int?)row.act_id) ?? 1),
        Size = Panel,
        IsOnPaper = true,
    };

    /// <summary>The bill of the newest play, or of today's workshop while those are new.</summary>
    public static Win Program
    {
        get
        {
            var news = Array.FindAll(SysUser.Instance.u_program ?? [], program => program.new_flag == 1);
            var newest = news.LastOrDefault(program => ActingUtil.TypeOf(program.program_id) == Sys.ProgramType.Normal)
                ?? news.FirstOrDefault(program => ActingUtil.TypeOf(program.program_id) == Sys.ProgramType.Week
                    && ActingUtil.IsProgram(program.program_id));
            return new() { Picture = AppSceneActing.FlyerOf(newest?.program_id ?? 0), Size = Bill, IsOnPaper = true };
        }
    }

    public static Win Job => new() { Picture = "Img/Won/Won_Job.png", Size = Panel, IsOnPaper = true };

    public static Win Friends => new() { Picture = "Img/Won/Won_Friends.png", Size = Panel, IsOnPaper = true };

    /// <summary>The next place on an outing's map: 2, 3 or 4.</summary>
    public static Win Place(int spot) => new() { Picture = $"Img/Won/Won_Place{spot:00}.png", Size = Panel, IsOnPaper = true };

    /// <summary>The plate of a title. Whose fans wear it brings it.</summary>
    public static Win Title(int titleId) => new()
    {
        Picture = SysPath.GetTitle(titleId),
        Size = Plate,
        Cards = Celebrant.CardsOf(
            SysMaster.Instance.m_event_anniv2nd_stage?.FirstOrDefault(stage => stage.title_id == titleId)?.chara_id
            ?? SysMaster.Instance.m_event_cheer_place?.FirstOrDefault(place => place.title_id == titleId)?.chara_id),
    };

    /// <summary>Whoever speaks first brings them.</summary>
    private static Win Voices(Sys.RewardItem voices) => new()
    {
        Goods = [voices],
        Cards = Celebrant.CardsOf(SysMaster.GetVoiceObjectList(voices.option_id ?? 0)?.FirstOrDefault()?.chara_id),
    };

    /// <summary>People who have grown closer, and what they now have to tell backstage.</summary>
    public static Win Closer(IReadOnlyList<int> cards) => new()
    {
        Picture = StoryUtil.MemberPanel(SysMaster.GetCardObject(cards[0])?.chara_id ?? 0),
        Size = Portrait,
        IsOnPaper = true,
        Cards = cards,
    };

    /// <summary>Somebody's card is what was won, and they are glad of it themselves.</summary>
    public static Win Actor(int card) => new()
    {
        Picture = SysPath.GetCard02(card),
        Cards = [card],
        IsRare = SysMaster.GetCardObject(card) is { rarity: >= (int)Sys.Rarity.SR },
    };

    /// <summary>Goods, a title or somebody who joins.</summary>
    public static Win Of(IEnumerable<Sys.RewardItem> goods) => goods.ToArray() switch
    {
        [{ type: (int)Sys.ItemType.Card, option_id: { } card }] => Actor(card),
        [{ type: (int)Sys.ItemType.Title, option_id: { } title }] => Title(title),
        [{ type: (int)Sys.ItemType.VoiceSet } voices] => Voices(voices),
        var many => new() { Goods = many },
    };
}
