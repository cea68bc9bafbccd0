/*
 * Counts up what the lesson gave each member and then fetches the icons for the drops. Everything
 * shown is worked out from the member as they were before the lesson plus the amount added so far,
 * so a frame can be skipped or the end shown at once without any error adding up. lessonResultInit
 * has to run before the counting, since it sets the experience to add and the starting gauges.
 * Then one routine for each member's closeness and one for all the experience run side by side.
 * They leave behind who rose a level and who filled a heart, and the last steps read that.
 */
using System.Collections;
using Member = K7.Game.AppSceneLesson.unitChrSpriteDecal;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>
    /// The first half of the result: experience and closeness of the five members count up, a point a frame. A tap jumps to the
    /// end.
    /// </summary>
    public sealed class LessonMembers : LessonPart<LessonMembers>
    {
        /// <summary>
        /// Closeness points in one heart. Dividing by it in whole numbers gives the hearts that are
        /// full.
        /// </summary>
        private const int Heart = 100;

        /// <summary>Levels that each member has been shown to gain.</summary>
        private readonly int[] _unitNextAddLevel = new int[LessonUnits.Size];

        /// <summary>
        /// Experience that each member gets, the same for all. lessonResultInit sets it, and it is
        /// 0 until then.
        /// </summary>
        private uint _addExpValue;

        /// <summary>The cards of those who have filled another heart.</summary>
        private readonly List<int> _closer = [];

        private bool _crossnesGaugeUpFlag => _closer.Count > 0;

        private static List<Member> Members => Scene.unitChrSpriteDecalList;

        public IEnumerator lessonResultStartAnimation()
        {
            yield return lessonResultInit();
            Floor.Leave();
            yield return Result.ctrlTitleAnimation.Moving("In");
            Sound("se_Lesson06");
            yield return Result.ctrlChrBeltSetAnimation.Moving("In");

            // A tap during the entrance must not skip the counting.
            Controls.ForgetTap();
            Routine[] counts =
            [
                .. Members.Select((member, i) => Run(crossenesGaugeUpCall(i, ClosenessGained(member)))),
                Run(expGaugeUpCall(Members.Count)),
            ];
            // A tap shortens the routines but does not stop them from here, so each still comes to
            // its own end.
            yield return Wait.Until(() => Array.TrueForAll(counts, count => count.IsDone));
            yield return ShowRisenValues();
            if (_crossnesGaugeUpFlag)
                yield return Wait.For(closed =>
                    LessonDialogs.Cheer(Win.Closer(_closer), Text(TextId.Ls_Dialog_Title05), Text(TextId.Lsm_Dialog_Text03), Tag, closed));

            yield return Controls.Prompted();
            AppLoading.On(this);
            // The icons of the drops are loaded under the loading sign, before the routine ends.
            yield return resultResorceDownload();
            AppLoading.Off(this);
        }

        private IEnumerator lessonResultInit()
        {
            _addExpValue = (uint)LessonYield.CardExp(Plan.Row);
            // Members and belts are paired by their place in the list. One pair is set up in each
            // frame, which spreads the work.
            foreach (var (member, belt) in Members.Zip(Result.ctrlCheBelts))
            {
                var (had, span) = LevelProgress(member);
                belt.ShowMember(member);
                // A span of 0 means there is no further level to fill, so the gauge is shown full
                // and nothing is divided by 0.
                belt.ShowStart(member, _addExpValue, span == 0 ? 1 : (float)had / span);
                seasonBadgeSetting(belt.CtrlInfoSeason, member.cardID);
                yield return null;
            }
        }

        private static string getSpriteNameSeasonBadge(int cardId) => LessonUnits.BadgeOf(cardId) switch
        {
            UICardIcon.SeasonBadge.BestSeasonLesson => "Badge_SeasonL",
            UICardIcon.SeasonBadge.PutiSeasonLesson => "Badge_SeasonL2",
            _ => "",
        };

        private static void seasonBadgeSetting(Sprite sprite, int cardId)
        {
            // Without a badge for the season the sprite is left just as it was.
            if (getSpriteNameSeasonBadge(cardId) is not { Length: > 0 } name)
                return;
            sprite.SpriteName = name;
            sprite.Object.SetActive(true);
        }

        private static IEnumerator resultResorceDownload()
        {
            foreach (var drop in Ended.lesson_clear?.item_event_info ?? [])
                yield return ResourcesDownLoad(drop.type, drop.option_id);
        }

        private static IEnumerator ResourcesDownLoad(int itemType, int? optionId)
        {
            yield return AppResourceManager.Download(SysPath.GetIcon(itemType, optionId), Tag);
        }

        // Levels -------------------------------------------------------------------------------------------------------

        private static uint SpanOf(int level, int cardId)
        {
            // The totals are unsigned, so a next total that is not higher would wrap round to a
            // huge number. It gives 0 instead.
            var (from, to) = (SysMaster.GetLevelTotalExp(level, cardId), SysMaster.GetLevelTotalExp(level + 1, cardId));
            return to > from ? to - from : 0;
        }

        /// <summary>How much of their level a member had behind them before the lesson, and how much it takes.</summary>
        private static (uint Had, uint Span) LevelProgress(Member member)
        {
            var span = SpanOf(member.chrLevel, member.cardID);
            var needed = SysMaster.GetCardNextLevelExp(member.cardID, member.chrLevel, member.chrExp, member.ultimate);
            // With a span of 500 and 120 still needed, 380 lie behind the member. Min keeps the
            // unsigned subtraction from wrapping if more is needed than the span holds.
            return (span - Math.Min(span, needed), span);
        }

        private IEnumerator expGaugeUpCall(int count)
        {
            for (var added = 1u; added <= _addExpValue; added++)
            {
                var jumps = Controls.IsTapped;
                // Setting the counter to the full amount makes this the last round of the loop,
                // and it still draws the end.
                if (jumps)
                    added = _addExpValue;
                for (var i = 0; i < count; i++)
                {
                    var (had, span) = LevelProgress(Members[i]);
                    expGaugeUp(Result.ctrlCheBelts[i].CtrlInfoCtrlLevelGauge, i, added, had, span, jumps);
                }
                yield return null;
            }
        }

        /// <summary>Shows a member as they are with so much more experience, however many levels that makes.</summary>
        private void expGaugeUp(Sprite obj, int number, uint addValue, uint nextLevelExp, uint nextBaseExp, bool skipFlag)
        {
            var (member, belt) = (Members[number], Result.ctrlCheBelts[number]);
            var highest = SysMaster.GetCardMaxLevel(member.cardID, member.ultimate);
            // Whoever was at the highest level before the lesson gains nothing, and the belt stays
            // as it was set up.
            if (member.chrLevel >= highest)
                return;
            // nextLevelExp is what the member had within the level, and nextBaseExp is what the
            // whole level takes.
            var (level, had, span) = (member.chrLevel, nextLevelExp + addValue, nextBaseExp);
            // With 380 had, 150 added and a span of 500, the level goes up by one and 30 are
            // carried over. Both values on the right are worked out before either is assigned, so
            // the old span is subtracted.
            while (level < highest && had >= span)
                (had, span) = (had - span, SpanOf(++level, member.cardID));
            // Below the highest level the loop has ended with had under span, so the span is above
            // 0 here.
            obj.FillAmount = level == highest ? 1 : (float)had / span;
            belt.CtrlInfoCtrlLevelLabelSMax.SetActive(level == highest);

            // The rest is needed only when the number of levels gained has changed since the last
            // frame.
            if (level - member.chrLevel == _unitNextAddLevel[number])
                return;
            if (_unitNextAddLevel[number] == 0)
                belt.CtrlLevelUpAnimation.Move("In");
            // Has to be asked before this member's gain is stored below, or the first to rise
            // would never find all at 0.
            if (Array.TrueForAll(_unitNextAddLevel, gained => gained == 0))
                Sound("se_Lesson03"); // once for all: five at a time would only be louder
            _unitNextAddLevel[number] = level - member.chrLevel;
            belt.ShowLevels(member.chrLevel, level);
        }

        private IEnumerator ShowRisenValues()
        {
            // The cards as they are now, matched to the members by index. The members themselves
            // still hold the level from before.
            var cards = Scene.UnitCards();
            IWait? shown = null;
            foreach (var (i, member) in Members.Index().Where(member => _unitNextAddLevel[member.Index] > 0))
            {
                // Both sets of values use the same special training, so the difference comes from
                // the level alone.
                Result.ctrlCheBelts[i].ShowValues(
                    SysMaster.GetCardParamator(member.cardID, member.chrLevel, cards[i].specialtraining),
                    SysMaster.GetCardParamator(member.cardID, cards[i].card_level, cards[i].specialtraining));
                // The loop does not pause, so the belts change together, and the wait of the last
                // one stands for all.
                shown = Result.ctrlCheBelts[i].CtrlInfoAnimation.Moving("Change");
            }
            if (shown is null)
                yield break;
            yield return shown;
            Sound("se_Lesson11");
        }

        // Closeness ----------------------------------------------------------------------------------------------------

        /// <summary>What the turns brought, and what the end gives for each card of the member's bloom group.</summary>
        private static int ClosenessGained(Member member)
        {
            // A lesson that was taken up again has its closeness in the resumed state, any other
            // in the last turn.
            var last = (Scene.lessonReturnFlag ? Resumed.intimacy : Turn.intimacy)!;
            int[] afterTurns = [last.card_no_1, last.card_no_2, last.card_no_3, last.card_no_4, last.card_no_5];
            // positionNumber starts at 1. The member is counted in their own group, so two cards
            // of one group bring LessonYield.Intimacy twice to each of the two.
            return afterTurns[member.positionNumber - 1] - member.crosenessValue
                + LessonYield.Intimacy * Members.Count(other => GroupOf(other) == GroupOf(member));

            static int GroupOf(Member member) => SysMaster.GetCardObject(member.cardID)!.bloom_group_id;
        }

        private IEnumerator crossenesGaugeUpCall(int number, int addValue)
        {
            // Closeness stops at the card's limit: at 495 of 500, a gain of 12 counts only 5. At
            // the limit nothing is left and the loop does not run.
            var gain = Math.Min(addValue, SysMaster.GetIntimacyMax_01(Members[number].cardID) - Members[number].crosenessValue);
            for (var added = 1; added <= gain; added++)
            {
                crossenesGaugeUp(number, added, skipFlag: false);
                if (Controls.IsTapped)
                {
                    // Goes straight to the full gain and passes skipFlag, so that the jump makes
                    // no sound.
                    crossenesGaugeUp(number, gain, skipFlag: true);
                    yield break;
                }
                yield return null;
            }
        }

        private void crossenesGaugeUp(int number, int addValue, bool skipFlag)
        {
            var (member, belt) = (Members[number], Result.ctrlCheBelts[number]);
            var (closeness, most) = (member.crosenessValue + addValue, SysMaster.GetIntimacyMax_01(member.cardID));
            belt.Hearts.Show(closeness, most, init: false);
            belt.CtrlInfoCtrlClosenessLabelSMax.SetActive(closeness >= most);
            // Going from 195 to 199 stays within the same heart, while 200 fills the next. The
            // label, once shown, keeps a member from being put in the list twice.
            if (closeness / Heart == member.crosenessValue / Heart || belt.CtrlInfoCtrlClosenessLabelInfo.ActiveSelf)
                return;
            _closer.Add(member.cardID);
            belt.CtrlInfoCtrlClosenessLabelInfo.SetActive(true);
            if (!skipFlag)
                Sound("se_Lesson07");
        }
    }
}
