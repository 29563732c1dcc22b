/*
 * Drags tiles and pictures with a simulated pointer and checks that the matching games and the
 * pattern game keep a piece only where it belongs. Each test waits until a piece can be moved,
 * tries a wrong place, and then drops it on the right one. A refused piece is recognised by its
 * return to OriginalPosition, by the sound of a mistake, or by the unchanged number of tiles.
 * HoldAndMove leaves the pointer pressed, for tests that interrupt a drag.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.MatchMaster;
using Client.Activities.DigitalActivities.MatchUp;
using Client.Activities.DigitalActivities.Patterns;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Xunit;
using Mushroom = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;
using Sorting = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;

namespace Tests.Games;

public sealed class DraggingGamesTests : PlayedGame
{
    [Theory]
    [InlineData(EngineActivityType.ShadowMatch, 4)]
    [InlineData(EngineActivityType.MatchUp, 4)]
    [InlineData(EngineActivityType.ShapeMatch, 9)]
    public void MatchingTileStaysOnlyOnItsPartner(EngineActivityType kind, int tiles)
    {
        var game = Begin<ActivityMainLoop>(kind, kind == EngineActivityType.ShapeMatch ? new ActivityData() : Farm);
        // The board is reached through two unrelated casts, so a game of any other type fails here
        // with an invalid cast.
        var board = (game as ShadowMatchUpMainLoop)?.Board ?? ((ShapeMatchUpActivity)game).Board;
        for (var placed = 0; placed < tiles; placed++)
        {
            // The board offers one loose tile at a time, so the next one has to be awaited after
            // each drop.
            Until(() => board.Loose != null);
            Wait(0.5f);
            var loose = board.Loose!;
            // Wrong places are tried once, with the second tile, when one tile already lies on its
            // partner. The tile returns each time, so the same one can be placed properly
            // afterwards.
            if (placed == 1)
                AssertWrongPlacesAreRefused(game, board, loose);
            Assert.False(game.Completed);
            Drag(loose, loose.MatchingVocabPhysical!.Position);
            Assert.Equal(0, Vector3.Distance(loose.MatchingVocabPhysical.Position, loose.Position), 0.001f);
        }

        Wait(1.2f);
        GameShot("3-done");
        Assert.True(game.Completed);
        PractiseAgainAndQuit();
    }

    [Fact]
    public void DraggedPieceKeepsItsGripAndReturnsAfterAPause()
    {
        var board = Begin<ShadowMatchUpMainLoop>(EngineActivityType.ShadowMatch, Farm).Board;
        Until(() => board.Loose != null);
        Wait(0.5f);
        var tile = board.Loose!;
        var grip = new Vector3(0.3f, 0.2f, 0);
        HoldAndMove(tile.Position + grip, -Vector3.UnitX + grip);
        // The pointer ends at (-0.7, 0.2), but the tile was gripped 0.3 right of and 0.2 above its
        // centre, so the centre belongs at (-1, 0). A tile that jumped to the pointer would be
        // about 0.36 away and fail the tolerance of 0.02.
        Assert.Equal(0, Vector3.Distance(-Vector3.UnitX, tile.Position), 0.02f);

        Sequence.Suspend();
        // The pointer is released while the game is suspended, so the game has to notice the lost
        // grip after it resumes and send the tile back.
        InputFeed.Release();
        Wait(0.5f);
        Sequence.Resume();
        Wait(0.5f);
        Assert.Equal(tile.OriginalPosition, tile.Position);

        // The game can also be quit in the middle of a drag.
        HoldAndMove(tile.Position, Vector3.Zero);
        Quit();
    }

    [Theory]
    [InlineData(EngineActivityType.MatchMaster)]
    [InlineData(EngineActivityType.LetterMatch)]
    [InlineData(EngineActivityType.NumberMatchUps)]
    public void MatchMasterTileStaysAtItsCardOrInItsGap(EngineActivityType kind)
    {
        var game = Begin<MatchMasterActivity>(kind, kind == EngineActivityType.NumberMatchUps ? new ActivityData() : Words("cat", "strawberry", "bus"));
        foreach (var pairs in new[] { 2, 2, 3 })
        {
            // Sees comes first because TileNamed throws while no such object exists. Draggable is
            // needed as well, because the placed tiles of the round before are no longer draggable
            // and could be mistaken for new ones.
            Until(static () => Sees("Selectable0") && TileNamed("Selectable0").Draggable);
            Wait(1);
            var tiles = Enumerable.Range(0, pairs).Select(static row => TileNamed($"Selectable{row}")).ToList();
            // Tiles are numbered from 0, so in a round of two pairs Selectable0 and Selectable1
            // exist and Selectable2 must not.
            Assert.False(Sees($"Selectable{pairs}"));
            Drag(tiles[0], tiles[1].MatchingVocabPhysical!.Position);
            Assert.Equal(tiles[0].OriginalPosition, tiles[0].Position);

            // The first tile is dropped on the object named TargetAnswer0 and the others on their
            // partners, yet the check below expects all of them to rest exactly on their partners.
            Drag(tiles[0], TileNamed("TargetAnswer0").Position);
            GameShot("2-playing");
            tiles.Skip(1).ToList().ForEach(tile => Drag(tile, tile.MatchingVocabPhysical!.Position));
            Assert.DoesNotContain(tiles, static tile => tile.Draggable);
            Assert.All(tiles, static tile => Assert.Equal(0, Vector3.Distance(tile.MatchingVocabPhysical!.Position, tile.Position), 0.001f));
        }

        Until(() => game.Completed);
        PractiseAgainAndQuit();
    }

    [Fact]
    public void PatternsAcceptsOnlyThePictureThatContinuesThePattern()
    {
        var game = Begin<PatternsActivity>(EngineActivityType.Patterns, Farm);
        for (var round = 0; round < 3; round++)
        {
            Until(static () => PicturesInTheTrain().Count == 5);
            Wait(0.3f);
            GameShot("2-playing");
            var given = PicturesInTheTrain();
            // The digits of a pattern number its different pictures, in the order in which they first appear.
            var places = string.Concat(given.Select(picture => given.Distinct().ToList().IndexOf(picture)));
            // Five pictures A B A B A give the places 01010, which only 010101 continues. Its last
            // digit is 1, so the next picture is B. Single relies on the first five digits being
            // different for each pattern, so a new pattern that shares them with another would
            // make it throw.
            var pattern = new[] { "010101", "012012", "001100", "001001" }.Single(pattern => pattern.StartsWith(places, StringComparison.Ordinal));
            var next = given.Distinct().ElementAt(pattern[^1] - '0');
            var answers = PartsOf<AnswerTile>(game);
            var wrong = answers.Find(tile => PictureOf(tile) != next)!;
            Tap(wrong);
            Assert.True(PlaysWrongSound(game));
            Drag(wrong, game.TargetTile.Position);
            // All three answers are still there, so the refused drop has used none of them up.
            Assert.Equal(3, All("VocabTile").Count);

            Drag(answers.Single(tile => PictureOf(tile) == next), game.TargetTile.Position);
            Assert.Equal([.. given, next], PicturesInTheTrain());
        }

        Until(() => game.Completed);
        PractiseAgainAndQuit();
    }

    /// <summary>
    /// Exactly one object may bear the name, otherwise Single throws. Wait for the object before
    /// calling this.
    /// </summary>
    private static VocabPhysical TileNamed(string name) => (VocabPhysical)Scope.GetPhysical(All(name).Single())!;

    /// <summary>The pictures of the pattern so far, from left to right.</summary>
    private static List<Texture> PicturesInTheTrain() =>
        [.. All<SpriteRenderer>().Where(static renderer => renderer.Sprite?.Name == "Extension-CreateSprite" && renderer.Transform.Position.Y > 0)
            .OrderBy(static renderer => renderer.Transform.Position.X).Select(static renderer => renderer.Sprite!.Texture)];

    private static Texture PictureOf(Physical tile) =>
        tile.SceneObject.GetBelow<SpriteRenderer>().Find(static renderer => renderer.Sprite?.Name == "Extension-CreateSprite")!.Sprite!.Texture;

    /// <summary>
    /// Frames pass between the steps so that the game sees the pointer arrive, press and move as
    /// separate events. The pointer stays pressed at the end, and the caller has to release it or
    /// quit.
    /// </summary>
    private void HoldAndMove(Vector3 from, Vector3 to)
    {
        InputFeed.Move(PlaceOf(from));
        Frames();
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(PlaceOf(to));
        Frames(2);
    }

    private void AssertWrongPlacesAreRefused(ActivityMainLoop game, MatchUpBoard board, VocabPhysical tile)
    {
        // Released away from the grid, a shape returns silently and any other tile with the sound of a mistake.
        Tap(tile);
        Assert.Equal(game is not ShapeMatchUpActivity, PlaysWrongSound(game));
        // The sound has to end before the next attempt, or it would be taken for the answer to
        // that one.
        Until(() => !PlaysWrongSound(game));
        // On the grid, but at another tile's place, every one of these games plays the sound of a
        // mistake, including the shape game that is silent elsewhere.
        Drag(tile, board.DropCandidates.First(other => other != tile.MatchingVocabPhysical).Position);
        Assert.Equal(tile.OriginalPosition, tile.Position);
        Assert.True(PlaysWrongSound(game));
        GameShot("2-playing");
        Until(() => !PlaysWrongSound(game));

        var emptySpace = new Vector3(-1, -1.8f, 0);
        Drag(tile, emptySpace);
        Assert.Equal(tile.OriginalPosition, tile.Position);
        Assert.Equal(game is not ShapeMatchUpActivity, PlaysWrongSound(game));
    }

    /// <summary>
    /// Searches everything that depends on the game, at any depth. The word "or" joins the two keys
    /// within the pattern, so IsPlaying is required for both of them.
    /// </summary>
    private static bool PlaysWrongSound(ActivityMainLoop game) =>
        game.GetDependantsRecursive().OfType<FMODEvent>().Any(
            static sound => sound.IsPlaying && sound.EventKey is Mushroom.YouGotItWrong or Sorting.IncorrectAnswer);
}
