using Client.Areas;
using Client.EntrySequence;
using GameEngine;
using Tests.Support;

namespace Tests.Areas;

/// <summary>Base of tests that read the data of the areas, without running the game.</summary>
public abstract class AreaDataTestBase : HostTestBase
{
    protected AreaDataTestBase(SteppedTime? time = null) : base(new EngineOptions
    {
        Boot = AddCameras,
        Time = time,
    })
    {
        SetupApplicationSequence.HookIntoFrames();
        StaticAreaData.Initialize();
    }
}
