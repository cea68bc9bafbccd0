/*
 * Checks how the lesson game merges its drops, whether its exercises name assets that exist, who
 * steps forward on the floor, and whether its screens allocate while they wait. The merging needs
 * no running screen; the others drive the game through Driver from the title to home, and from
 * there into program 1, lesson 1 or to the exercise table. The floor's checks call the stage and
 * floor singletons directly, so BeginFirstLesson must have brought the lesson up first.
 */
using K7.Api.Shared;
using K7.Engine.Tests;
using K7.Game.Tests.assets;
using K7.Play;

namespace K7.Game.Tests.lesson;

public sealed class LessonTests : StartedGame
{
    [Fact]
    public void Drops_are_merged_by_type_and_id()
    {
        // Two drops with the same type and id become one with their sum, in the place of the
        // first: 102 with id 5 gives 1 + 2 = 3. Drops without an id are merged too, so type 3
        // gives 300 + 50 = 350.
        ItemEventInfoObject[] drops = [Drop(102, 5, 1), Drop(1, 5, 1), Drop(102, 5, 2), Drop(3, null, 300), Drop(3, null, 50)];
        Assert.Equal([new(102, 3, 5), new(1, 1, 5), new(3, 350, null)], LessonMain.MergeDrops(drops));

        static ItemEventInfoObject Drop(int type, int? id, int num) => new() { type = type, option_id = id, num = num };
    }

    [Fact]
    public void Every_lesson_has_an_exercise_that_can_be_staged()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.GoHome();
        var request = AppResourceManager.Download(LessonExercises.Path, AppSceneLesson.TagName);
        Driver.WaitUntil(() => request!.IsDone, "the exercises");
        var exercises = AppResourceManager.Load<LessonExercises>(LessonExercises.Path, AppSceneLesson.TagName)!;
        // The asset keys are in lower case, so a staging is lowered before it is looked up.
        Assert.All(SysMaster.Instance.m_program_lesson!, lesson =>
            Assert.All(LessonMain.LessonFloor.Stagings(exercises.Of(lesson.program_id, lesson.lesson_id)), staging =>
                Assert.Contains(staging.ToLowerInvariant(), AppResourceManager.AssetManager!.Assets.Keys)));
    }

    [Fact]
    public void Only_who_is_in_the_unit_steps_forward_on_the_floor_and_a_teacher_may_be()
    {
        var scene = BeginFirstLesson();
        var teacher = scene.partnerSpriteDecalList[0];
        LessonCharacter another = scene.unitChrSpriteDecalList.Find(member => member.charaId != teacher.charaId)!;
        // The teacher comes twice, so that stepping forward is also seen to replace somebody who
        // already stands in front.
        foreach (var member in new[] { teacher, another, teacher })
        {
            LessonMain.LessonStage.instance.Call(member.positionNumber);
            LessonMain.LessonFloor.instance.StepForward();
            Driver.Play(1.5);
            Assert.Equal(member.charaId, InFront());
        }

        // What a teacher from elsewhere finds brings nobody forward.
        LessonMain.LessonStage.instance.Call(-1);
        LessonMain.LessonFloor.instance.ShowFind();
        Driver.Play(1.5);
        Assert.All(scene.unitChrSpriteDecalList, member =>
            Assert.True(Driver.Find($"SdChr_{member.positionNumber}")!.LocalPosition.Z < 0));

        // Whoever stands in front has the smallest local X of the unit's figures.
        int InFront() => scene.unitChrSpriteDecalList.MinBy(member =>
            Driver.Find($"SdChr_{member.positionNumber}")!.LocalPosition.X)!.charaId;
    }

    [Fact]
    public void Units_lesson_and_result_allocate_nothing_while_they_wait()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.GoHome();
        AppSceneManager.Next(AppScreen.ScreenType.Acting_Lesson_Top, new("program_id", 1), new("lesson_id", 1));
        Driver.WaitForScreen(AppScreen.ScreenType.Acting_Lesson_Top);
        Assert.Equal(0, Rest());
        Driver.Tap("Btn_Start");
        Driver.WaitFor("Btn_Auto");
        Assert.Equal(0, Rest());
        Driver.Tap("Btn_Auto");
        for (var taps = 0; taps < 200 && Driver.Find("Today's Work") is null; taps++)
        {
            Driver.Poke("OK | Close | TapArea");
            Driver.Play(0.5);
        }
        Driver.WaitFor("Today's Work");
        Assert.Equal(0, Rest());

        // Four seconds let the screen settle before 1.5 seconds are measured.
        long Rest()
        {
            Driver.Play(4);
            return Steady.Allocations(() => Driver.Play(1.5));
        }
    }

    private AppSceneLesson BeginFirstLesson()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.GoHome();
        AppSceneManager.Next(AppScreen.ScreenType.Acting_Lesson_Top, new("program_id", 1), new("lesson_id", 1));
        Driver.Tap("Btn_Start");
        Driver.WaitFor("Btn_Auto");
        return AppSceneLesson.Instance!;
    }
}
