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
        var board = (game as ShadowMatchUpMainLoop)?.Board ?? ((ShapeMatchUpActivity)game).Board;
        for (var placed = 0; placed < tiles; placed++)
        {
            Until(() => board.Loose != null);
            Wait(0.5f);
            var loose = board.Loose!;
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

    [Theory]
    [InlineData(EngineActivityType.MatchMaster)]
    [InlineData(EngineActivityType.LetterMatch)]
    [InlineData(EngineActivityType.NumberMatchUps)]
    public void MatchMasterTileStaysAtItsCardOrInItsGap(EngineActivityType kind)
    {
        var game = Begin<MatchMasterActivity>(kind, kind == EngineActivityType.NumberMatchUps ? new ActivityData() : Words("cat", "strawberry", "bus"));
        foreach (var pairs in new[] { 2, 2, 3 })
        {
            Until(static () => Sees("Selectable0") && TileNamed("Selectable0").Draggable);
            Wait(1);
            var tiles = Enumerable.Range(0, pairs).Select(static row => TileNamed($"Selectable{row}")).ToList();
            Assert.False(Sees($"Selectable{pairs}"));
            Drag(tiles[0], tiles[1].MatchingVocabPhysical!.Position);
            Assert.Equal(tiles[0].OriginalPosition, tiles[0].Position);

            Drag(tiles[0], tiles[0].MatchingVocabPhysical!.Position - 2 * Vector3.UnitX);
            GameShot("2-playing");
            tiles.Skip(1).ToList().ForEach(tile => Drag(tile, tile.MatchingVocabPhysical!.Position));
            Assert.DoesNotContain(tiles, static tile => tile.Draggable);
        }

        Until(() => game.Completed);
        PractiseAgainAndQuit();
    }

    private static VocabPhysical TileNamed(string name) => (VocabPhysical)Scope.GetPhysical(All(name).Single())!;

    [Fact]
    public void PatternsAcceptsOnlyThePictureThatContinuesThePattern()
    {
        var game = Begin<PatternsActivity>(EngineActivityType.Patterns, Farm);
        for (var round = 0; round < 3; round++)
        {
            Until(() => game.Wanted != null);
            Wait(1);
            GameShot("2-playing");
            Drag(Scope.GetPhysical(All("VocabTile").First(tile => tile != game.Wanted!.SceneObject))!, game.TargetTile.Position);
            Assert.Equal(3, All("VocabTile").Count);

            Drag(game.Wanted!, game.TargetTile.Position);
            var row = All<SpriteRenderer>().Where(static renderer => renderer.Sprite?.Name == "Extension-CreateSprite" && renderer.Transform.Position.Y > 0)
                .OrderBy(static renderer => renderer.Transform.Position.X).Select(static renderer => renderer.Sprite!.Texture).ToList();
            // Each picture counts as the position at which it appears first.
            Assert.Contains(string.Concat(row.Select(picture => row.Distinct().ToList().IndexOf(picture))), new[] { "010101", "012012", "001100", "001001" });
        }

        Until(() => game.Completed);
        PractiseAgainAndQuit();
    }

    private void AssertWrongPlacesAreRefused(ActivityMainLoop game, MatchUpBoard board, VocabPhysical tile)
    {
        Drag(tile, board.GridTiles.First(other => other != tile.MatchingVocabPhysical).Position);
        Assert.Equal(tile.OriginalPosition, tile.Position);
        Assert.True(PlaysWrongSound(game));
        GameShot("2-playing");
        Until(() => !PlaysWrongSound(game));

        // Dropped on empty space, a shape returns silently and any other tile with the sound of a mistake.
        var emptySpace = new Vector3(-1, -1.8f, 0);
        Drag(tile, emptySpace);
        Assert.Equal(tile.OriginalPosition, tile.Position);
        Assert.Equal(game is not ShapeMatchUpActivity, PlaysWrongSound(game));
    }

    private static bool PlaysWrongSound(ActivityMainLoop game) =>
        game.GetDependantsRecursive().OfType<FMODEvent>().Any(static sound => sound.IsPlaying && sound.EventKey.Equals(Mushroom.YouGotItWrong));
}
