/*
 * Checks how song data is read, without playing a song: the selectors of random items, the CSV
 * sheets of song variants, the saved mappings of vocabulary items, and the older binary format
 * behind Data. Most tests build a small input in memory, parse or load it, and compare the result
 * or the error. Data and SongVocabItemMappings.LoadedMappings are static, so these tests also
 * check what a failed load leaves in them. SavedSong makes the input for the tests of Data.
 */
using System;
using System.IO;
using System.Linq;
using Client;
using Client.Activities.Songs;
using Client.Activities.Songs.Legacy.Data;
using Client.Activities.Songs.Timelines;
using Client.Assets.Activities.SongsNew;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using Data = Client.Activities.Songs.Legacy.Data.Data;

namespace Tests.Songs;

public sealed class SongDataTests : HostTestBase
{
    /// <summary>
    /// Selectors count from 1 and results from 0, in the order written. With five options, [5| 1 -
    /// 3|2] gives 4, then 0 1 2, and the last 2 adds nothing because index 1 is already listed.
    /// Text after the bracket has no effect.
    /// </summary>
    [Theory]
    [InlineData("*", "0 1 2 3 4")]
    [InlineData("*[2-4]", "1 2 3")]
    [InlineData("*[5| 1 - 3|2]ignored", "4 0 1 2")]
    [InlineData("*[3-3]", "2")]
    public void SongPlayerListsEachOptionOfARandomItemOnce(string selector, string indices) =>
        Assert.Equal(indices, string.Join(' ', SongPlayer.GetPossibleItemIndices(selector, 5)));

    /// <summary>
    /// There are five options here too, so 6 is the first number past the end. Assert.Throws
    /// accepts only FormatException itself, not a derived type.
    /// </summary>
    [Theory]
    [InlineData("*[0]", "You have specified a random item id of zero or below: *[0]. Indices are 1-based. ")]
    [InlineData("*[6]", "You have specified a random item id greater than the amount of options available: *[6]")]
    [InlineData("*[3-1]", "Specified an invalid range! The second id in a range must be greater than the first: *[3-1]")]
    [InlineData("*[a]", "Incorrect Random Item Identifier Specified: a")]
    [InlineData("*[]", "Failed to find valid parameters for random data: *[]")]
    public void SongPlayerReportsInvalidRandomItems(string selector, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => SongPlayer.GetPossibleItemIndices(selector, 5)).Message);

    [Fact]
    public void SongVariantDataSkipsEmptyCellsAndJoinsItemsOfOneType()
    {
        // The first line is skipped as a header. The row without a name is dropped before its bad
        // id can raise an error. A parameter takes eight cells: name, type and six items. The
        // eight empty cells after f are thus one blank parameter, which is left out, so Noun
        // follows Size directly. Both kinds of line ending occur on purpose.
        const string Songs = "header\n"
            + ",no id,,Undefined,,x,\n"
            + ",,Bare,Hello,Variant1,4,1\r\n"
            + ",,Pets,Numbers,Variant1,2,3,Size,T,Big | Large,b,c,d,e,f,,,,,,,,,Noun,T,Dog,2,3,4,5,*[2],Other,U,u,v,w,x,y,z\r\n";
        var data = SongVariantData.ParseCSVSheet(Songs, ",Size,Noun\r\n1,,A|x\n2,s,\n3,,B|y\n");
        Assert.Equal(["Bare", "Pets"], data.AllSongVariants.Select(static song => song.Name));
        Assert.Empty(data.AllSongVariants[0].Parameters);

        var pets = data.AllSongVariants[1];
        // The selector *[2] means the second filled cell below Noun in the other sheet. Row 2 is
        // empty there, so this is B|y from row 3, with the label B and the asset key y. Size and
        // Noun share type T, so their labels are joined into f_B, while Other has its own type and
        // stays a separate item.
        SongPlayer.EnsureValidParameters(pets, data.FMODParameterInfo);
        Assert.Equal("Large", pets.Parameters[0].AssetKeys[0]);
        Assert.Equal("y", pets.Parameters[1].AssetKeys[5]);
        Assert.Equal(["Big_Dog", "u"], pets.GetObjectItemsForParameters()[0]);
        Assert.Equal(["f_B", "z"], pets.GetObjectItemsForParameters()[5]);
    }

    /// <summary>
    /// Each row breaks one cell or group: the song type, a number, the id, and a parameter with two
    /// items instead of six. Only a part of the message is compared, and any type of exception will
    /// do.
    /// </summary>
    [Theory]
    [InlineData(",,A,numbers,V,4,1", "'numbers' is not a song type")]
    [InlineData(",,A,Numbers,V,four,1", "'four'")]
    [InlineData(",xyz,A,Numbers,V,4,1", "Guid")]
    [InlineData(",,A,Numbers,V,4,1,Noun,T,a,b", "exactly 6 items")]
    public void SongVariantDataRejectsMalformedRows(string row, string error) =>
        Assert.Contains(error, Assert.ThrowsAny<Exception>(() => SongVariantData.ParseCSVSheet("header\n" + row, "")).Message);

    [Fact]
    public void SongVocabItemMappingsDropOnlyItemsWithUnknownKeys()
    {
        var saved = new SongVocabItemMappings(SongType.YesNo);
        // Lost has no key and Hat has a valid one, both under the same word, so the test shows
        // that one bad item does not take its neighbour with it.
        saved.Mappings["cat"] = new SongVocabItemMapping("cat")
        {
            ItemMappings = { new SongItemMapping("Lost", null, null), new SongItemMapping("Hat", Outfits.King, typeof(TextAsset)) },
        };
        saved.AllTags.Add("Hat");
        using var stream = new MemoryStream();
        saved.Save(stream);
        // Saving leaves the stream at its end, so it must be rewound or loading would find nothing
        // to read.
        stream.Position = 0;

        var loaded = SongVocabItemMappings.LoadFromStream(stream);
        Assert.Contains("Failed to find ItemKey with name: null", Assert.Single(TakeErrors()));
        var mapping = Assert.Single(loaded.MappingsOf("cat"));
        Assert.Equal(Outfits.King, mapping.ItemAssetKey);
        Assert.Equal(typeof(TextAsset), mapping.ItemType);
        Assert.Equal(SongType.YesNo, loaded.SongType);
    }

    [Fact]
    public void MalformedSongVocabItemMappingsDoNotLeaveThoseOfThePreviousSong()
    {
        using var valid = new MemoryStream();
        new SongVocabItemMappings(SongType.YesNo).Save(valid);
        Asset.SetAssetMappings(
            new()
            {
                [Client.Assets.Activities.SongsNew.YesNo.Data.SongItemMappings] = ["YesNo.bytes"],
                [Client.Assets.Activities.SongsNew.Numbers.Data.SongItemMappings] = ["Numbers.bytes"],
            },
            "en-UK");
        ContentPack.Put("YesNo", new TextAsset("YesNo", valid.ToArray()));
        // Two bytes are too few for valid mappings, so the second load must fail.
        ContentPack.Put("Numbers", new TextAsset("Numbers", [1, 0]));
        GlobalScope.Initialise();
        UntilEnded(SongVocabItemMappings.LoadEngineAsync(GlobalScope.Instance!, SongType.YesNo));
        // The first load has to succeed, or the null at the end would prove nothing about clearing
        // the previous song's mappings.
        Assert.Equal(SongType.YesNo, SongVocabItemMappings.LoadedMappings!.SongType);

        UntilEnded(SongVocabItemMappings.LoadEngineAsync(GlobalScope.Instance!, SongType.Numbers));
        Assert.Contains("Failed to read SongItemMappings", Assert.Single(TakeErrors()));
        Assert.Null(SongVocabItemMappings.LoadedMappings);
    }

    [Fact]
    public void SongsDataIsReadBackAsSaved()
    {
        var id = Guid.NewGuid();
        Data.Load(new MemoryStream(SavedSong(id)));
        var loaded = Data.GetSongData(id)!;
        Assert.Equal((7, "First", "Hello", "Action"), (loaded.ID, loaded.Name, loaded.Song, loaded.Param1));
        // The item saved as "look at this" comes back as LookAtThis, and unset items come back as
        // empty strings rather than null.
        Assert.Equal(["LookAtThis", "*", "", "", "", ""], loaded.Items1);
        Assert.Equal("", loaded.Param2);
        Assert.Equal(["Jump", "LookAtThis"], Data.Parameters!["Hello"]["Action"]);
    }

    [Fact]
    public void SongsDataIsKeptWhenAFileIsInvalid()
    {
        var id = Guid.NewGuid();
        var file = SavedSong(id);
        Data.Load(new MemoryStream(file));
        var loaded = Data.GetSongData(id);
        // Without its last three bytes the file ends too early. The same object is still found
        // afterwards, so a failed load must not have replaced any of the data that this lookup
        // uses.
        Assert.Throws<EndOfStreamException>(() => Data.Load(new MemoryStream(file[..^3])));
        Assert.Same(loaded, Data.GetSongData(id));
    }

    [Fact]
    public void SongParameterNumbersItsItemsFromOne()
    {
        Data.Load(new MemoryStream(SavedSong(Guid.NewGuid())));
        // LookAtThis is second in the list and gives 2. Numbering from one leaves 0 free for an
        // item that is not in the list.
        Assert.Equal(2, Data.GetParameterItemID("Hello", "Action", "LookAtThis"));
        Assert.Equal(0, Data.GetParameterItemID("Hello", "Action", "Sing"));
    }

    private static byte[] SavedSong(Guid id)
    {
        var chunk = LegacySongSerializableChunk.Create(
            new() { ID = 7, Guid = $"{id}", Name = "First", Song = "Hello", Param1 = "Action", Item1_1 = "look at this", Item1_2 = "*" });
        using var stream = new MemoryStream();
        // The dictionary leads from song to parameter to the ordered items, and that order decides
        // the item ids.
        Data.Save(stream, [chunk], new() { ["Hello"] = new() { ["Action"] = ["Jump", "LookAtThis"] } });
        return stream.ToArray();
    }
}
