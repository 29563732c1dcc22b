/*
 * Writes a pack with one made-up bank to a temporary file and lets the generator compare it with a
 * table that knows the bank but none of its contents. The expected lines are therefore everything
 * that the generator finds in the bank: keys, sounds, a parameter and a marker.
 */
using System;
using System.IO;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Code;
using Xunit;

namespace Tests.Code;

public sealed class FMODBanksGeneratorTests : FlowTestBase
{
    private readonly string _pack = Path.GetTempFileName();

    [Fact]
    public void FMODBanksGeneratorReadsKeysSoundsParametersAndMarkersFromTheBanks()
    {
        // The writer must be closed before the generator opens the same file.
        using (var pack = new PackWriter(_pack))
        {
            // Steps is both an event and the folder of Wood. Bell lies beside that folder and is
            // expected under _Misc_, while Hello, with no folder beside it, is directly under vo.
            pack.Add("FMODBanks/Desktop/MasterBank", nameof(TextAsset), BankFile.Write(new BankContent
            {
                Events = [Event("event:/sfx/Steps", "Short Grass"), Event("event:/sfx/Steps/Wood"), Event("event:/sfx/Bell"), Event("event:/vo/Hello")],
            }));
            pack.Save();
        }

        var known = new EventTable("Keys", "bus:/", [new EventTable.Bank("MasterBank", "Keys.Master_Bank", "Master_Bank_Bank")], [], [], [], [], []);
        // An event whose path is also a folder has a class, but no key. A marker with the name of a parameter is left out.
        Assert.Equal(
        [
            "MasterBank: the key Keys.Master_Bank.sfx.Steps.Wood",
            "MasterBank: the key Keys.Master_Bank.sfx._Misc_.Bell",
            "MasterBank: the key Keys.Master_Bank.vo.Hello",
            $"MasterBank: the sound {Id("event:/sfx/Steps/Wood")} of Keys.Master_Bank.sfx.Steps.Wood",
            $"MasterBank: the sound {Id("event:/sfx/Bell")} of Keys.Master_Bank.sfx._Misc_.Bell",
            $"MasterBank: the sound {Id("event:/vo/Hello")} of Keys.Master_Bank.vo.Hello",
            "MasterBank: Steps with the parameter \"Short Grass\" from 0 to 2, at first 0.5",
            "MasterBank: Steps with the marker \"1.Intro\"",
        ], new FMODBanksGenerator(known, _pack).Read().Describe());
    }

    public override void Dispose()
    {
        File.Delete(_pack);
        base.Dispose();
    }

    /// <summary>
    /// The id depends only on the path in lower case, so the bank and the expected lines get the
    /// same one without sharing a list.
    /// </summary>
    private static Guid Id(string path) => NameGuid.From(path.ToLowerInvariant());

    /// <summary>
    /// A parameter also brings a part with two markers, one of them with the parameter's own name,
    /// to show that only the other is reported.
    /// </summary>
    private static BankEvent Event(string path, string? parameter = null) => new()
    {
        Id = Id(path),
        Path = path,
        Parameters = parameter == null ? [] : [new SoundParameter(parameter, 0, 2, 0.5f)],
        Parts = parameter == null ? [] : [new BankPart { Length = 100, Markers = [new BankMarker(0, "1.Intro"), new BankMarker(9, parameter)] }],
    };
}
