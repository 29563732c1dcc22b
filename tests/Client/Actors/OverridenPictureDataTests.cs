/*
 * Checks how a table of replacement pictures is parsed into lookups by chunk and word, first with
 * small tables made here and then with the one in the content pack. ParseData is a coroutine, and
 * the tests advance it by a single step, so a table must be complete, or its error thrown, within
 * that step.
 */
using System;
using Client.Assets.Activities.Common.Content;
using Client.GameData.Common;
using GameEngine;
using Tests.Support;
using Xunit;
using Templates = Client.Assets.World.Physicals.Actors;

namespace Tests.Actors;

public sealed class OverridenPictureDataTests : EndToEndTestBase
{
    [Fact]
    public void OverridenPictureDataAssignsEachRowToTheLastNamedChunk()
    {
        var chunk = Guid.NewGuid();
        const string Key = "Client.Assets.World.Physicals.Actors.";
        // The first row comes before any chunk is named and is dropped. The third leaves its chunk
        // empty and so joins the second.
        var table = new TextAsset("table", System.Text.Encoding.UTF8.GetBytes(
            $"ChunkGuid,Word,AssetKey,AssetType\n,lost,{Key}Bat,Sprite\n{chunk},cat,{Key}Mole,sprite\n,Dog,{Key}Bulldog,Sprite\n"));
        var scope = new EmptyScope();
        OverridenPictureData.ParseData(table, scope).MoveNext();
        var pictures = OverridenPictureData.GetBy(chunk)!;
        // Words are found in any case, but the asset type is not: "sprite" in lower case gives
        // Texture2D.
        Assert.Equal(new(Templates.Mole, OverridenPictureData.AssetType.Texture2D), pictures.GetAssetData("Cat"));
        Assert.Equal(new(Templates.Bulldog, OverridenPictureData.AssetType.Sprite), pictures.GetAssetData("dog"));
        Assert.Null(pictures.GetAssetData("lost"));
        var typo = new TextAsset("table", System.Text.Encoding.UTF8.GetBytes($"ChunkGuid,Word,AssetKey,AssetType\n{chunk},cat,{Key}Batt,Sprite\n"));
        var error = Assert.Throws<NullReferenceException>(() => OverridenPictureData.ParseData(typo, scope).MoveNext());
        Assert.Equal($"No asset found for ' {Key}Batt'.", error.Message);

        OverridenPictureData.ParseData(ContentPack.Load<TextAsset>("TeacherPlatform/OverridenPictures")!, scope).MoveNext();
        var colouredPictures = OverridenPictureData.GetBy(Guid.Parse("93950b41-d818-4c0b-9eed-77e712a4daeb"))!;
        Assert.Equal(Pictures.BlackCat, colouredPictures.GetAssetData("cat")!.assetKey);
    }
}
