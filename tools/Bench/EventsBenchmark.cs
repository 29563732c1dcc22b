/*
 * Starts the program's sound in one engine, fills a scope with fountain events along a line, each
 * loaded before the next is made, and then times Transient.StepAll alone, without the rest of a
 * frame. The click is measured last, in the same scope, while the fountains are still loaded.
 */
using System.Collections.Generic;
using System.Numerics;
using Client;
using Client.EntrySequence;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Wrenfold.Shared.Build;
using Banks = Client.FMOD.Banks;

namespace WrenfoldTools.Bench;

/// <summary>Measures the frame time of loaded sound events, and the delay before a click starts to play.</summary>
public sealed class EventsBenchmark : Benchmark
{
    private const int Events = 200;

    public override string Area => "events";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.Pack], Boot = static () => { } });
        SetupApplicationSequence.HookIntoFrames();
        AssetMappings.Initialize();
        WrenfoldApp.BuildManifest = new BuildManifest();
        Wait(host, new Coroutine(SetupApplicationSequence.StartSound));
        var room = new EmptyScope();
        for (var i = 0; i < Events; i++)
        {
            var place = new SceneObject("Fountain").Transform;
            place.Position = new Vector3(i, 0, 0);
            Wait(host, new FMODEvent(Banks.World.sfx.Ambience.Fountain2, room, transform: place).Loading);
        }

        yield return new Figure($"A frame of {Events} loaded events", Stopwatches.MedianMilliseconds(Transient.StepAll, calls: 500), 0.1, "ms");
        // Divided as a double, because the limit is 0: an integer division would turn less than
        // one byte a frame into a pass.
        var garbage = Stopwatches.AllocatedBytes(Transient.StepAll) / (double)Stopwatches.AllocationCalls;
        yield return new Figure($"Garbage of a frame of {Events} loaded events", garbage, 0, "bytes");

        // Loaded beforehand, so that the time of the click does not include this wait.
        Wait(host, new FMODEvent(Banks.UI.sfx.World.ConfirmButton, room).Loading);
        var click = Stopwatches.MedianMilliseconds(() => FMODEvent.PlayOneShot(room, Banks.UI.sfx.World.ConfirmButton), calls: 200);
        yield return new Figure("A click, from the call until its sound starts", click, 0.05, "ms");
    }
}
