/*
 * Feeds small CSV tables to OverridenPictureData and reads back which asset each word of a chunk
 * gets.
 */
using System;
using System.Text;
using Client.GameData.Common;
using GameEngine;
using Tests.Support;
using Xunit;
using Templates = Client.Assets.World.Physicals.Actors;

namespace Tests.Learning;

public sealed class OverridenPictureDataTests : FlowTestBase
{
    private const string Key = "Client.Assets.World.Physicals.Actors.";

    /// <summary>
    /// A fresh ID keeps these rows apart from those of other chunks in the same table.
    /// </summary>
    private static readonly Guid Chunk = Guid.NewGuid();

    [Fact]
    public void OverridenPictureDataAssignsEachRowToTheLastNamedChunk()
    {
        // Only "Sprite" in this spelling selects a sprite.
        Parse(TableOf($",lost,{Key}Bat,Sprite\n{Guid.NewGuid()},dog,{Key}Bat,Sprite\n{Chunk},cat,{Key}Mole,sprite\n,Dog,{Key}Bulldog,Sprite\n"));
        // The row of "Dog" has no ID and so joins Chunk, named one row earlier. "lost" comes
        // before any ID and is not found there. Words are looked up without regard to case.
        var pictures = OverridenPictureData.GetBy(Chunk)!;
        Assert.Equal(new(Templates.Mole, OverridenPictureData.AssetType.Texture2D), pictures.GetAssetData("Cat"));
        Assert.Equal(new(Templates.Bulldog, OverridenPictureData.AssetType.Sprite), pictures.GetAssetData("dog"));
        Assert.Null(pictures.GetAssetData("lost"));
    }

    [Fact]
    public void OverridenPictureDataNamesAnUnknownAsset()
    {
        var error = Assert.Throws<NullReferenceException>(static () => Parse(TableOf($"{Chunk},cat,{Key}Batt,Sprite\n")));
        Assert.Equal($"No asset found for ' {Key}Batt'.", error.Message);
    }

    private static TextAsset TableOf(string rows) => new("table", Encoding.UTF8.GetBytes("ChunkGuid,Word,AssetKey,AssetType\n" + rows));

    /// <summary>
    /// ParseData is stepped by hand: its work is done within the first MoveNext, which also lets
    /// its exception reach the test directly.
    /// </summary>
    private static void Parse(TextAsset table) => OverridenPictureData.ParseData(table, null!).MoveNext();
}
