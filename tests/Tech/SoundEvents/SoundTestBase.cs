/*
 * Sets up a fake sound engine that tests can inspect after driving FMODController. Construction
 * passes one FakeSoundSystem to the base class and keeps it as Sound, then gives the banks
 * placeholder assets and registers the events of FMODSoundBanks. A test first calls
 * StartSoundAndWait, then triggers sounds and filters the recorded calls with Calls.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.FMODBanks_;
using Client.FMOD;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tests.Support;
using Utility = Client.FMOD.Banks.Master_Bank.sfx.Utility;

namespace Tests.SoundEvents;

/// <summary>Base of sound event tests: runs the program's frame loop with a scripted sound engine, which records all calls.</summary>
public abstract class SoundTestBase : HostTestBase
{
    protected const Client.FMOD.Banks.UI.sfx.World Click = Client.FMOD.Banks.UI.sfx.World.ConfirmButton;

    protected SoundTestBase() : this(new FakeSoundSystem())
    {
    }

    /// <summary>
    /// The public constructor chains to this one so that the base class and the Sound property get
    /// the same instance.
    /// </summary>
    private SoundTestBase(FakeSoundSystem sound) : base(sound)
    {
        Sound = sound;
        var mappings = new Dictionary<object, string[]>();
        foreach (var bank in Enum.GetValues<Desktop>())
        {
            // The mapping carries the extension ".bytes", but the content pack stores the asset
            // under the path without it.
            mappings[bank] = [$"Banks/{bank}.bytes"];
            ContentPack.Put<TextAsset>($"Banks/{bank}", [1]);
        }

        Asset.SetAssetMappings(mappings, "en-UK");
        foreach (var entry in FMODSoundBanks.FMODEvents)
            Sound.AddEvent(entry.Value.A, entry.Key.ToString()!, is3D: true);
    }

    protected FakeSoundSystem Sound { get; }

    protected IEnumerable<string> Calls(string start) => Sound.Calls.Where(call => call.StartsWith(start, StringComparison.Ordinal));

    protected void StartSoundAndWait() => UntilEnded(new Coroutine(static () => FMODController.InitialiseAndLoad(
        Desktop.MasterBankStrings, Utility.sfxMute, Utility.bgmMute, Utility.MuteAll, Client.FMOD.Banks.Master_Bank.vo.voProgrammerSound)));
}
