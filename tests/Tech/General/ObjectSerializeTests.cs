/*
 * Checks that asset mappings survive being written and read back, and that bad input is refused in
 * a predictable way. Serialize turns a dictionary into compressed bytes and DeSerialize reverses
 * it, while MappingsFormat.Read works on the decompressed content. The tests share one set of
 * mappings, which none of them changes.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops;
using GameEngine;
using Tests.General.Samples;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class ObjectSerializeTests : FlowTestBase
{
    /// <summary>
    /// Covers two enumerations with the same member name, a plain text key, several paths and an
    /// empty array.
    /// </summary>
    private static readonly Dictionary<object, string[]> Mappings = new()
    {
        [BoyTshirt.AlienShirt] = ["boy/alien.png", "boy/alien.asset"],
        [GirlTshirt.AlienShirt] = ["girl/alien.png"],
        ["rhymes/fish.txt"] = ["rhymes/fish.txt"],
        [BoyTshirt.BoldStripes] = [],
    };

    [Fact]
    public void ObjectSerializeRestoresMappingsInTheirOrder()
    {
        var bytes = ObjectSerialize.Serialize(Mappings);
        var read = (Dictionary<object, string[]>)ObjectSerialize.DeSerialize(bytes);
        Assert.Equal(Mappings.Keys, read.Keys);
        Assert.Equal(Mappings.Values, read.Values);
        // Finding the girl's entry shows that the type of a key is restored along with its member
        // name.
        Assert.Equal(["girl/alien.png"], read[GirlTshirt.AlienShirt]);
    }

    [Fact]
    public void ObjectSerializeRefusesAnythingButMappings()
    {
        Assert.Throws<ArgumentException>(static () => ObjectSerialize.Serialize("text"));
        Assert.Throws<ArgumentException>(static () => ObjectSerialize.Serialize(new Dictionary<object, string[]> { [7] = [] }));
    }

    [Fact]
    public void ObjectSerializeReturnsNoBytesForNull() => Assert.Null(ObjectSerialize.Serialize(null));

    [Fact]
    public void ObjectSerializeRefusesDamagedMappings()
    {
        var bytes = ObjectSerialize.Serialize(Mappings);
        // Cuts the data at each possible length, from no bytes to one byte short.
        for (var length = 0; length < bytes.Length; length++)
            Assert.Throws<InvalidDataException>(() => ObjectSerialize.DeSerialize(bytes[..length]));

        // The faults go into the decompressed content, so that they reach the parser instead of
        // being stopped by decompression.
        var content = ObjectSerialize.Decompress(bytes);
        // The fixed seed makes a failure repeatable.
        var random = new Random(7);
        for (var i = 0; i < 5000; i++)
        {
            var altered = content.ToArray();
            altered[random.Next(altered.Length)] = (byte)random.Next(256);
            // The second fault is near the beginning, where a changed count or length affects everything that follows.
            altered[random.Next(8)] = (byte)random.Next(256);
            var error = Record.Exception(() => MappingsFormat.Read(altered, typeof(BoyTshirt).Assembly, out _));
            // A changed byte may still give readable mappings, so no error is fine too. Another
            // exception type, such as one for an index out of range, fails the test.
            Assert.True(error is null or InvalidDataException, error?.ToString());
        }
    }

    [Fact]
    public void ObjectSerializeSkipsKeysThatTheProgramLacks()
    {
        var warnings = new List<string>();
        // A named function lets the same handler be removed afterwards.
        void Collect(string text, string stack, LogKind kind) => warnings.Add(text);
        EngineLog.Message += Collect;
        // The program does not have the enumerations of the tests.
        var mappings = new Dictionary<object, string[]> { [Pets.Fish] = [], ["rhymes/fish.txt"] = [], [Foods.Fish] = [] };
        var read = (Dictionary<object, string[]>)ObjectSerialize.DeSerialize(ObjectSerialize.Serialize(mappings));
        EngineLog.Message -= Collect;
        Assert.Equal(["rhymes/fish.txt"], read.Keys);
        // The two lost keys give a single warning, which names the first of them.
        Assert.Equal(["The asset mappings have 2 keys that the program lacks, among them Tests.General.Samples.Pets.Fish"], warnings);
    }

    /// <summary>
    /// Random bytes hardly shrink, so the compressed data stays about as long as the input. Zero
    /// covers empty input.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(32768)]
    [InlineData(100_000)]
    public void ObjectSerializeRestoresCompressedBytes(int length)
    {
        var bytes = new byte[length];
        new Random(1).NextBytes(bytes);
        Assert.Equal(bytes, ObjectSerialize.Decompress(ObjectSerialize.Compress(bytes)));
    }
}
