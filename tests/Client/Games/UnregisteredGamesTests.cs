/*
 * Plays Jigsaw and FindIt, each built by a delegate from the test itself. The private Play enters
 * a TestConfiguration for the kind of game and then calls the inherited Play, so the entry is
 * there when the main loop is created. Both tests make a wrong move before the right one and check
 * that the game goes on, then that it ends by itself.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Activities.Activities2D.FindIt;
using Client.Activities.Activities2D.Jigsaw;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameEngine;
using GameWorld.Learning.Core;
using Xunit;

namespace Tests.Games;

/// <summary>Tests of games for which the program registers no configuration.</summary>
public sealed class UnregisteredGamesTests : PlayedGame
{
    [Fact]
    public void JigsawEndsWhenEachPieceIsInItsOwnCell()
    {
        var game = Play(EngineActivityType.Jigsaw, ActivityData.Default, static (data, sequence) => new JigsawActivity(data, sequence));
        Wait(2);
        GameShot("1-start");
        var pieces = PartsOf<Jigsaw>(game);
        // Of two pieces that overlap, the later one is on top.
        foreach (var piece in pieces.Skip(1).Reverse())
            Drag(piece, game.Grid.CentreOf(piece.TargetCoordinate));

        // The first piece is held back, then dropped on the second piece's cell. All others are in
        // place by now, so a game that merely counted dropped pieces would end here.
        var last = pieces[0];
        GameShot("2-playing");
        Drag(last, game.Grid.CentreOf(pieces[1].TargetCoordinate));
        Wait(3);
        Assert.False(Sequence.IsDeleted);
        Drag(last, game.Grid.CentreOf(last.TargetCoordinate));
        UntilOver(seconds: 4);
    }

    [Fact]
    public void FindItQuestionEndsOnlyWithTheDoorOfTheWord()
    {
        var game = Play(
            EngineActivityType.FindIt, Words("cat", "dog", "pig"), static (data, sequence) => new FindItActivity((WordListActivityData)data, sequence));
        for (var question = 0; question < 3; question++)
        {
            // A question begins with three open doors, whose anchors are squeezed to a width near
            // 0; they then shut, and only shut doors are tapped.
            Until(static () => All("DoorAnchor") is { Count: 3 } doors && doors.TrueForAll(static door => door.Transform.LocalScale.X < 0.01f));
            GameShot("1-start");
            Until(AreDoorsShut);
            var word = game.ActivityScene.SceneLayout.QuestionTopicText.Text;
            var doors = PartsOf<Door>(game);
            Tap(doors.Find(door => door.Answer.Text != word)!);
            Wait(1);
            // The pause before this gives the wrong door time to open, as the condition could
            // otherwise hold at once.
            Until(AreDoorsShut, seconds: 4);
            // The next question would bring new doors.
            Assert.Equal(doors, PartsOf<Door>(game));
            var found = doors.Single(door => door.Answer.Text == word);
            var picture = found.SceneObject.Find("RevealableSprite")!.Get<SpriteRenderer>()!;
            var size = picture.Bounds.Size.X;
            Tap(found);
            Wait(2.8f);
            GameShot("2-found");
            // The picture has grown, and still fits into the window.
            Assert.Equal(3 * size, picture.Bounds.Size.X, 0.01f);
            Assert.InRange(PlaceOf(picture.Bounds.Min).X, 0, Window.Width);
            Assert.InRange(PlaceOf(picture.Bounds.Max).X, 0, Window.Width);
            Assert.InRange(PlaceOf(picture.Bounds.Min).Y, 0, Window.Height);
        }

        UntilOver(seconds: 5);
    }

    /// <summary>
    /// An empty list counts as shut too, so call this only after the doors have appeared.
    /// </summary>
    private static bool AreDoorsShut() => All("DoorAnchor").TrueForAll(static door => door.Transform.LocalScale.X > 0.99f);

    private T Play<T>(EngineActivityType kind, ActivityData data, Func<ActivityData, ActivitySequence, T> make) where T : ActivityMainLoop
    {
        // The entry goes into a shared collection and replaces an earlier one for the same kind.
        ActivityConfigurations.GetInstance().Collection[kind] = new TestConfiguration(kind, make);
        return Play<T>(kind, data);
    }

    private sealed class TestConfiguration(EngineActivityType kind, Func<ActivityData, ActivitySequence, ActivityMainLoop> make) : ActivityConfiguration
    {
        public override EngineActivityType Type => kind;

        /// <summary>
        /// The data must not be null, as both tests ensure; the executor and the tracker are
        /// ignored.
        /// </summary>
        public override ActivityMainLoop CreateActivity(
            ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
            ILearningElementTracker? learningElementTracker) => make(activityData!, activitySequence);
    }
}
