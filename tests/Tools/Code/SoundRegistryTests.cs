/*
 * Compares the sound registry in the client's code with the audio table read from the project's
 * content, and with the engine's main bus. A mismatch means that the code and the content no
 * longer agree.
 */
using System.Linq;
using Client.FMOD;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Sound;
using Xunit;
using Desktop = Client.Assets.FMODBanks_.Desktop;
using InFishingBank = Client.FMOD.Banks.Fishing.sfx.Activities.Painting;
using InMushroomBank = Client.FMOD.Banks.Mushroom.sfx.Activities.Painting;

namespace Tests.Code;

public sealed class SoundRegistryTests
{
    /// <summary>
    /// The two keys have the same name in different banks, so a registry that went by the name
    /// alone would mix them up.
    /// </summary>
    [Fact]
    public void SoundRegistryKeepsTheBankOfEachKey()
    {
        var fishing = FMODSoundBanks.FMODEvents[InFishingBank.Correct_Answer_Bling_11];
        var mushroom = FMODSoundBanks.FMODEvents[InMushroomBank.Correct_Answer_Bling_11];
        Assert.Equal(fishing.A, mushroom.A);
        Assert.Equal((Desktop.Fishing, Desktop.Mushroom), (fishing.B, mushroom.B));
    }

    [Fact]
    public void SoundRegistryHasExactlyTheEventsOfTheTable()
    {
        var table = new AudioTable(SoundSources.In(ProjectFolder.PathOf("content")));
        Assert.Equal(table.Events.Sum(static sound => sound.KeyCount), FMODSoundBanks.FMODEvents.Count);
        // An event can have several keys, so repetitions are dropped here, and both sides are
        // sorted to make the order of the dictionary irrelevant.
        var registered = FMODSoundBanks.FMODEvents.Values.Select(static sound => sound.A).Distinct().Order();
        Assert.Equal(table.Events.Select(static sound => sound.Id).Order(), registered);
    }

    [Fact]
    public void SoundRegistryKnowsTheMainBusOfTheEngine() => Assert.Equal(SoundEngine.MainBusId, FMODSoundBanks.MainBusGUID);
}
