/*
 * Supplies the texts of a candidate's page and its dialogs. Most are looked up in the string
 * tables at each call, while the cheering and thanking lines come from the scene's
 * CheerPlaceObject. StaticMenu returns four entries in each case, with null where there is no
 * text, and picks them by the vote section.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using static K7.Game.SysString;

namespace K7.Game;

public sealed partial class AppSceneEventVoteChrMain
{
    /// <summary>The words of a candidate's page and of its dialogs.</summary>
    public sealed class EventString(AppSceneData sceneData, Sys.VoteSection voteSection, bool isFavoritChara)
    {
        /// <summary>
        /// Section and favourite are fixed at construction, so a section that changes later needs a
        /// new instance. The favourite matters only in section End, where it adds the fourth text.
        /// </summary>
        private readonly Sys.VoteSection m_voteSection = voteSection;
        private readonly bool m_isFavoritChara = isFavoritChara;

        /// <summary>
        /// Looked up once at construction and then reused by the title and the dialog texts.
        /// </summary>
        public string CharaName { get; } = GetCharaFullName(sceneData.CharaId);

        /// <summary>The plate has no room for a wide blank.</summary>
        public string CharaNameTitle => CharaName.Replace('\u3000', ' ');

        /// <summary>The title, and what runs through the bar behind it.</summary>
        public string?[] StaticMenu => m_voteSection switch
        {
            Sys.VoteSection.None => [null, null, null, null],
            Sys.VoteSection.End =>
            [
                GetEvent(Ev_Title05), GetEvent(Ev_Title03_FlowText02), GetEvent(Ev_Title03_FlowText04),
                m_isFavoritChara ? GetEvent(Ev_Title03_FlowText05) : null,
            ],
            _ => [GetEvent(Ev_Title05), GetEvent(Ev_Title10_FlowText01), GetEvent(Ev_Title10_FlowText02), null],
        };

        public string DialogNextRewardTitle => GetEvent(Ev_Dialog_Title09);

        public string DialogNextRewardAlreadyText => GetEvent(Ev_Dialog_Text13);

        public string DialogInputPtTitle => GetEvent(Ev_SendYell);

        public string DialogInputPtButton => GetEvent(Ev_SendYell);

        public string DialogInputPtUnownedTitle => GetEvent(Ev_Dialog_Title10);

        public string DialogInputPtUnownedText => GetEvent(Ev_Dialog_Text09);

        public string DialogConfirmDialogTitle => GetEvent(Ev_Dialog_Title11);

        public string DialogYellPtResultTitle => GetEvent(Ev_Dialog_Title12);

        public string DialogEventVoteYellPtResult => Format(GetEvent(Ev_Dialog_Text11), CharaName);

        /// <summary>
        /// A place without a line gives an empty string, so callers never get null.
        /// </summary>
        public string EventVoteCutinMsg => sceneData.CheerPlaceObject.cheer_serif ?? "";

        public string EventVoteMsgChr => sceneData.CheerPlaceObject.thanks_serif ?? "";

        public string DialogErrorTitle => GetCommon(FixedStringAppStringCmn.ID.Error);

        public string DialogErrorText => GetD_Error(FixedStringAppStringD_Error.ID.Error_071);

        public string TapToEnter => GetCommon(FixedStringAppStringCmn.ID.TapToEnter);

        /// <summary>
        /// Takes the points as finished text, so the caller decides on their format.
        /// </summary>
        public string DialogNextRewardText(string point) => Format(GetEvent(Ev_Dialog_Text08), point);

        /// <summary>
        /// Formats the number itself, with group separators: 1234567 becomes 1,234,567 in cultures
        /// that use a comma, and 0 stays 0.
        /// </summary>
        public string DialogConfirmDialogText(uint point) => Format(GetEvent(Ev_Dialog_Text10), $"{point:#,0}", CharaName);
    }
}
