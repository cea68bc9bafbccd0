namespace K7.Game;

/// <summary>What the master data says of one lesson: its kind, its place, and who takes part beside the unit.</summary>
public sealed record LessonPlan(int ProgramId, int LessonId)
{
    /// <summary>The position of a second partner, or of the card that a camp trains. The first partner has 0.</summary>
    public const int SecondPosition = 10;

    /// <summary>Somebody who is not of the unit, with the paths of their icon and their figure, and of that in an actor's high.</summary>
    public sealed record Partner(int Position, int CharaId, string Icon, string Figure, string High)
    {
        /// <param name="picture">The character's id, with any hundreds before it for other pictures of them.</param>
        public static Partner Of(int position, int picture, int variation) =>
            new(position, picture % 100, SysPath.GetCardIcon(picture, variation), SysPath.GetCard20(picture, variation),
                SysPath.GetCardMarvel(picture, variation));
    }

    public MProgramLessonObject Row => SysMaster.GetProgramLessonObject(ProgramId, LessonId)!;

    public bool Exists => SysMaster.GetProgramLessonObject(ProgramId, LessonId) is not null;

    /// <summary>How far the player has come in it; nothing before the first time.</summary>
    public UProgramLessonObject? Progress => SysUser.GetProgramLessonObject(ProgramId, LessonId);

    public string Name => SysString.GetD_Lesson(Row.lesson_name_id);

    public MEventObject? Event => SysMaster.GetEventObject(ProgramId);

    /// <summary>The event, if it is an outing and still runs.</summary>
    public MEventObject? RunningOuting =>
        Event is { event_ed_flag: 0, Traits.HasMap: true } outing ? outing : null;

    public MProgramLessonSpotObject? Spot => SysMaster.GetProgramLessonSpotObject(ProgramId, LessonId);

    /// <summary>The program's kind; but votes and anniversaries have lessons like those of a play, too.</summary>
    public Sys.ProgramType Type => Traits.Company == LessonCompany.TwoTeachers && Row is { lesson_type: 1 }
        ? Sys.ProgramType.Normal
        : ActingUtil.TypeOf(ProgramId);

    public ProgramTraits Traits => SysMaster.GetProgramObject(ProgramId)!.Traits;

    public LessonCompany Company => Traits.Company == LessonCompany.TwoTeachers && (Row is { lesson_type: 1 } || !NamesSecond)
        ? LessonCompany.Teacher
        : Traits.Company;

    public bool NamesSecond => Row is { pre_filename2: not null } or { post_filename2: not null };

    public static ReadOnlySpan<int> MasteryMarks => [30, 60, 100];

    /// <summary>The clear flags of the three missions, as they are now.</summary>
    public int[] MissionFlags() =>
        Progress is { } done ? [done.mission1_clear_flag, done.mission2_clear_flag, done.mission3_clear_flag] : [0, 0, 0];

    public List<Partner> Partners()
    {
        var (row, partners) = (Row, new List<Partner>());
        if (row.pre_filename1 is { } first)
            partners.Add(Partner.Of(0, first, row.post_filename1 ?? 0));
        if (Company == LessonCompany.TwoTeachers)
            partners.Add(Partner.Of(SecondPosition, row.pre_filename2 ?? 0, row.post_filename2 ?? 0));
        else if (Company == LessonCompany.Trainee && Event?.training_card_id is { } card)
            partners.Add(new(
                SecondPosition, SysMaster.GetCardObject(card)!.chara_id, SysPath.GetCardIcon(card), SysPath.GetCard20(card),
                SysPath.GetCardMarvel(card)));
        else if (Company == LessonCompany.Troupe)
            partners.AddRange(
                from local in Spot?.partner_ids ?? []
                where local.position_no is not null
                select Partner.Of(local.position_no!.Value, local.pre_filename, local.post_filename));
        return partners;
    }

    /// <summary>The room behind both screens of the lesson, or the outing's place.</summary>
    public void ShowBackground(AppPreGBg background, string tag)
    {
        if (Company == LessonCompany.Troupe && Spot is { } spot)
            background.CreateInstanceOutingPrepBg(spot.spot_id, tag);
        else
            background.CreateInstancePrepBg(AppPreGBg.BgType.Lesson, tag);
    }
}
