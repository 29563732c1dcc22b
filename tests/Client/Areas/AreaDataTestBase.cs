using Client;
using Client.Areas;
using Client.EntrySequence;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Areas;

/// <summary>Base of tests that read the data of the areas, without running the game.</summary>
public abstract class AreaDataTestBase : HostTestBase
{
    protected AreaDataTestBase(SteppedTime? time = null) : base(new EngineOptions
    {
        // The area records are created once for all tests of this process, with the positions in the content of the first test.
        Packs = [ProjectFolder.ContentPack],
        Boot = AddCameras,
        Time = time ?? new SteppedTime(),
    })
    {
        SetupApplicationSequence.HookIntoFrames();
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldTeacherPlatform };
        StaticAreaData.Initialize();
    }
}
